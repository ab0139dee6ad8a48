import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAppNavigation, useRouteParams } from '@framework/core/navigation/hooks';
import { useHook } from '@framework/core/registry';
import { useOnRequestSuccess } from '@framework/core/requests/useOnRequestSuccess';
import { useRequestLoading } from '@framework/core/requests/useRequestLoading';
import { selectIsSAMarket } from '@framework/core/user/selectors';
import {
  savePaymentMethodInformationRequest,
  validateCardTokenizationRequest,
} from '@framework/features/checkout/model/actions';
import { useLeaveStep } from '@framework/features/checkout/shared/useLeaveStep';
import { useSnackbar } from '@framework/ui/hooks/useSnackbar';

import { toNewCardSelection } from '../model/payloads';
import type { AddPaymentCardParams } from '../model/routes';
import { useCardErrorMessage } from './useCardErrorMessage';
import { useCreditCardValidation } from './useCreditCardValidation';
import { useSavePaymentMethod } from './useSavePaymentMethod';

export function useSecureCheckoutAddPaymentCardScreenLogic() {
  const dispatch = useDispatch();
  const navigation = useAppNavigation();
  const params: AddPaymentCardParams = useRouteParams('secureCheckoutAddPaymentCard');
  const analytics = useHook('useSecureCheckoutAddPaymentCardAnalytics')();
  const leaveStep = useLeaveStep();
  const save = useSavePaymentMethod();
  const snackBarProps = useSnackbar();

  const { creditCardFormContext: form, isCreditCardValid } = useCreditCardValidation((values) => {
    const card = toNewCardSelection(values);
    if (params.shouldReturnToCheckout) save(card);
    else dispatch(validateCardTokenizationRequest(card));
  }, params.formInitialValues);
  useHook('useFieldErrorAnalytics')(form);

  const { shouldBeSaved, shouldSetAsDefault } = form.values;
  useEffect(() => {
    if (shouldBeSaved) analytics.sendSavePaymentCardForFutureEvent();
  }, [analytics, shouldBeSaved]);
  useEffect(() => {
    if (shouldSetAsDefault) analytics.sendSavePaymentCardAsDefaultEvent();
  }, [analytics, shouldSetAsDefault]);

  useOnRequestSuccess(savePaymentMethodInformationRequest, leaveStep);
  useOnRequestSuccess(validateCardTokenizationRequest, (creditCardRequestData) => {
    if (navigation.isFocused())
      navigation.navigate('secureCheckoutPaymentMethod', { creditCardRequestData });
  });
  useCardErrorMessage(savePaymentMethodInformationRequest, snackBarProps);
  useCardErrorMessage(validateCardTokenizationRequest, snackBarProps);
  const saving = useRequestLoading(savePaymentMethodInformationRequest);
  const checking = useRequestLoading(validateCardTokenizationRequest);

  return {
    creditCardFormContext: form,
    isCreditCardValid,
    loading: saving.loading || checking.loading,
    snackBarProps,
    formVariant: params.formVariant,
    isSAMarket: useSelector(selectIsSAMarket),
    onFieldFocus: analytics.sendAddPaymentCardPresubmitEvent,
    onSubmit: useStaticCallback(() => {
      analytics.sendAddPaymentCardSubmitEvent();
      form.handleSubmit();
    }),
  };
}
