import { useState } from 'react';

import { useLocale } from '@framework/services/hooks';
import { injectFileManagerService } from '@framework/services/inject';
import { useSnackbar } from '@framework/ui/hooks/useSnackbar';

export function useReturnLabel() {
  const { t } = useLocale();
  const labelSnackbarProps = useSnackbar();
  const [isPDFLoading, setIsPDFLoading] = useState(false);

  async function open(address: string) {
    const { downloadFile, openFile } = injectFileManagerService();
    setIsPDFLoading(true);
    try {
      await openFile(await downloadFile(address));
    } catch {
      labelSnackbarProps.show({
        type: 'negative',
        iconName: 'Error',
        title: t('orderDetails.returns.printLabelError'),
      });
    } finally {
      setIsPDFLoading(false);
    }
  }

  return {
    isPDFLoading,
    labelSnackbarProps,
    onOpenPdfReturnLabel: (address: string): void => void open(address),
  };
}
