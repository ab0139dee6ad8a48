import type { FeatureModule } from '@framework/core/featureModule';
import type { Entries, StateOf } from '@framework/core/registry';

import { productSearchSettings } from './model/searchSettings';
import { CarouselRecommendations } from './molecules/CarouselRecommendations';
import { carouselRecommendationsStylesCreator } from './molecules/CarouselRecommendations.styles';
import { TabbedCarouselRecommendations } from './molecules/TabbedCarouselRecommendations';

const reducers = { productSearchSettings };
const molecules = { CarouselRecommendations, TabbedCarouselRecommendations };
const moleculeStyles = { carouselRecommendationsStylesCreator };

declare module '@framework/core/registry' {
  interface RootState extends StateOf<typeof reducers> {}
  interface Molecules extends Entries<typeof molecules> {}
  interface MoleculeStyles extends Entries<typeof moleculeStyles> {}
}

export const productListModule: FeatureModule = { reducers, molecules, moleculeStyles };
