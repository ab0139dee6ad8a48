import { useDispatch, useSelector } from 'react-redux';

import { hasErrorCode } from '@framework/core/errors/RequestError';
import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAppNavigation } from '@framework/core/navigation/hooks';
import { useHook } from '@framework/core/registry';
import type { ErrorTexts } from '@framework/core/requests/errorTexts';
import { useOnRequestError } from '@framework/core/requests/useOnRequestError';
import { useOnRequestSuccess } from '@framework/core/requests/useOnRequestSuccess';
import { useRequestLoading } from '@framework/core/requests/useRequestLoading';
import { selectStoreID } from '@framework/core/user/selectors';
import { sendOrderReturnRequest } from '@framework/features/orders/model/actions';
import { selectCurrentOrderData } from '@framework/features/orders/model/selectors';
import { useLocale } from '@framework/services/hooks';

import * as selectors from '../model/selectors';
import { describeRefund, prepareReturnSummaryRequestData } from '../model/summary';

const isWindowClosed = ({ originalError: error }: ErrorTexts) =>
  hasErrorCode(error, 'ERROR_ORDER_RETURN_WINDOW_CLOSED');

export function useReturnItemsSummaryScreenData() {
  const dispatch = useDispatch();
  const navigation = useAppNavigation();
  const { t } = useLocale();
  const orderData = useSelector(selectCurrentOrderData);
  const storeId = useSelector(selectStoreID);
  const returnItemsData = useSelector(selectors.selectSelectedReturnItems);
  const returnResolution = useSelector(selectors.selectReturnResolution);
  const configData = useSelector(selectors.selectReturnSummaryConfig);
  const { returnExpirationHandler, ...onlineReturnModalData } = useHook(
    'useOnlineReturnsModalLogic',
  )();
  const analytics = useHook('useReturnItemsSummaryScreenAnalytics')();

  useOnRequestSuccess(sendOrderReturnRequest, () => {
    analytics.sendReturnRequestConfirmedEvent();
    navigation.navigate('returnItemsConfirmation');
  });

  function onFailure(texts: ErrorTexts) {
    analytics.sendReturnRequestErrorEvent(texts);
    if (isWindowClosed(texts)) onlineReturnModalData.openModal();
  }
  const { errorTexts, clearError } = useOnRequestError(
    sendOrderReturnRequest,
    'returnItemsSummary',
    onFailure,
    false,
  );

  function submit() {
    const body = prepareReturnSummaryRequestData({
      orderData,
      storeId,
      returnItemsData,
      returnResolution,
    });
    dispatch(sendOrderReturnRequest(body));
  }

  return {
    itemsData: useSelector(selectors.selectSelectedReturnItemsPreview),
    deliveryAddress: orderData.deliveryData.deliveryAddress,
    paymentMethod: orderData.paymentData.paymentMethod,
    configData,
    refundDescription: describeRefund(configData, t),
    onlineReturnModalData,
    loading: useRequestLoading(sendOrderReturnRequest).loading,
    error: errorTexts && !isWindowClosed(errorTexts) ? errorTexts : null,
    clearError: () => clearError(),
    onSelectedItemsPress: () => navigation.navigate('returnItems'),
    onSubmitPress: useStaticCallback(() => returnExpirationHandler(submit)),
  };
}
