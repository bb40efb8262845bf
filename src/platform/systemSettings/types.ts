/** The system's own pages about this application. Both fail when the system refuses. */
export type SystemSettings = {
  openAppPage(): Promise<void>;
  openNotifications(packageId: string): Promise<void>;
};
