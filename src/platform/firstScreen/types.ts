/** Keeps code that no screen needs from competing with the first screen for network and processor. */
export type FirstScreen = {
  /** Ends when the first screen has been painted, or when waiting for it has taken too long. */
  whenDrawn(): Promise<void>;
  /** For a screen that a launch can end on, once it shows its content. Only the first call counts. */
  markDrawn(): void;
};
