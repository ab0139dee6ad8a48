/*
 * Builds the handlers through which a product list reports its impressions and presses.
 * Impressions reach eventHandler in chunks and leave as view_item_list, while a press sends two
 * events and then stores the list attributes for the 'pdp' context. Both paths resolve their
 * attributes source when the event happens, so a function source can depend on the product and the
 * list. The remaining handlers come straight from the impressions hook under product-list names.
 */
import { useMemo } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import type { PlpProduct } from '@framework/features/catalogue/model/types';

import { saveItemListAttributesForProduct } from '../model/actions';
import { prepareAnalyticsItemCategoryIds, prepareAnalyticsItemIds } from '../model/itemCategories';
import { createProductItemFromPlpProduct, listFields } from '../model/items';
import { preparePlpGenericEventData } from '../model/payloads/product';
import { selectAnalyticsCurrency } from '../model/selectors';
import type { ItemListAttributes } from '../model/types';
import type { ProductListInfo } from '../shared/AnalyticsContext';
import { useAnalyticsPageData } from '../shared/useAnalyticsPageData';
import { useSendAnalyticsEvent } from '../shared/useSendAnalyticsEvent';
import { useViewItemListAnalytics } from './impressions/useViewItemListAnalytics';

type AttributesSource =
  ItemListAttributes | ((product: PlpProduct, list: ProductListInfo) => ItemListAttributes);

interface ProductListAnalyticsOptions {
  listAttributes: AttributesSource;
  /**
   * Falls back to listAttributes when left out, so presses and impressions then describe the list
   * in the same way.
   */
  listAttributesForClickEvents?: AttributesSource;
  searchQuery?: string;
}

/**
 * Stands in when a press comes without a list, so list.index below is 0 and isDyProduct is
 * reported as false.
 */
const MAIN_LIST: ProductListInfo = { index: 0, title: '' };

const resolve = (source: AttributesSource, product: PlpProduct, list: ProductListInfo) =>
  typeof source === 'function' ? source(product, list) : source;

/** The product-list handlers of a screen's `AnalyticsProvider`. */
export function useGenericProductListAnalytics({
  listAttributes,
  listAttributesForClickEvents = listAttributes,
  searchQuery,
}: ProductListAnalyticsOptions) {
  const dispatch = useDispatch();
  const send = useSendAnalyticsEvent();
  const currency = useSelector(selectAnalyticsCurrency);
  const getPageData = useAnalyticsPageData();

  const impressions = useViewItemListAnalytics<PlpProduct>({
    eventHandler(chunk, list) {
      // One set of attributes, resolved from the first product, serves the whole chunk; a function
      // source is not asked about the later products. An empty chunk leaves attributes undefined,
      // which listFields accepts.
      const attributes = chunk[0] && resolve(listAttributes, chunk[0].item, list);
      const items = chunk.map(({ item }) => createProductItemFromPlpProduct(item, attributes));
      send({
        name: 'view_item_list',
        data: {
          currency,
          search_term: searchQuery,
          ...listFields(attributes),
          item_category_ids: prepareAnalyticsItemCategoryIds(items),
          item_ids: prepareAnalyticsItemIds(items),
          items,
          pageData: getPageData(),
        },
      });
    },
  });

  const onProductPress = useStaticCallback(
    (product: PlpProduct, list: ProductListInfo = MAIN_LIST) => {
      send({ type: 'productClick', data: { product } });
      const attributes = resolve(listAttributesForClickEvents, product, list);
      impressions.sendListSelectedItems(list.index);
      send({
        name: 'select_item',
        data: {
          ...preparePlpGenericEventData({ product, currency, listAttributes: attributes }),
          isDyProduct: list.isDyProduct ?? false,
        },
      });
      // Stores the very attributes that select_item has just reported, under the product code and
      // without a variantCode.
      dispatch(
        saveItemListAttributesForProduct({
          productCode: product.productCode,
          listAttributes: attributes,
          context: 'pdp',
        }),
      );
    },
  );

  // The object keeps its identity while onProductPress and impressions keep theirs, so consumers
  // that compare by reference see no change.
  return useMemo(
    () => ({
      onProductPress,
      onVisibleProductsChange: impressions.onVisibleItemsChange,
      onProductsInViewportChange: impressions.onItemsInViewportChange,
      onProductListReset: impressions.resetViewItemListStateByIndex,
      resetViewItemListState: impressions.resetViewItemListState,
      onProductListAppear: impressions.onListAppear,
      onProductListDisappear: impressions.onListDisappear,
    }),
    [onProductPress, impressions],
  );
}
