/*
 * Gathers the catalogue's reducers, sagas, hooks, components and style creators into the
 * FeatureModule that registers them, and merges their types into the core registry. Each group is
 * a constant because it is used twice: as a value in catalogueModule, and through typeof in the
 * registry declaration, so an entry added to a group gets its type at the same time. Components
 * and sagas then reach one another by key, as CategoriesList does with
 * useOrganism('CategoryMenuNested'), so renaming an entry also means changing the strings that
 * look it up.
 */
import type { FeatureModule } from '@framework/core/featureModule';
import type { Entries, StateOf } from '@framework/core/registry';

import * as analyticsHooks from './hooks/analytics';
import * as appearanceHooks from './hooks/appearance';
import { useProductCategoriesData } from './hooks/useProductCategoriesData';
import { useProductCategoriesPress } from './hooks/useProductCategoriesPress';
import { useProductSubCategoriesData } from './hooks/useProductSubCategoriesData';
import { useProductSubCategoriesDynamicBlocksData } from './hooks/useProductSubCategoriesDynamicBlocksData';
import { shopCategories } from './model/reducer';
import { productSearchSettings } from './model/searchSettings';
import { CategoriesList } from './organisms/CategoriesList';
import { categoriesListStylesCreator } from './organisms/CategoriesList.styles';
import { CategoryMenuNested } from './organisms/CategoryMenuNested';
import { categoryMenuNestedStylesCreator } from './organisms/CategoryMenuNested.styles';
import * as categorySagas from './sagas/categories';
import { shopCategoriesRootSaga } from './sagas/root';
import * as searchSettingsSagas from './sagas/searchSettings';
import { ProductCategoriesScreen } from './screens/ProductCategoriesScreen';
import { ProductSubcategoriesScreen } from './screens/ProductSubcategoriesScreen';
import { ProductCategoriesTemplate } from './templates/ProductCategoriesTemplate';
import { productCategoriesTemplateStylesCreator } from './templates/ProductCategoriesTemplate.styles';
import { ProductSubcategoriesTemplate } from './templates/ProductSubcategoriesTemplate';
import { toggles } from './toggles';

const reducers = { productSearchSettings, shopCategories };
/**
 * The spreads take in whatever the two saga files export, under the exported names. A new exported
 * saga needs no change here, while an unexported helper such as loadCategoryPages stays private to
 * its file.
 */
const sagas = { shopCategoriesRootSaga, ...categorySagas, ...searchSettingsSagas };
const hooks = {
  ...analyticsHooks,
  ...appearanceHooks,
  useProductCategoriesData,
  useProductCategoriesPress,
  useProductSubCategoriesData,
  useProductSubCategoriesDynamicBlocksData,
};
const organisms = { CategoriesList, CategoryMenuNested };
const organismStyles = { categoriesListStylesCreator, categoryMenuNestedStylesCreator };
const templates = { ProductCategoriesTemplate, ProductSubcategoriesTemplate };
const templateStyles = { productCategoriesTemplateStylesCreator };

/**
 * Types only: this merges into the registry's interfaces and registers nothing at run time, which
 * is left to catalogueModule.
 */
declare module '@framework/core/registry' {
  interface RootState extends StateOf<typeof reducers> {}
  interface Sagas extends Entries<typeof sagas> {}
  interface Hooks extends Entries<typeof hooks> {}
  interface Organisms extends Entries<typeof organisms> {}
  interface OrganismStyles extends Entries<typeof organismStyles> {}
  interface Templates extends Entries<typeof templates> {}
  interface TemplateStyles extends Entries<typeof templateStyles> {}
}

export const catalogueModule: FeatureModule = {
  reducers,
  sagas,
  hooks,
  organisms,
  organismStyles,
  templates,
  templateStyles,
  screens: { ProductCategoriesScreen, ProductSubcategoriesScreen },
  toggles,
};
