/*
 * Builds and sends the analytics events of the favourites list: opening a product, adding it to
 * the bag and removing it. Product data, currency and the name of the wishlist are combined into
 * items, which go out through one shared send function. Opening and adding also store the list
 * attributes for the product. The returned object and its functions are new on each render, so
 * they do not suit dependency arrays.
 */
import { useDispatch, useSelector } from 'react-redux';

import { useHook } from '@framework/core/registry';
import { saveItemListAttributesForProduct } from '@framework/features/analytics/model/actions';
import { createProductItemFromPdpProduct } from '@framework/features/analytics/model/items';
import {
  AnalyticsFixedCategoryNames,
  getItemListAttributesForRecommendationProduct,
  prepareAnalyticsItemListName,
} from '@framework/features/analytics/model/listNames';
import { prepareDYAddToCartEventData } from '@framework/features/analytics/model/payloads/dynamicYield';
import { preparePdpSnapchatEventData } from '@framework/features/analytics/model/payloads/product';
import {
  selectAnalyticsCurrency,
  selectAnalyticsLocale,
} from '@framework/features/analytics/model/selectors';
import { useAnalyticsPageData } from '@framework/features/analytics/shared/useAnalyticsPageData';
import { useSendAnalyticsEvent } from '@framework/features/analytics/shared/useSendAnalyticsEvent';

import { findSizeItem } from '../model/products';
import type { FavoriteProductModel } from '../model/types';

export function useFavoritesAnalytics() {
  const dispatch = useDispatch();
  const send = useSendAnalyticsEvent();
  const currency = useSelector(selectAnalyticsCurrency);
  const { languageCode, countryCode } = useSelector(selectAnalyticsLocale);
  const getPageData = useAnalyticsPageData();

  // The same attributes go into the items, the toggle handlers and the stored entries, so these
  // agree on the list name.
  const listAttributes = {
    itemListName: prepareAnalyticsItemListName(languageCode, countryCode, [
      AnalyticsFixedCategoryNames.Wishlist,
    ]),
  };
  // isAddEventEnabled is left out and defaults to false, so addProductToFavorites sends no add
  // event with these handlers.
  const favoritesAnalyticsHandlers = useHook('useFavoritesToggleAnalytics')({ listAttributes });
  // Recommendations get attributes of their own, so their events are not counted towards the
  // wishlist.
  const recommendationsAnalyticsHandlers = useHook('useGenericProductListAnalytics')({
    listAttributes: getItemListAttributesForRecommendationProduct({
      languageCode,
      countryCode,
      bannerName: 'shopping_cart.relatedProducts',
    }),
  });

  // The code may be null, for a product without a chosen variant.
  const itemOf = (product: FavoriteProductModel, variantCode: string | null) =>
    createProductItemFromPdpProduct({ product, variantCode, currency, listAttributes });

  return {
    favoritesAnalyticsHandlers,
    recommendationsAnalyticsHandlers,

    sendSelectItemEvent: (product: FavoriteProductModel) => {
      const items = [itemOf(product, product.currentProductVariantCode)];
      send({
        name: 'select_item',
        data: { currency, items, item_list_name: listAttributes.itemListName, isDyProduct: false },
      });
      // Stored under the product code with the context 'pdp' and no variant, unlike the 'cart'
      // entry below, which names the variant that was added.
      dispatch(
        saveItemListAttributesForProduct({
          productCode: product.currentProductCode,
          listAttributes,
          context: 'pdp',
        }),
      );
    },

    // Takes the variant as an argument, because the size confirmed in the sheet can differ from
    // the product's current one.
    sendAddToCartEvent: (product: FavoriteProductModel, variantCode: string) => {
      send({
        name: 'add_to_cart',
        data: {
          ...preparePdpSnapchatEventData({ product, variantCode, currency, listAttributes }),
          pageData: getPageData(),
          itemSizeNames: [findSizeItem(product, variantCode)?.attribute_name],
        },
      });
      dispatch(
        saveItemListAttributesForProduct({
          productCode: product.currentProductCode,
          variantCode,
          listAttributes,
          context: 'cart',
        }),
      );
    },

    // Separate from sendAddToCartEvent: neither calls the other, so a caller who wants both events
    // has to send both. Here the variant code serves as the product id, and the quantity is fixed
    // at 1.
    sendDYAddToCartEvent: (product: FavoriteProductModel, variantCode: string) =>
      send({
        name: 'Add to Cart',
        data: prepareDYAddToCartEventData({
          productId: variantCode,
          quantity: 1,
          sizeItem: findSizeItem(product, variantCode),
        }),
      }),

    // One item is removed at a time, so its price is also the value of the event: a price of 20
    // gives a value of 20. The event itself is identified by the product code, the variant being
    // used only for the item.
    sendRemoveFromWishListEvent: (product: FavoriteProductModel, variantCode: string) => {
      const item = itemOf(product, variantCode);
      send({
        name: 'e_remove_from_wishlist',
        data: {
          item_id: product.currentProductCode,
          item_name: product.name,
          ecommerceData: { items: [item], value: item.price, currency, pageData: getPageData() },
        },
      });
    },
  };
}
