/*
 * Checks the code typed for an eGift card and leads on to the card's result. A submitted code
 * takes one of three ways: linking the card, reading its balance, or redeeming it for a guest.
 * Reading and redeeming end in showCard on success, while a refusal marks the field and other
 * failures go to the snackbar. The route's email is shared: asking for a new code can change it,
 * and the guest's redemption sends it.
 */
import { useSelector } from 'react-redux';
import { object, string } from 'yup';

import { hasErrorCode } from '@framework/core/errors/RequestError';
import { useAppNavigation, useRouteParams } from '@framework/core/navigation/hooks';
import { useHook } from '@framework/core/registry';
import type { ErrorTexts } from '@framework/core/requests/errorTexts';
import { useOwnRequest } from '@framework/core/requests/useOwnRequest';
import { selectIsUserAuthorized } from '@framework/core/user/selectors';
import { withoutNoise } from '@framework/core/utils/numbers';
import { toFiniteNumber } from '@framework/core/utils/toFiniteNumber';
import { selectSecureCheckoutFinalPrice } from '@framework/features/checkout/model/selectors/totals';
import { useLocale } from '@framework/services/hooks';
import { CARD_OTP_NUMBER_VALIDATION_REGEX } from '@framework/ui/forms/patterns';
import { useForm } from '@framework/ui/forms/useForm';
import { useSnackbar } from '@framework/ui/hooks/useSnackbar';
import { tellIfAway } from '@framework/ui/molecules/messages/AppSnackbar';
import { failure } from '@framework/ui/utils/notices';

import {
  eGiftGetBalanceOTPRequest,
  eGiftGetBalanceRequest,
  eGiftUpdateSpendingAmountGuestRequest,
} from '../../model/actions';
import { isRefusal } from '../../model/errors';
import type { EGiftCardBalance } from '../../model/types';

const INVALID_CODE = 'validation.invalidCardOtp';

const validationSchema = object({
  otp: string()
    .required('validation.isNotBeEmpty')
    .matches(CARD_OTP_NUMBER_VALIDATION_REGEX, INVALID_CODE),
});

export function useEGiftBalanceOtpLogic() {
  const { t } = useLocale();
  const navigation = useAppNavigation<'eGiftVerify'>();
  const {
    cardNumber,
    email,
    getBalanceSuccessRedirect: target = 'eGiftBalance',
    eGiftRedeemedAmountSuccessRedirect,
  } = useRouteParams('eGiftVerify');
  const analytics = useHook('useEGiftCardBalanceOtpAnalytics')();
  const isCustomer = useSelector(selectIsUserAuthorized);
  const amountToPay = useSelector(selectSecureCheckoutFinalPrice);
  const snackbarProps = useSnackbar();

  const form = useForm({
    initialValues: { otp: '' },
    validationSchema,
    validateOnChange: false,
    validateOnBlur: false,
    onSubmit({ otp }) {
      // Linking has to be checked first. It has its own request, and returning here also skips the
      // verify event below.
      if (linking.isLinkingProcess) return linking.onSubmitLinkedCardOTP(otp);
      analytics.sendVerifyEGiftCardVerifyEvent();
      // A guest has no session that could remember the code, so entering it redeems the card at once.
      if (isCustomer || target === 'eGiftBalance') balance.send({ otp, cardNumber });
      else guestRedemption.send({ amount: amountToPay, email, otp, cardNumber });
    },
  });
  useHook('useFieldErrorAnalytics')(form);

  // Resetting leaves the target as the sole route, so the shopper cannot go back to a code that
  // has been used.
  function showCard(card: EGiftCardBalance) {
    navigation.reset({
      index: 0,
      routes: [{ name: target, params: { card, eGiftRedeemedAmountSuccessRedirect } }],
    });
  }

  function onVerified(card: EGiftCardBalance) {
    analytics.sendVerifyEGiftCardVerificationSuccessEvent();
    showCard(card);
  }

  // isTold silences the snackbar alone; a refusal still marks the field.
  function onError(error: ErrorTexts, _id?: unknown, isTold = false) {
    if (isRefusal(error)) form.setFieldError('otp', INVALID_CODE);
    else if (!isTold) snackbarProps.show(failure(error.text));
  }

  // A new code is requested with the card number, not with a typed code, so a refusal is told as
  // an invalid card and the otp field stays unmarked.
  function onResendError(error: ErrorTexts) {
    snackbarProps.show(failure(isRefusal(error) ? t('validation.invalidGiftCardAdd') : error.text));
  }

  const guestCard = (amount: number) => ({ cardNumber, email, expire: '', amount });
  const linking = useHook('useEGiftBalanceOtpLinkingLogic')({ onError, onResendError });
  const balance = useOwnRequest(eGiftGetBalanceRequest, { onSuccess: onVerified, onError });
  const guestRedemption = useOwnRequest(eGiftUpdateSpendingAmountGuestRequest, {
    errorGroup: 'secureCheckout',
    // The card's amount before the payment is the redeemed part plus what is left: 30.3 and 19.7
    // give 50. Binary addition can leave stray digits, as in 0.1 + 0.2, hence withoutNoise.
    onSuccess: ({ redeemed_amount, current_balance }) =>
      onVerified(
        guestCard(withoutNoise(toFiniteNumber(redeemed_amount) + toFiniteNumber(current_balance))),
      ),
    // An empty card is shown with an amount of 0 instead of an error. It goes straight to
    // showCard, so no verification success event is sent.
    onError: (error, id, isTold) =>
      hasErrorCode(error.originalError, 'ZERO_GIFT_CARD_BALANCE_ERROR')
        ? showCard(guestCard(0))
        : onError(error, id, isTold),
    onSettled: tellIfAway(),
  });
  const resending = useOwnRequest(eGiftGetBalanceOTPRequest, {
    // A receipt without an email keeps the one already known, which the guest's redemption still
    // needs.
    onSuccess: (receipt) => navigation.setParams({ email: receipt.email ?? email }),
    onError: onResendError,
  });

  return {
    form,
    snackbarProps,
    isLinkingProcess: linking.isLinkingProcess,
    loading: balance.loading || guestRedemption.loading || linking.sendLinkedCardOTPLoading,
    onFieldFocus: analytics.sendVerifyEGiftCardFieldEntryPreverifyEvent,
    // The flag that routes a submitted code also routes this press, so the new code belongs to the
    // same process.
    onResendPress: () =>
      linking.isLinkingProcess ? linking.sendLinkedCardOTP() : resending.send({ cardNumber }),
  };
}
