import { randomUUID } from 'node:crypto';

import type { CartDelivery, EGiftOptions } from '@framework/services/api/cart.types';

import { sessionOf, type SandboxContext } from '../../http/context.ts';
import { refuse } from '../../http/errors.ts';
import { lazyState } from '../../world/lazyState.ts';
import type { World } from '../../world/World.ts';
import type { Market } from '../markets.ts';
import type { Benefit } from './benefits.ts';
import type { Coupon } from './coupons.ts';

export interface Line {
  id: number;
  productCode: string;
  sku: string;
  quantity: number;
  isFreeGift?: boolean;
  giftCard?: { amount: number; options: EGiftOptions; topUpCardNumber?: string };
}

/** Holds choices only. Prices, discounts and totals are worked out on every read. */
export interface Cart {
  id: number;
  /** Requests name a cart other than the bag by this. */
  token: string;
  shopperId: string;
  market: Market;
  isBag: boolean;
  isLocked: boolean;
  /** When a payment that was left at its provider lets go of the cart. */
  lockExpiresAt?: number;
  lines: Line[];
  coupon?: Coupon;
  vouchers: Benefit[];
  offer?: Benefit;
  /** The method of its first shipping address is charged. */
  delivery: CartDelivery;
  /** The payment method's fee. */
  surcharge: number;
  /** Shares paid by other means, such as an eGift card or points, by totals segment. */
  credits: Record<string, number>;
}

export type Shopper = Pick<Cart, 'shopperId' | 'market'>;

const shopOf = lazyState((): { carts: Set<Cart>; lastId: number; lastUsedBag?: Cart } => ({
  carts: new Set(),
  lastId: 1000,
}));

export const nextId = (world: World) => ++shopOf(world).lastId;

export function openCart(world: World, { shopperId, market }: Shopper, { isBag = false } = {}) {
  const cart: Cart = {
    id: nextId(world),
    token: randomUUID(),
    shopperId,
    market,
    isBag,
    isLocked: false,
    lines: [],
    vouchers: [],
    delivery: {},
    surcharge: 0,
    credits: {},
  };
  shopOf(world).carts.add(cart);
  return cart;
}

/** After an order or a merge; the shopper's next request opens a new bag. */
export function closeCart(world: World, cart: Cart) {
  shopOf(world).carts.delete(cart);
}

const cartsOf = (world: World, { shopperId, market }: Shopper) =>
  [...shopOf(world).carts].filter((cart) => cart.shopperId === shopperId && cart.market === market);

/** A shopper has one bag in each market. */
export const bagOf = (world: World, shopper: Shopper) =>
  cartsOf(world, shopper).find(({ isBag }) => isBag) ?? openCart(world, shopper, { isBag: true });

/** The cart that a request is about: the one that its token names, else the bag. */
export function cartOf(c: SandboxContext, token = c.req.query('cart_token')): Cart {
  const { world } = c.env;
  const session = sessionOf(c);
  const cart = token
    ? (cartsOf(world, session).find((each) => each.token === token) ??
      refuse(400, 'ERROR_CART_NOT_FOUND', 'No cart has this token'))
    : (shopOf(world).lastUsedBag = bagOf(world, session));
  if (cart.lockExpiresAt !== undefined && cart.lockExpiresAt <= Date.now()) cart.isLocked = false;
  return cart;
}

export function editableCartOf(c: SandboxContext, token?: string) {
  const cart = cartOf(c, token);
  if (cart.isLocked) refuse(400, 'ERROR_CART_IS_LOCKED', 'A payment for this cart is under way');
  return cart;
}

/** For tests: the bag of whoever used one last, which is how a guest's is found. */
export function currentBag(world: World) {
  const { lastUsedBag } = shopOf(world);
  if (!lastUsedBag) throw new Error('Nobody has asked for a bag yet');
  return bagOf(world, lastUsedBag);
}
