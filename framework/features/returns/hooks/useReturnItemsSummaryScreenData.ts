/*
 * Drives the last step of a return: it shows the summary, sends the request and decides where each
 * outcome is told. Submitting passes the expiry check first, then builds the body from the order,
 * the store and the selection. Success leads to the confirmation. A closed window opens the
 * dialog, a return that already exists leads to the order, and other errors are handed to the
 * screen.
 */
import { useRef } from 'react';
import { useSelector } from 'react-redux';

import { hasErrorCode } from '@framework/core/errors/RequestError';
import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAppNavigation } from '@framework/core/navigation/hooks';
import { useHook } from '@framework/core/registry';
import type { ErrorTexts } from '@framework/core/requests/errorTexts';
import { useOwnRequest } from '@framework/core/requests/useOwnRequest';
import { selectStoreID } from '@framework/core/user/selectors';
import { sendOrderReturnRequest } from '@framework/features/orders/model/actions';
import { selectCurrentOrderData } from '@framework/features/orders/model/selectors';
import { useOrderId, useOrderSelector } from '@framework/features/orders/shared/useOrderSelector';
import { useLocale } from '@framework/services/hooks';
import { tellAnywhere } from '@framework/ui/molecules/messages/AppSnackbar';
import { confirmation, failure } from '@framework/ui/utils/notices';

import * as selectors from '../model/selectors';
import { describeRefund, prepareReturnSummaryRequestData } from '../model/summary';
import { useLeaveOnceReturned } from './useLeaveOnceReturned';

const isWindowClosed = ({ originalError: error }: ErrorTexts) =>
  hasErrorCode(error, 'ERROR_ORDER_RETURN_WINDOW_CLOSED');
/**
 * Accepts null because `onSettled` asks after a success too.
 */
const isReturnedElsewhere = (error: ErrorTexts | null) =>
  hasErrorCode(error?.originalError, 'ERROR_ORDER_RETURN_WAS_ALREADY_CREATED');

export function useReturnItemsSummaryScreenData() {
  const navigation = useAppNavigation();
  const { t } = useLocale();
  const orderNumber = useOrderId();
  const orderData = useOrderSelector(selectCurrentOrderData);
  const storeId = useSelector(selectStoreID);
  const returnItemsData = useSelector(selectors.selectSelectedReturnItems);
  const returnResolution = useSelector(selectors.selectReturnResolution);
  const configData = useOrderSelector(selectors.selectReturnSummaryConfig);
  const { returnExpirationHandler, ...onlineReturnModalData } = useHook(
    'useOnlineReturnsModalLogic',
  )();
  const analytics = useHook('useReturnItemsSummaryScreenAnalytics')();

  // A ref, because the callback below must see the new value at once, without waiting for a
  // render.
  const hasSent = useRef(false);
  // `useLeaveOnceReturned` hears the same success as `onSuccess`. Without this check it would
  // navigate to the order while `onSuccess` navigates to the confirmation.
  useLeaveOnceReturned(() => hasSent.current);
  const { send, loading, errorTexts, clearError } = useOwnRequest(sendOrderReturnRequest, {
    errorGroup: 'returnItemsSummary',
    onSuccess: () => navigation.navigate('returnItemsConfirmation', { orderNumber }),
    onSettled(error, isAway) {
      if (!error) analytics.sendReturnRequestConfirmedEvent();
      else {
        analytics.sendReturnRequestErrorEvent(error);
        // The server can find the window closed although the check on the device let the step
        // through, so the same dialog is opened from here.
        if (isWindowClosed(error)) onlineReturnModalData.openModal();
      }
      // The flow can't go on for an order that already has its return, so it ends at the order. If
      // the shopper is away, they are left where they are.
      if (!isAway && isReturnedElsewhere(error))
        navigation.navigate('orderDetails', { orderNumber });
      // A snackbar is needed where this screen can't tell the outcome. With `isAway` false, a
      // success shows the confirmation and no snackbar, an ordinary error appears in `error`, and
      // an existing return gets the snackbar because the screen is being left.
      if (isAway || isReturnedElsewhere(error))
        tellAnywhere(
          error
            ? failure(t('returnItemsSummary.notSent'), { description: error.text })
            : confirmation(t('returnItemsConfirmation.title')),
        );
    },
  });

  function submit() {
    const body = prepareReturnSummaryRequestData({
      orderData,
      storeId,
      returnItemsData,
      returnResolution,
    });
    // Set before sending, so it already holds when the success is announced.
    hasSent.current = true;
    send(body);
  }

  // An error for a closed window is kept out of `error`: the dialog tells it, and it would
  // otherwise show twice.
  return {
    itemsData: useSelector(selectors.selectSelectedReturnItemsPreview),
    deliveryAddress: orderData.deliveryData.deliveryAddress,
    paymentMethod: orderData.paymentData.paymentMethod,
    configData,
    refundDescription: describeRefund(configData, t),
    onlineReturnModalData,
    loading,
    error: errorTexts && !isWindowClosed(errorTexts) ? errorTexts : null,
    clearError,
    onSelectedItemsPress: () => navigation.navigate('returnItems', { orderNumber }),
    onSubmitPress: useStaticCallback(() => returnExpirationHandler(submit)),
  };
}
