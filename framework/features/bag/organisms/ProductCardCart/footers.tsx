/*
 * Provides the lower part of the card in two variants, one for ordinary products and one for gift
 * cards. Both end in Selectors, which wraps the dropdowns for quantity and for colour and size and
 * connects them to the card's callbacks. The footers decide from stock, product type and feature
 * toggles what is shown as text, what is selectable and what is disabled.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { PRODUCT_SIZE_NO_SIZE_VALUES } from '@framework/core/constants/catalogue';
import { SHOPPING_CART_LOW_STOCK_PIVOT } from '@framework/core/constants/shopping';
import { useAtom, useMolecule, useOrganismStyles } from '@framework/core/registry';
import { useIsFeatureEnabled } from '@framework/core/toggles/FeatureToggleContext';
import { UIStockStatuses } from '@framework/features/catalogue/model/enums';
import { useLocale } from '@framework/services/hooks';
import { Text } from '@framework/ui/atoms/Text';
import type { DropdownsSetProps } from '@framework/ui/molecules/fields/DropdownsSet';
import { convertGiftCardPersonalisationText } from '@framework/ui/organisms/productCard/giftCardTexts';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import type { ProductCardCartProps } from './types';

/**
 * Takes the card apart for the product and its callbacks and passes the other props on to
 * DropdownsSet. They are spread last, so a footer can override the defaults set here, such as the
 * type or the quantity.
 */
function Selectors({
  card: { product, onQuantityPress, onColorAndSizePress },
  ...props
}: DropdownsSetProps & { card: ProductCardCartProps }): ReactNode {
  const { t } = useLocale();
  const DropdownsSet = useMolecule('DropdownsSet');
  const styles = useOrganismStyles('productCardCartStylesCreator');

  return (
    <View style={styles.selectors}>
      <DropdownsSet
        type="S"
        isOctagon
        quantity={String(product.quantity)}
        extraLabelQuantity={t('shopping_cart.quantity')}
        onPressQuantity={() => onQuantityPress?.(product)}
        onPressColorSize={() => onColorAndSizePress?.(product)}
        {...props}
      />
    </View>
  );
}

/**
 * Besides the selectors, this shows colour and size as text, a prompt for a partially sold-out
 * line and a low-stock label.
 */
export function ProductCardCartFooter(card: ProductCardCartProps): ReactNode {
  const { product, isSizeColorSelectorEnabled = false, isSwatchesImage, testID } = card;
  const { t } = useLocale();
  const ProductCardAttribute = useAtom('ProductCardAttribute');
  const styles = useOrganismStyles('productCardCartStylesCreator');

  // A missing quantity counts as 0, which disables the quantity dropdown and shows no low-stock
  // label, since that label needs a quantity above 0 and below the pivot.
  const { status, availableQuantity = 0 } = product.stock;
  // A sold-out line has no footer at all. The return has to stay below the hooks, so that their
  // order is the same when the status changes between renders.
  if (status === UIStockStatuses.OUT_OF_STOCK) return null;

  const colour = product.styleRelatedProductsItem;
  const size = product.sizeItem?.value;
  const isPartial = status === UIStockStatuses.PARTIALLY_OUT_OF_STOCK;
  // With a single variant there is nothing to choose, so the colour and size dropdown is disabled.
  // It is still shown if isSizeColorSelectorEnabled is set and the item has a real size. With
  // several variants it is shown whatever that flag says.
  const isSingle = product.productType === 'simple' || product.isOnlyOneVariantAndSize;
  // Some products carry a placeholder label in place of a size. Such a label is not printed as a
  // size, and for a single variant it also hides the colour and size selector.
  const isSizeless = PRODUCT_SIZE_NO_SIZE_VALUES.some((label) => label === size);
  // A gift's quantity of one is its limit, and says nothing of the stock.
  const isLowOnStock =
    !product.freeGift && availableQuantity > 0 && availableQuantity < SHOPPING_CART_LOW_STOCK_PIVOT;

  // Gives one line of text, or false when the selector takes over or the value is missing.
  // Boolean() matters for an empty string: a bare && would return the string itself, and React
  // Native does not accept text directly inside a View.
  const attribute = (name: 'color' | 'size', value?: string) =>
    !isSizeColorSelectorEnabled &&
    Boolean(value) && (
      <ProductCardAttribute
        testID={composeTestID(testID, name)}
        title={t(`common.${name}`)}
        description={value}
        isAvailable={!isPartial}
      />
    );

  return (
    <View testID={testID} style={styles.footer}>
      {attribute('color', colour.attribute_name)}
      {!isSizeless && attribute('size', size)}
      {isPartial && (
        <Text testID={composeTestID(testID, 'outOfStock')} style={styles.errorPromptText}>
          {t('shopping_cart.errorPromptLine1')}
        </Text>
      )}
      {isLowOnStock && (
        <Text testID={composeTestID(testID, 'lowStock')} style={styles.lowStockLabel}>
          {t('shopping_cart.lowStock', { availableQuantity, count: availableQuantity })}
        </Text>
      )}
      <Selectors
        card={card}
        testID={composeTestID(testID, 'quantity')}
        isDisabledQuantity={isPartial || product.freeGift || availableQuantity === 0}
        isSizeColorSelectorEnabled={!isSingle || (isSizeColorSelectorEnabled && !isSizeless)}
        isDisabledColorSize={isSingle}
        valueColorSize={size}
        color={colour.rgb_color}
        imageUrl={isSwatchesImage && colour.type === 'image' ? colour.value : undefined}
        outOfStock={isPartial}
      />
    </View>
  );
}

/**
 * The quantity of a gift card cannot be changed here, so its dropdown is disabled in all cases.
 */
export function ProductCardCartCardFooter(card: ProductCardCartProps): ReactNode {
  const { product, testID } = card;
  const { t } = useLocale();
  const styles = useOrganismStyles('productCardCartStylesCreator');
  // The design can be changed if this toggle is on and the design itself is not disabled;
  // otherwise the dropdown just displays it.
  const canChangeDesign = useIsFeatureEnabled(['shoppingCartGiftCardVariantSelector']);

  const design = product.styleRelatedProductsItem;
  // An empty result means there is nothing to say about the recipient, and the text element is
  // left out so that it takes no gap in the footer.
  const recipient = convertGiftCardPersonalisationText(t, product.cardData);

  return (
    <View testID={testID} style={styles.footer}>
      {recipient !== '' && (
        <Text testID={composeTestID(testID, 'title')} style={styles.recipient}>
          {recipient}
        </Text>
      )}
      <Selectors
        card={card}
        testID={composeTestID(testID, 'dropdownsSet')}
        isDisabledQuantity
        isDisabledColorSize={!canChangeDesign || design.disabled}
        valueColorSize={design.attribute_title}
        imageUrl={design.value}
      />
    </View>
  );
}
