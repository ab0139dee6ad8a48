/*
 * Lays out the categories page: a fixed header of tabs above a scrolling body that shows either
 * the eGift department or the blocks of the selected department. Data, selection and handlers
 * arrive as props, and the header receives the same props object. The scroll-to-top props tie the
 * scroll view, its scroll events and the floating button together. A loading or failed department
 * replaces only the scroll view, so the header and the button stay mounted.
 */
import { useIsFocused } from '@react-navigation/native';
import { useLayoutEffect, type ReactNode } from 'react';
import { View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { useMolecule, useOrganism, useTemplate, useTemplateStyles } from '@framework/core/registry';
import { AppearObserverProvider } from '@framework/features/analytics/shared/AppearObserverProvider';
import type { ConfigurablePageBlock } from '@framework/features/content/model/blocks';
import { RefreshControl } from '@framework/platform/scroll/RefreshControl';
import { ScrollView } from '@framework/platform/scroll/ScrollView';
import type { ScrollToTopProps } from '@framework/ui/hooks/useScrollToTopButton';
import { useTheme } from '@framework/ui/theme/useTheme';

import type { ShopCategory } from '../model/categories';
import type { CategoriesListProps } from '../organisms/CategoriesList';
import { DepartmentBlocks, type BlockHandlers } from './DepartmentBlocks';
import {
  ProductCategoriesHeader,
  type ProductCategoriesHeaderProps,
} from './ProductCategoriesHeader';

/**
 * Row count given to CategoriesList next to a single column. It is a fixed figure and does not
 * follow the length of the category array passed beside it.
 */
const MAX_CATEGORY_ROWS = 100;

export interface ProductCategoriesTemplateProps extends ProductCategoriesHeaderProps {
  categoriesListForSelectedDepartment: ShopCategory[];
  onCategoryPress: (category: ShopCategory) => void;
  imageVariation?: CategoriesListProps<ShopCategory>['itemVariation'];
  categoryListItemType?: CategoriesListProps<ShopCategory>['itemType'];
  categoryItemsTintColor?: string;
  customFontPreset?: TextStyle;
  categoriesListContainerStyles?: StyleProp<ViewStyle>;
  scrollToTopProps: ScrollToTopProps;
  pagesBlocks: ConfigurablePageBlock[];
  isPageTooLate?: boolean;
  blockHandlers: BlockHandlers;
  isEGiftPage?: boolean;
  isCurrentPageLoading?: boolean;
  /** Takes the place of the department, below the tabs that lead to the others. */
  departmentError?: unknown;
  /**
   * Runs when the shopper presses try again on the view that stands in for a failed department.
   */
  updateCategoriesList?: () => void;
  isRefreshing: boolean;
  onRefresh: () => void;
  onLayout?: () => void;
}

/**
 * Takes the full template props but uses just the blocks and their handlers; the category list is
 * not shown on this branch.
 */
function EGiftDepartment({
  pagesBlocks,
  blockHandlers,
}: ProductCategoriesTemplateProps): ReactNode {
  const GiftCardLandingTemplate = useTemplate('GiftCardLandingTemplate');
  // The landing template is mounted only while the screen has focus, so leaving the screen
  // unmounts it and drops its local state. Without focus the result is false, which React renders
  // as nothing.
  return useIsFocused() && <GiftCardLandingTemplate {...blockHandlers} pageBlocks={pagesBlocks} />;
}

export function ProductCategoriesTemplate(props: ProductCategoriesTemplateProps): ReactNode {
  const { selectedRootCategoryIndex, selectedL2CategoryIndex, imageVariation } = props;
  const { listRef, buttonRef, onScroll, scrollToTop } = props.scrollToTopProps;
  const CategoriesList = useOrganism('CategoriesList');
  const SuspenseView = useOrganism('SuspenseView');
  const ScrollToTopButton = useMolecule('ScrollToTopButton');
  const styles = useTemplateStyles('productCategoriesTemplateStylesCreator');
  const spinnerColor = useTheme().colors.elements.spinner.accentDefault;

  // A change of root or second-level tab puts the shared scroll view back to the top, since the
  // same list stays mounted for the next department. A layout effect does this before the new
  // content is painted, so the old offset does not flash. It also runs on mount, and passes false
  // where the button press below passes no argument.
  useLayoutEffect(
    () => scrollToTop(false),
    [selectedRootCategoryIndex, selectedL2CategoryIndex, scrollToTop],
  );

  // Built here but placed by DepartmentBlocks, which receives it as an element. The padding
  // applies to the 'image' variation alone, and the caller's container styles come later in the
  // array, so they win over it.
  const categoryList = (
    <View
      style={[imageVariation === 'image' && styles.imageList, props.categoriesListContainerStyles]}
    >
      <CategoriesList
        testID="categoriesList"
        categories={props.categoriesListForSelectedDepartment}
        numberOfColumns={1}
        numberOfRows={MAX_CATEGORY_ROWS}
        itemVariation={imageVariation}
        itemType={props.categoryListItemType}
        textColor={props.categoryItemsTintColor}
        customFontPreset={props.customFontPreset}
        handleCategoryPress={props.onCategoryPress}
      />
    </View>
  );

  return (
    <View style={styles.container} onLayout={props.onLayout}>
      <ProductCategoriesHeader {...props} />
      <AppearObserverProvider onScroll={onScroll}>
        {(scrollProps, { recordInteractionStart }) => (
          <View style={styles.body}>
            <SuspenseView
              loading={props.isCurrentPageLoading}
              error={props.departmentError}
              onTryAgainPress={props.updateCategoriesList}
            >
              <ScrollView
                {...scrollProps}
                ref={listRef}
                style={styles.content}
                refreshControl={
                  <RefreshControl
                    refreshing={props.isRefreshing}
                    tintColor={spinnerColor}
                    colors={[spinnerColor]}
                    onRefresh={props.onRefresh}
                  />
                }
              >
                {props.isEGiftPage ? (
                  <EGiftDepartment {...props} />
                ) : (
                  <DepartmentBlocks
                    department={props.rootCategories[selectedRootCategoryIndex]}
                    blocks={props.pagesBlocks}
                    isPageTooLate={props.isPageTooLate}
                    handlers={props.blockHandlers}
                    categoryList={categoryList}
                  />
                )}
              </ScrollView>
            </SuspenseView>
            <ScrollToTopButton
              ref={buttonRef}
              onPress={() => {
                // The interaction is recorded before the scroll starts, so that scroll events
                // caused by the press come after it.
                recordInteractionStart();
                scrollToTop();
              }}
            />
          </View>
        )}
      </AppearObserverProvider>
    </View>
  );
}
