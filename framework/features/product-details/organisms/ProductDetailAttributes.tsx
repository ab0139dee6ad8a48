/*
 * Renders the text block of a product: brand logo, labels, name with an optional share button,
 * colour name, and then either an out-of-stock line or the prices with their promotions. It holds
 * no state, so what appears follows from the props, the feature toggle and the components found in
 * the registry. The outer component passes its props on to the price row, which formats both
 * prices and decides for itself whether they amount to a discount.
 */
import type { ReactNode, Ref, ComponentRef } from 'react';
import { View, type StyleProp, type TextStyle } from 'react-native';

import { useAtom, useMolecule, useOrganismStyles } from '@framework/core/registry';
import { useIsFeatureEnabled } from '@framework/core/toggles/FeatureToggleContext';
import type { ProductPromotion } from '@framework/services/api/catalogue.types';
import { useLocale } from '@framework/services/hooks';
import { Text } from '@framework/ui/atoms/Text';
import { usePriceString } from '@framework/ui/hooks/usePriceString';
import { useTheme } from '@framework/ui/theme/useTheme';
import { composeTestID } from '@framework/ui/utils/composeTestID';

/**
 * `price` is the regular price and `finalPrice` the one to pay. Both are optional, and the row
 * compares them to choose its look.
 */
interface PriceRowProps {
  price?: number;
  finalPrice?: number;
  currency?: string;
  percentOff?: number;
  testID?: string;
}

export interface ProductDetailAttributesProps extends PriceRowProps {
  productName: string;
  brandName?: string;
  showProductName?: boolean;
  productNameCustomStyle?: StyleProp<TextStyle>;
  collectionLabels?: readonly string[];
  /** The chosen colour's name. */
  attributeName?: string;
  promotions?: readonly ProductPromotion[];
  /**
   * Handed to the promotions as it is. They are rendered only while the product is not marked out
   * of stock.
   */
  onPromotionPress?: (promotion: ProductPromotion) => void;
  /**
   * The share button exists only when this handler is given. `isShareDisabled` keeps the button in
   * place but greys its icon and blocks presses.
   */
  onSharePress?: () => void;
  isShareDisabled?: boolean;
  /**
   * When true, a single out-of-stock line takes the place of both the price row and the
   * promotions.
   */
  allSizesOutOfStock?: boolean;
  productDetailsAttributeRef?: Ref<ComponentRef<typeof View>>;
  onProductDetailsAttributeLayout?: () => void;
}

/**
 * The final price is shown in any case, and the regular one joins it only for a discount. The chip
 * depends on `percentOff` and the toggle alone, not on the comparison of the prices. Its number is
 * rounded, so 19.6 reads as −20%. The `!!` matters, as a bare 0 outside a `Text` makes React
 * Native throw.
 */
function PriceRow({ price, finalPrice, currency, percentOff, testID }: PriceRowProps): ReactNode {
  const Chips = useAtom('Chips');
  const styles = useOrganismStyles('productDetailAttributesStylesCreator');
  const hidesChip = useIsFeatureEnabled(['hideProductDiscountChips']);
  const finalText = usePriceString({ price: finalPrice, currency });
  const regularText = usePriceString({ price, currency });
  // A missing final price counts as Infinity, so it never makes a discount. With 100 and 80 the
  // result is true; with 80 and 80, with 100 and no final price, or with no regular price it is
  // false.
  const isDiscounted = !!price && price > (finalPrice ?? Infinity);

  return (
    <View style={styles.priceRow}>
      <View style={styles.prices}>
        <Text
          testID={composeTestID(testID, 'finalPrice')}
          style={isDiscounted ? styles.priceAfterDiscount : styles.price}
        >
          {finalText}
        </Text>
        {isDiscounted && (
          <Text testID={composeTestID(testID, 'price')} style={styles.priceBeforeDiscount}>
            {regularText}
          </Text>
        )}
      </View>
      {!!percentOff && !hidesChip && (
        <Chips
          testID={composeTestID(testID, 'discount')}
          type="special-discount"
          title={`−${Math.round(percentOff)}%`}
        />
      )}
    </View>
  );
}

/**
 * `PriceRow` gets all the props but reads just its five. It also shares this `testID`, so the ids
 * of the price texts are composed from the same base as those of the name and the share button.
 */
export function ProductDetailAttributes(props: ProductDetailAttributesProps): ReactNode {
  // The name is shown unless the caller passes false. A brand adds the logo and also goes before
  // the name: brand "Acme" with product "Coat" reads "Acme Coat". An empty brand does neither.
  const { brandName, productName, showProductName = true, isShareDisabled, testID } = props;
  const { t } = useLocale();
  const BrandLogo = useAtom('BrandLogo');
  const ButtonIcon = useAtom('ButtonIcon');
  const ProductPromotions = useAtom('ProductPromotions');
  const CollectionLabels = useMolecule('CollectionLabels');
  const { icons } = useTheme().colors;
  const styles = useOrganismStyles('productDetailAttributesStylesCreator');

  return (
    <View
      ref={props.productDetailsAttributeRef}
      testID={testID}
      style={styles.container}
      onLayout={props.onProductDetailsAttributeLayout}
    >
      {!!brandName && <BrandLogo type="primary" iconSize={80} />}
      <View style={styles.nameRow}>
        <View style={styles.names}>
          <CollectionLabels collectionLabels={props.collectionLabels} />
          {showProductName && (
            <Text
              testID={composeTestID(testID, 'name')}
              role="heading"
              style={[styles.name, props.productNameCustomStyle]}
            >
              {brandName ? `${brandName} ${productName}` : productName}
            </Text>
          )}
        </View>
        {props.onSharePress && (
          <ButtonIcon
            testID={composeTestID(testID, 'share')}
            icon="Share 2"
            style={styles.share}
            iconInactiveColor={isShareDisabled ? icons.disabled : icons.default}
            disabled={isShareDisabled}
            onPress={props.onSharePress}
          />
        )}
      </View>
      {!!props.attributeName && <Text style={styles.attributeName}>{props.attributeName}</Text>}
      {props.allSizesOutOfStock ? (
        <Text testID={composeTestID(testID, 'outOfStock')} style={styles.outOfStock}>
          {t('products.outOfStock')}
        </Text>
      ) : (
        <>
          <PriceRow {...props} />
          <ProductPromotions
            testID={composeTestID(testID, 'promotions')}
            promotions={props.promotions}
            onPromotionPress={props.onPromotionPress}
          />
        </>
      )}
    </View>
  );
}
