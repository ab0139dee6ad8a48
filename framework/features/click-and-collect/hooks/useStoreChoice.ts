import { useOwnRequest } from '@framework/core/requests/useOwnRequest';
import { saveClickAndCollectStoreRequest } from '@framework/features/checkout/model/actions';
import { useLeaveStep } from '@framework/features/checkout/shared/useLeaveStep';
import { useSnackbar } from '@framework/ui/hooks/useSnackbar';
import { tellIfAway } from '@framework/ui/molecules/messages/AppSnackbar';
import { failure } from '@framework/ui/utils/notices';

import type { ClickAndCollectItem } from '../model/types';
import { openMapApplication } from '../shared/openMapApplication';

export const openDirections = ({ latitude, longitude, name }: ClickAndCollectItem) =>
  openMapApplication({ latitude, longitude, title: name });

/** Saves a location in the checkout. The map lies under the details, and only one of them answers. */
export function useStoreChoice() {
  const snackbarProps = useSnackbar();

  const { send, loading } = useOwnRequest(saveClickAndCollectStoreRequest, {
    onSuccess: useLeaveStep(),
    onSettled: tellIfAway(),
    onError({ text }, _id, isTold) {
      if (!isTold) snackbarProps.show(failure(text));
    },
  });

  return { saveStore: send, isSaving: loading, snackbarProps };
}
