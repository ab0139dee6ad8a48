/*
 * Opens the product page for an item of the current order. The caller's callback runs first, then
 * the page is pushed with the codes from the item. If the order's lines contain the matching
 * variant, its product data goes along, prepared with the shopper's currency and the product
 * configuration.
 */
import { useSelector } from 'react-redux';

import { selectProductConfiguration } from '@framework/core/app/selectors';
import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAppNavigation } from '@framework/core/navigation/hooks';
import { selectUserCurrency } from '@framework/core/user/selectors';
import { AnalyticsFixedCategoryNames } from '@framework/features/analytics/model/listNames';
import { prepareProductDetailsData } from '@framework/features/catalogue/model/productDetails';
import { toProductDetailItemType } from '@framework/features/catalogue/model/record';

import { kindOf, type OrderItem } from '../model/orderItems';
import { selectOrderData } from '../model/selectors';
import { useOrderSelector } from '../shared/useOrderSelector';

/**
 * Takes the callback from outside, which lets useOrderDetails pass in its analytics event without
 * this hook knowing about it.
 */
export function useOpenOrderedProduct(onBeforeOpen: (item: OrderItem) => void) {
  const navigation = useAppNavigation();
  // The lines as the order holds them, with full product records, whereas the pressed item carries
  // codes and display data.
  const { items } = useOrderSelector(selectOrderData);
  const currency = useSelector(selectUserCurrency);
  const productConfiguration = useSelector(selectProductConfiguration);

  return useStaticCallback((item: OrderItem) => {
    // A double press would `push` two pages. `navigate` would return to a product that lies below the order.
    if (!navigation.isFocused()) return;
    // The variant code finds the line, and the product code serves as the page's sku when the
    // related style has no code of its own. Without a matching line, `product` is undefined and
    // the page gets the codes and name alone.
    const { currentProductCode, currentProductVariantCode } = item;
    const line = items?.find(
      ({ ordered_variant }) => ordered_variant?.product_code === currentProductVariantCode,
    );
    // Runs after the focus check, so the second press of a double press does not report the item
    // again.
    onBeforeOpen(item);
    navigation.push('productDetail', {
      sku: item.styleRelatedProductsItem.productCode ?? currentProductCode,
      styleCode: item.styleCode,
      name: item.extension_attributes?.tag_manager_attributes?.name,
      category: AnalyticsFixedCategoryNames.MyOrders,
      product:
        line?.ordered_product &&
        prepareProductDetailsData({
          data: line.ordered_product,
          currentProductCode,
          currentProductVariantCode: null,
          currentProductType: toProductDetailItemType(kindOf(line)),
          currency,
          productConfiguration,
        }),
    });
  });
}
