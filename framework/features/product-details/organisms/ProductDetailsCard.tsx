/*
 * Puts together the main card of a product page: variant selector, attributes, instalment offers
 * and a line on how many were purchased. The product model is unpacked here into the flat props
 * that the attributes block expects, while handlers and refs from the caller go through untouched.
 * Feature toggles decide on the instalments and on where the collection labels belong. The
 * selector is built once and placed either above or below the attributes.
 */
import { memo, type ReactNode } from 'react';
import { View } from 'react-native';

import { useAtom, useMolecule, useOrganism, useOrganismStyles } from '@framework/core/registry';
import { useIsFeatureEnabled } from '@framework/core/toggles/FeatureToggleContext';
import type { ProductDetailsModel } from '@framework/features/catalogue/model/types';
import { InstalmentOffers } from '@framework/features/payments/shared/InstalmentOffers';
import { useLocale } from '@framework/services/hooks';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import type { ProductDetailAttributesProps } from './ProductDetailAttributes';

export interface ProductDetailsCardProps extends Pick<
  ProductDetailAttributesProps,
  | 'onPromotionPress'
  | 'onSharePress'
  | 'isShareDisabled'
  | 'allSizesOutOfStock'
  | 'productNameCustomStyle'
  | 'productDetailsAttributeRef'
  | 'onProductDetailsAttributeLayout'
  | 'testID'
> {
  /**
   * `purchasedAmount` may be absent and then counts as 0. The line about it starts at 2, so a
   * single purchase shows nothing.
   */
  product: ProductDetailsModel & { brand?: string; purchasedAmount?: number };
  selectStyleRelatedProduct: (index: number) => void;
  /**
   * Besides moving the selector, this drops the selector's own title and shows the colour's name
   * in the attributes block instead.
   */
  isVariantSelectorOnTop?: boolean;
  isVariantItemsRounded?: boolean;
  shortDescriptionInfo?: { description?: string } | null;
  /** While the details load, `product` may come from a list's card, which has no description. */
  isLoading?: boolean;
}

/**
 * `memo` skips a render only while the props are shallowly equal, so a new `product` object or a
 * new inline handler renders the card again. The rest props are spread before the explicit ones,
 * so the values derived from `product` win.
 */
export const ProductDetailsCard = memo(function ProductDetailsCard({
  product,
  selectStyleRelatedProduct,
  isVariantSelectorOnTop: isOnTop,
  isVariantItemsRounded,
  shortDescriptionInfo,
  isLoading,
  testID,
  ...attributes
}: ProductDetailsCardProps): ReactNode {
  const { t } = useLocale();
  const Icon = useAtom('Icon');
  const ListItem = useMolecule('ListItem');
  const ProductAttributeSelector = useMolecule('ProductAttributeSelector');
  const ProductDetailAttributes = useOrganism('ProductDetailAttributes');
  const styles = useOrganismStyles('productDetailsCardStylesCreator');
  const showsInstalments = useIsFeatureEnabled(['pdpWidgetCarousel']);
  // With this toggle on, the labels are left out of the attributes as soon as there is a short
  // description for them to go with. Without a description they stay here, so they are not lost.
  const labelsGoWithDescription = useIsFeatureEnabled([
    'pdpCollectionLabelsInShortDescriptionBlock',
  ]);
  // The hook must stay on the left of `&&`, or it would be skipped whenever nothing loads and
  // break the order of hooks. While this is true the labels are held back, so they do not appear
  // by the name and then vanish when a description arrives.
  const awaitsDescription = useIsFeatureEnabled(['pdpShortDescription']) && isLoading;

  const {
    styleRelatedProductsItems: colours,
    currentProductCode,
    price,
    purchasedAmount = 0,
  } = product;
  // Without a current code the first colour counts as active. A code that matches no colour gives
  // -1, and reading the list at -1 yields undefined, which the optional chaining below turns into
  // no name.
  const activeIndex = currentProductCode
    ? colours.findIndex(({ productCode }) => productCode === currentProductCode)
    : 0;

  // The swatches of a list's card have no names, so the line stays empty until the details have come.
  const nameToCome = isLoading && colours.length > 0 ? ' ' : undefined;
  // The `||` also replaces an empty name. A single space is truthy, so the attributes block still
  // renders the line and keeps its height; once loading is over, a colour without a name gives
  // undefined or an empty string and the line goes away.
  const colourName = colours[activeIndex]?.attribute_name || nameToCome;

  // False when the product has no colours, which also leaves out the padded wrapper around the
  // selector. The first background is used only for a selector on top whose items are not rounded.
  const selector = colours.length > 0 && (
    <ProductAttributeSelector
      testID={composeTestID(testID, 'colours')}
      items={colours}
      activeItemIndex={activeIndex}
      onItemPress={selectStyleRelatedProduct}
      isItemsRounded={isVariantItemsRounded}
      withoutTitle={isOnTop}
      wrapperStyle={
        isOnTop && !isVariantItemsRounded ? styles.backgroundColor1 : styles.backgroundColor2
      }
    />
  );

  return (
    <View testID={testID} style={styles.backgroundColor1}>
      {isOnTop && selector && <View style={styles.selectorOnTop}>{selector}</View>}
      <ProductDetailAttributes
        {...attributes}
        testID={composeTestID(testID, 'attributes')}
        productName={product.name}
        brandName={product.brand}
        attributeName={isOnTop ? colourName : undefined}
        collectionLabels={
          labelsGoWithDescription && (awaitsDescription || shortDescriptionInfo?.description)
            ? []
            : product.collectionLabels
        }
        price={price.amount}
        finalPrice={price.finalAmount}
        currency={price.currency}
        percentOff={price.percentOff}
        promotions={product.promotions}
      />
      {showsInstalments && (
        <InstalmentOffers
          testID={composeTestID(testID, 'widgetCarousel')}
          amount={price.finalAmount}
        />
      )}
      {!isOnTop && selector && <View style={styles.selectorBelow}>{selector}</View>}
      {purchasedAmount > 1 && (
        <ListItem
          title={t('products.purchasedAmount', { amount: purchasedAmount, count: purchasedAmount })}
          renderLeftElement={<Icon name="Trending" size={16} />}
          containerStyle={styles.backgroundColor2}
        />
      )}
    </View>
  );
});
