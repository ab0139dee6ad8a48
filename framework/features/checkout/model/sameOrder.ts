/*
 * Compares two cart answers to tell whether they describe the same order. Each answer is flattened
 * into four groups of named facts: the order itself, the shipping place, the billing place and the
 * contact. isSameOrder then compares them pair by pair after normalising the text.
 */
import { withoutNoise } from '@framework/core/utils/numbers';
import type { CartAddress, CartData } from '@framework/services/api/cart.types';
import { firstShippingOf } from './cartUpdates';
import { getDue, isCardCode } from './payment';

type Facts = Record<string, string | number | undefined>;

/**
 * Custom attributes become facts under their own codes. They are spread last, so an attribute
 * called "city" would replace the city above.
 */
const placeOf = (address?: CartAddress | null): Facts => ({
  city: address?.city,
  street: address?.street?.join(),
  store: address?.store?.code,
  ...Object.fromEntries(
    (address?.custom_attributes ?? []).map(({ attribute_code, value }) => [attribute_code, value]),
  ),
});

const contactOf = (address?: CartAddress | null): Facts => ({
  firstName: address?.first_name,
  lastName: address?.last_name,
  email: address?.email,
  telephone: address?.telephone,
});

/** The gateway says that a card pays, but not which. With nothing left to pay, the method does not matter. */
function methodOf({ cart, totals }: CartData) {
  const { total, eGift, points } = getDue(totals);
  const code = cart.payment?.selected_payment_method?.code;
  // With a total of 100, an eGift share of 60 and 40 in points, nothing is left to pay and the
  // method becomes undefined, which the comparison skips.
  if (withoutNoise(eGift + points) >= total) return undefined;
  return isCardCode(code) ? 'card' : code;
}

function factsOf(answer: CartData): Facts[] {
  const { id, items = [], delivery } = answer.cart;
  const shipping = firstShippingOf(answer.cart);
  const billing = delivery?.billing_address;
  // Each line becomes text such as "A1 2", and the sorting below makes the order of the lines
  // irrelevant. A changed quantity changes the text.
  const lines = items.map(({ sku, quantity }) => `${sku} ${quantity}`);
  return [
    {
      id,
      lines: lines.sort((a, b) => a.localeCompare(b)).join(),
      delivery: shipping?.method?.method_code,
      payment: methodOf(answer),
    },
    placeOf(shipping?.address),
    placeOf(billing),
    contactOf(shipping ? shipping.address : billing),
  ];
}

/**
 * Spaces, plus signs, hyphens and case do not count: "+44 70-00" and "447000" are equal.
 */
const lettersOf = (fact: string | number) =>
  String(fact)
    .replace(/[\s+-]/g, '')
    .toLowerCase();

/** Whether two answers describe the same order, cost aside. Facts that one of them lacks are ignored. */
export function isSameOrder(one: CartData, other: CartData): boolean {
  const others = factsOf(other);
  // Groups are paired by position, so factsOf must return them in a fixed order. Walking through
  // the first answer's facts is enough, because a fact found just in the second would be ignored
  // anyway.
  return factsOf(one).every((facts, index) =>
    Object.entries(facts).every(([name, fact]) => {
      const otherFact = others[index]?.[name];
      return !fact || !otherFact || lettersOf(fact) === lettersOf(otherFact);
    }),
  );
}
