import { useDispatch, useSelector } from 'react-redux';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAppNavigation } from '@framework/core/navigation/hooks';
import { useOwnRequest } from '@framework/core/requests/useOwnRequest';
import { useOpenBagCheckout } from '@framework/features/checkout/shared/useOpenBagCheckout';
import { useLocale } from '@framework/services/hooks';
import { useModal } from '@framework/ui/hooks/useModal';

import * as actions from '../../model/actions';
import {
  selectCurrentOutOfStockShoppingCartItems,
  selectOutOfStockShoppingCartItems,
} from '../../model/selectors';
import type { BagContext } from './types';

/** From the checkout button, through the stock check and its dialog, to the first step. */
export function useCheckoutPath(
  { bag, analytics, plendorAnalytics, hide, showError }: BagContext,
  refresh: () => void,
) {
  const dispatch = useDispatch();
  const navigation = useAppNavigation();
  const { t } = useLocale();
  const dialog = useModal();
  const goToCheckout = useOpenBagCheckout();
  const unavailableLines = useSelector(selectCurrentOutOfStockShoppingCartItems);
  const undeletedLines = useSelector(selectOutOfStockShoppingCartItems);

  const lowering = useOwnRequest(actions.bulkUpdateShoppingCartItemsQuantityRequest, {
    onSettled(_error, isAway, _sent, answer) {
      const isLowered = answer?.cart?.items?.some((line) => line.was_operation_successful);
      if (!isLowered && !isAway) dialog.openModal();
    },
  });

  const stockCheck = useOwnRequest(actions.getShoppingCartStockInformationRequest, {
    errorGroup: 'shopping_cart',
    // The check can wait for a removal, and the shopper may have left in the meantime.
    onError: (error) => navigation.isFocused() && showError(error),
    onSuccess({ isEmptyCart, outOfStockItems, leftItems }) {
      if (isEmptyCart || !navigation.isFocused()) return;
      // She reads the new quantities in the bag before she goes on.
      if (leftItems.length > 0) lowering.send({ items: leftItems });
      else if (outOfStockItems.length > 0 || unavailableLines.length > 0) dialog.openModal();
      else goToCheckout();
    },
  });

  const deletion = useOwnRequest(actions.deleteOutOfStockItemsFromCartRequest, {
    errorGroup: 'shopping_cart',
    onError(error) {
      dialog.closeModal();
      showError(error);
    },
    onSuccess() {
      dialog.closeModal();
      if (undeletedLines.length > 0) {
        showError({ text: t('common.errors.default.text') });
        dispatch(actions.removeOutOfStockItems());
      } else if (bag?.items.length && dialog.opened && navigation.isFocused()) {
        goToCheckout();
      }
    },
  });

  const onCheckoutPress = useStaticCallback(() => {
    analytics.sendCartCheckoutButtonEvent();
    plendorAnalytics.sendPdrCheckoutEvent();
    // The stock check waits until a removal is final.
    hide();
    stockCheck.send();
  });

  return {
    onCheckoutPress,
    getCartStockInformationLoading: stockCheck.loading || lowering.loading,
    isModalOpened: dialog.opened,
    closeModal: useStaticCallback(() => {
      dialog.closeModal();
      // The bag does not show yet which lines the stock check has found to be sold out.
      refresh();
    }),
    onGoToCheckoutPress: useStaticCallback(() => deletion.send()),
    deleteOutOfStockItemsLoading: deletion.loading,
  };
}
