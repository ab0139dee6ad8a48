/*
 * Saves the chosen store in the checkout and opens directions to a store in a map application.
 * Both the map and the details use it, each with its own request handling, loading state and
 * snackbar. A successful save leaves the step, a sold-out product leads back to the first screen,
 * and other outcomes go to the snackbar's handler.
 */
import { useAppNavigation } from '@framework/core/navigation/hooks';
import { useOwnRequest } from '@framework/core/requests/useOwnRequest';
import { saveClickAndCollectStoreRequest } from '@framework/features/checkout/model/actions';
import { isOutOfStockProductsError } from '@framework/features/checkout/model/errors';
import { useLeaveStep } from '@framework/features/checkout/shared/useLeaveStep';
import { useSnackbar } from '@framework/ui/hooks/useSnackbar';
import { tellFailure } from '@framework/ui/molecules/messages/AppSnackbar';

import type { ClickAndCollectItem } from '../model/types';
import { openMapApplication } from '../shared/openMapApplication';

export const openDirections = ({ latitude, longitude, name }: ClickAndCollectItem) =>
  openMapApplication({ latitude, longitude, title: name });

/** Saves a location in the checkout. The map lies under the details, and only the one that sent it reacts. */
export function useStoreChoice() {
  const navigation = useAppNavigation();
  const snackbarProps = useSnackbar();
  const tell = tellFailure(snackbarProps);

  const { send, loading } = useOwnRequest(saveClickAndCollectStoreRequest, {
    errorGroup: 'secureCheckout',
    onSuccess: useLeaveStep(),
    // Runs after a success as well, when there is no `error` to inspect, hence the optional
    // access. A screen that is away must not navigate, so there even a sold-out error goes to
    // `tell`, which also learns of `isAway`.
    onSettled(error, isAway, store) {
      // The bag shows what is sold out.
      if (!isAway && isOutOfStockProductsError(error?.originalError)) navigation.popToTop();
      else tell(error, isAway, store);
    },
  });

  return { saveStore: send, isSaving: loading, snackbarProps };
}
