import { FormikProvider } from 'formik';
import type { ReactNode } from 'react';

import { useHook, useOrganism, useTemplate } from '@framework/core/registry';

export function GiftCardDetailsScreen(): ReactNode {
  const Template = useTemplate('GiftCardDetailsTemplate');
  const SuspenseView = useOrganism('SuspenseView');
  const { amountForm, loading, errorTexts, fetchGiftCardData, ...details } =
    useHook('useGiftCardDetailsData')();

  return (
    <FormikProvider value={amountForm}>
      <SuspenseView
        testID="suspense_giftCardDetails"
        loading={loading}
        error={errorTexts}
        onTryAgainPress={fetchGiftCardData}
      >
        <Template {...details} />
      </SuspenseView>
    </FormikProvider>
  );
}
