/*
 * Holds the dialog's state and texts, and guards the steps of the return flow by the order's
 * expiry date. A screen hands its next step to `returnExpirationHandler`, which either runs it or
 * opens the dialog instead. Closing the dialog drops the selection and shows the order.
 */
import { useDispatch } from 'react-redux';

import { useAppNavigation } from '@framework/core/navigation/hooks';
import { setSelectedReturnItems } from '@framework/features/orders/model/actions';
import { selectOrderData } from '@framework/features/orders/model/selectors';
import { useOrderId, useOrderSelector } from '@framework/features/orders/shared/useOrderSelector';
import { useLocale } from '@framework/services/hooks';
import { useModal } from '@framework/ui/hooks/useModal';

import { isReturnDatePassed } from '../model/returnData';
import { selectCurrentOrderReturnData } from '../model/selectors';

/** The "Return Window Closed" dialog, which ends the flow from any of its steps. */
export function useOnlineReturnsModalLogic() {
  const dispatch = useDispatch();
  const navigation = useAppNavigation();
  const { t } = useLocale();
  const orderId = useOrderId();
  const order = useOrderSelector(selectOrderData);
  const { returnExpiration: date } = useOrderSelector(selectCurrentOrderReturnData);
  const { opened, openModal, closeModal } = useModal();

  return {
    isModalOpen: opened,
    modalTitle: t('returnItemsSummary.modalTitle'),
    modalDescription: date
      ? t('returnItemsSummary.modalDescription', { date })
      : t('returnItemsSummary.modalDescriptionWithoutDate'),
    modalPrimaryButtonText: t('returnItemsSummary.modalButtonTitle'),
    openModal,
    // Wraps the `closeModal` of `useModal`: the selection is emptied as well, so no step of the
    // closed flow still holds items.
    closeModal: () => {
      closeModal();
      dispatch(setSelectedReturnItems([]));
      navigation.navigate('orderDetails', { orderNumber: orderId });
    },
    // Reads the raw date of the order, not the formatted one in the dialog's text. An order
    // without a date counts as open, so `step` runs at once.
    returnExpirationHandler: (step: () => void) =>
      isReturnDatePassed(order.extension_attributes?.return_expiration) ? openModal() : step(),
  };
}
