import type { FeatureModule } from '@framework/core/featureModule';
import type { Entries, StateOf } from '@framework/core/registry';

import { useProductListCartSnackbarCallbacks } from './hooks/useProductListCartSnackbarCallbacks';
import { productSearchSettings } from './model/searchSettings';
import { CarouselRecommendations } from './molecules/CarouselRecommendations';
import { carouselRecommendationsStylesCreator } from './molecules/CarouselRecommendations.styles';
import { ColorVariations } from './molecules/ColorVariations/ColorVariations';
import { colorVariationsStylesCreator } from './molecules/ColorVariations/ColorVariations.styles';
import { ProductCardPLP } from './organisms/ProductCardPLP/ProductCardPLP';
import { productCardPLPStylesCreator } from './organisms/ProductCardPLP/ProductCardPLP.styles';
import { TabbedCarouselRecommendations } from './molecules/TabbedCarouselRecommendations';

const reducers = { productSearchSettings };
const molecules = { ColorVariations, CarouselRecommendations, TabbedCarouselRecommendations };
const moleculeStyles = { carouselRecommendationsStylesCreator, colorVariationsStylesCreator };
const hooks = { useProductListCartSnackbarCallbacks };
const organisms = { ProductCardPLP };
const organismStyles = { productCardPLPStylesCreator };

declare module '@framework/core/registry' {
  interface RootState extends StateOf<typeof reducers> {}
  interface Hooks extends Entries<typeof hooks> {}
  interface Organisms extends Entries<typeof organisms> {}
  interface OrganismStyles extends Entries<typeof organismStyles> {}
  interface Molecules extends Entries<typeof molecules> {}
  interface MoleculeStyles extends Entries<typeof moleculeStyles> {}
}

export const productListModule: FeatureModule = {
  reducers,
  hooks,
  organisms,
  organismStyles,
  molecules,
  moleculeStyles,
};
