import { useRoute } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { useSelector } from 'react-redux';

import { PaymentMethodCode } from '@framework/core/constants/payment';
import { useUpdateEffect } from '@framework/core/hooks/useUpdateEffect';
import { useOnRequestSuccess } from '@framework/core/requests/useOnRequestSuccess';
import { useRequestLoading } from '@framework/core/requests/useRequestLoading';
import { savePaymentMethodInformationRequest } from '@framework/features/checkout/model/actions';
import { selectIsPaidByEGiftAlone } from '@framework/features/checkout/model/selectors/eGift';
import {
  selectDefaultPaymentMethodCode,
  selectInitiallySelectedPaymentMethodCode,
  selectPaymentMethods,
} from '@framework/features/checkout/model/selectors/paymentMethods';
import { selectIsStepBeingSaved } from '@framework/features/checkout/model/steps';

/**
 * Selects the cart's method, also when that changes while the step is open. What the shopper has chosen here
 * stays, though, if the change comes from an earlier opening of the step or from another step. A method that
 * is no longer on offer gives way to the default one.
 */
export function useMethodChoice() {
  const { key } = useRoute();
  const { getLoadingStateByEntityId } = useRequestLoading(savePaymentMethodInformationRequest);
  const isOtherBeingSaved = useSelector(selectIsStepBeingSaved) && !getLoadingStateByEntityId(key);
  const paymentMethodsList = useSelector(selectPaymentMethods);
  const codeOnCart = useSelector(selectInitiallySelectedPaymentMethodCode);
  const otherCode = useSelector(selectDefaultPaymentMethodCode);
  // An eGift card that covers the whole order is on the cart before it is saved as the payment method.
  const isPaidByEGift = useSelector(selectIsPaidByEGiftAlone);
  const defaultCode = isPaidByEGift ? PaymentMethodCode.EGiftCard : otherCode;
  const [chosenCode, setChosenCode] = useState(codeOnCart);
  const hasChosen = useRef(false);

  useUpdateEffect(() => {
    if (codeOnCart && !(isOtherBeingSaved && hasChosen.current)) setChosenCode(codeOnCart);
  }, [codeOnCart]);
  // On the card's own page she can go back to an eGift card that is still the cart's method.
  useOnRequestSuccess(savePaymentMethodInformationRequest, (_data, saver) => {
    if (!saver) setChosenCode(codeOnCart);
  });

  const isOnOffer = paymentMethodsList.some(({ code }) => code === chosenCode);
  return {
    paymentMethodsList,
    selectedMethodCode: isOnOffer ? chosenCode : defaultCode,
    choose: (code: string) => {
      hasChosen.current = true;
      setChosenCode(code);
    },
  };
}
