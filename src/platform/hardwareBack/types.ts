export type HardwareBack = {
  /** The latest subscriber is asked first and consumes the press by answering true. Gives the function that unsubscribes. */
  subscribe(handler: () => boolean): () => void;
  /** What a press does that nobody consumed, where the navigation does not hear of it by itself. */
  setFallback(goBack: () => void): void;
  /** Called just before the navigation follows a step through the browser's history, which cannot be consumed. */
  onHistoryStep(listener: () => void): () => void;
};
