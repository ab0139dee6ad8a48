/*
 * Draws the top of the categories page: a search button, a carousel of root category tabs and,
 * when the feature flag is on and there are second-level categories, a second carousel. The
 * component holds no state of its own. Selected indexes and scroll refs come in through props, and
 * tab changes go back to the parent as an index, so the parent must keep indexes and category
 * arrays in step.
 */
import { type ReactNode, type RefObject } from 'react';
import { View } from 'react-native';

import { TabCarousalType } from '@framework/core/constants/catalogue';
import { useMolecule, useTemplateStyles } from '@framework/core/registry';
import { useIsFeatureEnabled } from '@framework/core/toggles/FeatureToggleContext';
import { decodeHTMLEntities } from '@framework/core/utils/decodeHTMLEntities';
import type { ScrollListHandle } from '@framework/platform/scroll/types';
import { useLocale } from '@framework/services/hooks';
import { SearchBarButton } from '@framework/ui/molecules/fields/SearchBarButton';

import type { ShopCategory } from '../model/categories';

export interface ProductCategoriesHeaderProps {
  rootCategories: ShopCategory[];
  l2Categories: ShopCategory[];
  selectedRootCategoryIndex: number;
  selectedL2CategoryIndex: number;
  tabCarousalType: TabCarousalType;
  flatListRef: RefObject<ScrollListHandle | null>;
  l2CategoryflatListRef: RefObject<ScrollListHandle | null>;
  onSearchBarPress: () => void;
  /**
   * Handed to both carousels, so it can be called for the second-level tabs as well as for the
   * root ones.
   */
  onTabsReady: () => void;
  handleRootCategoryTabIndexChange: (index: number) => void;
  handleL2CategoryTabIndexChange: (index: number) => void;
}

const titleOf = ({ title }: ShopCategory) => decodeHTMLEntities(title);

export function ProductCategoriesHeader(props: ProductCategoriesHeaderProps): ReactNode {
  const { rootCategories, l2Categories, tabCarousalType } = props;
  const TabCarousel = useMolecule('TabCarousel');
  const styles = useTemplateStyles('productCategoriesTemplateStylesCreator');
  const hasL2Tabs = useIsFeatureEnabled(['l2CategoriesCarousel']);
  const placeholder = useLocale().t('categories.search_bar_placeholder');

  const rootTitles = rootCategories.map(titleOf);
  // Text tabs show titles and other types show image addresses. A category with an undefined
  // imageUrl still yields an empty entry, because dropping it would shift later tabs: if the
  // second of three had no image, index 2 would no longer mean the third category. The titles also
  // go along as labels whichever type is chosen.
  const rootTabs =
    tabCarousalType === TabCarousalType.TEXT
      ? rootTitles
      : rootCategories.map(({ imageUrl = '' }) => imageUrl);
  const l2Tabs = l2Categories.map(titleOf);

  return (
    <View style={styles.header}>
      <SearchBarButton
        testID="searchBarButton"
        title={placeholder}
        onPress={props.onSearchBarPress}
      />
      <TabCarousel
        testID="rootCategories"
        type={tabCarousalType}
        items={rootTabs}
        labels={rootTitles}
        selectedTabIndex={props.selectedRootCategoryIndex}
        flatListRef={props.flatListRef}
        onTabIndexChange={props.handleRootCategoryTabIndexChange}
        onTabsReady={props.onTabsReady}
      />
      {hasL2Tabs && l2Tabs.length > 0 && (
        <TabCarousel
          testID="l2Categories"
          items={l2Tabs}
          selectedTabIndex={props.selectedL2CategoryIndex}
          flatListRef={props.l2CategoryflatListRef}
          onTabIndexChange={props.handleL2CategoryTabIndexChange}
          onTabsReady={props.onTabsReady}
        />
      )}
    </View>
  );
}
