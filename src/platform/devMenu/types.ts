export type DevMenu = {
  /** Closes the development client's menu, where there is one. */
  hide(): void;
  /** Ends the application with a failure that no script can catch. */
  makeItCrash(): unknown;
};
