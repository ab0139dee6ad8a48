/*
 * Answers reads of the cart and the questions asked about it before checkout: stock, promotions,
 * shipping methods and the free-delivery settings. Handlers that only read take the cart from
 * cartOf, while the merge of a shared bag takes it from editableCartOf. The data modules work out
 * the records, and the handlers check the body, pass on the session's language or market and trim
 * the answer.
 */
import type {
  CartAddress,
  DynamicPromotionsRequest,
  FreeDeliveryConfig,
  StockAnswer,
  StockQuestion,
} from '@framework/services/api/cart.types';

import { cartOf, editableCartOf } from '../data/cart/carts.ts';
import { dynamicPromotionsOf } from '../data/cart/dynamicPromotions.ts';
import { lineOf, lineStockOf } from '../data/cart/lines.ts';
import { mergeSharedBag } from '../data/cart/merge.ts';
import { fullCartData, shortCartData } from '../data/cart/records.ts';
import { freeDeliveryThresholdOf, shippingMethodsTo } from '../data/cart/shipping.ts';
import { viewerOf } from '../data/catalogue/viewer.ts';
import { refuseSoldOutLines } from '../data/checkout/readiness.ts';
import { COLLECTION_DAYS } from '../data/orders/progress.ts';
import { bodyOf, createRoutes, queryOf, sessionOf } from '../http/context.ts';
import { invalid } from '../http/errors.ts';

export const cartRoutes = createRoutes()
  .get('/cart', (c) => {
    const { cart, totals } = shortCartData(cartOf(c), viewerOf(c));
    // This short answer doesn't say how the order is delivered.
    const shipping_addresses = cart.delivery?.shipping_addresses?.map(({ address }) => ({
      address,
    }));
    // The spread makes a new cart object whose delivery holds the addresses alone. A cart without
    // a delivery gives undefined here, which JSON leaves out.
    return c.json({ cart: { ...cart, delivery: { shipping_addresses } }, totals });
  })
  .get('/cart/details', (c) => c.json(fullCartData(cartOf(c), viewerOf(c))))
  .put('/cart/shared/merge', (c) => {
    const cart = editableCartOf(c);
    // The merge works on this cart in place, so the answer has to be built after it.
    mergeSharedBag(c.env.world, cart, queryOf(c, 'shared_data'));
    return c.json(fullCartData(cart, viewerOf(c)));
  })
  .post('/cart/stock-information', async (c) => {
    const questions = await bodyOf<{ items: StockQuestion[] }>(c, 'items');
    // Answers keep the order of the questions, and the desired quantity is echoed, not capped:
    // asking for 5 where 2 are available returns both 5 and 2.
    const items = questions.items.map(({ item_id, customer_desired_quantity }): StockAnswer => {
      const stock = lineStockOf(c.env.world, lineOf(cartOf(c), item_id));
      return {
        item_id,
        customer_desired_quantity,
        actual_available_quantity: stock.available_quantity,
        actual_stock_status: stock.stock_status,
      };
    });
    return c.json({ items });
  })
  .post('/cart/dynamic/promotions/list', async (c) => {
    const body = await bodyOf<DynamicPromotionsRequest>(c, 'subtotal', 'items');
    return c.json({ item_dynamic_promotions: dynamicPromotionsOf(body, sessionOf(c).language) });
  })
  .post('/cart/shipping-methods/estimate', async (c) => {
    const { address } = await bodyOf<{ address: CartAddress }>(c, 'address');
    if (!address.country_id) invalid('The address lacks country_id');
    // An address with just a country skips this check and still gets its estimate.
    if (address.street) refuseSoldOutLines(c.env.world, cartOf(c));
    // The cut below keeps the first entry, so the standard service has to come first in this list.
    const methods = shippingMethodsTo(cartOf(c), address, sessionOf(c).language);
    // Only the standard service reaches the whole country.
    return c.json({ shipping_methods: address.custom_attributes ? methods : methods.slice(0, 1) });
  })
  .get('/config-translations', (c) => {
    // Configuration values travel as text, so both numbers are converted.
    const value = String(freeDeliveryThresholdOf(sessionOf(c).market));
    return c.json<FreeDeliveryConfig>({
      configuration: [
        { path: 'carriers/freeshipping/free_shipping_subtotal', value },
        { path: 'carriers/click_and_collect/stsOrderExpiry', value: String(COLLECTION_DAYS) },
      ],
    });
  });
