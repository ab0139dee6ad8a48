/*
 * Opens the page that belongs to a pressed bag line: the gift card screen or the product page. The
 * pressed codes are looked up in the bag first, because analytics, the product type and the name
 * come from the full line.
 */
import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAppNavigation } from '@framework/core/navigation/hooks';
import { AnalyticsFixedCategoryNames } from '@framework/features/analytics/model/listNames';

import type { PressedLine } from '../../model/types';
import { useLineProductDetails } from '../useLineProductDetails';
import type { BagContext } from './types';

export function useOpenLine({ bag, analytics }: BagContext) {
  const navigation = useAppNavigation();
  const productOf = useLineProductDetails();

  return useStaticCallback(({ sku, styleCode, variantCode }: PressedLine) => {
    const line = bag?.items.find(
      (item) => item.currentProductCode === sku && item.currentProductVariantCode === variantCode,
    );
    // Without a matching line the event is skipped, but the product page still opens from the
    // pressed codes, with an undefined name.
    if (line) analytics.sendSelectItemEvent(line);
    if (line?.productType === 'giftCard') return navigation.navigate('giftCardDetails');

    navigation.navigate('productDetail', {
      sku,
      styleCode,
      name: line?.extension_attributes?.tag_manager_attributes?.name,
      category: AnalyticsFixedCategoryNames.Cart,
      product: productOf(variantCode),
    });
  });
}
