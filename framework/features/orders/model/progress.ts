import { injectLocaleService } from '@framework/services/inject';

import { formatDateTimeWithoutSeconds } from './dates';
import type { DeliveryMethod } from './delivery';
import {
  isOrderSentBack,
  ORDER_COLLECTED,
  ORDER_DELIVERED,
  ORDER_DISPATCHED,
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

export function getCurrentDeliveryStatusIndex(deliveryType: DeliveryMethod, status = '') {
  const steps = [...FIRST_STEPS, ...laterStepsOf(deliveryType)];
  return isOrderSentBack(status) ? steps.length - 1 : Math.max(steps.indexOf(status), 0);
}

/** An invoice exists once the order has left the warehouse. */
export const hasInvoice = (deliveryType: DeliveryMethod, status = '') =>
  laterStepsOf(deliveryType).includes(status);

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
    // The last step tells when it was collected, not by when it had to be.
    collectionDate: data.arrivalDate,
  };
  const steps = tList<ProgressStep>(getStepsKey(deliveryMethod), values).map((step, index, all) =>
    index === all.length - 1 && !data.arrivalDate ? { ...step, subnote: '' } : step,
  );

  if (status === ORDER_PENDING_PAYMENT) {
    const pending = { title: t(`${PENDING}.title`), subnote: t(`${PENDING}.subnote`, values) };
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
