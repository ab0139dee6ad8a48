import type { ToggleConfig } from '@framework/core/toggles/types';

export const catalogueToggles: ToggleConfig = {
  sagas: { fetchHomeShopCategoriesSaga: { flags: ['superCategories'] } },
};
