/*
 * Builds and sends the analytics events about the product on the page: the view, the add to cart,
 * the read-more tap and plain clicks. The senders take the product, prices and choice from the
 * page's entry and the currency and first-order value from the global store, so a sender called
 * before the product has loaded mostly returns without sending. Two list attributions come in:
 * `latestOrigin` goes with the view event only, while `origin` goes with what the shopper does
 * afterwards. Adding to the cart also stores that origin for the product, so it has an effect
 * beyond the event.
 */
import { useRef } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { selectProductConfiguration } from '@framework/core/app/selectors';
import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useHook } from '@framework/core/registry';
import {
  removeItemListAttributesForProduct,
  saveItemListAttributesForProduct,
} from '@framework/features/analytics/model/actions';
import type { PlainEventName } from '@framework/features/analytics/model/events';
import { prepareDYAddToCartEventData } from '@framework/features/analytics/model/payloads/dynamicYield';
import {
  preparePdpReadMoreEventData,
  preparePdpSnapchatEventData,
} from '@framework/features/analytics/model/payloads/product';
import {
  selectAnalyticsCurrency,
  selectAnalyticsFirstTimeTransactionValue,
} from '@framework/features/analytics/model/selectors';
import type { ItemListAttributes } from '@framework/features/analytics/model/types';
import { useAnalyticsPageData } from '@framework/features/analytics/shared/useAnalyticsPageData';
import { useSendAnalyticsEvent } from '@framework/features/analytics/shared/useSendAnalyticsEvent';
import { prepareProductDetailsData } from '@framework/features/catalogue/model/productDetails';
import { findSizeItem } from '@framework/features/favourites/model/products';

import { selectProductDetailsPlendorPointsValue } from '../../model/extrasSelectors';
import * as selectors from '../../model/selectors';

export function useItemEvents(origin: ItemListAttributes, latestOrigin: ItemListAttributes) {
  const dispatch = useDispatch();
  const send = useSendAnalyticsEvent();
  const useEntry = useHook('useProductDetailsSelector');
  const { returnEligibilityEventProp } = useHook('useProductDetailsOnlineReturnsAnalytics')();
  const product = useEntry(selectors.selectProductDetailsTransformedData);
  const record = useEntry(selectors.selectProductDetailsData);
  const chosenVariant = useEntry(selectors.selectProductDetailsCurrentProductVariantCode);
  const anyVariant = useEntry(selectors.selectProductDetailsVariantForAnalytics);
  const points = useEntry(selectProductDetailsPlendorPointsValue);
  const isFirstOrder = useSelector(selectAnalyticsFirstTimeTransactionValue);
  const productConfiguration = useSelector(selectProductConfiguration);
  const currency = useSelector(selectAnalyticsCurrency);
  const getPageData = useAnalyticsPageData();
  const lastViewedCode = useRef<string>(undefined);

  const sendViewItemEvent = useStaticCallback(() => {
    // Callers may invoke this repeatedly. Only the last code is remembered, so viewing A, A, B, A
    // sends three events: the repeated A is dropped, and the return to A counts as a new view. A
    // product that has not loaded leaves the ref untouched, so its first real view is still sent.
    if (!product || product.currentProductCode === lastViewedCode.current) return;
    lastViewedCode.current = product.currentProductCode;
    // The view carries the list attributes as they are stored now, not the ones fixed when the
    // page opened.
    const item = { product, currency, variantCode: chosenVariant, listAttributes: latestOrigin };
    send({
      name: 'view_item',
      data: {
        ...preparePdpSnapchatEventData(item),
        pageData: getPageData(),
        ...returnEligibilityEventProp,
      },
    });
  });

  /** Takes the colour that was added: the shopper may have chosen another one while the request ran. */
  const sendAddToCartEvent = useStaticCallback(
    (variantCode: string, productCode: string | undefined = product?.currentProductCode) => {
      // Without the raw record no model can be built, so neither the event is sent nor the
      // attribution stored.
      if (!record) return;
      // The model is rebuilt from the raw record with the codes of the added item. `product`
      // follows the current choice and could describe another colour by now.
      const added = prepareProductDetailsData({
        data: record,
        currentProductCode: productCode,
        currentProductVariantCode: variantCode,
        currentProductType: record.product_type,
        productConfiguration,
        currency,
      });
      // The size is looked up by variant code. When there is no match, as for a product without
      // sizes, the event carries an empty list of size names.
      const size = findSizeItem(added, variantCode);
      // One object feeds both the event and the stored attributes, so the two cannot name
      // different lists or variants.
      const attribution = { variantCode, listAttributes: origin };
      send({
        name: 'add_to_cart',
        data: {
          ...preparePdpSnapchatEventData({ product: added, currency, ...attribution }),
          itemSizeNames: size ? [size.attribute_name] : [],
          pageData: getPageData(),
        },
      });
      // Saved under the 'cart' context, apart from the 'pdp' attributes that
      // `removeAnalyticsPdpListAttributes` clears, so leaving the page does not have to touch this
      // one.
      dispatch(
        saveItemListAttributesForProduct({
          productCode: added.currentProductCode,
          context: 'cart',
          ...attribution,
        }),
      );
    },
  );

  const sendDYAddToCartEvent = useStaticCallback((productId: string) => {
    if (!product) return;
    // Works on the current product model, unlike `sendAddToCartEvent`, which rebuilds it.
    // `productId` here is a variant code, as the size lookup shows.
    const sizeItem = findSizeItem(product, productId);
    send({
      name: 'Add to Cart',
      data: prepareDYAddToCartEventData({ productId, quantity: 1, sizeItem }),
    });
  });

  const sendReadMoreEvent = useStaticCallback(() => {
    if (!product) return;
    // Uses the variant that the analytics selector supplies rather than the shopper's explicit
    // choice. Missing points are reported as 0, so the field is a number even before the extras
    // are loaded.
    const data = preparePdpReadMoreEventData({
      product,
      currency,
      variantCode: anyVariant,
      listAttributes: origin,
      points_earned: points ?? 0,
      first_time_transaction: isFirstOrder,
    });
    send({ name: 'e_pdr_pdp_readmore', data });
  });

  return {
    sendViewItemEvent,
    sendAddToCartEvent,
    sendDYAddToCartEvent,
    sendReadMoreEvent,
    sendPDPGenericClickEvent: useStaticCallback((name: PlainEventName) =>
      send({ name, data: { item_id: product?.currentProductCode ?? '' } }),
    ),
    sendDeliverToAddressEvent: useStaticCallback(() => send({ name: 'e_c_deliver_to_address' })),
    removeAnalyticsPdpListAttributes: useStaticCallback(() => {
      // Until the product is loaded there is no key to remove by, so nothing is dispatched.
      const productCode = product?.currentProductCode;
      if (productCode)
        dispatch(removeItemListAttributesForProduct({ productCode, context: 'pdp' }));
    }),
  };
}
