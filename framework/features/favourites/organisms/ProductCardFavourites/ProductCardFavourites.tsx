/*
 * Assembles the card of one favourite from its image, details and action buttons, inside a row
 * that can be swiped to remove it. The card works out the current size and the sold-out state once
 * and passes them to the parts, so that these agree. Presses in the parts come back here and are
 * turned into calls of the owner's optional callbacks, with the codes those need.
 */
import type { ReactNode } from 'react';
import { Pressable, View } from 'react-native';

import { CARD_AREA } from '@framework/core/constants/layout';
import { useAtom, useOrganismStyles } from '@framework/core/registry';
import { isSimpleProductType } from '@framework/features/catalogue/model/record';
import { isSizeless } from '@framework/features/product-details/model/sizeChoice';
import { useLocale } from '@framework/services/hooks';
import { Text } from '@framework/ui/atoms/Text';
import { composeTestID } from '@framework/ui/utils/composeTestID';
import { memoGeneric } from '@framework/ui/utils/memoGeneric';

import { findSizeItem, isProductSoldOut } from '../../model/products';
import { FavoriteCardActionButtons } from './FavoriteCardActionButtons';
import { ProductCardFavouriteDetails } from './ProductCardFavouriteDetails';
import { ProductCardFavouritesImage } from './ProductCardFavouritesImage';
import type { CardProduct, ProductCardFavouritesProps } from './types';

function FavouriteCard<Product extends CardProduct>({
  product,
  withActions = true,
  isSquareImage = false,
  isOutofStockShowonDropdown = false,
  ...props
}: ProductCardFavouritesProps<Product>): ReactNode {
  const { t } = useLocale();
  const ButtonSwipe = useAtom('ButtonSwipe');
  const styles = useOrganismStyles('productCardFavouritesStylesCreator');

  const { currentProductCode: productCode, styleCode, productType } = product;
  const testID = composeTestID(props.testID, productCode);
  // A sizeless product takes its first size item, if it has one, without waiting for a choice.
  // Others have a current size only when the chosen variant code is found among their sizes.
  const currentSize = isSizeless(product)
    ? product.sizeItems[0]
    : findSizeItem(product, product.currentProductVariantCode ?? null);
  const isSoldOut = isProductSoldOut(product);
  const part = { product, currentSize, isSoldOut, testID };

  // Shared by the swipe action and the remove button in the details, so both report the same
  // entry.
  const remove = () => props.onDeletePress?.({ productCode, styleCode }, product);
  const chooseSize = () => props.onSizeSelectorPress?.(product);
  // A simple product is its own variant, so its product code goes out twice. For others the
  // variant comes from the current size: product "A" in size "A-34B" gives ("A", "A-34B"). When no
  // size is known, the press opens the size selector instead.
  const moveToBag = () => {
    const variantCode = isSimpleProductType(productType)
      ? productCode
      : currentSize?.productVariantCode;
    if (variantCode) props.onMoveToBagPress?.(productCode, variantCode, productType);
    else chooseSize();
  };

  // The hint to try another size shows when the current size is disabled but the product is not
  // sold out, and gives way to the dropdown's own wording when that flag is set.
  // `moveToBagLoading` is shared by the whole list, so the code comparison limits the spinner to
  // the card that was pressed.
  return (
    <View testID={testID}>
      <ButtonSwipe
        testID={composeTestID(testID, 'buttonSwipe')}
        iconName="Trash"
        title={t('button.remove')}
        disabled={!withActions}
        onPress={remove}
      >
        <Pressable {...CARD_AREA} style={styles.container} onPress={() => props.onPress?.(product)}>
          <ProductCardFavouritesImage {...part} isSquareImage={isSquareImage} />
          <View style={styles.content}>
            <ProductCardFavouriteDetails
              {...part}
              withActions={withActions}
              onRemovePress={remove}
              onPromotionPress={props.onPromotionPress}
            />
            {currentSize?.disabled && !isSoldOut && !isOutofStockShowonDropdown && (
              <Text
                testID={composeTestID(testID, 'tryDifferentSize')}
                style={styles.tryDifferentSize}
              >
                {t('favourites.tryDifferentSize')}
              </Text>
            )}
            {withActions && (
              <FavoriteCardActionButtons
                {...part}
                isOutofStockShowonDropdown={isOutofStockShowonDropdown}
                loading={props.moveToBagLoading && props.selectedProductCode === productCode}
                onSizePress={chooseSize}
                onMoveToBagPress={moveToBag}
              />
            )}
          </View>
        </Pressable>
      </ButtonSwipe>
    </View>
  );
}

/**
 * The generic card stays private to this module; the wrapped one is what the feature registers.
 */
export const ProductCardFavourites = memoGeneric(FavouriteCard);
