/*
 * Shows the delivery information of a product, with loading, error and retry left to SuspenseView.
 * The template waits until the methods are set, and an empty list counts as set.
 */
import type { ReactNode } from 'react';

import { useHook, useOrganism, useTemplate } from '@framework/core/registry';

export function ProductDetailsDeliveryInformationScreen(): ReactNode {
  const Template = useTemplate('ProductDetailsDeliveryInformationTemplate');
  const SuspenseView = useOrganism('SuspenseView');
  const logic = useHook('useProductDetailsDeliveryInformation')();

  return (
    <SuspenseView
      testID="suspense_view_pdp_delivery_information"
      loading={logic.loading}
      error={logic.errorTexts}
      onTryAgainPress={logic.onTryAgainPress}
    >
      {logic.deliveryShippingMethods && <Template {...logic} />}
    </SuspenseView>
  );
}
