import type { ReactNode } from 'react';

import { useHook, useTemplate } from '@framework/core/registry';
import { idleSnackbar } from '@framework/ui/hooks/idle';

export function OrderConfirmationCartDetailsScreen(): ReactNode {
  const Template = useTemplate('OrderConfirmationCartDetailsTemplate');
  const { orderItemsData } = useHook('useOrderConfirmationCartDetailsData')();
  const { promoCodeSectionData } = useHook('useShoppingCartData')({
    snackBarProps: idleSnackbar,
    promoCodeSnackBarProps: idleSnackbar,
  });

  return <Template orderItemsData={orderItemsData} promoCodeSectionData={promoCodeSectionData} />;
}
