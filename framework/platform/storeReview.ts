import { isAvailableAsync, requestReview } from 'expo-store-review';

/** The store's own rating prompt, shown inside the app. */
export interface StoreReview {
  isAvailable: () => Promise<boolean>;
  request: () => Promise<void>;
}

export const storeReview: StoreReview = { isAvailable: isAvailableAsync, request: requestReview };
