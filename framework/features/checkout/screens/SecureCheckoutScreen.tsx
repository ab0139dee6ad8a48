/*
 * Renders the entry to the checkout, where the shopper signs in or gives an email. The hook's form
 * goes to the Formik context, its snackbar to the snackbar and the rest to the template, whose
 * layout ends the page load measurement.
 */
import { FormikProvider } from 'formik';
import type { ReactNode } from 'react';

import { useHook, useMolecule, useTemplate } from '@framework/core/registry';

export function SecureCheckoutScreen(): ReactNode {
  const Template = useTemplate('SecureCheckoutTemplate');
  const Snackbar = useMolecule('Snackbar');
  const { form, snackbarProps, ...entry } = useHook('useSecureCheckoutData')();
  const { finishPageLoadMeasure } = useHook('useSecureCheckoutPerformanceMeasure')();

  return (
    <FormikProvider value={form}>
      <Template {...entry} onLayout={finishPageLoadMeasure} />
      <Snackbar isOnTop {...snackbarProps} />
    </FormikProvider>
  );
}
