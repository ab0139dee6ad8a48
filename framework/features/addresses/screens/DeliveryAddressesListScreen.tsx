/*
 * Shows the delivery addresses to choose from, with loading, error and retry handled around the
 * template.
 */
import type { ReactNode } from 'react';

import { useHook, useMolecule, useOrganism, useTemplate } from '@framework/core/registry';

export function DeliveryAddressesListScreen(): ReactNode {
  const DeliveryAddressesListTemplate = useTemplate('DeliveryAddressesListTemplate');
  const SuspenseView = useOrganism('SuspenseView');
  const Snackbar = useMolecule('Snackbar');
  const logic = useHook('useDeliveryAddressesListScreenLogic')();

  // The snackbar stands outside `SuspenseView`, so its messages do not depend on whether the list
  // is loading or has failed.
  return (
    <>
      <SuspenseView
        testID="address_book_suspense"
        loading={logic.isLoading}
        error={logic.errorTexts}
        onTryAgainPress={logic.refreshDeliveryAddresses}
      >
        <DeliveryAddressesListTemplate {...logic} />
      </SuspenseView>
      <Snackbar testID="delivery_addresses_snackbar" {...logic.snackbarProps} isOnTop />
    </>
  );
}
