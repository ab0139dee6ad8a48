/*
 * Renders the choice of a payment method, with a loading state but no error or retry.
 */
import type { ReactNode } from 'react';

import { useHook, useOrganism, useTemplate } from '@framework/core/registry';

export function SecureCheckoutPaymentMethodScreen(): ReactNode {
  const Template = useTemplate('SecureCheckoutPaymentMethodTemplate');
  const SuspenseView = useOrganism('SuspenseView');
  const { isLoading, ...methods } = useHook('usePaymentMethodScreenLogic')();
  // Receives the snackbar props of the first hook, so it has to be called after it.
  const eGift = useHook('useEGiftPaymentMethodLogic')(methods.snackBarProps);

  return (
    <SuspenseView loading={isLoading}>
      <Template {...methods} {...eGift} />
    </SuspenseView>
  );
}
