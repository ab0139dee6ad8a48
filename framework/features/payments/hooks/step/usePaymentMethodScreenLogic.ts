/*
 * Gathers what the payment step's screen shows and does: the method choice, the card and Fawry
 * forms, the instalment widgets, the totals and the save button. The selected code decides where a
 * press on save goes: to a form, a phone check, a direct save or straight out of the step. The
 * result of a save doesn't return to the code that sent it. `useSaveOutcome` listens for the
 * request itself, so saves started by other hooks end the step in the same way.
 */
import { useRoute } from '@react-navigation/native';
import { useSelector } from 'react-redux';

import { PaymentMethodCode as Code } from '@framework/core/constants/payment';
import { FAWRY_CASH_POINTS_URL } from '@framework/core/constants/providerPages';
import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAppNavigation, useRouteParams } from '@framework/core/navigation/hooks';
import { useHook } from '@framework/core/registry';
import { useOnRequestError } from '@framework/core/requests/useOnRequestError';
import { useOnRequestSuccess } from '@framework/core/requests/useOnRequestSuccess';
import { selectIsSAMarket, selectIsUserAuthorized } from '@framework/core/user/selectors';
import { savePaymentMethodInformationRequest } from '@framework/features/checkout/model/actions';
import { selectUserCheckoutPaymentMethodCode } from '@framework/features/checkout/model/selectors/paymentMethods';
import {
  selectSecureCheckoutCashOnDeliverySurchargeAmount,
  selectSecureCheckoutTransformedTotals,
} from '@framework/features/checkout/model/selectors/totals';
import { selectIsStepBeingSaved } from '@framework/features/checkout/model/steps';
import type { CheckoutPaymentMethodOption } from '@framework/features/checkout/model/types';
import { useLeaveStep } from '@framework/features/checkout/shared/useLeaveStep';
import { useSnackbar } from '@framework/ui/hooks/useSnackbar';
import { failure } from '@framework/ui/utils/notices';
import { tryOpenURL } from '@framework/ui/utils/tryOpenURL';

import { prepareSavePaymentMethodRequestPayload } from '../../model/payloads';
import { useSavePaymentMethod } from '../useSavePaymentMethod';
import { usePostpayWidget } from '../widgets/usePostpayWidget';
import { useTabbyWidget } from '../widgets/useTabbyWidget';
import { useTamaraWidget } from '../widgets/useTamaraWidget';
import { useCustomerCard, useGuestCard } from './useCardEntry';
import { useMethodChoice } from './useMethodChoice';
import { useStepLoad } from './useStepLoad';

const onFawryCashPointsLinkPress = () => void tryOpenURL(FAWRY_CASH_POINTS_URL);

/** An eGift card that covers the order becomes the method when applied. It is saved here if that failed. */
const isSavedByCode = (code: string, hasMethod: boolean) =>
  !(code === Code.EGiftCard && hasMethod) &&
  Boolean(prepareSavePaymentMethodRequestPayload({ code }));

/** Ends the step after a save, also one by the phone check or by an eGift card that covers the order. */
function useSaveOutcome() {
  // `useSavePaymentMethod` sends this same route key as the entity id, so a save can be matched to
  // the opening of the step that sent it.
  const { key } = useRoute();
  const navigation = useAppNavigation<'secureCheckoutPaymentMethod'>();
  const snackBarProps = useSnackbar();
  const leaveStep = useLeaveStep();
  const { sendAddPaymentInfoEvent } = useHook('useSecureCheckoutAnalytics')();

  // `useSavePaymentMethod` has no `onError` of its own, so this listener is what puts the failure
  // text in the screen's snackbar.
  useOnRequestError(savePaymentMethodInformationRequest, 'creditCard', ({ text }) =>
    snackBarProps.show(failure(text)),
  );
  // A save that carries no id passes the check below and ends the step too. Only one with another
  // route's key is ignored.
  useOnRequestSuccess(savePaymentMethodInformationRequest, (_data, saver) => {
    // An earlier opening of the step, or the checkout itself, saved this. The shopper is still choosing here.
    if (saver && saver !== key) return;
    sendAddPaymentInfoEvent('paymentMethodAdded');
    // The card's number and code are not kept a moment longer than needed.
    navigation.setParams({ creditCardRequestData: undefined });
    // This comes last, so the card data has been cleared from the route before the step closes.
    leaveStep();
  });

  return {
    snackBarProps,
    // Another step may be filling in a method, which would replace the one that the shopper saves.
    isSaving: useSelector(selectIsStepBeingSaved),
  };
}

export function usePaymentMethodScreenLogic() {
  const analytics = useHook('usePaymentMethodsAnalytics')();
  const cash = useHook('useCODVerificationOnSaveLogic')();
  const leaveStep = useLeaveStep();
  const isUserRegistered = useSelector(selectIsUserAuthorized);
  const codeOnCart = useSelector(selectUserCheckoutPaymentMethodCode);
  // `payable` is preferred for `totalPaymentAmount`, and since `??` skips only null and undefined,
  // a payable of 0 stays 0. The instalment widgets are given `total` instead.
  const { total, payable } = useSelector(selectSecureCheckoutTransformedTotals);
  // The add-card and saved-cards screens navigate back here with this parameter. It is unset until
  // a card has been handed over and again after a save.
  const pickedCard = useRouteParams('secureCheckoutPaymentMethod')?.creditCardRequestData;

  const { paymentMethodsList, selectedMethodCode: code, choose } = useMethodChoice();
  const guestCard = useGuestCard(code === Code.CreditCard);
  const customerCard = useCustomerCard(pickedCard);
  const fawry = useHook('usePaymentContactFormLogic')();

  const save = useSavePaymentMethod();

  // A guest's card goes through the form, which validates before it submits. A registered
  // shopper's newly picked card is saved, while a card that is only previewed needs no new save
  // and the step just closes. With neither, the press has no effect.
  function saveCard() {
    if (!isUserRegistered) guestCard.creditCardFormContext.handleSubmit();
    else if (pickedCard) save(pickedCard);
    else if (customerCard.creditCardPreviewData) leaveStep();
  }

  // The order of the branches matters. Cash on delivery reaches the save by code only once it is
  // verified. With an eGift card selected and a method already on the cart, `isSavedByCode` gives
  // false and the step closes without a request. With no method on the cart, the eGift card is
  // saved if a payload can be built from its code. No selection at all also just closes the step.
  const onSavePress = useStaticCallback(() => {
    analytics.sendPaymentMethodSaveEvent();
    if (code === Code.CreditCard) saveCard();
    else if (code === Code.Fawry) fawry.paymentContactsFormContext.handleSubmit();
    else if (code === Code.CashOnDelivery && !cash.isCODPaymentMethodVerified)
      cash.verifyAndSaveCODPaymentMethod();
    else if (code && isSavedByCode(code, !!codeOnCart)) save({ code });
    else leaveStep();
  });

  const onPaymentMethodSelection = useStaticCallback((option: CheckoutPaymentMethodOption) => {
    analytics.sendPaymentMethodTapEvent(option);
    choose(option.code);
  });

  // Later spreads and keys replace earlier ones of the same name, so a new field in one of these
  // hooks can hide another. `useSaveOutcome` is called here for its listeners as much as for its
  // fields: without it, a save made while the step is in view would not close it.
  return {
    ...useStepLoad(isUserRegistered),
    ...useSaveOutcome(),
    ...guestCard,
    ...customerCard,
    ...fawry,
    paymentMethodsList,
    selectedMethodCode: code,
    /** An eGift card pays for the whole order until the chosen method is saved, which takes it off. */
    replacesEGiftCard: codeOnCart === Code.EGiftCard && code !== codeOnCart,
    onPaymentMethodSelection,
    onSavePress,
    onFawryCashPointsLinkPress,
    onFormFieldFocus: analytics.sendPaymentMethodFieldEntryPresaveEvent,
    isUserRegistered,
    isSAMarket: useSelector(selectIsSAMarket),
    surchargeAmount: useSelector(selectSecureCheckoutCashOnDeliverySurchargeAmount),
    totalPaymentAmount: payable ?? total,
    tabbyWidgetProps: useTabbyWidget('checkout', total).tabbyWidgetProps,
    postpayWidgetProps: usePostpayWidget('payment-summary', total).postpayWidgetProps,
    tamaraWidgetProps: useTamaraWidget('installment-plan', total).tamaraWidgetProps,
  };
}
