/*
 * Ties parts of the account feature to feature flags: the avatar header to `userAvatar` and the
 * review analytics hook to `productReview`.
 */
import { noop } from '@framework/core/toggles/idle';
import type { ToggleConfig } from '@framework/core/toggles/types';

/**
 * The hook's default value carries a function that does nothing, so a caller that receives it can
 * destructure and call it without a check.
 */
export const toggles: ToggleConfig = {
  components: { organisms: { HeaderWithAvatar: ['userAvatar'] } },
  hooks: {
    useMyAccountProductReviewAnalytics: {
      flags: ['productReview'],
      defaultReturnValue: { sendMyAccountReviewsEvent: noop },
    },
  },
};
