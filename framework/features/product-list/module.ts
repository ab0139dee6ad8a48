/*
 * Gathers the reducer, sagas, hooks, components, styles and screens of the product list into one
 * module object for the framework. The same constants feed both that object and the registry's
 * types, so a new entry in one of them reaches the two together. The property names are the keys
 * by which other code finds the entries, for example `useMolecule('CarouselRecommendations')`, so
 * renaming one means changing its lookups too.
 */
import type { FeatureModule } from '@framework/core/featureModule';
import type { Entries, StateOf } from '@framework/core/registry';

import { useProductListCartSnackbarCallbacks } from './hooks/useProductListCartSnackbarCallbacks';
import { products } from './model/reducer';
import { CarouselRecommendations } from './molecules/CarouselRecommendations';
import { carouselRecommendationsStylesCreator } from './molecules/CarouselRecommendations.styles';
import { ColorVariations } from './molecules/ColorVariations/ColorVariations';
import { colorVariationsStylesCreator } from './molecules/ColorVariations/ColorVariations.styles';
import { TabbedCarouselRecommendations } from './molecules/TabbedCarouselRecommendations';
import { ProductCardPLP } from './organisms/ProductCardPLP/ProductCardPLP';
import { productCardPLPStylesCreator } from './organisms/ProductCardPLP/ProductCardPLP.styles';
import * as filterSagas from './sagas/filters';
import * as pageSagas from './sagas/pages';
import { productsRootSaga } from './sagas/root';
import * as swatchSagas from './sagas/swatches';
import { ProductListScreen } from './screens/ProductListScreen';
import { ProductsFilterOptionsScreen } from './screens/ProductsFilterOptionsScreen';
import { ProductsFiltersScreen } from './screens/ProductsFiltersScreen';
import { toggles } from './toggles';

/**
 * The key is also the name of the state slice: the selectors read `state.products`.
 */
const reducers = { products };
/**
 * The spreads register every runtime export of the three saga files under its own name. Where two
 * share a name, the later spread wins.
 */
const sagas = { productsRootSaga, ...filterSagas, ...pageSagas, ...swatchSagas };
const molecules = { ColorVariations, CarouselRecommendations, TabbedCarouselRecommendations };
const moleculeStyles = { carouselRecommendationsStylesCreator, colorVariationsStylesCreator };
const hooks = { useProductListCartSnackbarCallbacks };
const organisms = { ProductCardPLP };
const organismStyles = { productCardPLPStylesCreator };

/**
 * These declarations merge into the registry's interfaces and exist for the type checker only. A
 * key declared here but left out of the module object would still pass the type check and yet not
 * be supplied by this module at run time.
 */
declare module '@framework/core/registry' {
  interface RootState extends StateOf<typeof reducers> {}
  interface Sagas extends Entries<typeof sagas> {}
  interface Hooks extends Entries<typeof hooks> {}
  interface Organisms extends Entries<typeof organisms> {}
  interface OrganismStyles extends Entries<typeof organismStyles> {}
  interface Molecules extends Entries<typeof molecules> {}
  interface MoleculeStyles extends Entries<typeof moleculeStyles> {}
}

export const productListModule: FeatureModule = {
  reducers,
  sagas,
  toggles,
  hooks,
  organisms,
  organismStyles,
  molecules,
  moleculeStyles,
  screens: { ProductListScreen, ProductsFiltersScreen, ProductsFilterOptionsScreen },
};
