import type { CategoryAnalyticsMetadata } from '@framework/features/catalogue/model/categories';
import type { FilterSelection } from '@framework/features/catalogue/model/filters';
import type { SearchType } from '@framework/services/api/catalogue.types';
import type { IconName } from '@framework/ui/theme/iconNames';

export interface ProductListRouteParams {
  /** A category's id, several joined by ",", or "search" for results and promotions. */
  categoryId: string;
  categoryTitle?: string;
  searchQuery?: string;
  searchType?: SearchType;
  searchPromotionId?: string | number;
  searchDyProductsData?: { dySelectorName: string; pageName?: string; categoryFieldValue?: string };
  /** The category tree may still have to be loaded. */
  navigateFromLink?: boolean;
  isSearchWithPreselectedCategoryId?: boolean;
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

declare module '@framework/core/navigation/routes' {
  interface Routes {
    productList: ProductListRouteParams;
    noStackAnimationProductList: ProductListRouteParams;
  }
}
