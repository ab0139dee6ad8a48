/*
 * Phone proof for paying by cash on delivery or Fawry. One shared hook reads from the store
 * whether the checkout's number is verified and opens the code screen; four thin hooks take it
 * from the registry by name and rename its members for one method each. The pair for the checkout
 * page opens the screen with nothing to save, while the pair for saving hands it the payment
 * method's data as well.
 */
import { useSelector } from 'react-redux';

import { PaymentMethodCode } from '@framework/core/constants/payment';
import { useAppNavigation } from '@framework/core/navigation/hooks';
import { useHook } from '@framework/core/registry';
import type {
  FawrySelection,
  PaymentMethodRequestData,
} from '@framework/features/payments/model/types';

import { selectIsCheckoutPhoneNumberVerified } from '../../model/selectors/contact';

export function useCheckoutOtpVerificationLogic() {
  const navigation = useAppNavigation();

  return {
    isCheckoutPhoneNumberVerified: useSelector(selectIsCheckoutPhoneNumberVerified),
    verifyCheckoutPhoneNumber: () => navigation.navigate('checkoutOtpVerification'),
    // Nothing is saved here: the data only travels to the code screen as a route parameter. The
    // verified flag is not consulted either, so a caller must read it first, or a shopper with a
    // proved number is asked again.
    verifyAndSavePaymentMethod: (paymentMethodData: PaymentMethodRequestData) =>
      navigation.navigate('checkoutOtpVerification', { paymentMethodData }),
  };
}

// Each method has hooks of its own, because each has its own toggle.

export function useCODVerificationOnCheckoutLogic() {
  const phone = useHook('useCheckoutOtpVerificationLogic')();
  return {
    isCODPaymentMethodVerified: phone.isCheckoutPhoneNumberVerified,
    verifyCODPaymentMethod: phone.verifyCheckoutPhoneNumber,
  };
}

export function useFawryVerificationOnCheckoutLogic() {
  const phone = useHook('useCheckoutOtpVerificationLogic')();
  return {
    isFawryPaymentMethodVerified: phone.isCheckoutPhoneNumberVerified,
    verifyFawryPaymentMethod: phone.verifyCheckoutPhoneNumber,
  };
}

export function useCODVerificationOnSaveLogic() {
  const phone = useHook('useCheckoutOtpVerificationLogic')();
  return {
    isCODPaymentMethodVerified: phone.isCheckoutPhoneNumberVerified,
    verifyAndSaveCODPaymentMethod: () =>
      phone.verifyAndSavePaymentMethod({ code: PaymentMethodCode.CashOnDelivery }),
  };
}

export function useFawryVerificationOnSaveLogic() {
  const phone = useHook('useCheckoutOtpVerificationLogic')();
  return {
    isFawryPaymentMethodVerified: phone.isCheckoutPhoneNumberVerified,
    verifyAndSaveFawryPaymentMethod: ({ data }: Pick<FawrySelection, 'data'>) =>
      phone.verifyAndSavePaymentMethod({ code: PaymentMethodCode.Fawry, data }),
  };
}
