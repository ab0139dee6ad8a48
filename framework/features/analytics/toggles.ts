/*
 * Declares which analytics hooks and sagas depend on feature flags. A gated hook needs a default
 * return value with the same function names as the real one, because its callers use them whether
 * or not the flag is on.
 */
import { noop } from '@framework/core/toggles/idle';
import type { ToggleConfig } from '@framework/core/toggles/types';

export const toggles: ToggleConfig = {
  hooks: {
    useInstagramFeedBehaviouralAnalytics: {
      flags: ['olapic'],
      defaultReturnValue: {
        sendInstagramMenuClickEvent: noop,
        sendInstagramFiltersMenuClickEvent: noop,
        sendInstagramViewAllStylesEvent: noop,
        sendInstagramPostClickEvent: noop,
      },
    },
    useWriteReviewEventHandler: {
      flags: ['productReview'],
      defaultReturnValue: { sendWriteReviewEvent: noop },
    },
  },
  sagas: {
    onlineReturnsEventSaga: { flags: ['onlineReturns'] },
    algoliaEventsSaga: { flags: ['algoliaAnalytics'] },
    handleDyClickSaga: { flags: ['dyApi'] },
    handleDySlotClickSaga: { flags: ['dyApi'] },
  },
};
