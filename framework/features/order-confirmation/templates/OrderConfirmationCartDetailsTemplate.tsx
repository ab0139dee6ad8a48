/*
 * Shows the ordered items as a sectioned list and puts the promo code block in its footer when a
 * code was filled in. An order without sections renders nothing, footer included.
 */
import type { ComponentProps, ReactNode } from 'react';

import { useOrganism, type Organisms } from '@framework/core/registry';
import {
  ShoppingCartDetailsTemplateList,
  type DetailsSection,
} from '@framework/features/bag/shared/ShoppingCartDetailsTemplateList';

interface Props {
  orderItemsData: readonly DetailsSection[];
  promoCodeSectionData: ComponentProps<Organisms['ShoppingCartPromoCode']>;
}

export function OrderConfirmationCartDetailsTemplate({
  orderItemsData,
  promoCodeSectionData: promo,
}: Props): ReactNode {
  // Looked up before the empty check below, since React needs the same hooks in the same order on
  // each render.
  const ShoppingCartPromoCode = useOrganism('ShoppingCartPromoCode');

  if (orderItemsData.length === 0) return null;
  return (
    <ShoppingCartDetailsTemplateList
      testID="orderItems"
      sections={orderItemsData}
      listFooterComponent={
        promo.isPromoCodeFilled ? <ShoppingCartPromoCode {...promo} isPromoCodeHidden /> : undefined
      }
    />
  );
}
