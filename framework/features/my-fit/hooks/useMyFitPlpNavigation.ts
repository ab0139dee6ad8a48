/*
 * Opens product lists for the saved size or for a style and reports the clicks that lead there. A
 * size opens a shop category, and a style opens a search list, or a category when the caller asks
 * for the alternative. State is read from the store when a handler runs, so it sees the size,
 * categories and stock result of that moment without the hook subscribing to them.
 */
import { useStore } from 'react-redux';

import { SEARCH_CATEGORY_ID } from '@framework/core/constants/catalogue';
import { SIZE_FILTER_NAME } from '@framework/core/constants/filters';
import { useAppNavigation } from '@framework/core/navigation/hooks';
import { useHook, type RootState } from '@framework/core/registry';
import { useOwnRequest } from '@framework/core/requests/useOwnRequest';
import type { ShopCategory } from '@framework/features/catalogue/model/categories';
import type { ProductListRouteParams } from '@framework/features/product-list/model/routes';
import type { MyFitStyle, MyFitStyleRecord } from '@framework/services/api/myFit.types';
import { useLocale } from '@framework/services/hooks';

import { validateMyFitStyleBeforeNavigationRequest } from '../model/actions';
import {
  selectBraSizeStatus,
  selectMyFitCategoriesData,
  selectMyFitOutOfStockFilters,
  selectMyFitSize,
  selectMyFitSizeFilter,
  selectMyFitStyleAlternativeCategory,
  selectMyFitStyleInStockFilter,
} from '../model/selectors';
import { prepareMyFitStylePlpTitle } from '../model/styles';

export function useMyFitPlpNavigation() {
  const navigation = useAppNavigation();
  const store = useStore<RootState>();
  const { t } = useLocale();
  const { sendMyFitClickEvent, sendShopAlternativeCategoryEvent } = useHook('useMyFitAnalytics')();
  const { sendClickShopBySelectedSizeEvent } = useHook('useFindMySizeAnalytics')();

  // The extra parameters are spread last and can therefore override those of the category, as
  // navigateToStyleAlternativePlp does to clear analyticsMetadata.
  const openCategory = (
    { id, title, analyticsMetadata }: ShopCategory,
    more?: Partial<ProductListRouteParams>,
  ) =>
    navigation.navigate('productList', {
      categoryId: id,
      categoryTitle: title,
      analyticsMetadata,
      ...more,
    });
  // A function rather than a value, so that the size is read at the press and not at the last
  // render.
  const inHerSize = () => ({
    preselectedAppliedFilterOptions: selectMyFitSizeFilter(store.getState()),
    isStyleGuideHidden: true,
  });
  const reportStyle = ({ bra_type }: MyFitStyle) =>
    sendMyFitClickEvent('e_myfit_shopbystyle', { button_name: 'shopByStyle', braStyle: bra_type });

  function navigateToAlternativePlp() {
    const { alternative } = selectMyFitCategoriesData(store.getState());
    if (!alternative) return;
    sendShopAlternativeCategoryEvent(alternative.analyticsMetadata.categoryName);
    openCategory(alternative);
  }

  function navigateToPlp() {
    const state = store.getState();
    // Without a size there is nothing to open, not even the alternative. The check has to come
    // first, because the status below could send a shopper without a size to the alternative
    // category.
    if (!selectMyFitSize(state)) return;
    // Covers both other states: a size that is sold out and one that is not supported.
    if (selectBraSizeStatus(state) !== 'in-stock') return navigateToAlternativePlp();
    const { primary } = selectMyFitCategoriesData(state);
    if (!primary) return;
    // Reported only once the category is known, so no click is counted for a list that cannot
    // open.
    sendClickShopBySelectedSizeEvent('e_myfit_shopmysize');
    openCategory(primary, inHerSize());
  }

  function openStyleList(style: MyFitStyleRecord) {
    const state = store.getState();
    // If only the size filter was found sold out, this is false and the list opens without a
    // warning; a second sold-out filter makes it true. A style without a recorded stock check
    // falls back to an empty object and gets no warning either.
    const lacksMoreThanSize = Object.keys(
      selectMyFitOutOfStockFilters(state)[style.style_id] ?? {},
    ).some((id) => id !== SIZE_FILTER_NAME);
    navigation.navigate('productList', {
      categoryId: SEARCH_CATEGORY_ID,
      categoryTitle: '',
      searchType: 'srp',
      preselectedAppliedFilterOptions: selectMyFitStyleInStockFilter(state, style),
      headerTitle: prepareMyFitStylePlpTitle(style),
      forceHeaderTitle: true,
      isStyleGuideHidden: true,
      isCategoryFiltersHidden: true,
      topMessage: lacksMoreThanSize
        ? {
            iconName: 'Warning',
            title: t('myFit.styleValidationMessageTitle'),
            subtitle: t('myFit.styleValidationMessageSubtitle'),
          }
        : undefined,
    });
  }
  const stockCheck = useOwnRequest(validateMyFitStyleBeforeNavigationRequest, {
    onSuccess(style) {
      // The check takes time, and a shopper who has left this screen meanwhile must not be pulled
      // into the list.
      if (navigation.isFocused()) openStyleList(style);
    },
  });

  return {
    navigateToPlp,
    navigateToAlternativePlp,
    stylePreNavigationValidationLoading: stockCheck.loading,
    // The click is reported before the check, so it counts even if the list does not open
    // afterwards. With checksStock false, the list relies on the sold-out filters already in the
    // store.
    navigateToPlpWithStyle: (style: MyFitStyleRecord, checksStock: boolean) => {
      reportStyle(style);
      if (checksStock) stockCheck.send(style);
      else openStyleList(style);
    },
    navigateToStyleAlternativePlp: (style: MyFitStyleRecord, withSize: boolean) => {
      reportStyle(style);
      const category = selectMyFitStyleAlternativeCategory(store.getState());
      // Spreading false adds nothing, so without withSize the category opens unfiltered.
      if (category)
        openCategory(category, { analyticsMetadata: undefined, ...(withSize && inHerSize()) });
    },
  };
}
