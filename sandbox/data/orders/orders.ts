import type { ReturnStatus } from '@framework/services/api/orders.types';

import { lazyState } from '../../world/lazyState.ts';
import type { Cart } from '../cart/carts.ts';

export interface OrderReturn {
  id: string;
  status: ReturnStatus;
  lines: { lineId: number; quantity: number; reason: number; rejected?: number }[];
}

export interface Order {
  id: string;
  status: string;
  createdAt: Date;
  /** As it was paid; the order's record is worked out from it, in the reader's language. */
  cart: Cart;
  /** The latest first, as are its returns. */
  history?: { status: string; at: Date }[];
  returns?: OrderReturn[];
  /** Pieces that were never sent, by line id. */
  cancelled?: Partial<Record<number, number>>;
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

export const encryptedIdOf = (orderId: string) => `enc_${btoa(orderId).replaceAll('=', '')}`;

export const orderNumberOf = ({ id, cart }: Order) =>
  `HV${cart.market.alpha2}${id.padStart(8, '0')}`;
