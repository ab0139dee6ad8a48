import type { CartAddress } from '@framework/services/api/cart.types';

import type { Cart } from '../cart/carts.ts';
import type { GiftCard } from '../giftCards.ts';
import type { PaymentCard } from './cards.ts';

/** What a cart gathers in checkout, beside its delivery. */
export interface Checkout {
  method?: string;
  card?: PaymentCard;
  shouldSaveCard?: boolean;
  walletToken?: string;
  /** The telephone that a code was sent to, and the one that a code has confirmed. */
  codeSentTo?: string;
  verifiedTelephone?: string;
  giftCard?: GiftCard;
  loyalty?: { program: 'ilvo' | 'plendor'; cardNumber: string };
  redeemedPoints?: number;
  /** Set when the order is placed. */
  earnedIlvoPoints?: number;
}

const checkouts = new WeakMap<Cart, Checkout>();

export function checkoutOf(cart: Cart) {
  const checkout = checkouts.get(cart) ?? {};
  checkouts.set(cart, checkout);
  return checkout;
}

export const hasGoods = (cart: Cart) => cart.lines.some((line) => !line.giftCard);

/** eGift cards are not shipped. */
export const shippingOf = (cart: Cart) =>
  hasGoods(cart) ? cart.delivery.shipping_addresses?.[0] : undefined;

export const contactOf = (cart: Cart): CartAddress =>
  shippingOf(cart)?.address ?? cart.delivery.billing_address ?? {};

export const isCollected = (cart: Cart) =>
  shippingOf(cart)?.method?.method_code === 'click_and_collect';
