/*
 * Downloads an order's invoice and reports how that went. The button calls `download`, which
 * notifies the caller and sends the request with the order's number. A failure ends up in one of
 * two places: in local state, which the screen shows as its error, or in a snackbar. Leaving the
 * screen resets the request in the store.
 */
import { useEffect, useState } from 'react';
import { useDispatch } from 'react-redux';

import { hasStatus } from '@framework/core/errors/RequestError';
import type { ErrorTexts } from '@framework/core/requests/errorTexts';
import { useOwnRequest } from '@framework/core/requests/useOwnRequest';
import { useRequestLoading } from '@framework/core/requests/useRequestLoading';
import { useLocale } from '@framework/services/hooks';
import { useSnackbar } from '@framework/ui/hooks/useSnackbar';
import { tellAnywhere } from '@framework/ui/molecules/messages/AppSnackbar';
import { failure } from '@framework/ui/utils/notices';

import {
  downloadAndOpenOrderInvoiceRequest,
  resetDownloadAndOpenOrderInvoice,
} from '../model/actions';
import type { OrderDetailsButton } from '../model/buttons';
import { selectIsDownloadInvoiceButtonShown, selectOrderData } from '../model/selectors';
import { useOrderSelector } from '../shared/useOrderSelector';

export function useOrderInvoiceInfo(onBeforeDownload: () => void) {
  const dispatch = useDispatch();
  const { t } = useLocale();
  const { number } = useOrderSelector(selectOrderData);
  const isOffered = useOrderSelector(selectIsDownloadInvoiceButtonShown);
  const snackbarProps = useSnackbar();
  // Holds just the errors with status -1. The others go to the snackbar and leave this null.
  const [downloadInvoiceError, setDownloadInvoiceError] = useState<ErrorTexts | null>(null);

  // Both ways of telling a failure use this, so the notice reads the same on this screen and away
  // from it.
  const describe = ({ title, text: description }: ErrorTexts) => failure(title, { description });
  const { getLoadingStateByEntityId } = useRequestLoading(downloadAndOpenOrderInvoiceRequest);
  const { send } = useOwnRequest(downloadAndOpenOrderInvoiceRequest, {
    errorGroup: 'orderDetails',
    // Covers a download that fails after the shopper has gone elsewhere, when this screen's own
    // snackbar would not be seen.
    onSettled(error, isAway) {
      if (error && isAway) tellAnywhere(describe(error));
    },
    // With `isTold` set, neither the state nor the snackbar changes, so the shopper does not get
    // the same failure twice.
    onError(texts, _id, isTold) {
      if (isTold) return;
      if (hasStatus(texts.originalError, -1)) setDownloadInvoiceError(texts);
      else snackbarProps.show(describe(texts));
    },
  });
  // The effect does nothing on mount; it returns the cleanup that dispatches the reset on unmount.
  useEffect(() => () => void dispatch(resetDownloadAndOpenOrderInvoice()), [dispatch]);

  function download() {
    // Without an order number neither the callback nor the request goes out, so no press event is
    // sent for a download that cannot start.
    if (!number) return;
    onBeforeDownload();
    send(number);
  }

  return {
    isInvoiceLoading: getLoadingStateByEntityId(number ?? ''),
    snackbarProps,
    downloadInvoiceError,
    // The retry handler of the order details calls this for an invoice error. It removes the error
    // but does not download again, so the shopper presses the button anew.
    clearDownloadInvoiceError: () => setDownloadInvoiceError(null),
    // Returns a new array with the download button last, or the given array itself when no invoice
    // is offered.
    addDownloadButton: (buttons: OrderDetailsButton[]): OrderDetailsButton[] =>
      isOffered
        ? [
            ...buttons,
            { icon: 'Download', title: t('orderDetails.downloadInvoice'), onPress: download },
          ]
        : buttons,
  };
}
