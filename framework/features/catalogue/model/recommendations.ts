/*
 * Describes the data and callbacks that product recommendation carousels take, either as one list
 * or as tabs with a list each. Its one function turns a tab's campaign settings into the "view
 * all" block that a carousel accepts as `viewAllBlock`.
 */
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import type { RecommendationTab } from '@framework/services/api/campaigns.types';
import type { FilterChipOption } from '@framework/ui/molecules/choices/FiltersList';

import type { PlpProduct } from './types';

export interface ViewAllBlock {
  title?: string;
  imageUrl?: string;
  titleStyle?: StyleProp<TextStyle>;
}

/**
 * Only `products` is required, so a carousel has to work without any of the callbacks, flags and
 * styles.
 */
export interface CarouselRecommendationsProps {
  products: readonly PlpProduct[];
  title?: string;
  /** Names the list for impression tracking: each carousel of a screen has its own. */
  index?: number;
  isLoading?: boolean;
  size?: 'S' | 'M' | 'L';
  isSquareImage?: boolean;
  productNameNumberOfLines?: number;
  collectionLabelsNumberOfLines?: number;
  favoriteProductsCodes?: readonly string[];
  onProductPress?: (product: PlpProduct) => void;
  onAddProductToFavoritesPress?: (
    codes: Pick<PlpProduct, 'productCode' | 'styleCode'>,
    product: PlpProduct,
  ) => void;
  onAddToBagPress?: (product: PlpProduct) => void;
  /**
   * Asked by product code, so loading can be shown for a single card rather than for the whole
   * carousel.
   */
  getAddToBagLoadingStatus?: (productCode: string) => boolean;
  categories?: readonly FilterChipOption[];
  selectedCategoryIndex?: number;
  onCategoryPress?: (option: FilterChipOption, position: number) => void;
  viewAllBlock?: ViewAllBlock;
  onViewAllPress?: () => void;
  observerIsEnabled?: boolean;
  fixItemListMinViewTime?: boolean;
  onComponentReady?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  carouselContainerStyle?: StyleProp<ViewStyle>;
  carouselComponentStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

export interface TabbedRecommendations {
  title?: string;
  categories: readonly RecommendationTab[];
  /** Each tab's products, in the order of `categories`. */
  categoriesItems: readonly (readonly PlpProduct[])[];
  isLoading?: boolean;
}

/**
 * Gives undefined for a missing tab, so the selected tab can be passed without a check.
 */
export function getViewAllBlock(tab: RecommendationTab | undefined): ViewAllBlock | undefined {
  // The image is required, a title is not. The flag is compared with the text "false", so a tab
  // without the flag still shows its block.
  if (!tab?.viewAllImgUrl || tab.isViewAllVisible === 'false') return undefined;
  // Without a colour the style stays undefined.
  const color = tab.viewAllTitleColor;
  return {
    title: tab.viewAllTitle,
    imageUrl: tab.viewAllImgUrl,
    titleStyle: color ? { color } : undefined,
  };
}
