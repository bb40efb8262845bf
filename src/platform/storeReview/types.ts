export type StoreReview = {
  isAvailable(): Promise<boolean>;
  /** Fails with the store's `code` and `message`. */
  request(): Promise<void>;
};
