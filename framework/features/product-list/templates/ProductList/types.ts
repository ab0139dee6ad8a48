/*
 * Describes what the product list template takes in: data, state and handlers for its cards,
 * filters, tutorial, style guide and scrolling. The template reads part of it itself and spreads
 * the whole on to the grid. The tutorial's fields and the card handlers are types of their own,
 * and the props interface extends both.
 */
import type { PlpProduct } from '@framework/features/catalogue/model/types';
import type { BlockHandlers } from '@framework/features/content/model/blockProps';
import type { ConfigurablePageBlock } from '@framework/features/content/model/blocks';
import type { useListPagination } from '@framework/ui/hooks/useListPagination';
import type { ScrollToTopProps } from '@framework/ui/hooks/useScrollToTopButton';
import type { SnackbarController } from '@framework/ui/hooks/useSnackbar';

import type { ProductCardPLPProps } from '../../model/card';
import type { ProductListRouteParams } from '../../model/routes';
import type { FilterAndCategoryOption, StyleGuideControls } from '../../model/types';

/**
 * Picked from the card's own props, so the signatures follow the card's.
 */
type CardHandlers = Pick<
  ProductCardPLPProps,
  | 'onPromotionPress'
  | 'onSwatchPress'
  | 'onClickSwatchChevron'
  | 'onSwipeSwatchColor'
  | 'onSwipeSwatchImage'
  | 'onAddToBagPress'
>;

export interface ListTutorial {
  /** -1 for none. */
  tutorialVisibleItemIndex: number;
  /**
   * The tutorial modal may display only while this is true and the list's tutorial is not
   * cancelled.
   */
  isFirstProductSwatchesLoaded: boolean;
  isProductListTutorialCancelled: boolean;
  hideTutorial: () => void;
  onTutorialOpen: () => void;
  /**
   * Runs when a drag of the grid begins.
   */
  cancelShowingTutorial: () => void;
  resetIsPLPTutorialCancelled: () => void;
}

export interface ProductListTemplateProps extends CardHandlers, ListTutorial {
  products: PlpProduct[];
  productsCount: number;
  productsListProps: ReturnType<typeof useListPagination>;
  isInitialLoading: boolean;
  onProductPress: (product: PlpProduct) => void;

  /**
   * Product codes, not ids: the grid looks each card up here by its productCode.
   */
  favoriteProductsCodes: readonly string[];
  favoritesSnackBarProps: SnackbarController;
  onAddProductToFavoritesPress: ProductCardPLPProps['onAddToFavoritesPress'];

  isAddToBagEnabled: boolean;
  getAddToBagLoadingStatus: (productCode: string) => boolean;

  isFiltersVisible: boolean;
  filterAndCategoryOptions: FilterAndCategoryOption[];
  toggleOption: (option: FilterAndCategoryOption) => void;
  onFilterButtonPress: () => void;

  styleGuideProps: StyleGuideControls;
  scrollToTopProps: ScrollToTopProps;
  topMessage?: ProductListRouteParams['topMessage'];
  pageBlocks: readonly ConfigurablePageBlock[];
  blockHandlers: BlockHandlers;
}
