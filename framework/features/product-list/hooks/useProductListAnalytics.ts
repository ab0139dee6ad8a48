/*
 * Gathers the analytics senders of a product list and binds them to the list on screen: its scope,
 * its products and the name it goes by in reports. `useListAttributes` works out that name, once
 * for the list as a whole and once for a pressed card, and the other senders take it from there.
 * Two refs remember what has been reported already, so that a repeated search or a second press
 * does not report the same thing again. The caller has to reset the view counter when the list
 * starts afresh.
 */
import { useMemo, useRef } from 'react';
import { useSelector } from 'react-redux';

import { SEARCH_CATEGORY_ID } from '@framework/core/constants/catalogue';
import { useHook, type RootState } from '@framework/core/registry';
import { prepareAnalyticsChildCategoryId } from '@framework/features/analytics/model/itemCategories';
import {
  AnalyticsListNamePrefixes,
  changeAnalyticsItemListNamePrefix,
  getItemListAttributesForRecommendationProduct,
} from '@framework/features/analytics/model/listNames';
import { prepareDynamicEventName } from '@framework/features/analytics/model/methodNames';
import {
  preparePlpAddToWishlistEventData,
  prepareSwatchesItemEventData,
} from '@framework/features/analytics/model/payloads/product';
import { prepareSearchListEventData } from '@framework/features/analytics/model/payloads/search';
import {
  selectAnalyticsCurrency,
  selectAnalyticsLocale,
} from '@framework/features/analytics/model/selectors';
import { useAnalyticsPageData } from '@framework/features/analytics/shared/useAnalyticsPageData';
import { useSendAnalyticsEvent } from '@framework/features/analytics/shared/useSendAnalyticsEvent';
import type { PlpProduct, PlpProductVariation } from '@framework/features/catalogue/model/types';

import { hasSeveralColours, indexOfProduct } from '../model/card';
import { selectItemListAttributesForCategory } from '../model/categorySelectors';
import { useListProducts, useListScope } from './listState';

const { PLP, PLPSwatches, SLP, SLPSwatches } = AnalyticsListNamePrefixes;

/**
 * Selects the attributes of the category in any case, because hooks must run on each render, and
 * then replaces them when an empty search shows recently viewed products instead of results.
 */
function useListAttributes(products: PlpProduct[], isEmptySearch: boolean) {
  const { categoryId, searchPromotionId } = useListScope();
  const locale = useSelector(selectAnalyticsLocale);
  const ofCategory = useSelector((state: RootState) =>
    selectItemListAttributesForCategory(state, categoryId, products, searchPromotionId),
  );
  const listAttributes = isEmptySearch
    ? getItemListAttributesForRecommendationProduct({
        ...locale,
        bannerName: 'products.recentlyViewed',
      })
    : ofCategory;

  // The name of a list tells whether any of its cards has swatches. For a click, the pressed card counts.
  const listAttributesForClickEvents = (product: Pick<PlpProduct, 'swatches' | 'name'>) => {
    // Recently viewed products go by a recommendation name, which has no variant for swatches, so
    // the press reports the same name as the list.
    if (isEmptySearch) return listAttributes;
    // Picks the pair of prefixes by the kind of list and then one of the two by the card. In a
    // category, a card with several colours gets `PLPSwatches` and one with a single colour gets
    // `PLP`, whatever prefix the list as a whole has.
    const [plain, withSwatches] =
      categoryId === SEARCH_CATEGORY_ID ? [SLP, SLPSwatches] : [PLP, PLPSwatches];
    const prefix = hasSeveralColours(product) ? withSwatches : plain;
    return {
      ...listAttributes,
      itemListName: changeAnalyticsItemListNamePrefix(listAttributes.itemListName, prefix),
    };
  };

  return { listAttributes, listAttributesForClickEvents };
}

/** The senders never change, because memoised cards get them. */
function useSwatchEvents() {
  const send = useSendAnalyticsEvent();
  // `sender` is curried: the outer call fixes the gesture, which ends up in the event name, as in
  // `e_swatches_imageswipe`, and the inner one takes the variation. Building the four inside the
  // memo keeps them the same until `send` changes.
  return useMemo(() => {
    const sender =
      (gesture: 'chevronclick' | 'coloursclick' | 'colourswipe' | 'imageswipe') =>
      (product: PlpProductVariation) =>
        send({ name: `e_swatches_${gesture}`, data: prepareSwatchesItemEventData(product) });
    return {
      sendSwatchesChevronClickEvent: sender('chevronclick'),
      sendSwatchesColorsClickEvent: sender('coloursclick'),
      sendSwatchesColorsSwipeEvent: sender('colourswipe'),
      sendSwatchesImageSwipeEvent: sender('imageswipe'),
    };
  }, [send]);
}

/**
 * The returned object is new on each render, so callers should depend on single members and not on
 * the whole.
 */
export function useProductListAnalytics() {
  const send = useSendAnalyticsEvent();
  const currency = useSelector(selectAnalyticsCurrency);
  const getPageData = useAnalyticsPageData();
  const { searchQuery } = useListScope();
  const { products, isEmptySearch } = useListProducts();
  const attributes = useListAttributes(products, isEmptySearch);
  const { listAttributesForClickEvents: attributesOf } = attributes;
  // The last search query reported as successful. It is a ref because a change must not render the
  // list again.
  const reportedQuery = useRef<string>(undefined);
  // How many products, counted from the top of the list, `view_category` has covered so far.
  const reportedCount = useRef(0);

  return {
    ...useSwatchEvents(),
    listAnalyticsHandlers: useHook('useGenericProductListAnalytics')({
      ...attributes,
      searchQuery,
    }),
    favoritesAnalyticsHandlers: useHook('useFavoritesToggleAnalytics')({
      // The favourites logic asks for the attributes per product, so a toggle reports the name
      // that belongs to its own card.
      listAttributes: (_item, product) => attributesOf(product),
    }),

    sendAddToWishlistEvent: (product: PlpProduct) =>
      send({
        name: 'add_to_wishlist',
        data: preparePlpAddToWishlistEventData({
          currency,
          product,
          listAttributes: attributesOf(product),
          pageData: getPageData(),
        }),
      }),

    sendSuccessSearchEvent: (search: Parameters<typeof prepareSearchListEventData>[0]) => {
      // Only a repeat straight after the first is skipped, as when the same search loads again
      // with other filters. The queries a, a, b, a are reported as a, b, a.
      if (search.searchQuery === reportedQuery.current) return;
      reportedQuery.current = search.searchQuery;
      send({ name: 'e_view_search_results', data: prepareSearchListEventData(search) });
    },

    sendEmptySearchEvent: (search_term: string) =>
      send({ name: 'e_null_search_results', data: { search_term } }),

    /** Reports the products up to the pressed one that have not been reported yet. */
    sendViewCategoryEvent: (product: PlpProduct) => {
      // Counted from 1. A product that is not in the list gives 0, which is never above the
      // counter, so the next line also stops that case.
      const position = indexOfProduct(products, product) + 1;
      if (position <= reportedCount.current) return;
      const productIds = products
        .slice(reportedCount.current, position)
        .map(({ productCode }) => productCode);
      // With 4 products reported and the tenth pressed, `slice(4, 10)` takes the fifth to the
      // tenth and the counter becomes 10. A later press on the seventh sends nothing, because 7 <=
      // 10.
      reportedCount.current = position;
      send({
        name: 'view_category',
        data: { productIds, pageData: getPageData(), ...attributesOf(product) },
      });
    },

    // The counter is a position in the current list. Kept across a reload, it would hide the first
    // products of the new list from the reports.
    resetViewCategoryEvent: () => {
      reportedCount.current = 0;
    },

    sendFilterAnalytics: (categoryName: string, filterCategoryName: string) => {
      const category = prepareAnalyticsChildCategoryId(categoryName);
      const filter_value = prepareAnalyticsChildCategoryId(filterCategoryName);
      // The category goes into the event name and the filter is the event's only data, so the
      // event needs both.
      if (!category || !filter_value) return;
      send({ name: prepareDynamicEventName('e_categoryfilter', category), data: { filter_value } });
    },
  };
}
