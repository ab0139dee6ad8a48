/*
 * Decides what a press on the pay button does and gathers what the payment section shows. The
 * press is counted first, then one branch is taken: place the order, verify the phone, pay by
 * wallet, or show that the method is not available. Sending and its outcome are left to
 * usePayment, which shares the caller's snackbar. The loading flag joins the payment with other
 * work that still touches the order.
 */
import { useSyncExternalStore } from 'react';
import { useSelector } from 'react-redux';

import { PaymentMethodCode as Code } from '@framework/core/constants/payment';
import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAppNavigation } from '@framework/core/navigation/hooks';
import { useHook } from '@framework/core/registry';
import { useLocale, useNetworkService } from '@framework/services/hooks';
import type { SnackbarController } from '@framework/ui/hooks/useSnackbar';
import { failure } from '@framework/ui/utils/notices';

import { isWalletCode } from '../../model/payment';
import {
  selectEGiftPaymentMethodData,
  selectIsOrderFullyWillBePaidByEGift,
  selectLinkedEGiftCard,
} from '../../model/selectors/eGift';
import { selectIsCartAmountFullyRedeemedByIlvo } from '../../model/selectors/loyalty';
import {
  selectEGiftAvailable,
  selectSecureCheckoutPaymentMethodData,
  selectUserCheckoutPaymentMethodCode,
} from '../../model/selectors/paymentMethods';
import { selectIsPaymentMethodSectionVisible } from '../../model/selectors/sections';
import { selectIsStepBeingSaved } from '../../model/steps';
import { usePayment } from './usePayment';

/**
 * The methods for which the order can be sent directly. The type admits null because the selected
 * code may be null; null is not in the set, so a press without a method ends in the message.
 */
const PLACEABLE_CODES = new Set<string | null>([
  Code.CreditCard,
  Code.SavedCard,
  Code.EGiftCard,
  Code.CashOnDelivery,
  Code.Fawry,
  Code.KNET,
  Code.Qpay,
  Code.Tabby,
  Code.Tamara,
  Code.Postpay,
  Code.ApplePay,
  Code.ApplePayLegacy,
  Code.Free,
]);

export function usePaymentMethodData(snackbar: SnackbarController) {
  const navigation = useAppNavigation();
  const { t } = useLocale();
  const analytics = useHook('useSecureCheckoutAnalytics')();
  const cash = useHook('useCODVerificationOnCheckoutLogic')();
  const fawry = useHook('useFawryVerificationOnCheckoutLogic')();
  const code = useSelector(selectUserCheckoutPaymentMethodCode);
  const paymentMethodData = useSelector(selectSecureCheckoutPaymentMethodData);
  const isPaidByPoints = useSelector(selectIsCartAmountFullyRedeemedByIlvo);
  const { placeOrder, payByWallet, isPaying } = usePayment(snackbar);
  const { cartChanges } = useNetworkService();
  // The network service lives outside React, so its cart changes are subscribed to here; reading
  // the flag once would not redraw the button when a change ends.
  const isCartChanging = useSyncExternalStore(cartChanges.subscribe, cartChanges.isUnderWay);
  const isStepBeingSaved = useSelector(selectIsStepBeingSaved);

  const onMakePaymentPress = useStaticCallback(() => {
    analytics.sendSecureCheckoutPayButtonTapEvent();
    analytics.sendAddPaymentInfoEvent('paymentMade');

    // The order of the tests matters. Points that cover the whole amount come first, as the
    // selected method then no longer counts. The two phone checks come before the set, which also
    // lists cash and Fawry and would place the order unverified. A wallet is used while it has
    // something to pay; otherwise its code falls through to the set.
    if (isPaidByPoints) placeOrder();
    else if (code === Code.CashOnDelivery && !cash.isCODPaymentMethodVerified)
      cash.verifyCODPaymentMethod();
    else if (code === Code.Fawry && !fawry.isFawryPaymentMethodVerified)
      fawry.verifyFawryPaymentMethod();
    else if (isWalletCode(code) && paymentMethodData?.willBeFullyOrPartiallyPaid) payByWallet();
    else if (PLACEABLE_CODES.has(code)) placeOrder();
    else
      snackbar.show(
        failure(t('secureCheckout.errors.400.ERROR_PAYMENT_METHOD_NOT_AVAILABLE.text')),
      );
  });

  // Adding a card is a detour: the route names passed along tell the eGift screens where to go
  // after the balance and after the amount, the last being the payment method step.
  const onAddEGiftCardPress = useStaticCallback(() =>
    navigation.push('eGift', {
      screen: 'eGiftAdd',
      params: {
        getBalanceSuccessRedirect: 'eGiftAmount',
        eGiftRedeemedAmountSuccessRedirect: 'secureCheckoutPaymentMethod',
      },
    }),
  );

  return {
    paymentMethodData,
    onMakePaymentPress,
    onAddEGiftCardPress,
    payNowLoading: isPaying || isCartChanging || isStepBeingSaved,
    isPaymentMethodSectionVisible: useSelector(selectIsPaymentMethodSectionVisible),
    isOrderFullyWillBePaidByEGift: useSelector(selectIsOrderFullyWillBePaidByEGift),
    linkedEGiftCard: useSelector(selectLinkedEGiftCard),
    eGiftPaymentMethodData: useSelector(selectEGiftPaymentMethodData),
    isEGiftAvailable: useSelector(selectEGiftAvailable),
  };
}
