import { useRef } from 'react';
import { useSelector } from 'react-redux';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useHook } from '@framework/core/registry';
import { useOwnRequest } from '@framework/core/requests/useOwnRequest';
import type { RequestCreator } from '@framework/core/store/actions';
import type { PlainEventName } from '@framework/features/analytics/model/events';
import { useLocale } from '@framework/services/hooks';
import { useModal } from '@framework/ui/hooks/useModal';
import type { SnackbarController, SnackbarMessage } from '@framework/ui/hooks/useSnackbar';

import { deleteMyFitSizeRequest, removeMyFitStyleRequest } from '../../model/actions';
import { selectMyFitSize, selectMyFitStylesByLanguage } from '../../model/selectors';
import { prepareMyFitStylePlpTitle } from '../../model/styles';
import { useRetryMessage } from '../useRetryMessage';

/** A confirmation that closes on either outcome, which the snackbar then tells. */
function useDeletion<Payload, Result>(
  request: RequestCreator<Payload, Result>,
  snackbar: SnackbarController,
  confirm: (remove: (payload: Payload) => void) => void,
  describe: (result: Result) => SnackbarMessage,
  /** She may have cancelled the dialog, and be asked about another by the time of the outcome. */
  isAskedAbout: (payload: Payload) => boolean = () => true,
) {
  const dialog = useModal();
  const sent = useRef<{ payload: Payload }>(null);
  const remove = (payload: Payload): void => {
    sent.current = { payload };
    send(payload);
  };
  const close = () => {
    if (sent.current && isAskedAbout(sent.current.payload)) dialog.closeModal();
  };
  const onSettled = useRetryMessage(snackbar, () => {
    if (sent.current) remove(sent.current.payload);
  });
  const { send, loading } = useOwnRequest(request, {
    onSuccess(result) {
      close();
      snackbar.show({ type: 'informational', iconName: 'Trash', ...describe(result) });
    },
    onError: close,
    onSettled,
  });
  return { ...dialog, onDelete: useStaticCallback((): void => confirm(remove)), loading };
}

export function useMyFitSizeDeletion(snackbar: SnackbarController) {
  const { t } = useLocale();
  const size = useSelector(selectMyFitSize);
  const { sendMyFitClickEvent } = useHook('useMyFitAnalytics')();
  const deletion = useDeletion(
    deleteMyFitSizeRequest,
    snackbar,
    (remove) => {
      if (!size) return;
      sendMyFitClickEvent('e_myfit_deleteselectedsize');
      remove(size);
    },
    ({ bra_size }) => ({
      testID: 'deleteMySizeSnackbar',
      title: t('removeMySize.sizeDeleted'),
      description: bra_size,
    }),
  );

  return {
    isDeleteSizeModalOpen: deletion.opened,
    isDeleteSizeInProgress: deletion.loading,
    onDeleteSizePress: deletion.onDelete,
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
  const heldId = useRef<number>(undefined);
  const heldStyle = () => styles?.find(({ style_id }) => style_id === heldId.current);
  const report = (name: PlainEventName) =>
    sendMyFitClickEvent(name, { button_name: 'delete', braStyle: heldStyle()?.bra_type });

  const deletion = useDeletion(
    removeMyFitStyleRequest,
    snackbar,
    (remove) => {
      const style = heldStyle();
      if (!style) return;
      report('e_myfit_deleteselectedstyle');
      remove(style.style_id);
    },
    ({ deletedStyleData }) => ({
      testID: 'deleteMyStyleSnackbar',
      title: t('removeMyStyle.styleDeleted'),
      description: prepareMyFitStylePlpTitle(deletedStyleData ?? {}),
    }),
    (styleId) => styleId === heldId.current,
  );

  return {
    isDeleteStyleModalOpen: deletion.opened,
    isDeleteStyleInProgress: deletion.loading,
    onDeleteStylePress: deletion.onDelete,
    closeDeleteStyleModalPress: deletion.closeModal,
    openDeleteStyleModalPress: (styleId: number) => {
      heldId.current = styleId;
      report('e_myfit_deletestyle');
      deletion.openModal();
    },
  };
}
