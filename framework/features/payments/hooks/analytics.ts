/*
 * Turns what shoppers do with payment methods into analytics events. Three hooks serve the payment
 * step, the add-card screen and external payment pages; each gets its sender from
 * useSendAnalyticsEvent and returns ready-made functions. Event names come from a fixed table,
 * from the method's analytics name, or from whether the shopper is a guest. The external hook also
 * dispatches an error log for selected payment failures.
 */
import { useCallback, useMemo } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { PaymentMethodCode as Code } from '@framework/core/constants/payment';
import { useRouteParams } from '@framework/core/navigation/hooks';
import { selectIsGuest } from '@framework/core/user/selectors';
import { sendPurchaseEventErrorLog } from '@framework/features/analytics/model/actions';
import { getTranslationForEnglish } from '@framework/features/analytics/model/englishNames';
import type { PlainEventName } from '@framework/features/analytics/model/events';
import { prepareDynamicEventName } from '@framework/features/analytics/model/methodNames';
import { useSendAnalyticsEvent } from '@framework/features/analytics/shared/useSendAnalyticsEvent';
import { selectSecureCheckoutPaymentMethodData } from '@framework/features/checkout/model/selectors/paymentMethods';
import type { CheckoutPaymentMethodOption } from '@framework/features/checkout/model/types';
import { useGetAnalyticsPaymentMethodName } from '@framework/features/checkout/shared/useGetAnalyticsPaymentMethodName';

import { toLoggableAddress, type PaymentFailure } from '../model/paymentResult';

/**
 * Both Apple Pay codes share one event name. The table is partial: a code that is not in it gets a
 * name built from the option's analytics name.
 */
const TAP_EVENTS: Partial<Record<string, PlainEventName>> = {
  [Code.ApplePay]: 'e_c_paymentmethod_tap_applepay',
  [Code.ApplePayLegacy]: 'e_c_paymentmethod_tap_applepay',
  [Code.CreditCard]: 'e_c_paymentmethod_tap_card',
  [Code.EGiftCard]: 'e_c_paymentmethod_tap_egiftcard',
};

/**
 * Tries two translation keys before falling back to the raw field name. For a field called number
 * these are myDetails.number and creditCard.numberLabel. The ?? operator moves on for null or
 * undefined alone, so an empty translation would be sent as it is.
 */
const describeField = (field: string) => ({
  field_name:
    getTranslationForEnglish(`myDetails.${field}`) ??
    getTranslationForEnglish(`creditCard.${field}Label`) ??
    field,
});

export function usePaymentMethodsAnalytics() {
  const send = useSendAnalyticsEvent();
  const nameOf = useGetAnalyticsPaymentMethodName();

  // Memoised so that the returned functions keep their identity between renders as long as send
  // and nameOf do, which lets callers list them as effect dependencies.
  return useMemo(() => {
    // Takes a name and returns a function without parameters, so an argument that a press handler
    // passes along does not end up in the event.
    const sender = (name: PlainEventName) => () => send({ name });
    return {
      sendPaymentMethodTapEvent: (option: CheckoutPaymentMethodOption) =>
        send({
          name:
            TAP_EVENTS[option.code] ??
            prepareDynamicEventName('e_c_paymentmethod_tap', nameOf(option)),
        }),
      sendPaymentMethodFieldEntryPresaveEvent: (field: string) =>
        send({ name: 'e_c_paymentmethod_field_entry_presave', data: describeField(field) }),
      sendPaymentMethodRemoveEGiftCardEvent: sender('e_c_paymentmethod_removeegiftcard'),
      sendPaymentMethodGiftCardBalanceUsedEvent: sender('e_c_paymentmethod_giftcardbalanceused'),
      sendPaymentMethodGiftCardBalanceRemovedEvent: sender(
        'e_c_paymentmethod_giftcardbalanceremoved',
      ),
      sendPaymentMethodSaveEvent: sender('e_c_paymentmethod_save'),
    };
  }, [send, nameOf]);
}

export function useSecureCheckoutAddPaymentCardAnalytics() {
  const send = useSendAnalyticsEvent();
  const isGuest = useSelector(selectIsGuest);
  const { context } = useRouteParams('secureCheckoutAddPaymentCard');

  return useMemo(() => {
    // Builds a sender that does nothing for guests. The check runs when the event is sent, but
    // with the isGuest value of the render that built the memo, hence the dependency.
    const customerSender = (name: PlainEventName) => () => {
      if (!isGuest) send({ name });
    };
    // Field entry is reported for guests too, under the payment step's event name instead of the
    // add-card one. The save-for-future event depends on the route: it takes the payment step's
    // name when the context is addingFirstCard.
    return {
      sendAddPaymentCardPresubmitEvent: (field: string) =>
        send({
          name: isGuest
            ? 'e_c_paymentmethod_field_entry_presave'
            : 'e_c_addpaymentcard_field_entry',
          data: describeField(field),
        }),
      sendAddPaymentCardSubmitEvent: customerSender('e_c_addpaymentcard_save'),
      sendSavePaymentCardForFutureEvent: customerSender(
        context === 'addingFirstCard'
          ? 'e_c_paymentmethod_saveforfuture'
          : 'e_c_addpaymentcard_saveforfuture',
      ),
      sendSavePaymentCardAsDefaultEvent: () => send({ name: 'e_c_addpaymentcard_saveasdefault' }),
    };
  }, [send, isGuest, context]);
}

/**
 * Doubles as the filter for logging: a failure reason without an entry here is not logged.
 */
const LOGGED_FAILURES: Partial<Record<PaymentFailure['reason'], string>> = {
  emptyOrderId: 'Empty order id in payment verification url',
  webViewError: 'Payment verification webview error',
};

export function useExternalPaymentMethodsAnalytics() {
  const dispatch = useDispatch();
  const send = useSendAnalyticsEvent();
  const method = useSelector(selectSecureCheckoutPaymentMethodData);
  // The hook returns a naming function, which is called at once with the current method. The
  // resulting name is a dependency of the gateway event below, so a change of method yields a new
  // callback.
  const paymentType = useGetAnalyticsPaymentMethodName()(method);

  const sendScreenViewGatewayEvent = useCallback(
    () => send({ name: 'e_screen_view_gateway', data: { payment_type: paymentType } }),
    [send, paymentType],
  );

  // The url falls back to an empty string, so toLoggableAddress receives a string even when the
  // failure has none.
  const sendPurchaseEventErrorLogIfNeeded = useCallback(
    ({ url = '', ...failure }: PaymentFailure) => {
      // The readable text and the converted url come after the spread, so the text replaces the
      // reason code in the log entry.
      const reason = LOGGED_FAILURES[failure.reason];
      if (reason)
        dispatch(sendPurchaseEventErrorLog({ ...failure, reason, url: toLoggableAddress(url) }));
    },
    [dispatch],
  );

  return { sendScreenViewGatewayEvent, sendPurchaseEventErrorLogIfNeeded };
}
