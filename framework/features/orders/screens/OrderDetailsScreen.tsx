/*
 * Feeds the order details template from two hooks and shows the state of loading around it. Work
 * on the order, such as getting its invoice or cancelling its return, also counts as loading.
 */
import type { ReactNode } from 'react';

import { useHook, useOrganism, useTemplate } from '@framework/core/registry';

export function OrderDetailsScreen(): ReactNode {
  const SuspenseView = useOrganism('SuspenseView');
  const OrderDetailsTemplate = useTemplate('OrderDetailsTemplate');
  const details = useHook('useOrderDetails')();
  const collection = useHook('useReadyForCollectionInfo')();
  // These tasks ask for a semi-transparent cover, which a plain load of the order doesn't.
  const isBusy = details.isPDFLoading || details.isInvoiceLoading || details.isReturnBeingCancelled;

  return (
    <SuspenseView
      testID="suspense_orderDetails"
      loading={details.loading || isBusy}
      cover={isBusy}
      semiTransparentBackground={isBusy}
      error={details.errorTexts}
      onTryAgainPress={details.onTryAgainPress}
    >
      <OrderDetailsTemplate
        testID="orderDetailsTemplate"
        {...details}
        {...collection}
        convertedRedeemPoints={details.convertedPoints ?? undefined}
      />
    </SuspenseView>
  );
}
