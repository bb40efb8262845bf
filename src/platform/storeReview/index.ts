import { isAvailableAsync, requestReview } from 'expo-store-review';
import type { StoreReview } from './types';

export const InAppReview: StoreReview = { isAvailable: isAvailableAsync, request: requestReview };
