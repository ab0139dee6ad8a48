import { World } from '../../world/World.ts';
import { lazyState } from '../../world/lazyState.ts';
import type { Cart, Shopper } from '../cart/carts.ts';

export interface Order {
  id: string;
  status: string;
  createdAt: Date;
  /** As it was paid; the order's record is worked out from it, in the reader's language. */
  cart: Cart;
}

export interface Charge {
  orderId: string;
  method: string;
  amount: number;
}

/** Oldest first. An order that waits at a provider's page is not among them. */
export const ordersOf = lazyState((): Order[] => []);

/** The money taken from cards and providers; cash, eGift cards and points leave none. */
export const chargesOf = lazyState((): Charge[] => []);

export const ordersOfShopper = (world: World, { shopperId, market }: Shopper) =>
  ordersOf(world).filter(({ cart }) => cart.shopperId === shopperId && cart.market === market);

export const encryptedIdOf = (orderId: string) => `enc_${btoa(orderId).replaceAll('=', '')}`;

export const orderNumberOf = ({ id, cart }: Order) =>
  `HV${cart.market.alpha2}${id.padStart(8, '0')}`;
