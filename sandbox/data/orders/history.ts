/*
 * Lists a shopper's orders in one market, joining the seeded past of the frequent shopper with the
 * orders kept in the world. The past ones are made when first asked for, market by market, and
 * then kept, so that a change to one is still there at the next reading.
 */
import { lazyState } from '../../world/lazyState.ts';
import type { World } from '../../world/World.ts';
import type { Shopper } from '../cart/carts.ts';
import { demoSignIns } from '../demo.ts';
import { MARKETS, type Market } from '../markets.ts';
import { ordersOf, type Order } from './orders.ts';
import { seedPastOrders } from './pastOrders.ts';

const pastOrdersByMarket = lazyState(() => new Map<Market, Order[]>());

/** The frequent shopper's, in every market. */
function pastOrdersOf(world: World, market: Market) {
  const customer = world.findCustomer(demoSignIns.frequent.email);
  const orders =
    pastOrdersByMarket(world).get(market) ??
    (customer ? seedPastOrders(world, customer, market) : []);
  // An empty list is stored too, when the customer is not found.
  pastOrdersByMarket(world).set(market, orders);
  return orders;
}

/** Oldest first. */
export function ordersOfShopper(world: World, { shopperId, market }: Shopper) {
  // Carts carry the shopper's id as a string, so the customer's number is turned into one.
  const hasPast = String(world.findCustomer(demoSignIns.frequent.email)?.id) === shopperId;
  return [
    ...(hasPast ? pastOrdersOf(world, market) : []),
    ...ordersOf(world).filter(({ cart }) => cart.shopperId === shopperId && cart.market === market),
  ];
}

/** For tests: the order that one of `PAST_ORDERS` became in Kuwait. */
export function pastOrder(world: World, plan: { id: string }) {
  const order = pastOrdersOf(world, MARKETS.kwt).find(({ id }) => id === plan.id);
  if (!order) throw new Error(`No past order has the id ${plan.id}`);
  return order;
}
