import { lazyState } from '../world/lazyState.ts';
import type { World } from '../world/World.ts';

const firstOrdersOf = lazyState(() => new Map<string, string>());

export const findFirstOrderId = (world: World, email: string) =>
  firstOrdersOf(world).get(email.toLowerCase());

/** Call it for every order; only an e-mail's first is kept. */
export function noteOrder(world: World, email: string, orderId: string) {
  if (!findFirstOrderId(world, email)) firstOrdersOf(world).set(email.toLowerCase(), orderId);
}
