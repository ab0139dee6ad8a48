/*
 * Runs the form for adding a card during checkout. A valid submission becomes a card selection and
 * takes one of two ways, set by `shouldReturnToCheckout`: it is saved as the payment method from
 * here, or it is checked first and handed to the payment step. Both requests show their failures
 * in this screen's snackbar and share one loading flag.
 */
import { useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { useSelector } from 'react-redux';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAppNavigation, useRouteParams } from '@framework/core/navigation/hooks';
import { useHook } from '@framework/core/registry';
import { useOwnRequest } from '@framework/core/requests/useOwnRequest';
import { selectIsSAMarket } from '@framework/core/user/selectors';
import {
  savePaymentMethodInformationRequest,
  validateCardTokenizationRequest,
} from '@framework/features/checkout/model/actions';
import { useLeaveStep } from '@framework/features/checkout/shared/useLeaveStep';
import { useSnackbar } from '@framework/ui/hooks/useSnackbar';
import { tellFailure } from '@framework/ui/molecules/messages/AppSnackbar';

import { toNewCardSelection } from '../model/payloads';
import type { AddPaymentCardParams } from '../model/routes';

export function useSecureCheckoutAddPaymentCardScreenLogic() {
  const { key } = useRoute();
  const navigation = useAppNavigation();
  const params: AddPaymentCardParams = useRouteParams('secureCheckoutAddPaymentCard');
  const analytics = useHook('useSecureCheckoutAddPaymentCardAnalytics')();
  const { sendAddPaymentInfoEvent } = useHook('useSecureCheckoutAnalytics')();
  const snackBarProps = useSnackbar();
  const leaveStep = useLeaveStep();

  // The payment step ignores a save that carries another route's key, so the analytics event and
  // the closing of the step have to happen here.
  const saving = useOwnRequest(savePaymentMethodInformationRequest, {
    errorGroup: 'creditCard',
    onSuccess() {
      sendAddPaymentInfoEvent('paymentMethodAdded');
      leaveStep();
    },
    onSettled: tellFailure(snackBarProps),
  });
  const checking = useOwnRequest(validateCardTokenizationRequest, {
    errorGroup: 'creditCard',
    // Nothing is saved on this way yet. The payment step receives the data as its picked card and
    // sends it when the shopper presses save there.
    onSuccess: (creditCardRequestData) =>
      navigation.navigate('secureCheckoutPaymentMethod', { creditCardRequestData }),
    onSettled: tellFailure(snackBarProps),
  });

  const { creditCardFormContext: form, isCreditCardValid } = useHook('useCreditCardValidation')(
    (values) => {
      const card = toNewCardSelection(values);
      // Without the key, a payment step to which the shopper has gone back would take this save for its own.
      if (params.shouldReturnToCheckout) saving.send(card, { entityId: key });
      else checking.send(card);
    },
    params.formInitialValues,
  );
  useHook('useFieldErrorAnalytics')(form);

  const { shouldBeSaved, shouldSetAsDefault } = form.values;
  // The event is sent when the box becomes ticked, and also on mount if it starts ticked, as with
  // `formInitialValues: { shouldBeSaved: true }` from the saved-cards screen. Unticking sends
  // nothing.
  useEffect(() => {
    if (shouldBeSaved) analytics.sendSavePaymentCardForFutureEvent();
  }, [analytics, shouldBeSaved]);
  useEffect(() => {
    if (shouldSetAsDefault) analytics.sendSavePaymentCardAsDefaultEvent();
  }, [analytics, shouldSetAsDefault]);

  return {
    creditCardFormContext: form,
    isCreditCardValid,
    loading: saving.loading || checking.loading,
    snackBarProps,
    formVariant: params.formVariant,
    isSAMarket: useSelector(selectIsSAMarket),
    onFieldFocus: analytics.sendAddPaymentCardPresubmitEvent,
    onSubmit: useStaticCallback(() => {
      // Sent before the form validates, so presses that validation turns down are counted as well.
      analytics.sendAddPaymentCardSubmitEvent();
      form.handleSubmit();
    }),
  };
}
