/*
 * Provides the card form's Formik context around the template, so that fields below can reach the
 * form without props, and passes the hook's loading flag on as isSubmitPending.
 */
import { FormikProvider } from 'formik';
import type { ReactNode } from 'react';

import { useHook, useTemplate } from '@framework/core/registry';

export function SecureCheckoutAddPaymentCardScreen(): ReactNode {
  const AddPaymentCardTemplate = useTemplate('AddPaymentCardTemplate');
  const { creditCardFormContext, loading, ...logic } = useHook(
    'useSecureCheckoutAddPaymentCardScreenLogic',
  )();

  return (
    <FormikProvider value={creditCardFormContext}>
      <AddPaymentCardTemplate {...logic} isSubmitPending={loading} />
    </FormikProvider>
  );
}
