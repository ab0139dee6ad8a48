/*
 * Tests the card model end to end: brand detection, the form's schema, the preview and the
 * prefilled payment method. The form tests run on a frozen clock, while the others do not depend
 * on the date.
 */
import type { SavedPaymentCard } from '@framework/core/user/types';

import { getPaymentProvider } from './cardBrand';
import { prepareCardPreview } from './cardPreview';
import { validationSchema } from './cardValidation';
import { prepareSavePaymentMethodRequestData } from './prefill';

/**
 * Has to equal `PaymentMethodCode.CreditCard`, or the preview and prefill tests below would take
 * another branch.
 */
const CARD = 'checkout_com_upapi';

// The rows sit on the edges of the patterns. Visa needs four digits, so "411" is still generic,
// and "4008 6" stays Visa until a sixth digit completes a Mada prefix. A prefix in the middle of a
// number does not count, and a 17th digit fits no brand.
test.each([
  ['411', 'Credit or Debit'],
  ['4008 6', 'Visa'],
  ['4008 61', 'Mada'],
  ['5888 4500 0000 0456', 'Mada'],
  ['4111 4008 6111 1111', 'Visa'],
  ['4111 1111 1111 1111 1', 'Credit or Debit'],
  ['3782 8224 6310 005', 'American Express'],
  ['2223 0000', 'Mastercard'],
  ['6011 0000', 'Credit or Debit'],
  ['4111-1111', 'Credit or Debit'],
])('the brand of %s is %s', (number, brand) => {
  expect(getPaymentProvider(number)).toBe(brand);
});

describe('the card form', () => {
  // 31 May 2027 at 23:00, since months count from zero here: one hour before a card marked "05/27"
  // expires.
  beforeEach(() => jest.useFakeTimers({ now: new Date(2027, 4, 31, 23) }));
  afterEach(() => jest.useRealTimers());

  const valid = { cardNumber: '4111 1111 1111 1111', expiryDate: '05/27', cvv: '1234' };

  test('takes a card on the last day of its month, and one of 15 digits', () => {
    expect(validationSchema.isValidSync(valid)).toBe(true);
    expect(validationSchema.isValidSync({ ...valid, cardNumber: '3782 8224 6310 005' })).toBe(true);
  });

  // Each row spoils one field of a valid form. "4242 4242" has a correct checksum (40), so its
  // length alone refuses it.
  test.each([
    [{ cardNumber: '' }, 'emptyCreditCard'],
    [{ cardNumber: '4111 1111 1111 1112' }, 'invalidCreditCard'],
    [{ cardNumber: '4242 4242' }, 'invalidCreditCard'],
    [{ expiryDate: '13/30' }, 'invalidExpiryDate'],
    [{ expiryDate: '04/27' }, 'invalidExpiryDate'],
    [{ expiryDate: '1230' }, 'invalidExpiryDate'],
    [{ cvv: '' }, 'emptyCvv'],
    [{ cvv: '12' }, 'invalidCvv'],
  ])('refuses %j', (change, message) => {
    expect(() => validationSchema.validateSync({ ...valid, ...change })).toThrow(message);
  });
});

const used = (last_4_numbers: number) => ({
  code: CARD,
  icon: 'Mada',
  data: { last_4_numbers, expiration_month: 3, expiration_year: 2027 },
});

test('the preview of a remembered card keeps its leading zeros', () => {
  expect(prepareCardPreview(undefined, used(456))).toEqual({
    last_4_numbers: '0456',
    expirationDate: '03/27',
    icon: 'Mada',
  });
});

test('the checkout never fills in an expired card', () => {
  const card = (maskedCC: string, isActive: boolean): SavedPaymentCard => ({
    id: Number(maskedCC),
    token: maskedCC,
    maskedCC,
    isActive,
    isDefault: !isActive,
    expirationDate: '03/27',
    type: 'Visa',
  });
  // The default card comes first but is inactive, so taking the first of the unfiltered list would
  // fail the next check.
  const cards = [card('1111', false), card('0456', true)];
  const prefill = (lastUsed: ReturnType<typeof used> | null) =>
    prepareSavePaymentMethodRequestData(lastUsed, cards, [{ code: CARD }], null);

  expect(prefill(null)).toMatchObject({ token: '0456' });
  expect(prefill(used(456))).toMatchObject({ token: '0456' });
  // 1111 matches just the inactive card, and the result is null rather than a different card.
  expect(prefill(used(1111))).toBeNull();
});
