/*
 * Lists the return configuration saga under the 'ilvo' flag.
 */
import type { ToggleConfig } from '@framework/core/toggles/types';

export const toggles: ToggleConfig = {
  sagas: { fetchOrderReturnConfigSaga: { flags: ['ilvo'] } },
};
