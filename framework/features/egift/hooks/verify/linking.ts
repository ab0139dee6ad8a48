/*
 * Links a gift card to the account in two steps: the first hook sends the link request for a card
 * number, and the second confirms it on the verify screen with a one-time code. The verify hook
 * takes the card number from its route and hands errors back to its caller, with separate handlers
 * for a rejected code and a failed resend.
 */
import { useAppNavigation, useRouteParams } from '@framework/core/navigation/hooks';
import { useHook } from '@framework/core/registry';
import type { ErrorTexts } from '@framework/core/requests/errorTexts';
import { useOwnRequest } from '@framework/core/requests/useOwnRequest';
import { useLocale } from '@framework/services/hooks';
import { tellIfAway } from '@framework/ui/molecules/messages/AppSnackbar';

import { eGiftLinkToAccountRequest, eGiftSendLinkedCardOTPRequest } from '../../model/actions';

interface Outcomes {
  onSuccess?: () => void;
  onError: (error: ErrorTexts, entityId?: unknown, isTold?: boolean) => void;
}

export function useEGiftAddToAccountLogic(outcomes: Outcomes) {
  const { send, loading } = useOwnRequest(eGiftLinkToAccountRequest, outcomes);
  return {
    onSubmitLinkedCar: (cardNumber: string) => send({ cardNumber }),
    isEGiftLinkToAccountLoading: loading,
  };
}

export function useEGiftBalanceOtpLinkingLogic({
  onError,
  onResendError,
}: Record<'onError' | 'onResendError', Outcomes['onError']>) {
  const { t } = useLocale();
  const navigation = useAppNavigation();
  const { cardNumber, getBalanceSuccessRedirect } = useRouteParams('eGiftVerify');
  const analytics = useHook('useEGiftBalanceOtpLinkingAnalytics')();
  // Asking for a new code means sending the link request again with the same card number.
  const resending = useOwnRequest(eGiftLinkToAccountRequest, { onError: onResendError });
  const linking = useOwnRequest(eGiftSendLinkedCardOTPRequest, {
    onSettled: tellIfAway(t('eGift.linkSuccessMessage')),
    onSuccess(preloadedCardData) {
      analytics.sendEGiftVerificationSuccessEvent();
      // The parent is fetched first because going back closes this flow. It then opens the card's
      // page inside the account section, and initial: false keeps that section's first screen
      // beneath it, so Back leads there. The loaded card travels along as a param.
      const root = navigation.getParent();
      root?.goBack();
      root?.navigate('myAccount', {
        screen: 'myEGift',
        initial: false,
        params: { preloadedCardData, isCardJustAdded: true },
      });
    },
    // isTold is passed on so that the caller can tell whether the shopper has already been
    // informed; the failure event is sent in either case.
    onError(error, id, isTold) {
      analytics.sendEGiftVerificationFailedEvent();
      onError(error, id, isTold);
    },
  });

  return {
    isLinkingProcess: getBalanceSuccessRedirect === 'myEGift',
    sendLinkedCardOTPLoading: linking.loading,
    sendLinkedCardOTP: () => resending.send({ cardNumber }),
    onSubmitLinkedCardOTP: (otp: string) => {
      analytics.sendEGiftVerifyAndLinkEvent();
      linking.send({ otp, cardNumber });
    },
  };
}
