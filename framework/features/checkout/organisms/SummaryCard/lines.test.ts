/*
 * Checks which rows the two line builders produce, and in which order, by flattening each row to a
 * short string. Each case pairs the card's props with the expected strings, amounts first and
 * sources after them.
 */
import type { Translate } from '@framework/services/locale/LocaleService';

import { getAmountLines, getSourceLines } from './lines';
import type { SummaryCardProps } from './types';

/**
 * Returns the method's name when one is passed in, otherwise the part of the first key after its
 * last dot. So 'orderDetails.credit' becomes 'credit', and the paidWith text around it is 'credit'
 * again.
 */
const t: Translate = (key, values) =>
  typeof values?.paymentMethod === 'string'
    ? values.paymentMethod
    : String([key].flat()[0]).replace(/^.*\./, '');

/**
 * There is no otherSpending here, so the KNET row appears only when zero amounts are asked for.
 */
const split = { isSecureCheckout: true, eGiftSpending: 5, otherSpendingTitle: 'KNET' };
const order = { paymentMethod: { type: ['credit', 'eGiftCard'] }, mainPaymentPrice: 7 };

it.each<[SummaryCardProps, string[]]>([
  [{ subTotalPrice: 0, discount: 0, delivery: 0, voucherDiscount: NaN }, ['subTotal 0']],
  [
    { subTotalPrice: 9, discount: -2, delivery: 1, isClickAndCollectMethod: true },
    ['subTotal 9', 'discount youSaved -2', 'collectionCharges 1'],
  ],
  [split, ['eGift 5']],
  [{ ...split, showZeroPaymentSourceAmounts: true }, ['eGift 5', 'KNET 0']],
  [{ ...split, eGiftSpendingTitle: '', otherSpending: 3 }, ['KNET 3']],
  [order, []],
  [{ ...order, amountPaidByAdditionalMethod: 5 }, ['eGiftCard 5', 'credit 7']],
  [
    {
      ...order,
      paymentMethod: { type: ['credit', 'ilvo'] },
      subTotalPrice: 12,
      amountPaidByAdditionalMethod: 5,
      ilvoPointsPayment: 5,
    },
    ['subTotal 12', 'ilvoPointsRedeemed 5', 'credit 7'],
  ],
  [
    {
      ...order,
      subTotalPrice: 15,
      amountPaidByAdditionalMethod: 5,
      ilvoPointsPayment: 3,
      ilvoRedeemedPoints: 900,
    },
    ['subTotal 15', 'ilvoPointsRedeemed myRedeemedPoint 3', 'eGiftCard 5', 'credit 7'],
  ],
])('lists the amounts of %j', (card, expected) => {
  const lines = [...getAmountLines(card, t), ...getSourceLines(card, t)];
  // Only undefined parts are dropped, so a price of 0 stays visible, as in 'subTotal 0'.
  const texts = lines.map(({ title, currencyDescription: detail, price }) =>
    [title, detail, price].filter((part) => part !== undefined).join(' '),
  );
  expect(texts).toEqual(expected);
});
