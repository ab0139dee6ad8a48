import type { Flag } from '@framework/core/toggles/flags';
import type { ToggleConfig } from '@framework/core/toggles/types';

const flags: Flag[] = ['onlineReturns'];

export const onlineReturnsFeatureToggleConfig: ToggleConfig = {
  sagas: {
    cancelOrderReturnRequestSaga: { flags },
    fetchReturnsConfigSaga: { flags },
    sendOrderReturnRequestSaga: { flags },
  },
};
