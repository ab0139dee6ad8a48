/*
 * Adapts two framework screens to the brand and exports them as one map. The orders wrapper takes
 * no props and fixes the icon name, while the product wrapper passes its props on and takes two
 * colours from the current theme.
 */
import { memo, type ReactNode } from 'react';

import { MyOrdersScreen as BaseOrdersScreen } from '@framework/features/orders/screens/MyOrdersScreen';
import {
  ProductDetailScreen as BaseProductScreen,
  type ProductDetailScreenProps,
} from '@framework/features/product-details/screens/ProductDetailScreen';
import { useTheme } from '@framework/ui/theme/useTheme';

function MyOrdersScreen(): ReactNode {
  return <BaseOrdersScreen emptyIconName="ZUR Orders" />;
}

const ProductDetailScreen = memo(function ProductDetailScreen(
  props: ProductDetailScreenProps,
): ReactNode {
  const { background } = useTheme().colors;
  // The spread comes first so that the two theme colours win over any value the caller passes for
  // them.
  return (
    <BaseProductScreen
      {...props}
      safeAreaColorDefault={background.option1}
      safeAreaColorError={background.option2}
    />
  );
});

/** The brand's variants of framework screens. The route tables say which routes take them. */
export const brandScreens = {
  MyOrdersScreen,
  ProductDetailScreen,
};
