import { MyOrdersScreen } from './overrides/orders';
import { ProductDetailScreen } from './overrides/product-details';

/** The brand's variants of framework screens. The route tables say which routes take them. */
export const brandScreens = {
  MyOrdersScreen,
  ProductDetailScreen,
};
