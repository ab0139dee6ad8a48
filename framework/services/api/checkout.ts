/*
 * Carries a cart through the checkout: it reads the combined checkout data, estimates delivery
 * methods, stores shipping and billing details, handles the one-time code and places the order.
 * Storing shipping or billing answers the aggregated information anew, so the caller can refresh
 * its view from that answer. Nothing is remembered between calls; the cart tokens come from the
 * caller where a route takes them.
 */
import { clickAndCollectShippingMethod } from '@framework/core/constants/delivery';
import { isRecord } from '@framework/core/utils/isRecord';
import type { CartAddress, CartToken, ShippingMethod } from './cart.types';
import type {
  AggregatedCheckoutInformation,
  BillingInformation,
  OrderPlacement,
  PlacedOrder,
  ShippingInformation,
} from './checkout.types';
import { KEEPS_DUE, V2, type GatewayClient, type GatewayOptions } from './gateway/request';
import { aCart, aRecordWith, type ExpectedShape } from './http/shapes';
import { Paths } from './Paths';

/**
 * Takes the client first and the order later, so both versions of the call share one body.
 * `params` comes last in the options, so the tokens win over any `params` in `options`;
 * `adjustQuery` is sent as the request body.
 */
const placeOrder =
  (http: GatewayClient, options?: GatewayOptions) =>
  ({ cartToken, guestCartToken, adjustQuery }: OrderPlacement) =>
    http.post<PlacedOrder>(`${Paths.customerOrders}/place`, adjustQuery, {
      ...KEEPS_DUE,
      ...options,
      params: { cart_token: cartToken, guest_cart_token: guestCartToken },
    });

/** The list of methods can be null when it is empty, so its key is enough. */
const aDeliveryOffer: ExpectedShape = {
  // `isRecord` has to run first, because `in` throws on a primitive. An empty list passes, while
  // an object without the key does not.
  isExpected: (body) => isRecord(body) && 'shipping_methods' in body,
};

export const checkoutEndpoints = (http: GatewayClient) => ({
  getAggregatedInformation: (country_id: string, cart_token?: CartToken) =>
    http.get<AggregatedCheckoutInformation>(`${Paths.cart}/aggregated`, {
      ...aCart,
      // The checkout saves some steps while it loads, and each would have this read sent again.
      mayBeOvertaken: true,
      params: { country_id, cart_token },
    }),

  estimateShippingMethods: async (
    request: { address: CartAddress },
    withClickAndCollect = false,
  ): Promise<ShippingMethod[]> => {
    // Sent as a POST to carry the address, but marked as a read because it only estimates.
    const { shipping_methods = [] } = await http.post<{ shipping_methods?: ShippingMethod[] }>(
      `${Paths.cart}/shipping-methods/estimate`,
      request,
      { ...aDeliveryOffer, isRead: true },
    );
    // Click and collect comes from a constant and not from this answer, so it is added on request
    // and placed first: two estimated methods give a list of three.
    return withClickAndCollect
      ? [clickAndCollectShippingMethod, ...shipping_methods]
      : shipping_methods;
  },

  // The answer is a list whose entries each have their own `shipping_methods`, which may be
  // missing.
  getProductDeliveryShippingMethods: (request: {
    product_code: string;
    address: Pick<CartAddress, 'custom_attributes'>;
  }) =>
    http.post<{ shipping_methods?: ShippingMethod[] }[]>(
      `${Paths.shipping}/methods/applicable`,
      request,
      { isRead: true },
    ),

  setShippingInformation: (shipping: ShippingInformation) =>
    http.put<AggregatedCheckoutInformation>(`${Paths.cart}/shipping`, shipping, aCart),

  // Address and contact details are merged into one flat body. Contact information is spread last,
  // so its value wins where both have the same key. The answer is checked for `cart` alone.
  setBillingInformation: (
    { addressData, contactInformation }: BillingInformation,
    cart_token?: CartToken,
  ) =>
    http.put<AggregatedCheckoutInformation>(
      `${Paths.cart}/billing`,
      { ...addressData, ...contactInformation },
      { ...aRecordWith('cart'), ...KEEPS_DUE, params: { cart_token } },
    ),

  /** False when no code was sent. */
  getCheckoutOtp: () => http.post<boolean>(`${Paths.cart}/otp/send`, {}, KEEPS_DUE),

  /** False when the code is wrong. */
  verifyCheckoutOtp: (code: string) =>
    http.post<boolean>(`${Paths.cart}/otp/verify`, {}, { ...KEEPS_DUE, params: { code } }),

  completeOrder: placeOrder(http),
  completeOrderV2: placeOrder(http, V2),
});
