import { extendStyles, type Overrides } from '@framework/assembly/overrides';
import { organismsStylesMap, templatesStylesMap } from '@framework/assembly/tables';

export const favouritesOverrides: Overrides = {
  customOrganismStyles: {
    productCardFavouritesStylesCreator: extendStyles(
      organismsStylesMap.productCardFavouritesStylesCreator,
      (theme) => ({
        container: { backgroundColor: theme.getColors().background.option1 },
      }),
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
