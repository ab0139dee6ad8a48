/*
 * Prepares the summary step of a return: the periods and payment types, the refund sentence,
 * thumbnails of the chosen items and the body of the request that creates the return. The config
 * drawn from the order and the settings is what describeRefund turns into text, while the request
 * is built separately from the order, the chosen items and the resolutions.
 */
import type { OnlineReturnsSettings } from '@framework/core/app/types';
import {
  AdditionalPaymentMethodType,
  getPaymentMethodIcon,
  PaymentMethodCode,
} from '@framework/core/constants/payment';
import { toFiniteNumber } from '@framework/core/utils/toFiniteNumber';
import type { OrderModel } from '@framework/features/orders/model/order';
import type { OrderThumbnail, ReturnItem } from '@framework/features/orders/model/orderItems';
import type { ReturnOption, ReturnRequest } from '@framework/services/api/orders.types';
import type { Translate } from '@framework/services/locale/LocaleService';

/**
 * Follows the function's return value, so a field added there reaches describeRefund without a
 * second declaration.
 */
export type ReturnSummaryConfig = ReturnType<typeof prepareSelectReturnSummaryConfig>;

const { EGiftCard } = AdditionalPaymentMethodType;
/**
 * In lower case like the icon names below, since both serve as keys into the same periods.
 */
const ANY_CARD = getPaymentMethodIcon(PaymentMethodCode.CreditCard).toLowerCase();

export function prepareSelectReturnSummaryConfig(
  orderModel: OrderModel,
  onlineReturnsSettings: OnlineReturnsSettings | null,
) {
  const { icons, type, maskedCC } = orderModel.paymentData.paymentMethod;
  const periods = onlineReturnsSettings?.['refund-period'] ?? {};
  // The periods are listed by the name of the method's icon, and an eGift card has none.
  const key = icons[0]?.toLowerCase() || (type[0] === EGiftCard ? EGiftCard : '');
  // For the icon 'American Express' the key is 'american express'. If no period has that key but
  // the order has a masked card number, the period for any card applies, and '0' if that is
  // missing too.
  return {
    // Not every card scheme has a period of its own.
    refundPeriod: periods[key] ?? (maskedCC ? periods[ANY_CARD] : undefined) ?? '0',
    returnPeriod: onlineReturnsSettings?.['return-period'] ?? '0',
    refundPaymentTypes: type,
  };
}

export function describeRefund(
  { refundPaymentTypes, refundPeriod }: ReturnSummaryConfig,
  t: Translate,
) {
  // A second type means a split payment, and the text then names that second one: 'visa' and
  // 'tabby' give 'TABBY'.
  const [main, second] = refundPaymentTypes;
  if (second) {
    const paymentName = second === EGiftCard ? 'eGift' : second.toUpperCase();
    return t('returnItemsSummary.refundDescriptionHybrid', {
      refundPeriod,
      paymentName,
      count: refundPeriod,
    });
  }
  return main === EGiftCard
    ? t('returnItemsSummary.refundDescriptionEGift')
    : t('returnItemsSummary.refundDescription', { refundPeriod, count: refundPeriod });
}

/**
 * Only exactly 1 takes the singular key; 0 takes the plural one.
 */
export const describePieces = (items: number, t: Translate) =>
  t(items === 1 ? 'common.item' : 'common.items', { items, count: items });

export const prepareSelectedReturnItemsPreview = (items: ReturnItem[]): OrderThumbnail[] =>
  items.map((item) => ({
    id: String(item.itemId),
    source: { uri: item.styleRelatedProductsItem.value ?? '' },
  }));

interface RequestInput {
  orderData: OrderModel;
  storeId: string | number;
  returnItemsData: ReturnItem[];
  returnResolution: ReturnOption[];
}

/**
 * Each item gets the same resolution, found by the exact label 'Refund'. An item without a
 * quantity is requested once, and one without a reason is sent with 0.
 */
export function prepareReturnSummaryRequestData({
  orderData,
  storeId,
  returnItemsData,
  returnResolution,
}: RequestInput): ReturnRequest {
  const resolution = String(returnResolution.find(({ label }) => label === 'Refund')?.id ?? '');
  return {
    order_id: Number(orderData.id),
    order_increment_id: orderData.orderNo,
    store_id: toFiniteNumber(storeId),
    items: returnItemsData.map((item) => ({
      order_item_id: String(item.itemId),
      qty_requested: item.returnQuantity || 1,
      reason: item.returnReason?.id ?? 0,
      resolution,
    })),
  };
}
