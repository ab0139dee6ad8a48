import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { hasStatus } from '@framework/core/errors/RequestError';
import type { ErrorTexts } from '@framework/core/requests/errorTexts';
import { useOwnRequest } from '@framework/core/requests/useOwnRequest';
import { useLocale } from '@framework/services/hooks';
import { useSnackbar } from '@framework/ui/hooks/useSnackbar';
import { failure } from '@framework/ui/utils/notices';

import {
  downloadAndOpenOrderInvoiceRequest,
  resetDownloadAndOpenOrderInvoice,
} from '../model/actions';
import type { OrderDetailsButton } from '../model/buttons';
import { selectIsDownloadInvoiceButtonShown, selectOrderData } from '../model/selectors';

export function useOrderInvoiceInfo(onBeforeDownload: () => void) {
  const dispatch = useDispatch();
  const { t } = useLocale();
  const { number } = useSelector(selectOrderData);
  const isOffered = useSelector(selectIsDownloadInvoiceButtonShown);
  const snackbarProps = useSnackbar();
  const [downloadInvoiceError, setDownloadInvoiceError] = useState<ErrorTexts | null>(null);

  const { send, loading } = useOwnRequest(downloadAndOpenOrderInvoiceRequest, {
    errorGroup: 'orderDetails',
    onError(texts) {
      const { originalError: error, title, text: description } = texts;
      if (hasStatus(error, -1)) setDownloadInvoiceError(texts);
      else snackbarProps.show(failure(title, { description }));
    },
  });
  useEffect(() => () => void dispatch(resetDownloadAndOpenOrderInvoice()), [dispatch]);

  function download() {
    if (!number) return;
    onBeforeDownload();
    send(number);
  }

  return {
    isInvoiceLoading: loading,
    snackbarProps,
    downloadInvoiceError,
    clearDownloadInvoiceError: () => setDownloadInvoiceError(null),
    addDownloadButton: (buttons: OrderDetailsButton[]): OrderDetailsButton[] =>
      isOffered
        ? [
            ...buttons,
            { icon: 'Download', title: t('orderDetails.downloadInvoice'), onPress: download },
          ]
        : buttons,
  };
}
