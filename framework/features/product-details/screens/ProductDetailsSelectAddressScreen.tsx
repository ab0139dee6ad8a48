/*
 * Lets the shopper select a delivery address, with loading, error and retry left to SuspenseView.
 * The template is rendered only when there are address book data, so it needn't handle their
 * absence.
 */
import type { ReactNode } from 'react';

import { useHook, useOrganism, useTemplate } from '@framework/core/registry';

export function ProductDetailsSelectAddressScreen(): ReactNode {
  const Template = useTemplate('ProductDetailsSelectAddressTemplate');
  const SuspenseView = useOrganism('SuspenseView');
  const logic = useHook('useProductDetailsSelectAddress')();

  return (
    <SuspenseView
      testID="suspense_productDetailsSelectAddress"
      loading={logic.loading}
      error={logic.errorTexts}
      onTryAgainPress={logic.onTryAgainPress}
    >
      {logic.addressBookData && <Template {...logic} />}
    </SuspenseView>
  );
}
