import type { ToggleConfig } from '@framework/core/toggles/types';

export const toggles: ToggleConfig = {
  sagas: {
    onlineReturnsEventSaga: { flags: ['onlineReturns'] },
    algoliaEventsSaga: { flags: ['algoliaAnalytics'] },
  },
};
