import type { ReactNode } from 'react';

import { useHook, useOrganism, useTemplate } from '@framework/core/registry';

export function OrderDetailsScreen(): ReactNode {
  const SuspenseView = useOrganism('SuspenseView');
  const OrderDetailsTemplate = useTemplate('OrderDetailsTemplate');
  const details = useHook('useOrderDetails')();
  const collection = useHook('useReadyForCollectionInfo')();
  const isFileLoading = details.isPDFLoading || details.isInvoiceLoading;

  return (
    <SuspenseView
      testID="suspense_orderDetails"
      loading={details.loading || isFileLoading}
      cover={isFileLoading}
      semiTransparentBackground={isFileLoading}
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
