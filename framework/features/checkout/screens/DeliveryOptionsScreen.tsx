/*
 * Loads the delivery options and joins them with the shopper's choice for one template.
 */
import type { ReactNode } from 'react';

import { useHook, useOrganism, useTemplate } from '@framework/core/registry';

/** The checkout page's delivery section, on a page of its own. */
export function DeliveryOptionsScreen(): ReactNode {
  const Template = useTemplate('DeliveryOptionsTemplate');
  const SuspenseView = useOrganism('SuspenseView');
  const { isLoading, error, load, fee } = useHook('useDeliveryOptionsLoading')();
  const delivery = useHook('useDeliveryOptionsData')();
  // Takes the delivery data as input, so it runs after that hook. Its props are spread later and
  // win on a shared name.
  const choice = useHook('useSecureCheckoutDeliveryMethodData')(delivery);

  return (
    <SuspenseView loading={isLoading} error={error} onTryAgainPress={load}>
      <Template {...delivery} {...choice} fee={fee} />
    </SuspenseView>
  );
}
