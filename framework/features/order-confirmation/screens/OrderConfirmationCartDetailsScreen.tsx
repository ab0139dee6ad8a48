/*
 * Shows the items of the confirmed order, with SuspenseView covering loading and errors and
 * repeating the request on demand.
 */
import type { ReactNode } from 'react';

import { useHook, useOrganism, useTemplate } from '@framework/core/registry';
import { idleSnackbar } from '@framework/ui/hooks/idle';

export function OrderConfirmationCartDetailsScreen(): ReactNode {
  const Template = useTemplate('OrderConfirmationCartDetailsTemplate');
  const SuspenseView = useOrganism('SuspenseView');
  const { orderItemsData, loading, error, loadOrderDetails } = useHook(
    'useOrderConfirmationCartDetailsData',
  )();
  // Only the promo code section is used from the bag's data; the idle snackbars fill arguments
  // that this screen has no use for.
  const { promoCodeSectionData } = useHook('useShoppingCartData')({
    snackBarProps: idleSnackbar,
    promoCodeSnackBarProps: idleSnackbar,
  });

  return (
    <SuspenseView loading={loading} error={error} onTryAgainPress={loadOrderDetails}>
      <Template orderItemsData={orderItemsData} promoCodeSectionData={promoCodeSectionData} />
    </SuspenseView>
  );
}
