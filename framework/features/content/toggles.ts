import type { ToggleConfig } from '@framework/core/toggles/types';

export const toggles: ToggleConfig = {
  sagas: {
    fetchDataByDyApiSaga: { flags: ['dyApi'], defaultReturnValue: null },
    fetchMagazineDataSaga: { flags: ['magazines'], defaultReturnValue: null },
    fetchMagazineDetailsSaga: { flags: ['magazines'] },
    fetchMagazineItemsSaga: { flags: ['magazines'] },
  },
};
