/*
 * Puts the category, search and empty-result templates on white and colours the title of the
 * suggestion list with the accent. The style functions run with the theme they are given, so they
 * hold no colours of their own.
 */
import { extendStyles, type Overrides } from '@framework/assembly/overrides';
import { organismsStylesMap, templatesStylesMap } from '@framework/assembly/tables';
import type { Theme } from '@framework/ui/theme/ThemeProvider';

import { white } from './onWhite';

/**
 * Shared by the search page and its empty result, so the two keep the same background, also while
 * loading.
 */
const searchOnWhite = (theme: Theme) => ({ container: white(theme), loadingView: white(theme) });

export const catalogueOverrides: Overrides = {
  customOrganismStyles: {
    searchSuggestionCategoryListStylesCreator: extendStyles(
      organismsStylesMap.searchSuggestionCategoryListStylesCreator,
      (theme) => ({ titleLabel: { color: theme.getColors().text.accent } }),
    ),
  },
  customTemplatesStyles: {
    productCategoriesTemplateStylesCreator: extendStyles(
      templatesStylesMap.productCategoriesTemplateStylesCreator,
      (theme) => ({ content: white(theme) }),
    ),
    productSearchStylesCreator: extendStyles(
      templatesStylesMap.productSearchStylesCreator,
      searchOnWhite,
    ),
    emptySearchResultsStylesCreator: extendStyles(
      templatesStylesMap.emptySearchResultsStylesCreator,
      searchOnWhite,
    ),
  },
};
