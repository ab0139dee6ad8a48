/*
 * Gathers the product list's hooks, components and style creators into one object per kind and
 * exports them together as the feature's views. The same objects feed the registry's types, so a
 * name put into one of them becomes known to lookups such as useHook or useTemplate. The filter
 * screens find their hooks and templates by these string names, so a changed key has to be changed
 * there as well.
 */
import type { FeatureViews } from '@framework/core/featureModule';
import type { Entries } from '@framework/core/registry';

import * as filtersScreenHooks from './hooks/filtersScreen';
import * as headerHooks from './hooks/listHeader';
import * as optionsScreenHooks from './hooks/optionsScreen';
import * as styleGuideHooks from './hooks/styleGuide';
import { usePlpColorSwatchesLogic } from './hooks/usePlpColorSwatchesLogic';
import { useProductListAlgoliaAnalytics } from './hooks/useProductListAlgoliaAnalytics';
import { useProductListAnalytics } from './hooks/useProductListAnalytics';
import { useProductListCartLogic } from './hooks/useProductListCartLogic';
import { useProductListConfigurablePage } from './hooks/useProductListConfigurablePage';
import { useProductListData } from './hooks/useProductListData';
import { useProductListFiltersData } from './hooks/useProductListFiltersData';
import { useProductListPerformanceMeasure } from './hooks/useProductListPerformanceMeasure';
import { useProductListTutorial } from './hooks/useProductListTutorial';
import { TutorialModal } from './molecules/TutorialModal/TutorialModal';
import { tutorialModalStylesCreator } from './molecules/TutorialModal/TutorialModal.styles';
import { FilterBar } from './organisms/FilterBar';
import { filterBarStylesCreator } from './organisms/FilterBar.styles';
import { ProductCardPLPTutorial } from './organisms/ProductCardPLPTutorial/ProductCardPLPTutorial';
import { productCardPLPTutorialStylesCreator } from './organisms/ProductCardPLPTutorial/ProductCardPLPTutorial.styles';
import { StyleGuide } from './organisms/StyleGuide';
import { styleGuideOrganismStylesCreator } from './organisms/StyleGuide.styles';
import { ProductListTemplate } from './templates/ProductList/ProductListTemplate';
import { productListTemplateStylesCreator } from './templates/ProductList/ProductListTemplate.styles';
import { ProductsFilterOptionsTemplate } from './templates/ProductsFilterOptionsTemplate';
import {
  productsFiltersStylesCreator,
  productsSpecificFilterStylesCreator,
} from './templates/ProductsFilters.styles';
import { ProductsFiltersTemplate } from './templates/ProductsFiltersTemplate';

/**
 * The four namespace spreads add every export of their modules, so a helper exported from one of
 * them is registered as a hook too. Later keys win: a name that comes twice keeps the last value
 * without an error.
 */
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
};
const molecules = { TutorialModal };
const moleculeStyles = { tutorialModalStylesCreator };
const organisms = { FilterBar, StyleGuide, ProductCardPLPTutorial };
const organismStyles = {
  filterBarStylesCreator,
  styleGuideOrganismStylesCreator,
  productCardPLPTutorialStylesCreator,
};
/**
 * The options template has a key here that differs from its own name, and
 * ProductsFilterOptionsScreen asks for it by that key.
 */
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

/**
 * Interface merging adds these entries to the registry's types at compile time only; the values
 * travel through productListViews. The reporting module adds to the same Hooks interface, so a
 * name used by two features has to have the same type in both, or the types clash.
 */
declare module '@framework/core/registry' {
  interface Hooks extends Entries<typeof hooks> {}
  interface Molecules extends Entries<typeof molecules> {}
  interface MoleculeStyles extends Entries<typeof moleculeStyles> {}
  interface Organisms extends Entries<typeof organisms> {}
  interface OrganismStyles extends Entries<typeof organismStyles> {}
  interface Templates extends Entries<typeof templates> {}
  interface TemplateStyles extends Entries<typeof templateStyles> {}
}

/**
 * A new kind of entry has to go both here and into the declaration above: one without the other
 * leaves a value without a type, or a type without a value.
 */
export const productListViews: FeatureViews = {
  hooks,
  molecules,
  moleculeStyles,
  organisms,
  organismStyles,
  templates,
  templateStyles,
};
