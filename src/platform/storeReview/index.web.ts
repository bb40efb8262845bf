import type { StoreReview } from './types';

export const InAppReview: StoreReview = { isAvailable: async () => false, request: async () => {} };
