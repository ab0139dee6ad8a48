import type { ToggleConfig } from '@framework/core/toggles/types';

export const toggles: ToggleConfig = {
  sagas: {
    fetchProductDetailsReviewsSaga: { flags: ['productReview'] },
    fetchMDCRecommendationsSaga: { flags: ['mdcRecommendations'], defaultReturnValue: null },
  },
};
