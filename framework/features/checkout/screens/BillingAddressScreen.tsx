/*
 * Renders the billing address step: one hook supplies the form, the load state and the save
 * handlers, and the suspense view repeats the field request on "try again".
 */
import { FormikProvider } from 'formik';
import type { ReactNode } from 'react';

import { useHook, useMolecule, useOrganism, useTemplate } from '@framework/core/registry';

export function BillingAddressScreen(): ReactNode {
  const Template = useTemplate('BillingAddressTemplate');
  const Snackbar = useMolecule('Snackbar');
  const SuspenseView = useOrganism('SuspenseView');
  // What is not named here reaches the template through the spread, so the save props need no
  // wiring.
  const {
    form,
    errorSnackbarProps,
    getAddressFieldsData,
    getAddressFieldsDataLoading,
    getAddressFieldsDataError,
    ...address
  } = useHook('useBillingAddress')();

  return (
    <SuspenseView
      testID="billing_address_suspense"
      loading={getAddressFieldsDataLoading}
      error={getAddressFieldsDataError}
      onTryAgainPress={getAddressFieldsData}
    >
      <FormikProvider value={form}>
        <Template {...address} />
      </FormikProvider>
      <Snackbar isOnTop testID="billing_address_save_error_snackbar" {...errorSnackbarProps} />
    </SuspenseView>
  );
}
