/*
 * Keeps, for a world, the id of the first order noted under an e-mail, in lower case so that
 * capitals do not matter.
 */
import { lazyState } from '../world/lazyState.ts';
import type { World } from '../world/World.ts';
import { demoSignIns } from './demo.ts';
import { PAST_ORDERS } from './orders/pastOrderPlans.ts';

/**
 * The frequent shopper starts with her oldest seeded order, 701, so one that she places later does
 * not count as her first.
 */
const firstOrdersOf = lazyState(
  () => new Map([[demoSignIns.frequent.email, PAST_ORDERS.refunded.id]]),
);

export const findFirstOrderId = (world: World, email: string) =>
  firstOrdersOf(world).get(email.toLowerCase());

/** Call it for every order; only an e-mail's first is kept. */
export function noteOrder(world: World, email: string, orderId: string) {
  if (!findFirstOrderId(world, email)) firstOrdersOf(world).set(email.toLowerCase(), orderId);
}
