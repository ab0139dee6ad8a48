/*
 * Shows ordered products as a checkable list, with a heading above and a continue button below.
 * The selection is not kept here: pressing a card calls onProductPress, and the check mark follows
 * from selectedProductsIds when new props arrive.
 */
import type { ReactNode } from 'react';

import { useMolecule, useOrganism, useTemplateStyles } from '@framework/core/registry';
import { ScrollView } from '@framework/platform/scroll/ScrollView';
import { useLocale } from '@framework/services/hooks';
import { Text } from '@framework/ui/atoms/Text';

import { useMyOrdersSubmitReviewsData } from '../hooks/orderedProducts';

export function MyOrdersSubmitReviewsTemplate(
  props: ReturnType<typeof useMyOrdersSubmitReviewsData>,
): ReactNode {
  const { t } = useLocale();
  const BottomBar = useMolecule('BottomBar');
  const ProductCardReadOnly = useOrganism('ProductCardReadOnly');
  const styles = useTemplateStyles('myOrdersSubmitReviewsTemplateStylesCreator');

  // itemId is both the React key and the id looked up in the selection, so two entries sharing one
  // would clash as keys and be checked together. A card is created for every product, without the
  // row recycling of a virtualized list.
  return (
    <>
      <Text role="heading" style={styles.title}>
        {t('orderSummary.writeReviewTitle')}
      </Text>
      <ScrollView testID="list" style={styles.list} contentContainerStyle={styles.listContent}>
        {props.products.map((product) => (
          <ProductCardReadOnly
            key={product.itemId}
            testID="productCardReadOnly"
            product={product}
            checked={props.selectedProductsIds.includes(product.itemId)}
            onPress={props.onProductPress}
          />
        ))}
      </ScrollView>
      <BottomBar
        safeAreaBottom
        primaryButtonProps={{
          testID: 'bottomBarButton',
          text: t('orderSummary.continue'),
          disabled: props.isSubmitButtonDisabled,
          onPress: props.onSubmitPress,
        }}
      />
    </>
  );
}
