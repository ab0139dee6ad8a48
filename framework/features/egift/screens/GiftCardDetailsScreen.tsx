/*
 * Shows a gift card on sale, with one Formik form for its amount around the whole page. The hook
 * supplies loading, error and retry to SuspenseView and the rest to the template.
 */
import { FormikProvider } from 'formik';
import type { ReactNode } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useHook, useOrganism, useTemplate } from '@framework/core/registry';

export function GiftCardDetailsScreen(): ReactNode {
  const Template = useTemplate('GiftCardDetailsTemplate');
  const DetailsHeader = useOrganism('DetailsHeader');
  const SuspenseView = useOrganism('SuspenseView');
  // The top inset keeps the temporary header clear of the status bar or notch.
  const { top } = useSafeAreaInsets();
  const { amountForm, loading, errorTexts, fetchGiftCardData, ...details } =
    useHook('useGiftCardDetailsData')();

  return (
    <FormikProvider value={amountForm}>
      {/* The page draws a header of its own, so the shopper needs this one while there is no page. */}
      {(loading || errorTexts) && <DetailsHeader withFavorites={false} style={{ top }} />}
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
