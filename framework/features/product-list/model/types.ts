import type { ComponentProps } from 'react';
import type Animated from 'react-native-reanimated';

import type {
  CategoryAnalyticsMetadata,
  ShopCategory,
} from '@framework/features/catalogue/model/categories';
import type { FilterSelection } from '@framework/features/catalogue/model/filters';
import type { PlpProduct } from '@framework/features/catalogue/model/types';
import type { SearchFacet, SearchType } from '@framework/services/api/catalogue.types';

/** Names one open list: the same search or category can be open in several places. */
export interface OfList {
  listId: string;
}

/** What a list shows before any filter. */
export interface ListScope {
  /** A category's id, several joined by ",", or "search" for results and promotions. */
  categoryId: string;
  searchQuery?: string;
  searchType?: SearchType;
  searchPromotionId?: string | number;
}

/** The "view all" of a personalised recommendations block. */
export interface PersonalisedSet {
  dySelectorName: string;
  pageName?: string;
  categoryFieldValue?: string;
}

export interface ProductsPage {
  items: PlpProduct[];
  totalResults: number;
  facets: SearchFacet[];
}

export interface PagingOptions {
  /** The last page loaded, counted from 0. */
  page: number;
  pagesCount: number;
  itemsCount: number;
  queryId: string;
}

export interface ProductFilterOption {
  id: string;
  title: string;
  value: string;
  productCount?: number;
}

export interface ProductFilter {
  id: string;
  title: string;
  isMultipleChoice: boolean;
  options: ProductFilterOption[];
  /** The sort only: the order that holds while none is chosen. */
  defaultOptionId?: string;
}

export type FilterRow = ProductFilter & { selectedOptionsTitles: string[] };

export type OptionRow = ProductFilterOption & { selected: boolean };

/** A chip of the filter bar. */
export interface FilterAndCategoryOption {
  id: string;
  title: string;
  selected: boolean;
  type: 'filterOption' | 'categoryOption';
  level?: number;
  analyticsMetadata?: CategoryAnalyticsMetadata;
}

export interface StyleOption extends ShopCategory {
  selected: boolean;
  type: 'filterOption';
  imageURI: string;
}

export interface StyleGuideData {
  title?: string;
  styles: StyleOption[];
  selectedStyleTitle?: string;
}

export type StyleGuideStyles = Partial<
  Record<
    'animatedStyles' | 'animatedStylesHideText' | 'animatedStylesShowText',
    ComponentProps<typeof Animated.View>['style']
  >
>;

export interface StyleGuideControls extends StyleGuideStyles {
  styleGuideData: StyleGuideData | null;
  /** The "Show" or "Hide" link. */
  onPress: () => void;
  onStylePress: (style: StyleOption) => void;
}

export interface CategoryProducts {
  products: PlpProduct[];
  /** Tells a list without hits from one whose first page has not come. */
  isLoaded: boolean;
  /** The products of a personalised set, which its further pages are taken from. */
  productCodes?: string[];
  /** Shown when a search has no hits. */
  recommendations: { title: string; items: PlpProduct[] } | null;
  pagingOptions: PagingOptions;
  filters: ProductFilter[];
  facets: SearchFacet[];
  /** The choice being edited on the filter screens. */
  selectedFilterOptions: FilterSelection;
  /** The choice that the list is loaded with. */
  appliedFilterOptions: FilterSelection;
  /** How many products the edited choice would give; null when the gateway did not say. */
  filteredProductsCount: number | null;
  /** The facets of a search before it is narrowed, which offer its departments. */
  wholeSearchFacets: SearchFacet[];
  /** The departments that a search is narrowed to. */
  appliedL1Categories: string[];
  isStyleGuideExpanded?: boolean;
  style: StyleOption | null;
}
