import type { ToggleConfig } from '@framework/core/toggles/types';

export const toggles: ToggleConfig = {
  sagas: {
    removeAppliedIlvoPointsSaga: { flags: ['ilvo'] },
    removeAppliedIlvoPointsSuccessFlowSaga: { flags: ['ilvo'] },
    cleanUpAppliedIlvoPointsIfNeededSaga: { flags: ['ilvo'] },
  },
};
