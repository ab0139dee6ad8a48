/*
 * Checks that a cart can become an order and refuses with a specific error code for what is
 * lacking. The checks go from the contents and their stock through shipping and billing to credits
 * and finally the payment method. They read the cart and its checkout state without changing
 * either, and the stock check can also be used alone.
 */
import { refuse } from '../../http/errors.ts';
import { World } from '../../world/World.ts';
import type { Cart } from '../cart/carts.ts';
import { lineStockOf } from '../cart/lines.ts';
import { isGoods } from '../cart/pricing.ts';
import { creditOf, grandTotalOf, payableOf } from '../cart/totals.ts';
import { applicableMethodsOf } from './paymentMethods.ts';
import { checkoutOf, hasGoods, shippingOf } from './state.ts';

export function refuseSoldOutLines(world: World, cart: Cart) {
  // Stock equal to the quantity passes; 2 available for a line of 3 does not. All short lines are
  // gathered, so the error lists their SKUs together.
  const soldOut = cart.lines.filter(
    (line) => isGoods(line) && lineStockOf(world, line).available_quantity < line.quantity,
  );
  if (soldOut.length > 0)
    refuse(400, 'ERROR_OUT_OF_STOCK_PRODUCTS_TO_DELETE', soldOut.map(({ sku }) => sku).join(','));
}

function canPay(cart: Cart) {
  const { method = '', card, walletToken } = checkoutOf(cart);
  // A gift card is on the applicable list, but it cannot be the method for an amount that is still
  // due after credits.
  if (method === 'hps_payment' || !applicableMethodsOf(cart).includes(method)) return false;
  if (method === 'checkout_com_upapi') return !!card;
  return method !== 'checkout_com_upapi_applepay' || !!walletToken;
}

export function refuseUnlessReady(world: World, cart: Cart) {
  if (cart.lines.length === 0)
    refuse(400, 'ERROR_CART_HAS_NO_ITEMS_TO_PAY_FOR', 'The cart is empty');
  refuseSoldOutLines(world, cart);
  if (hasGoods(cart) && !shippingOf(cart)?.method)
    refuse(400, 'ERROR_CART_SHIPPING_METHOD_IS_MISSING', 'Choose a shipping method');

  const { email, first_name, last_name, telephone, country_id } =
    cart.delivery.billing_address ?? {};
  // An empty string fails just as a missing field does.
  if (![email, first_name, last_name, telephone, country_id].every(Boolean)) {
    refuse(
      400,
      'ERROR_INVALID_BILLING_OR_CONTACT_ADDRESS_INFORMATION',
      'The billing address is incomplete',
    );
  }
  if (creditOf(cart) > grandTotalOf(cart))
    refuse(
      400,
      'ERROR_CREDIT_EXCEEDS_TOTAL',
      'The card and the points pay more than the order costs',
    );
  if (payableOf(cart) > 0 && !canPay(cart))
    refuse(400, 'ERROR_PAYMENT_METHOD_NOT_AVAILABLE', 'The method cannot pay for this cart');
}
