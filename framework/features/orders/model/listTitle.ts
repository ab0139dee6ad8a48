/*
 * Chooses the sentence that explains an order's status. The shipping record gives the delivery
 * method; the method and the raw status give a step status, and the method also picks the group of
 * translation keys in which a step number selects the text. The processing branch comes first and
 * serves virtual and shipped orders alike, then virtual orders leave, and the switch handles the
 * rest. A text whose date, carrier or store name is missing comes out empty instead of as a
 * sentence with gaps.
 */
import { DELIVERY_METHOD_VIRTUAL } from '@framework/core/constants/delivery';
import type { OrderRecord } from '@framework/services/api/orders.types';
import { injectLocaleService } from '@framework/services/inject';

import { prepareStoreAddress, type AddressForm } from './addressTexts';
import { prepareOrderDate } from './dates';
import { findHistoryEntry, getOrderShipping, getTracking, selectDeliveryMethod } from './delivery';
import { getStepsKey, getStepStatus } from './progress';
import {
  ORDER_COLLECTED,
  ORDER_DELIVERED,
  ORDER_DISPATCHED,
  ORDER_PENDING_PAYMENT,
  ORDER_PROCESSING,
  ORDER_READY_FOR_COLLECTION,
} from './statuses';

export interface TitleContext {
  addresses?: AddressForm;
  countryCode: string;
  locale: string;
}

/** The sentence under an order's status in the list; empty when the order lacks what it tells. */
export function prepareOrderTitle(
  order: OrderRecord,
  { addresses, countryCode, locale }: TitleContext,
) {
  const { t } = injectLocaleService();
  const shipping = getOrderShipping(order);
  const method = selectDeliveryMethod(shipping);
  const status = getStepStatus(method, order.status);
  const dayOf = (date?: string) => prepareOrderDate({ date, countryCode, locale });
  // Steps count from 0 within the method's group, so step 2 reads the key that ends in .2.subnote.
  const subnote = (step: number, values?: Record<string, string>) =>
    t(`${getStepsKey(method)}.${step}.subnote`, values);
  const { carrierName, trackId } = getTracking(shipping);
  const storeName = shipping?.extension_attributes?.store_title;
  const orderCreationDate = dayOf(order.created_at);
  // The same day is passed under both names because delivery and collection share this helper.
  // Without a history entry dayOf returns '', which ends the expression before a text is looked
  // up.
  const arrival = (step: number, historyStatus: string) => {
    const day = dayOf(findHistoryEntry(order, historyStatus)?.created_at);
    return day && subnote(step, { arrivalDate: day, collectionDate: day });
  };

  if (status === ORDER_PROCESSING)
    return findHistoryEntry(order, 'processing')
      ? subnote(1)
      : orderCreationDate && subnote(0, { orderCreationDate });
  // A virtual order has its arrival text at step 2 and its date under 'complete', so it must
  // return before the switch, whose arrivals use step 3.
  if (method === DELIVERY_METHOD_VIRTUAL)
    return status === ORDER_DELIVERED ? arrival(2, 'complete') : undefined;

  switch (status) {
    case ORDER_PENDING_PAYMENT:
      return t('orderDetailsStatus.pendingPayment.myOrdersDescription');
    case ORDER_DISPATCHED:
      return carrierName && trackId && subnote(2, { carrierName, trackId });
    case ORDER_READY_FOR_COLLECTION:
      return (
        storeName &&
        subnote(2, {
          storeName,
          storeAddress: prepareStoreAddress(shipping, addresses).storeAddressWithPhone,
        })
      );
    case ORDER_DELIVERED:
      return arrival(3, 'delivered');
    case ORDER_COLLECTED:
      return arrival(3, 'collected_by_customer');
    default:
      return undefined;
  }
}
