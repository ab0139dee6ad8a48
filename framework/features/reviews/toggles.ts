import type { ToggleConfig } from '@framework/core/toggles/types';

export const productReviewFeatureToggleConfig: ToggleConfig = {
  components: { organisms: { ProductCardPLPRatingChips: ['productReview'] } },
};
