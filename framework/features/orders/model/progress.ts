import { injectLocaleService } from '@framework/services/inject';

import { formatDateTimeWithoutSeconds } from './dates';
import type { DeliveryMethod } from './delivery';
import {
  isOrderSentBack,
  ORDER_COLLECTED,
  ORDER_DELIVERED,
  ORDER_DISPATCHED,
  ORDER_IN_TRANSIT,
  ORDER_PENDING_PAYMENT,
  ORDER_PROCESSING,
  ORDER_READY_FOR_COLLECTION,
  ORDER_READY_TO_COLLECT,
} from './statuses';

export interface ProgressStep {
  title: string;
  subnote: string;
}

const PENDING = 'orderDetailsStatus.pendingPayment';
const FIRST_STEPS = ['CONFIRMED', ORDER_PROCESSING];
const PICK_UP_STEPS = [ORDER_READY_TO_COLLECT, ORDER_COLLECTED];
const LATER_STEPS: Partial<Record<DeliveryMethod, string[]>> = {
  home_delivery: [ORDER_DISPATCHED, ORDER_DELIVERED],
  ship_to_store: [ORDER_READY_FOR_COLLECTION, ORDER_COLLECTED],
  virtual: [ORDER_DELIVERED],
};

const laterStepsOf = (method: DeliveryMethod) => LATER_STEPS[method] ?? PICK_UP_STEPS;

/** "In transit" is no step of its own: on its way to a store, an order is still being prepared. */
export function getStepStatus(deliveryType: DeliveryMethod, status = '') {
  if (status !== ORDER_IN_TRANSIT) return status;
  return deliveryType === 'home_delivery' ? ORDER_DISPATCHED : ORDER_PROCESSING;
}

export function getCurrentDeliveryStatusIndex(deliveryType: DeliveryMethod, status = '') {
  const steps = [...FIRST_STEPS, ...laterStepsOf(deliveryType)];
  return isOrderSentBack(status)
    ? steps.length - 1
    : Math.max(steps.indexOf(getStepStatus(deliveryType, status)), 0);
}

/** An invoice exists once the order has left the warehouse. */
export const hasInvoice = (deliveryType: DeliveryMethod, status = '') =>
  laterStepsOf(deliveryType).includes(getStepStatus(deliveryType, status));

/** A way of collecting that has no texts of its own reads as a store collection. */
export function getStepsKey(method: DeliveryMethod) {
  const key = `orderDetailsStatus.steps.${method}`;
  return injectLocaleService().hasText(`${key}.0.title`)
    ? key
    : 'orderDetailsStatus.steps.ship_to_store';
}

interface Progress {
  status?: string;
  deliveryMethod: DeliveryMethod;
  deliveryStatusData: {
    orderCreationDate: string;
    carrierName: string;
    trackId: string;
    storeName: string;
    arrivalDate: string;
    currentDeliveryStatusIndex: number;
  };
}

export function prepareOrderProgress({
  status,
  deliveryMethod,
  deliveryStatusData: data,
}: Progress) {
  const { t, tList } = injectLocaleService();
  const values = {
    ...data,
    orderCreationDate: formatDateTimeWithoutSeconds(data.orderCreationDate),
    // The last step tells when the order was collected, not the last day for collecting it.
    collectionDate: data.arrivalDate,
  };
  const handover =
    deliveryMethod === 'home_delivery' ? data.carrierName && data.trackId : data.storeName;
  // A sentence is left out when the order lacks what it tells.
  const steps = tList<ProgressStep>(getStepsKey(deliveryMethod), values).map((step, index, all) => {
    const facts = [data.orderCreationDate, true, handover];
    const isTold = index === all.length - 1 ? data.arrivalDate : facts[index];
    return isTold ? step : { ...step, subnote: '' };
  });

  if (status === ORDER_PENDING_PAYMENT) {
    const subnote = data.orderCreationDate && t(`${PENDING}.subnote`, values);
    const pending = { title: t(`${PENDING}.title`), subnote };
    return {
      orderProgressSteps: [pending, ...steps.slice(1)],
      orderProgressStatusDescription: t(`${PENDING}.orderDetailsDescription`),
    };
  }
  return {
    orderProgressSteps: steps,
    orderProgressStatusDescription: steps[data.currentDeliveryStatusIndex]?.subnote ?? '',
  };
}
