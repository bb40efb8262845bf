export type ShareResult = {
  action: 'sharedAction' | 'dismissedAction';
  /** Where it went, when the system tells. */
  activityType?: string | null;
};

/** The system's share sheet. Both fail when it can't be opened. */
export type Sharing = {
  /** `signal` takes the offer back, where the sheet is our own. */
  text(message: string, signal: AbortSignal): Promise<ShareResult>;
  file(uri: string): Promise<void>;
};
