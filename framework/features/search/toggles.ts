/*
 * Ties the SearchSuggestionCategoryList organism to the searchSuggestionL1Category toggle.
 */
import type { ToggleConfig } from '@framework/core/toggles/types';

export const searchSuggestionL1CategoryFeatureToggleConfig: ToggleConfig = {
  components: { organisms: { SearchSuggestionCategoryList: ['searchSuggestionL1Category'] } },
};
