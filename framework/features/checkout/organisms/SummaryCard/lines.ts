/*
 * Turns the card's props into rows: getAmountLines lists what the order costs, getSourceLines who
 * pays for it. Both choose their fields by isSecureCheckout, since a checkout and an order keep
 * points and payments in different props. Rows are first built in full and then filtered, so a
 * builder drops a row by leaving its price or title empty. When zero amounts are wanted, a source
 * without a price is listed as 0.
 */
import { AdditionalPaymentMethodType } from '@framework/core/constants/payment';
import type { Translate } from '@framework/services/locale/LocaleService';
import type { TotalLineProps } from '@framework/ui/molecules/prices/TotalLine';

import type { SummaryCardProps } from './types';

export function getAmountLines(card: SummaryCardProps, t: Translate): TotalLineProps[] {
  if (card.subTotalPrice === undefined) return [];

  const saving = {
    typePrice: 'discount',
    currencyDescription: t('secureCheckout.youSaved'),
  } as const;
  // Without card totals the price is undefined and the points row is filtered out below.
  const { ilvoPaymentTotal, convertedIlvoPaymentTotal } = card.ilvoCardTotals ?? {};
  // The amount that points have paid can be known without the number of points.
  const points = card.isSecureCheckout
    ? {
        price: ilvoPaymentTotal,
        currencyDescription: convertedIlvoPaymentTotal
          ? t('secureCheckout.points', {
              points: convertedIlvoPaymentTotal,
              count: convertedIlvoPaymentTotal,
            })
          : undefined,
      }
    : {
        price: card.ilvoPointsPayment,
        currencyDescription: card.ilvoRedeemedPoints
          ? t('orderSummary.ilvoPoints.myRedeemedPoint', {
              ilvoRedeemedPoints: card.ilvoRedeemedPoints,
              count: card.ilvoRedeemedPoints,
            })
          : undefined,
      };
  const optional: TotalLineProps[] = [
    { title: t('secureCheckout.discount'), price: card.discount, ...saving },
    { title: t('shopping_cart.voucherDiscount'), price: card.voucherDiscount, ...saving },
    { title: t('secureCheckout.surcharge'), price: card.surcharge },
    {
      title: t(
        card.isClickAndCollectMethod
          ? 'secureCheckout.collectionCharges'
          : 'secureCheckout.delivery',
      ),
      price: card.delivery,
      isDeliveryPrice: true,
    },
    { title: t('secureCheckout.ilvoPointsRedeemed'), typePrice: 'discount', ...points },
  ];

  // The subtotal stays even at 0. The others go when their price is undefined, 0 or NaN, while a
  // negative one such as a discount of -2 is kept.
  return [
    { title: t('secureCheckout.subTotal'), price: card.subTotalPrice },
    ...optional.filter(({ price }) => price),
  ];
}

function getCheckoutSources(card: SummaryCardProps, t: Translate): TotalLineProps[] {
  // An empty title switches the row off, because getSourceLines drops rows without one.
  const eGiftTitle = card.eGiftSpendingTitle === undefined ? t('secureCheckout.eGift') : '';
  return [
    { title: eGiftTitle, price: card.eGiftSpending },
    { title: card.otherSpendingTitle, price: card.otherSpending },
  ];
}

function getOrderSources(card: SummaryCardProps, t: Translate): TotalLineProps[] {
  // An order paid by one method gets no source rows unless details are asked for: a main price of
  // 7 alone gives an empty list.
  if (!card.amountPaidByAdditionalMethod && !card.showPaymentDetails) return [];

  // The position in the list decides the role. Without a payment method both are undefined, and so
  // are their titles, which removes both rows.
  const [main, additional] = card.paymentMethod?.type ?? [];
  const paidWith = (type?: string, isToBePaid?: boolean) => {
    if (!type) return undefined;
    // The second key is the fallback for a method that has no text of its own.
    const paymentMethod = t([`orderDetails.${type}`, 'orderDetails.otherPayment']);
    return isToBePaid
      ? t('secureCheckout.willBePaidWithMethod', { methodName: paymentMethod })
      : t('orderDetails.paidWith', { paymentMethod });
  };
  // Points have a row of their own among the amounts.
  const isListed = !!card.ilvoPointsPayment && additional === AdditionalPaymentMethodType.Ilvo;
  // With types credit and eGiftCard, an additional 5 and a main price of 7, the rows are eGiftCard
  // 5 and credit 7. If the second type is points with an amount of their own, only credit 7
  // remains.
  return [
    {
      title: isListed ? '' : paidWith(additional),
      price: card.amountPaidByAdditionalMethod,
    },
    { title: paidWith(main, card.isToBePaid), price: card.mainPaymentPrice },
  ];
}

/** Who pays what: the additional source first, then the main one. */
export const getSourceLines = (card: SummaryCardProps, t: Translate): TotalLineProps[] =>
  (card.isSecureCheckout ? getCheckoutSources : getOrderSources)(card, t)
    .filter(({ title, price }) => title && (price || card.showZeroPaymentSourceAmounts))
    .map(({ title, price = 0 }) => ({ title, price, typePrice: card.paymentSourcesPriceType }));
