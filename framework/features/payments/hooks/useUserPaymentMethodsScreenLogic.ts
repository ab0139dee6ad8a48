/*
 * Runs the screen on which a user manages saved cards: it reads them on opening, deletes one after
 * a confirmation dialog and changes the default. Each request reports its outcome either in this
 * screen's snackbar or, if the user has moved away, through `tellIfAway`. The flag passed to the
 * handlers tells which of the two applies.
 */
import { useLayoutEffect } from 'react';

import type { ErrorTexts } from '@framework/core/requests/errorTexts';
import { useOwnRequest } from '@framework/core/requests/useOwnRequest';
import {
  deletePaymentMethodRequest,
  setDefaultPaymentMethodRequest,
} from '@framework/core/user/actions';
import { useLocale } from '@framework/services/hooks';
import { useModal } from '@framework/ui/hooks/useModal';
import { useSnackbar } from '@framework/ui/hooks/useSnackbar';
import { tellIfAway } from '@framework/ui/molecules/messages/AppSnackbar';
import { confirmation, failure } from '@framework/ui/utils/notices';

import { useSavedCards } from './useSavedCards';

export function useUserPaymentMethodsScreenLogic() {
  const { t } = useLocale();
  const { cards, ...load } = useSavedCards();
  const { refreshData } = load;
  const modal = useModal();
  const snackbarProps = useSnackbar();
  // `refreshData` keeps its identity, so the cards are read once on mount. It also returns
  // nothing, as React would take a returned value for a cleanup.
  useLayoutEffect(refreshData, [refreshData]);

  const confirm = (title: string) => snackbarProps.show(confirmation(title));
  function onError({ text }: ErrorTexts, _id: unknown, isTold: boolean) {
    if (!isTold) snackbarProps.show(failure(text, { iconName: 'Warning' }));
  }

  const deletion = useOwnRequest(deletePaymentMethodRequest, {
    onError,
    // Closing the dialog here covers both success and failure.
    onSettled(error, isAway) {
      // The dialog that asked for confirmation would hide the message about the outcome.
      modal.closeModal();
      tellIfAway()(error, isAway);
    },
    // `tellIfAway()` is given no success text for a deletion, unlike for the default change, so
    // this confirmation doesn't depend on the flag.
    onSuccess({ maskedCC }) {
      confirm(t('paymentMethods.messages.deletePaymentMethodSuccess', { card: maskedCC }));
    },
  });
  const defaultChange = useOwnRequest(setDefaultPaymentMethodRequest, {
    onError,
    onSettled: tellIfAway(t('paymentMethods.messages.setAsDefaultSuccess')),
    onSuccess(_data, _id, isTold) {
      if (!isTold) confirm(t('paymentMethods.messages.setAsDefaultSuccess'));
    },
  });

  return {
    ...load,
    data: cards,
    snackbarProps,
    deleteMethod: deletion.send,
    deleteMethodLoading: deletion.loading,
    setMethodAsDefault: defaultChange.send,
    isDeleteMethodModalOpen: modal.opened,
    onDeleteMethodPress: modal.openModal,
    onDeleteMethodCancel: modal.closeModal,
  };
}
