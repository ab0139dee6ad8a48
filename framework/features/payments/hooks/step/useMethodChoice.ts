import { useRoute } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { useSelector } from 'react-redux';

import { PaymentMethodCode } from '@framework/core/constants/payment';
import { useUpdateEffect } from '@framework/core/hooks/useUpdateEffect';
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
 * The shopper's choice gives way to a method that arrives on the cart, and is always on offer. It stands
 * against one that she saved before she went back and opened the step again, or that another step fills in.
 */
export function useMethodChoice() {
  const { key } = useRoute();
  const { getLoadingStateByEntityId } = useRequestLoading(savePaymentMethodInformationRequest);
  const isOtherBeingSaved = useSelector(selectIsStepBeingSaved) && !getLoadingStateByEntityId(key);
  const paymentMethodsList = useSelector(selectPaymentMethods);
  const codeOnCart = useSelector(selectInitiallySelectedPaymentMethodCode);
  const otherCode = useSelector(selectDefaultPaymentMethodCode);
  // An eGift card that pays it all may be on the cart without being the method, as that is saved after it.
  const isPaidByEGift = useSelector(selectIsPaidByEGiftAlone);
  const defaultCode = isPaidByEGift ? PaymentMethodCode.EGiftCard : otherCode;
  const [chosenCode, setChosenCode] = useState(codeOnCart);
  const hasChosen = useRef(false);

  useUpdateEffect(() => {
    if (codeOnCart && !(isOtherBeingSaved && hasChosen.current)) setChosenCode(codeOnCart);
  }, [codeOnCart]);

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
