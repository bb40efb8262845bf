export type PushNotification = { title?: string; body: string; additionalData?: object };

export type PushClient = {
  /**
   * Starts the client, without asking for consent to do so. A browser's tab shows the member's token before it hears
   * their notifications; a phone is known to its push service.
   */
  initialize(appId: string, getAccessToken: () => Promise<string>): void;
  /** Takes over the display of what arrives in the foreground: it appears when `show` is called. */
  onForeground(listener: (notification: PushNotification, show: () => void) => void): void;
  /** Also hears the tap that started the application. */
  onTap(listener: (notification: PushNotification) => void): void;
  requestPermission(fallbackToSettings: boolean): Promise<boolean>;
  login(userId: string): void;
  /** Also takes away the notifications that still show: they quote the member's messages. */
  logout(): void;
  addTrigger(key: string, value: string): void;
  /** The push service's own id of this device's user. */
  getPushUserId(): Promise<string | null>;
};
