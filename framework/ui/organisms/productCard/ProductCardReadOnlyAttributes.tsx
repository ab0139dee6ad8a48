/*
 * Lists the details of a product line below its price. An e-gift card shows its style code and
 * amount, other products show colour and size, and both kinds show the quantity. Two local helpers
 * do the drawing and drop a row whose text is empty, so missing data leaves no bare title behind.
 * The personalisation and card number lines come last, from converters that return an empty string
 * when there is nothing to say.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { PRODUCT_SIZE_NO_SIZE_VALUES } from '@framework/core/constants/catalogue';
import { useAtom, useOrganismStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';

import { Text } from '../../atoms/Text';
import { usePriceString } from '../../hooks/usePriceString';
import { composeTestID } from '../../utils/composeTestID';
import { convertGiftCardNumberText, convertGiftCardPersonalisationText } from './giftCardTexts';
import { isEGiftCardLine, type ReadOnlyProduct } from './ReadOnlyProduct';

interface ProductCardReadOnlyAttributesProps {
  product: ReadOnlyProduct;
  showCalloutMessage?: boolean;
  testID: string;
}

export function ProductCardReadOnlyAttributes({
  product,
  showCalloutMessage,
  testID,
}: ProductCardReadOnlyAttributesProps): ReactNode {
  const ProductCardAttribute = useAtom('ProductCardAttribute');
  const TextHeading = useAtom('TextHeading');
  const styles = useOrganismStyles('productCardReadOnlyStylesCreator');
  const { t } = useLocale();
  // Needed for e-gift cards alone, but a hook has to run on every render in the same order, so it
  // can't move into the branch that uses it.
  const amount = usePriceString({
    price: product.price.finalAmount,
    currency: product.price.currency,
  });
  const isEGiftCard = isEGiftCardLine(product);
  // A missing size becomes an empty string, which `renderAttribute` drops even if the list of
  // no-size values doesn't contain it.
  const size = product.sizeItem?.value ?? '';

  // The check is for an empty text, not for zero: the quantity arrives as a string, so 0 becomes
  // "0", which is truthy and is still shown.
  const renderAttribute = (part: string, titleKey: string, description?: string) =>
    !!description && (
      <ProductCardAttribute
        title={t(titleKey)}
        description={description}
        testID={composeTestID(testID, part)}
      />
    );
  // The text is converted before this function checks the product type, so the converters also run
  // for ordinary products and have to cope with absent `cardData`.
  const renderCardLine = (part: string, text: string) =>
    isEGiftCard &&
    !!text && (
      <Text testID={composeTestID(testID, part)} style={styles.cardPersonalisation}>
        {text}
      </Text>
    );

  return (
    <View style={styles.productAttributes}>
      {isEGiftCard ? (
        <>
          {renderAttribute('cardStyle', 'eGiftCard.cardStyle', product.currentProductCode)}
          {renderAttribute('amount', 'eGiftCard.amount', amount)}
        </>
      ) : (
        <>
          {renderAttribute(
            'color',
            'common.color',
            product.styleRelatedProductsItem?.attribute_name,
          )}
          {!PRODUCT_SIZE_NO_SIZE_VALUES.includes(size) &&
            renderAttribute('size', 'common.size', size)}
        </>
      )}
      {renderAttribute('qty', 'common.qty', String(product.quantity))}
      {showCalloutMessage && (
        <TextHeading
          variant="h4"
          text={t('productCardReadyOnly.callOutMessage')}
          textStyle={styles.callOutLabel}
          testID={composeTestID(testID, 'calloutMessage')}
        />
      )}
      {renderCardLine('title', convertGiftCardPersonalisationText(t, product.cardData))}
      {renderCardLine('cardNumber', convertGiftCardNumberText(t, product.cardData))}
    </View>
  );
}
