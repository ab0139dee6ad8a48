/*
 * Renders the bag's bottom sheets through a portal at the tab bar's host instead of inside the
 * screen's own layout. Variant, gift card and quantity sheets edit a line and exist only while the
 * bag has lines. The product preview depends on its own props alone, so it also works from the
 * recommendations of an empty bag.
 */
import type { ReactNode } from 'react';

import { BOTTOM_TAB_PORTAL_HOST } from '@framework/core/constants/portals';
import { useHook, useOrganism } from '@framework/core/registry';
import { AnalyticsProvider } from '@framework/features/analytics/shared/AnalyticsContext';
import { useLocale } from '@framework/services/hooks';
import { Portal } from '@framework/ui/molecules/sheets/Portal';

import { GiftCardSheet } from './GiftCardSheet';
import type { ShoppingCartTemplateProps } from './types';
import { VariantSheet } from './VariantSheet';

export function Sheets({
  hasLines,
  ...props
}: ShoppingCartTemplateProps & { hasLines: boolean }): ReactNode {
  const { t } = useLocale();
  const ProductQuantitySelectorSheet = useOrganism('ProductQuantitySelectorSheet');
  const ProductPreviewSheet = useOrganism('ProductPreviewSheet');
  // Read outside the portal and provided again inside it, so that the sheets report to this
  // screen's analytics wherever the host places them.
  const analytics = useHook('useAnalyticsContext')();

  // Without an active product the quantity falls back to 0, but the body is hidden then, so that 0
  // is not offered as a choice.
  return (
    <Portal hostName={BOTTOM_TAB_PORTAL_HOST}>
      <AnalyticsProvider {...analytics}>
        {hasLines && (
          <>
            <VariantSheet {...props} />
            <GiftCardSheet {...props} />
            <ProductQuantitySelectorSheet
              testID="quantitySelectorSheet"
              bottomMenuProps={props.updateQuantityBottomMenu}
              headerTitle={t('shopping_cart.quantityLabel')}
              data={props.quantitySelectorData}
              selectedQuantity={props.activeProduct?.quantity ?? 0}
              displayBody={props.activeProduct !== undefined}
              suspenseViewCover
              suspenseViewLoading={props.updateQuantityLoading}
              onItemPress={props.onQuantityChange}
            />
          </>
        )}
        {props.productPreviewSheetProps && (
          <ProductPreviewSheet {...props.productPreviewSheetProps} testID="productPreviewSheet" />
        )}
      </AnalyticsProvider>
    </Portal>
  );
}
