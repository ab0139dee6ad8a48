import { CONTACT_INFO_MAIN_PROPERTIES } from '@framework/core/constants/delivery';
import { withoutNoise } from '@framework/core/utils/numbers';
import type { CartAddress, CartData } from '@framework/services/api/cart.types';
import { firstShippingOf } from './cartUpdates';
import { getDue, isCardCode } from './payment';

type Address = CartAddress | null | undefined;

const join = (texts: (string | undefined)[]) => texts.filter(Boolean).join();
const joinSorted = (texts: string[]) => join(texts.sort((a, b) => a.localeCompare(b)));
const placeOf = (address: Address) =>
  join([
    address?.city,
    ...(address?.street ?? []),
    joinSorted(
      (address?.custom_attributes ?? []).flatMap(({ attribute_code: code, value }) =>
        value ? `${code} ${value}` : [],
      ),
    ),
    address?.store?.code,
  ]);
const contactOf = (address: Address) =>
  join(CONTACT_INFO_MAIN_PROPERTIES.map((field) => address?.[field]));

/** The gateway names no card, only that it is one; with nothing left to pay, the method is no matter. */
function methodOf({ cart, totals }: CartData) {
  const { total, eGift, points } = getDue(totals);
  const code = cart.payment?.selected_payment_method?.code;
  if (withoutNoise(eGift + points) >= total) return undefined;
  return isCardCode(code) ? 'card' : code;
}

function factsOf(answer: CartData) {
  const { id, items, delivery } = answer.cart;
  const shipping = firstShippingOf(answer.cart);
  const billing = delivery?.billing_address;
  return [
    String(id),
    joinSorted((items ?? []).map(({ sku, quantity }) => `${sku} ${quantity}`)),
    shipping?.method?.method_code,
    placeOf(shipping?.address),
    placeOf(billing),
    contactOf(shipping?.address) || contactOf(billing),
    methodOf(answer),
  ];
}

/** Whether two answers tell of the same order, its cost aside. What only one of them tells is no matter. */
export function isSameOrder(one: CartData, other: CartData): boolean {
  const facts = factsOf(other);
  return factsOf(one).every((fact, index) => !fact || !facts[index] || fact === facts[index]);
}
