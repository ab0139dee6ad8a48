/*
 * Runs the two confirmed deletions of My Fit, that of the size and that of a style. Both use
 * useDeletion, which joins a dialog, a request and the caller's snackbar: opening the dialog sends
 * one analytics event, confirming sends another and then the request. A failed request can be
 * retried from the snackbar through the same remove function that the dialog uses.
 */
import { useRef } from 'react';
import { useSelector } from 'react-redux';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useHook } from '@framework/core/registry';
import { useOwnRequest } from '@framework/core/requests/useOwnRequest';
import type { RequestCreator } from '@framework/core/store/actions';
import type { PlainEventName } from '@framework/features/analytics/model/events';
import type { MyFitStyle } from '@framework/services/api/myFit.types';
import { useLocale } from '@framework/services/hooks';
import { useModal } from '@framework/ui/hooks/useModal';
import type { SnackbarController, SnackbarMessage } from '@framework/ui/hooks/useSnackbar';

import { deleteMyFitSizeRequest, removeMyFitStyleRequest } from '../../model/actions';
import { selectMyFitSize, selectMyFitStylesByLanguage } from '../../model/selectors';
import { prepareMyFitStylePlpTitle } from '../../model/styles';
import { useRetryMessage } from '../useRetryMessage';

interface Deletion<Payload, Result> {
  /**
   * Turns the server's result into the snackbar's text after a success.
   */
  describe: (result: Result) => SnackbarMessage;
  /**
   * Gets the payload that was sent, so a retry need not depend on what is selected by then.
   */
  retry: (sent: Payload) => void;
}

/** A confirmation that closes on either outcome, which the snackbar then tells. */
function useDeletion<Payload, Result>(
  request: RequestCreator<Payload, Result>,
  snackbar: SnackbarController,
  { describe, retry }: Deletion<Payload, Result>,
) {
  const dialog = useModal();
  const { send, loading } = useOwnRequest(request, {
    onSuccess(result) {
      dialog.closeModal();
      // The fields of describe are spread last, so a deletion can override the type or the icon.
      snackbar.show({ type: 'informational', iconName: 'Trash', ...describe(result) });
    },
    onError: dialog.closeModal,
    onSettled: useRetryMessage(snackbar, retry),
  });
  return { ...dialog, send, loading };
}

/**
 * Deletes the one stored size. Its retry ignores the sent payload and reads the size from the
 * store again.
 */
export function useMyFitSizeDeletion(snackbar: SnackbarController) {
  const { t } = useLocale();
  const size = useSelector(selectMyFitSize);
  const { sendMyFitClickEvent } = useHook('useMyFitAnalytics')();
  const deletion = useDeletion(deleteMyFitSizeRequest, snackbar, {
    describe: ({ bra_size }) => ({
      testID: 'deleteMySizeSnackbar',
      title: t('removeMySize.sizeDeleted'),
      description: bra_size,
    }),
    retry: remove,
  });

  // A function declaration, because it is passed to useDeletion above while it uses the deletion
  // that call returns; a const arrow would not exist yet at that point.
  function remove(): void {
    // Without a stored size neither the event nor the request goes out.
    if (!size) return;
    sendMyFitClickEvent('e_myfit_deleteselectedsize');
    deletion.send(size);
  }

  return {
    isDeleteSizeModalOpen: deletion.opened,
    isDeleteSizeInProgress: deletion.loading,
    onDeleteSizePress: useStaticCallback(remove),
    closeDeleteSizeModalPress: deletion.closeModal,
    openDeleteSizeModalPress: () => {
      deletion.openModal();
      sendMyFitClickEvent('e_myfit_deletesize');
    },
  };
}

export function useMyFitStyleDeletion(snackbar: SnackbarController) {
  const { t } = useLocale();
  const styles = useSelector(selectMyFitStylesByLanguage);
  const { sendMyFitClickEvent } = useHook('useMyFitAnalytics')();
  // Remembers which style the dialog was opened for. Nothing on screen shows it, so a ref is
  // enough and causes no render.
  const heldId = useRef<number>(undefined);
  const find = (id?: number) => styles?.find(({ style_id }) => style_id === id);
  const report = (name: PlainEventName, style?: MyFitStyle) =>
    sendMyFitClickEvent(name, { button_name: 'delete', braStyle: style?.bra_type });

  const deletion = useDeletion(removeMyFitStyleRequest, snackbar, {
    describe: ({ deletedStyleData }) => ({
      testID: 'deleteMyStyleSnackbar',
      title: t('removeMyStyle.styleDeleted'),
      description: prepareMyFitStylePlpTitle(deletedStyleData ?? {}),
    }),
    retry: remove,
  });

  // The dialog passes the held id, a retry the id that was sent. If deleting style 7 fails and the
  // dialog is then opened for style 9, the retry still removes 7.
  function remove(id?: number): void {
    const style = find(id);
    // The style may have left the list since the dialog opened; then nothing is sent.
    if (!style) return;
    report('e_myfit_deleteselectedstyle', style);
    deletion.send(style.style_id);
  }

  return {
    isDeleteStyleModalOpen: deletion.opened,
    isDeleteStyleInProgress: deletion.loading,
    onDeleteStylePress: useStaticCallback(() => remove(heldId.current)),
    closeDeleteStyleModalPress: deletion.closeModal,
    openDeleteStyleModalPress: (styleId: number) => {
      // Must be set before the shopper can confirm, since onDeleteStylePress reads it only then.
      heldId.current = styleId;
      report('e_myfit_deletestyle', find(styleId));
      deletion.openModal();
    },
  };
}
