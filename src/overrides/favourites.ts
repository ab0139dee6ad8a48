/*
 * Puts the favourites' product card on white and removes the side padding around the button of the
 * content card. The bases come from the first script's tables.
 */
import { extendStyles, type Overrides } from '@framework/assembly/overrides';
import { organismsStylesMap, templatesStylesMap } from '@framework/assembly/tables';

import { onWhite } from './onWhite';

/**
 * The padding is set to 0 explicitly, since leaving the key out would not override a base value.
 */
export const favouritesOverrides: Overrides = {
  customOrganismStyles: {
    productCardFavouritesStylesCreator: extendStyles(
      organismsStylesMap.productCardFavouritesStylesCreator,
      onWhite,
    ),
  },
  customTemplatesStyles: {
    favoritesTemplateStylesCreator: extendStyles(
      templatesStylesMap.favoritesTemplateStylesCreator,
      () => ({
        buttonContentCardContainer: { paddingHorizontal: 0 },
      }),
    ),
  },
};
