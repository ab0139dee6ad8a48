/*
 * Downloads a return label and opens it, with a flag for the time this takes and a message if
 * either part fails.
 */
import { useState } from 'react';

import { useAppNavigation } from '@framework/core/navigation/hooks';
import { useLocale } from '@framework/services/hooks';
import { injectFileManagerService } from '@framework/services/inject';
import { useSnackbar } from '@framework/ui/hooks/useSnackbar';
import { tellAnywhere } from '@framework/ui/molecules/messages/AppSnackbar';
import { failure } from '@framework/ui/utils/notices';

export function useReturnLabel() {
  const navigation = useAppNavigation();
  const { t } = useLocale();
  const labelSnackbarProps = useSnackbar();
  const [isPDFLoading, setIsPDFLoading] = useState(false);

  async function open(address: string) {
    const { downloadFile, openFile } = injectFileManagerService();
    setIsPDFLoading(true);
    try {
      await openFile(await downloadFile(address));
    } catch {
      // Decided when the failure happens, not at the press: the shopper may have left the page
      // during the download, and its own snackbar would then go unseen.
      const tell = navigation.isFocused() ? labelSnackbarProps.show : tellAnywhere;
      tell(failure(t('orderDetails.returns.printLabelError')));
    } finally {
      // Runs after success and failure alike, so the flag can't stay on.
      setIsPDFLoading(false);
    }
  }

  return {
    isPDFLoading,
    labelSnackbarProps,
    // Returns nothing to wait for; a failed download or opening is dealt with inside `open`.
    onOpenPdfReturnLabel: (address: string): void => void open(address),
  };
}
