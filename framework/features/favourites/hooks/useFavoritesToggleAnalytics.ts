/*
 * Supplies the events for adding a product to the favourites and removing it, for any list that
 * shows hearts. Both handlers take the arguments of the toggle and build their ecommerce data in
 * one helper at the time of the event. useFavoritesToggleLogic receives the result and decides
 * when to call them.
 */
import { useMemo } from 'react';
import { useSelector } from 'react-redux';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { tryCreateProductItemFromAnyProduct } from '@framework/features/analytics/model/items';
import { selectAnalyticsCurrency } from '@framework/features/analytics/model/selectors';
import type { ItemListAttributes } from '@framework/features/analytics/model/types';
import { useAnalyticsPageData } from '@framework/features/analytics/shared/useAnalyticsPageData';
import { useSendAnalyticsEvent } from '@framework/features/analytics/shared/useSendAnalyticsEvent';

import { getAnalyticsProductName } from '../model/analytics';
import { findSizeItem } from '../model/products';
import type { ToggleArguments, ToggleCallback } from '../model/types';

interface Options {
  /**
   * The function form suits lists whose attributes depend on the product; it is called with the
   * toggle's arguments for each event.
   */
  listAttributes?: ItemListAttributes | ((...args: ToggleArguments) => ItemListAttributes);
  isAddEventEnabled?: boolean;
}

export interface ToggleAnalyticsHandlers {
  sendAddToWishlistEvent: ToggleCallback;
  sendRemoveFromFavoritesEvent: ToggleCallback;
  /**
   * Travels with the handlers for the caller to check: sendAddToWishlistEvent itself sends
   * regardless of it.
   */
  isAddEventEnabled: boolean;
}

export function useFavoritesToggleAnalytics({
  listAttributes,
  isAddEventEnabled = false,
}: Options): ToggleAnalyticsHandlers {
  const send = useSendAnalyticsEvent();
  const currency = useSelector(selectAnalyticsCurrency);
  const getPageData = useAnalyticsPageData();

  const ecommerceDataOf = (...args: ToggleArguments) => {
    const [entry, product] = args;
    const item = tryCreateProductItemFromAnyProduct({
      product,
      currency,
      variantCode: entry.productVariantCode,
      listAttributes:
        typeof listAttributes === 'function' ? listAttributes(...args) : listAttributes,
    });
    // When no item can be made of the product, the missing item is returned in place of the data.
    // The add event is then dropped, while the remove event still goes out with its id and name.
    return item && { items: [item], value: item.price, currency, pageData: getPageData() };
  };

  const sendAddToWishlistEvent = useStaticCallback<ToggleArguments, void>(
    (entry, product, context) => {
      const data = ecommerceDataOf(entry, product, context);
      if (!data) return;
      // Not every kind of product has sizeItems, hence the check. Without a matching size the
      // event carries an empty list of names.
      const size =
        'sizeItems' in product ? findSizeItem(product, entry.productVariantCode) : undefined;
      send({
        name: 'add_to_wishlist',
        data: { ...data, itemSizeNames: size ? [size.attribute_name] : [] },
      });
    },
  );

  const sendRemoveFromFavoritesEvent = useStaticCallback<ToggleArguments, void>(
    (entry, product, context) =>
      send({
        name: 'e_remove_from_wishlist',
        data: {
          item_id: entry.productCode,
          item_name: getAnalyticsProductName(product),
          ecommerceData: ecommerceDataOf(entry, product, context),
        },
      }),
  );

  // The callbacks are static, so in practice a new object appears only when isAddEventEnabled
  // changes.
  return useMemo(
    () => ({ sendAddToWishlistEvent, sendRemoveFromFavoritesEvent, isAddEventEnabled }),
    [sendAddToWishlistEvent, sendRemoveFromFavoritesEvent, isAddEventEnabled],
  );
}
