/*
 * Ties the rating hooks and sagas to their feature flags by name. Each hook's default result has
 * the handler the caller expects, filled with a noop, so it can be destructured and called.
 */
import { noop } from '@framework/core/toggles/idle';
import type { ToggleConfig } from '@framework/core/toggles/types';

export const inAppReviewFeatureToggleConfig: ToggleConfig = {
  hooks: {
    useInAppReview: { flags: ['inAppReview'], defaultReturnValue: { handleInAppReview: noop } },
  },
  sagas: { inAppReviewSaga: { flags: ['inAppReview'] } },
};

export const rateAppNavigationFeatureToggleConfig: ToggleConfig = {
  hooks: {
    useRateAppNavigation: {
      flags: ['rateAppNavigation'],
      defaultReturnValue: { onRateAppNavigation: noop },
    },
  },
  sagas: { rateAppNavigationSaga: { flags: ['rateAppNavigation'] } },
};
