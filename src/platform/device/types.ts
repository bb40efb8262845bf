export type DeviceType = 'phone' | 'tablet' | 'desktop' | 'tv';

/** Read once, as the application loads. What the system doesn't tell is absent. */
export type Device = {
  type?: DeviceType;
  osName?: string;
  osVersion?: string;
  manufacturer?: string;
  model?: string;
  /** The system's text size and display size: 1 unless the user changed them. */
  fontScale: number;
  displayScale: number;
};
