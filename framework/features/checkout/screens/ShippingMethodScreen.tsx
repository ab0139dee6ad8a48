/*
 * Renders the shipping method step: the fetch function doubles as the retry, and what the hook
 * returns besides the load state goes to the template.
 */
import type { ReactNode } from 'react';

import { useHook, useOrganism, useTemplate } from '@framework/core/registry';

export function ShippingMethodScreen(): ReactNode {
  const Template = useTemplate('ShippingMethodTemplate');
  const SuspenseView = useOrganism('SuspenseView');
  const { isLoading, error, fetchShippingMethods, ...methods } = useHook('useShippingMethodData')();

  return (
    <SuspenseView loading={isLoading} error={error} onTryAgainPress={fetchShippingMethods}>
      <Template {...methods} />
    </SuspenseView>
  );
}
