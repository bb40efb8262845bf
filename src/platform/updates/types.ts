/** Over-the-air updates of the application's code. */
export type UpdateService = {
  /** The group of the running update; absent while the code of the installed package runs. */
  updateGroupId: string | undefined;
  check(): Promise<{ isAvailable: boolean }>;
  fetch(): Promise<{ isNew: boolean }>;
  /** Starts the application anew, with the newest fetched update. A browser stays where it is unless told. */
  reload(address?: string): Promise<void>;
};
