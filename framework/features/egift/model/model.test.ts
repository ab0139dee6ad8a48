/*
 * Checks the model's pure functions without a store or a screen: card numbers and expiry dates,
 * amount limits, the split of a payment, and the sender of a gift. Tables feed one check with
 * several inputs, malformed ones included.
 */
import {
  formatEGiftLinkedCardBalanceResponse,
  groupCardNumber,
  prepareCheckoutEGiftCardInfo,
} from './cards';
import { prepareGitCardRequestData } from './personalisation';
import { clampAmount } from './products';
import { calculateEGiftInitials, settleSpending } from './spending';

it('shows every digit of a short number, and builds the code for the till', () => {
  expect(groupCardNumber('1234567890')).toBe('1234 5678 90');
  // Months count from 0, so 2 is March. The date is built in local time, as dayjs formats it, so
  // the result does not hang on the time zone.
  const expiry = new Date(2031, 2, 15).getTime();
  for (const expiry_date_timestamp of [expiry, String(expiry)]) {
    const card = { card_number: '12345678', expiry_date_timestamp };
    // The record has no balance, which counts as 0 and makes isNullBalance true.
    expect(formatEGiftLinkedCardBalanceResponse(card)).toMatchObject({
      qrCode: '12345678    00003103',
      expire: '15/03/2031',
      isExpired: false,
      isNullBalance: true,
    });
  }
});

it('takes a card number that is sent as a number, and shows a date in text as it comes', () => {
  expect(
    prepareCheckoutEGiftCardInfo({ card_number: 12345678, expiry_date: '2031-03-15' }),
  ).toEqual({ cardNumber: '12345678', expire: '2031-03-15', isExpired: false });
});

// An empty text counts as 0 and is raised to 10. "012" is 12, within the limits, and keeps its
// zero.
it.each([
  ['12.5', '12.5'],
  ['900', '500'],
  ['', '10'],
  ['012', '012'],
  ['ten', 'ten'],
])('clamps %j to %j', (typed, clamped) => {
  expect(clampAmount(typed, { minAmount: 10, maxAmount: 500 })).toBe(clamped);
  // Comparing with NaN is false, so a style without limits leaves the text alone.
  expect(clampAmount(typed, { minAmount: NaN, maxAmount: NaN })).toBe(typed);
});

// 40 is within the balance but above the 30.3 to pay, so it is lowered; 60 is above the balance
// and gives null.
it.each([
  ['5.1', { amountWillPaid: 5.1, cardBalanceRemain: 44.9, amountRemainToPay: 25.2 }],
  ['40', { cardSpendAmount: '30.3', amountWillPaid: 30.3, amountRemainToPay: 0 }],
  ['.', { amountWillPaid: 0 }],
  ['60', null],
])('spending %j of 50 on 30.3 gives %j', (cardSpendAmount, expected) => {
  // The initials start with shouldLinkCard false. Setting it to true shows that the choice
  // survives a recalculation.
  const initials = { ...calculateEGiftInitials(30.3, 50), shouldLinkCard: true };
  const settled = settleSpending({ ...initials, cardSpendAmount });
  expect(settled).toEqual(
    expected && expect.objectContaining({ ...expected, shouldLinkCard: true }),
  );
});

it.each([
  [undefined, 'Sara', 'sara@example.com'],
  [{ firstName: 'Layla', email: 'layla@example.com' }, 'Layla', 'layla@example.com'],
])('an unsigned gift of %j comes from %s', (userDetails, senderName, senderEmail) => {
  const line = prepareGitCardRequestData({
    cardDetails: { productCode: 'EGIFT', itemType: 'virtual' },
    totalAmount: '25',
    personalisationOption: 'gift',
    gift: { from: '', recipientName: 'Sara', recipientEmail: 'sara@example.com', message: '' },
    forMe: { name: '', email: '' },
    userDetails,
  });
  expect(line).toMatchObject({ amount: 25, senderName, senderEmail, senderMessage: ' ' });
});
