/*
 * Lists the links from a product page to its side screens, with a reviews row among them. Link
 * rows pass their route to one shared handler, while the reviews row has its own. Preview mode
 * keeps only the product details link.
 */
import { memo, type ReactNode } from 'react';
import { View } from 'react-native';

import { useAtom, useMolecule, useTemplateStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';

import type { ProductSideRoute } from '../../hooks/page/usePageLinks';

interface ProductDetailListProps {
  isPreviewDisplayMode: boolean;
  onProductDetailItemPress: (route: ProductSideRoute) => void;
  /** Without a count there is no reviews row. */
  reviews?: number;
  /**
   * Used only in the reviews row, so it has no effect without `reviews`.
   */
  rating?: number;
  onProductReviewPress?: () => void;
}

/**
 * `memo` helps only while the parent passes the same handler functions; a new one on each render
 * makes the list render again.
 */
export const ProductDetailList = memo(function ProductDetailList({
  isPreviewDisplayMode,
  onProductDetailItemPress,
  reviews,
  rating,
  onProductReviewPress,
}: ProductDetailListProps): ReactNode {
  const { t, isRTL } = useLocale();
  const Divider = useAtom('Divider');
  const ListItem = useMolecule('ListItem');
  const styles = useTemplateStyles('productDetailStylesCreator');

  // A plain function that returns a row, not a component. A component defined here would be a new
  // type on each render, and React would mount its rows anew.
  const link = (route: ProductSideRoute, title: string, testID: string) => (
    <ListItem
      testID={testID}
      title={title}
      titleStyle={[styles.listTitle, isRTL && styles.listTitleArabicHeight]}
      withNavigationIcon
      withDivider
      onPress={() => onProductDetailItemPress(route)}
    />
  );

  return (
    <View>
      <Divider />
      {link('productDetailInfo', t('products.productDetails'), 'detailInfo')}
      {!isPreviewDisplayMode && (
        <>
          {reviews !== undefined && (
            <ListItem
              testID="ratingInfo"
              type="ratings"
              item={{ rating, reviews }}
              title={t(reviews > 0 ? 'products.reviews' : 'products.noReviews')}
              titleStyle={styles.listTitle}
              withNavigationIcon
              withDivider
              onPress={onProductReviewPress}
            />
          )}
          {link(
            'productDetailsDeliveryShippingInfo',
            t('products.deliveryOptions'),
            'deliveryShippingInfo',
          )}
          {link('returnsAndRefunds', t('products.returnsAndRefunds'), 'returnsAndRefunds')}
        </>
      )}
    </View>
  );
});
