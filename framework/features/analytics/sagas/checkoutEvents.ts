/*
 * Reports the checkout funnel, from opening the cart to the finished purchase, to several
 * analytics sinks. The cart, delivery and payment handlers share sendCheckoutStep, which fetches
 * the common Exponea data and then builds and sends a numbered step. A purchase is logged first,
 * then goes to Dynamic Yield, and last to Exponea as one order event plus one event per item. The
 * steps run in sequence, so a sink that throws stops those after it.
 */
import { all, call, put } from 'typed-redux-saga';

import { injectSagas } from '@framework/core/registry';
import type { Saga } from '@framework/core/sagas/types';

import { sendPurchaseEventErrorLog } from '../model/actions';
import type { EventOf } from '../model/events';
import {
  prepareDYAnalyticsCartItemFromEcommerceProduct,
  prepareDYAnalyticsPrice,
} from '../model/payloads/dynamicYield';
import { prepareExponeaCheckoutEvent } from '../model/payloads/exponea';
import type { EcommerceData } from '../model/types';
import { logEcommerceEvent, syncDyCart, trackInExponea } from './sinks';

/**
 * Without page data the screen name is undefined, and the common-data saga then falls back to the
 * current screen's tracking data.
 */
const getCommonData = ({ pageData }: EcommerceData) =>
  call(injectSagas().getExponeaAnalyticsCommonData, { screenName: pageData?.trackingScreenName });

const toDyCart = ({ items }: EcommerceData) =>
  items.map(prepareDYAnalyticsCartItemFromEcommerceProduct);

function* sendCheckoutStep(stepNumber: number, stepTitle: string, eventData: EcommerceData): Saga {
  const commonData = yield* getCommonData(eventData);
  const { name, data } = prepareExponeaCheckoutEvent({
    stepNumber,
    stepTitle,
    commonData,
    eventData,
  });
  yield* trackInExponea(name, data);
}

export function* viewCartEventHandlerSaga(event: EventOf<'view_cart'>): Saga {
  // The cart sync runs ahead of the log, so if it throws, neither the log entry nor step 1 is
  // sent.
  yield* syncDyCart(event.data.currency, toDyCart(event.data));
  yield* logEcommerceEvent(event);
  yield* sendCheckoutStep(1, 'My Bag', event.data);
}

export function* addShippingInfoEventHandlerSaga(event: EventOf<'add_shipping_info'>): Saga {
  yield* logEcommerceEvent(event);
  yield* sendCheckoutStep(2, 'Checkout Delivery', event.data);
}

export function* addPaymentInfoEventHandlerSaga(event: EventOf<'add_payment_info'>): Saga {
  // The two contexts exclude each other: 'paymentMade' is only logged, 'paymentMethodAdded' only
  // sends step 3, and any other value does nothing.
  const { context } = event.data;
  if (context === 'paymentMade') yield* logEcommerceEvent(event);
  if (context === 'paymentMethodAdded') yield* sendCheckoutStep(3, 'Checkout Payment', event.data);
}

export function* purchaseEventHandlerSaga(event: EventOf<'purchase'>): Saga {
  const sagas = injectSagas();
  const eventData = event.data;
  try {
    yield* logEcommerceEvent(event);
  } catch (error) {
    // Dispatches a report that carries the order id, which the general error handler would not
    // have.
    yield* put(
      sendPurchaseEventErrorLog({
        reason: 'Firebase logEvent error',
        orderId: eventData.additionalData?.orderId,
        error,
      }),
    );
    // Rethrowing skips the Dynamic Yield and Exponea calls below and leaves the error to the
    // calling saga.
    throw error;
  }

  yield* call(sagas.sendDyEventSaga, 'Purchase', {
    dyType: 'purchase-v1',
    uniqueTransactionId: eventData.transaction_id,
    value: prepareDYAnalyticsPrice(eventData.value),
    currency: eventData.currency,
    cart: toDyCart(eventData),
  });

  // Fetched once and shared, so the order event and its item events carry the same common fields.
  // An order with three items gives one order call, then three item calls run in parallel.
  const commonData = yield* getCommonData(eventData);
  yield* call(sagas.sendExponeaPurchaseEventSaga, { commonData, eventData });
  yield* all(
    eventData.items.map((cartItem) =>
      call(sagas.sendExponeaPurchaseItemEventSaga, { commonData, eventData, cartItem }),
    ),
  );
}
