/*
 * Counts review requests on the device instead of showing a prompt.
 */
import { device } from './standIns/device';
import type { StoreReview } from './storeReview';

export const storeReview: StoreReview = {
  isAvailable: async () => device.hasStoreReview,
  async request() {
    device.sent.reviewPrompts += 1;
  },
};
