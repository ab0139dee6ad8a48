/*
 * Gathers what the order's page needs for returns: the return data, the rows to press, the label
 * download, the store-only notice and the cancelling of a running return. The cancel row only
 * opens the dialog; `onCancelReturnHandle` then closes it and sends the request. Progress and
 * errors are looked up by order id, while an outcome that arrives with `isAway` set is told in a
 * snackbar instead.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useRef } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useHook } from '@framework/core/registry';
import { useOnRequestError } from '@framework/core/requests/useOnRequestError';
import { useOwnRequest } from '@framework/core/requests/useOwnRequest';
import { useRequestLoading } from '@framework/core/requests/useRequestLoading';
import {
  cancelOrderReturnRequest,
  setSelectedReturnItems,
} from '@framework/features/orders/model/actions';
import { getPaymentNames } from '@framework/features/orders/model/payment';
import { selectCurrentOrderData } from '@framework/features/orders/model/selectors';
import { useOrderId, useOrderSelector } from '@framework/features/orders/shared/useOrderSelector';
import { useLocale } from '@framework/services/hooks';
import { useModal } from '@framework/ui/hooks/useModal';
import { tellAnywhere } from '@framework/ui/molecules/messages/AppSnackbar';
import { confirmation, failure } from '@framework/ui/utils/notices';

import * as selectors from '../model/selectors';
import { useReturnEntries } from './useReturnEntries';
import { useReturnLabel } from './useReturnLabel';

/** Why the order can be returned at a store only. */
function useStoreOnlyNotice() {
  const { t } = useLocale();
  const { paymentData } = useOrderSelector(selectCurrentOrderData);
  const { isReturnEligible } = useOrderSelector(selectors.selectCurrentOrderReturnData);
  const isForPayment = useOrderSelector(selectors.selectIsReturnPaymentMethodNotificationShown);
  const isForDelivery = useOrderSelector(selectors.selectIsReturnDeliveryMethodNotificationShown);

  // An order with nothing left to return gets no notice. Payment is checked before delivery, so an
  // order to which both apply shows the payment text alone.
  if (!isReturnEligible) return null;
  if (isForPayment) {
    const paymentMethod = getPaymentNames(paymentData.paymentMethod.type);
    return t('orderDetails.returns.paymentNotificationText', { paymentMethod });
  }
  return isForDelivery ? t('orderDetails.returns.deliveryNotificationText') : null;
}

/** Another order may be open by the time the answer comes, so each shows its own outcome alone. */
function useCancellation(orderId: string, closeModal: () => void) {
  const { t } = useLocale();
  const errors = useOnRequestError(cancelOrderReturnRequest, '');
  const { getLoadingStateByEntityId } = useRequestLoading(cancelOrderReturnRequest);
  const isReturnBeingCancelled = getLoadingStateByEntityId(orderId);

  // Remembers which order the last request was for. `orderId` follows the open order, so by the
  // time the answer comes it may name a different one.
  const sentFor = useRef('');
  const { send } = useOwnRequest(cancelOrderReturnRequest, {
    onSettled(error, isAway) {
      if (!isAway) return;
      // The snackbar tells this error, so it is cleared from the order it belongs to; otherwise
      // that order's page would show it a second time.
      if (error) errors.clearError(sentFor.current);
      tellAnywhere(
        error
          ? failure(t('orderDetails.returns.cancelReturnFailed'), { description: error.text })
          : confirmation(t('orderDetails.returns.cancelReturnDone')),
      );
    },
  });

  return {
    isReturnBeingCancelled,
    calcelOrderReturnErrorText: errors.getErrorStateByEntityId(orderId).errorTexts,
    onCancelReturnHandle: useStaticCallback(() => {
      closeModal();
      // Comes after closing the dialog, so a second confirmation during a running request still
      // closes it but sends nothing.
      if (isReturnBeingCancelled) return;
      sentFor.current = orderId;
      send(orderId);
    }),
  };
}

export function useOrderDetailsOnlineReturnsInfo() {
  const dispatch = useDispatch();
  const id = useOrderId();
  const selection = useSelector(selectors.selectSelectedReturnItems);
  const { opened, openModal, closeModal } = useModal();
  useHook('useOrderDetailsOnlineReturnsAnalytics')();

  // A return that was left unfinished starts afresh.
  useFocusEffect(
    useStaticCallback(() => {
      // Runs on each focus of the page, so coming back from any step of the flow clears the
      // choice. With nothing selected, no action is dispatched.
      if (selection.length > 0) dispatch(setSelectedReturnItems([]));
    }),
  );

  // `openModal` is left out of the result because the cancel row from `useReturnEntries` is what
  // opens the dialog.
  return {
    ...useReturnLabel(),
    returnData: useOrderSelector(selectors.selectCurrentOrderReturnData),
    onlineReturnsDetailsData: useOrderSelector(selectors.selectOnlineReturnsDetailsData),
    returnButtonsItems: useReturnEntries(openModal),
    onlineReturnNotificationText: useStoreOnlyNotice(),
    isCancelReturnModalOpened: opened,
    closeModal,
    ...useCancellation(id, closeModal),
  };
}
