/*
 * Declares the parameters that the product list and filter screens are opened with, and adds them
 * to the app's Routes interface. These are types alone: through the merge at the end, a route name
 * can be checked together with its parameters.
 */
import type { CategoryAnalyticsMetadata } from '@framework/features/catalogue/model/categories';
import type { FilterSelection } from '@framework/features/catalogue/model/filters';
import type { IconName } from '@framework/ui/theme/iconNames';

import type { ListScope, PersonalisedSet, ProductFilter } from './types';

export interface ProductListRouteParams extends ListScope {
  categoryTitle?: string;
  searchDyProductsData?: PersonalisedSet;
  /** The category tree may still have to be loaded. */
  navigateFromLink?: boolean;
  /**
   * Option ids by filter id, the same shape as the choices in the store.
   */
  preselectedAppliedFilterOptions?: FilterSelection;
  context?: 'searchFlow';
  topMessage?: { iconName?: IconName; title: string; subtitle?: string };
  headerTitle?: string;
  forceHeaderTitle?: boolean;
  isSearchAvailable?: boolean;
  analyticsMetadata?: CategoryAnalyticsMetadata;
  isCategoryFiltersHidden?: boolean;
  isStyleGuideHidden?: boolean;
}

interface FiltersRouteParams extends ListScope, Pick<ProductListRouteParams, 'analyticsMetadata'> {
  /** The list that they filter. */
  owner: string;
}

/**
 * Interfaces merge by declaration, so a name listed here can't be declared again elsewhere with
 * another type.
 */
declare module '@framework/core/navigation/routes' {
  interface Routes {
    productList: ProductListRouteParams;
    noStackAnimationProductList: ProductListRouteParams;
    productsFilters: FiltersRouteParams;
    /**
     * Takes the filter itself, options included, rather than just its id.
     */
    productsSpecificFilter: FiltersRouteParams & { filter: ProductFilter };
  }
}
