import { useState } from 'react';
import { useSelector } from 'react-redux';

import { useUpdateEffect } from '@framework/core/hooks/useUpdateEffect';
import {
  selectDefaultPaymentMethodCode,
  selectInitiallySelectedPaymentMethodCode,
  selectPaymentMethods,
} from '@framework/features/checkout/model/selectors/paymentMethods';

/** The shopper's choice gives way to a method that arrives on the cart, and is always on offer. */
export function useMethodChoice() {
  const paymentMethodsList = useSelector(selectPaymentMethods);
  const codeOnCart = useSelector(selectInitiallySelectedPaymentMethodCode);
  const defaultCode = useSelector(selectDefaultPaymentMethodCode);
  const [chosenCode, choose] = useState(codeOnCart);

  useUpdateEffect(() => {
    if (codeOnCart) choose(codeOnCart);
  }, [codeOnCart]);

  const isOnOffer = paymentMethodsList.some(({ code }) => code === chosenCode);
  return { paymentMethodsList, selectedMethodCode: isOnOffer ? chosenCode : defaultCode, choose };
}
