/*
 * Gathers the analytics events of the cart into one object for the screen's other hooks. Small
 * builders turn cart lines into the input of the payload functions, adding currency and list
 * attributes, and most cart and wishlist events then pass through one sender that adds page data
 * and size names. The events for quantity, size, colour and an updated product come from two
 * sibling hooks. Some methods dispatch to the store as well, to save or clear list attributes.
 */
import { useDispatch, useSelector } from 'react-redux';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import {
  removeUnnecessaryItemListAttributesForContext,
  saveItemListAttributesForProduct,
} from '@framework/features/analytics/model/actions';
import { getProductKey } from '@framework/features/analytics/model/items';
import * as payloads from '@framework/features/analytics/model/payloads/bag';
import { prepareDYAddToCartEventData } from '@framework/features/analytics/model/payloads/dynamicYield';
import { useSendAnalyticsEvent } from '@framework/features/analytics/shared/useSendAnalyticsEvent';

import {
  selectShoppingCartPromoCode,
  selectShoppingCartTransformedData,
} from '../../model/selectors';
import type { CartItem, ShoppingCartTransformedData } from '../../model/types';
import { useEventContext } from './useEventContext';
import { useSelectionEvents } from './useSelectionEvents';
import { useUpdatedProductEvent } from './useUpdatedProductEvent';

interface GiftCardChange {
  itemId: number;
  price: number | string;
  style: string;
  name: string;
}

export type ShoppingCartAnalytics = ReturnType<typeof useShoppingCartAnalytics>;

/**
 * Builds a changed copy and leaves the line in the store untouched. Both the product code and the
 * variant code become the style, and a price given as text is converted, so "50" becomes 50. Of
 * the extension attributes only the tag manager ones are carried over, with the new name written
 * last so that it wins over the old one.
 */
const changeGiftCard = (line: CartItem, { price, style, name }: GiftCardChange): CartItem => ({
  ...line,
  name,
  currentProductCode: style,
  currentProductVariantCode: style,
  price: { ...line.price, finalAmount: Number(price) },
  extension_attributes: {
    tag_manager_attributes: { ...line.extension_attributes?.tag_manager_attributes, name },
  },
});

export function useShoppingCartAnalytics() {
  const dispatch = useDispatch();
  const send = useSendAnalyticsEvent();
  const { currency, getPageData, listOf } = useEventContext();
  const bag = useSelector(selectShoppingCartTransformedData);
  const promoCode = useSelector(selectShoppingCartPromoCode);

  const ofLine = (product: CartItem) => ({ product, currency, listAttributes: listOf(product) });
  const ofVariant = (line: CartItem) => ({
    ...ofLine(line),
    variantCode: line.currentProductVariantCode,
  });
  const ofLines = (products: CartItem[]) => ({
    products,
    currency,
    listAttributesArray: products.map(listOf),
  });
  const sendAbout = (
    lines: CartItem[],
    name: 'add_to_cart' | 'remove_from_cart' | 'add_to_wishlist',
    data: ReturnType<typeof payloads.prepareCartBulkEventData>,
  ) => {
    // Holds one entry per line in the order of the lines. A line without a size gives undefined
    // rather than being left out, so positions still match.
    const itemSizeNames = lines.map(({ sizeItem }) => sizeItem?.attribute_name);
    send({ name, data: { ...data, pageData: getPageData(), itemSizeNames } });
  };

  // The quantity sheet passes a copy of the line whose quantity is the difference, so a change
  // from 2 to 5 arrives here as 3.
  const sendAddToCartEvent = (line: CartItem) =>
    sendAbout([line], 'add_to_cart', payloads.prepareCartGenericSnapchatEventData(ofVariant(line)));

  // Several entries call hooks while this object is being built. It must therefore be built on
  // every render in the same order, with no early return above it.
  return {
    ...useSelectionEvents(),
    sendAddToCartEventForUpdatedProduct: useUpdatedProductEvent(),
    sendAddToCartEvent,

    sendAddToCartEventForGiftCard: (change: GiftCardChange) => {
      // The change carries only an id and the new values, so the rest is taken from the line in
      // the bag. If the bag is not loaded or has no such line, no event is sent.
      const line = bag?.items.find(({ itemId }) => itemId === change.itemId);
      if (line) sendAddToCartEvent(changeGiftCard(line, change));
    },

    sendRemoveFromCartEvent: (line: CartItem) =>
      sendAbout([line], 'remove_from_cart', payloads.prepareCartGenericEventData(ofVariant(line))),

    sendAddToWishListEvent: (line: CartItem) =>
      sendAbout([line], 'add_to_wishlist', payloads.prepareCartGenericEventData(ofLine(line))),

    sendAddGroupToWishlistEvent: (lines: CartItem[]) =>
      sendAbout(lines, 'add_to_wishlist', payloads.prepareCartBulkEventData(ofLines(lines))),

    sendSelectItemEvent: (line: CartItem) => {
      send({
        name: 'select_item',
        data: payloads.prepareCartSelectItemEventData({ ...ofLine(line), isDyProduct: false }),
      });
      // Also stores the line's list attributes under the product code for the 'pdp' context,
      // separately from the 'cart' entries that the cleanup below deals with.
      dispatch(
        saveItemListAttributesForProduct({
          productCode: line.currentProductCode,
          listAttributes: listOf(line),
          context: 'pdp',
        }),
      );
    },

    sendViewCartEvent: useStaticCallback((lines: CartItem[], total: number) => {
      // Without a bag, discount and subtotal both fall back to 0. The total is not read here but
      // comes from the caller.
      const { discount = 0, amount: subtotal = 0 } = bag?.total.price ?? {};
      const checkoutData = { discount, subtotal, couponCode: promoCode?.code };
      send({
        name: 'view_cart',
        data: payloads.prepareViewCartEventData({
          ...ofLines(lines),
          total,
          pageData: getPageData(),
          checkoutData,
        }),
      });
    }),

    // The bag is a parameter here, so the caller decides which state of it the total and items
    // describe.
    sendDYAddToCartEvent: (line: CartItem, { total, items }: ShoppingCartTransformedData) =>
      send({
        name: 'Add to Cart',
        data: prepareDYAddToCartEventData({
          productId: line.currentProductVariantCode,
          quantity: line.quantity,
          sizeItem: line.sizeItem,
          cartTotal: total.price.finalAmount,
          cartItems: items,
        }),
      }),

    sendCartCheckoutButtonEvent: () => send({ name: 'e_c_cart_checkoutbutton' }),

    removeUnnecessaryItemListAttributesForCart: (kept: { existingCartItems: CartItem[] }) =>
      void dispatch(
        removeUnnecessaryItemListAttributesForContext({
          idsToPreserve: kept.existingCartItems.map(getProductKey),
          context: 'cart',
        }),
      ),
  };
}
