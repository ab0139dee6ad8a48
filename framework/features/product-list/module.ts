import type { FeatureModule } from '@framework/core/featureModule';
import type { Entries, StateOf } from '@framework/core/registry';

import * as filtersScreenHooks from './hooks/filtersScreen';
import * as headerHooks from './hooks/listHeader';
import * as optionsScreenHooks from './hooks/optionsScreen';
import * as styleGuideHooks from './hooks/styleGuide';
import { usePlpColorSwatchesLogic } from './hooks/usePlpColorSwatchesLogic';
import { useProductListAlgoliaAnalytics } from './hooks/useProductListAlgoliaAnalytics';
import { useProductListAnalytics } from './hooks/useProductListAnalytics';
import { useProductListCartLogic } from './hooks/useProductListCartLogic';
import { useProductListCartSnackbarCallbacks } from './hooks/useProductListCartSnackbarCallbacks';
import { useProductListConfigurablePage } from './hooks/useProductListConfigurablePage';
import { useProductListData } from './hooks/useProductListData';
import { useProductListFiltersData } from './hooks/useProductListFiltersData';
import { useProductListPerformanceMeasure } from './hooks/useProductListPerformanceMeasure';
import { useProductListTutorial } from './hooks/useProductListTutorial';
import { products } from './model/reducer';
import { productSearchSettings } from './model/searchSettings';
import { CarouselRecommendations } from './molecules/CarouselRecommendations';
import { carouselRecommendationsStylesCreator } from './molecules/CarouselRecommendations.styles';
import { ColorVariations } from './molecules/ColorVariations/ColorVariations';
import { colorVariationsStylesCreator } from './molecules/ColorVariations/ColorVariations.styles';
import { TabbedCarouselRecommendations } from './molecules/TabbedCarouselRecommendations';
import { TutorialModal } from './molecules/TutorialModal/TutorialModal';
import { tutorialModalStylesCreator } from './molecules/TutorialModal/TutorialModal.styles';
import { FilterBar } from './organisms/FilterBar';
import { filterBarStylesCreator } from './organisms/FilterBar.styles';
import { ProductCardPLP } from './organisms/ProductCardPLP/ProductCardPLP';
import { productCardPLPStylesCreator } from './organisms/ProductCardPLP/ProductCardPLP.styles';
import { ProductCardPLPTutorial } from './organisms/ProductCardPLPTutorial/ProductCardPLPTutorial';
import { productCardPLPTutorialStylesCreator } from './organisms/ProductCardPLPTutorial/ProductCardPLPTutorial.styles';
import { StyleGuide } from './organisms/StyleGuide';
import { styleGuideOrganismStylesCreator } from './organisms/StyleGuide.styles';
import * as filterSagas from './sagas/filters';
import * as pageSagas from './sagas/pages';
import { productsRootSaga } from './sagas/root';
import * as swatchSagas from './sagas/swatches';
import { ProductListScreen } from './screens/ProductListScreen';
import { ProductsFilterOptionsScreen } from './screens/ProductsFilterOptionsScreen';
import { ProductsFiltersScreen } from './screens/ProductsFiltersScreen';
import { ProductListTemplate } from './templates/ProductList/ProductListTemplate';
import { productListTemplateStylesCreator } from './templates/ProductList/ProductListTemplate.styles';
import { ProductsFilterOptionsTemplate } from './templates/ProductsFilterOptionsTemplate';
import {
  productsFiltersStylesCreator,
  productsSpecificFilterStylesCreator,
} from './templates/ProductsFilters.styles';
import { ProductsFiltersTemplate } from './templates/ProductsFiltersTemplate';
import { toggles } from './toggles';

const reducers = { products, productSearchSettings };
const sagas = { productsRootSaga, ...filterSagas, ...pageSagas, ...swatchSagas };
const molecules = {
  TutorialModal,
  ColorVariations,
  CarouselRecommendations,
  TabbedCarouselRecommendations,
};
const moleculeStyles = {
  tutorialModalStylesCreator,
  carouselRecommendationsStylesCreator,
  colorVariationsStylesCreator,
};
const hooks = {
  ...filtersScreenHooks,
  ...headerHooks,
  ...optionsScreenHooks,
  ...styleGuideHooks,
  usePlpColorSwatchesLogic,
  useProductListAnalytics,
  useProductListCartLogic,
  useProductListConfigurablePage,
  useProductListData,
  useProductListFiltersData,
  useProductListPerformanceMeasure,
  useProductListTutorial,
  useProductListAlgoliaAnalytics,
  useProductListCartSnackbarCallbacks,
};
const organisms = { FilterBar, StyleGuide, ProductCardPLPTutorial, ProductCardPLP };
const organismStyles = {
  filterBarStylesCreator,
  styleGuideOrganismStylesCreator,
  productCardPLPTutorialStylesCreator,
  productCardPLPStylesCreator,
};
const templates = {
  ProductListTemplate,
  ProductsFiltersTemplate,
  ProductsSpecificFilterTemplate: ProductsFilterOptionsTemplate,
};
const templateStyles = {
  productListTemplateStylesCreator,
  productsFiltersStylesCreator,
  productsSpecificFilterStylesCreator,
};

declare module '@framework/core/registry' {
  interface RootState extends StateOf<typeof reducers> {}
  interface Sagas extends Entries<typeof sagas> {}
  interface Hooks extends Entries<typeof hooks> {}
  interface Organisms extends Entries<typeof organisms> {}
  interface OrganismStyles extends Entries<typeof organismStyles> {}
  interface Templates extends Entries<typeof templates> {}
  interface TemplateStyles extends Entries<typeof templateStyles> {}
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
  templates,
  templateStyles,
  screens: { ProductListScreen, ProductsFiltersScreen, ProductsFilterOptionsScreen },
};
