/*
 * Lays out the inside of the product preview: a scrolling list of pictures, prices, colours and
 * sizes over a fixed bar with the purchase buttons, or a slider for the zoomed picture. Selectors
 * report positions, which are translated here into product and variant codes before the caller
 * hears of them. The caller's new codes then come back as props and decide which items are active
 * and whether the product can be added. The zoom index is likewise owned by the parent.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useMolecule, useOrganism, useOrganismStyles } from '@framework/core/registry';
import { isSimpleProductType } from '@framework/features/catalogue/model/record';
import { findSizeIndex } from '@framework/features/catalogue/model/sizes';
import type { ProductDetailsModel } from '@framework/features/catalogue/model/types';
import { ScrollView } from '@framework/platform/scroll/ScrollView';
import { useLocale } from '@framework/services/hooks';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import type { ProductPreviewLogic } from '../../hooks/useProductPreviewLogic';

export interface PreviewChoices extends Pick<
  ProductPreviewLogic,
  | 'currentProductCode'
  | 'currentProductVariantCode'
  | 'onStyleChange'
  | 'onVariantChange'
  | 'onAddToCartPress'
  | 'isLockedForPurchase'
  | 'earlyAccessText'
  | 'isAddingToCartInProgress'
  | 'onMoreDetailsPress'
  | 'onPromotionPress'
  | 'onSizeGuidePress'
  | 'errorSnackBarProps'
> {
  isVariantItemsRounded?: boolean;
  /**
   * Off by default here, although `ProductDetailAttributes` shows the name by default. The
   * fallback has to be an explicit false, because passing undefined on would bring that other
   * default into force.
   */
  showProductName?: boolean;
  testID?: string;
}

interface Props extends PreviewChoices {
  product: ProductDetailsModel;
  /** The picture that fills the sheet, if one does. */
  zoomedIndex: number | null;
  /**
   * Called by a press on a carousel picture and again by the slider when its active picture
   * changes, so both share one index. It can't close the zoom, since it takes only a number; the
   * parent does that by setting null.
   */
  onZoom: (index: number) => void;
}

/**
 * The carousel and the size selector have the product code in their keys. Choosing another colour
 * therefore mounts both afresh, and no picture position or half-made size choice carries over from
 * the previous product. The colour selector has no such key and stays mounted.
 */
function Choices({ product, currentProductCode, testID, ...props }: Props): ReactNode {
  const ImageCarousel = useMolecule('ImageCarousel');
  const ProductAttributeSelector = useMolecule('ProductAttributeSelector');
  const ProductDetailAttributes = useOrganism('ProductDetailAttributes');
  const ProductSizeSelector = useOrganism('ProductSizeSelector');
  const styles = useOrganismStyles('productPreviewSheetStylesCreator');
  const { price, sizeItems, styleRelatedProductsItems: colours } = product;
  // A code that is not in the list gives -1, which is passed to the selector as null, meaning that
  // no colour is active.
  const colourIndex = colours.findIndex(({ productCode }) => productCode === currentProductCode);

  function onColourPress(index: number) {
    // A position outside the list or an item without a code gives nothing to report, and the
    // caller is not called.
    const code = colours[index]?.productCode;
    if (code) props.onStyleChange(code);
  }
  function onSizeChange(index?: number) {
    // Comparing with undefined, rather than testing for truth, keeps index 0 valid, so the first
    // size can be chosen. With no index, or no code at that index, the caller's variant stays as
    // it was.
    const code = index !== undefined && sizeItems[index]?.productVariantCode;
    if (code) props.onVariantChange(code);
  }

  return (
    <ScrollView contentContainerStyle={styles.choices} showsVerticalScrollIndicator={false}>
      <ImageCarousel
        key={`pictures-${currentProductCode}`}
        testID={composeTestID(testID, 'images')}
        size="M"
        items={product.mediaItems}
        style={styles.pictures}
        onItemPress={props.onZoom}
      />
      <ProductDetailAttributes
        testID={composeTestID(testID, 'attributes')}
        productName={product.name}
        showProductName={props.showProductName ?? false}
        collectionLabels={product.collectionLabels}
        price={price.amount}
        finalPrice={price.finalAmount}
        currency={price.currency}
        percentOff={price.percentOff}
        promotions={product.promotions}
        onPromotionPress={props.onPromotionPress}
      />
      <ProductAttributeSelector
        testID={composeTestID(testID, 'colours')}
        items={colours}
        activeItemIndex={colourIndex < 0 ? null : colourIndex}
        isItemsRounded={props.isVariantItemsRounded}
        onItemPress={onColourPress}
      />
      <ProductSizeSelector
        key={`sizes-${currentProductCode}`}
        testID={composeTestID(testID, 'sizes')}
        optionSet={sizeItems}
        sizeItemIndex={findSizeIndex(sizeItems, props.currentProductVariantCode)}
        isSizeGuideVisible={!isSimpleProductType(product.productType)}
        onSizeGuidePress={props.onSizeGuidePress}
        onChange={onSizeChange}
      />
    </ScrollView>
  );
}

/**
 * While a picture is zoomed, the choices are hidden by style and the slider is added next to them.
 * Leaving the zoom therefore shows the same mounted choices again, and only the slider is thrown
 * away.
 */
export function ProductPreviewSheetContent(props: Props): ReactNode {
  const { product, zoomedIndex, testID } = props;
  const { t } = useLocale();
  // Only the slider's wrapper needs this inset, because the bottom bar is given `safeAreaBottom`
  // instead.
  const { bottom } = useSafeAreaInsets();
  const BottomBar = useMolecule('BottomBar');
  const Slider = useMolecule('Slider');
  const Snackbar = useMolecule('Snackbar');
  // React Native views do not shrink by default. `shrinking` on both nested views lets the
  // scrolling part give way when the sheet reaches its maximum height, so that the bar below keeps
  // its place.
  const styles = useOrganismStyles('productPreviewSheetStylesCreator');

  // A locked product can't be added at all. A simple one needs no size, while any other needs the
  // current variant among its sizes and not disabled: a chosen size with `disabled` set, or a code
  // that is not in the list, leaves the button off.
  const canBeAdded =
    !props.isLockedForPurchase &&
    (isSimpleProductType(product.productType) ||
      product.sizeItems.some(
        (size) => size.productVariantCode === props.currentProductVariantCode && !size.disabled,
      ));

  return (
    <>
      {/* Stays mounted under the zoomed picture, to keep a half-made choice and the scroll position. */}
      <View style={[styles.shrinking, zoomedIndex !== null && styles.hidden]}>
        <View style={styles.shrinking}>
          <Choices {...props} />
          <Snackbar testID={composeTestID(testID, 'snackbar')} {...props.errorSnackBarProps} />
        </View>
        <BottomBar
          safeAreaBottom
          footNote={props.isLockedForPurchase ? props.earlyAccessText : undefined}
          primaryButtonProps={{
            testID: composeTestID(testID, 'addButton'),
            text: t('productPreview.addToCart'),
            icon: 'Bag',
            disabled: !canBeAdded,
            loading: props.isAddingToCartInProgress,
            onPress: props.onAddToCartPress,
          }}
          secondaryItemVariant={{
            type: 'button',
            props: {
              testID: composeTestID(testID, 'moreDetailsButton'),
              type: 'secondary',
              text: t('productPreview.moreDetails'),
              textStyle: styles.moreDetails,
              onPress: props.onMoreDetailsPress,
            },
          }}
        />
      </View>
      {zoomedIndex !== null && (
        <View style={{ paddingBottom: bottom }}>
          <Slider
            testID={composeTestID(testID, 'zoom')}
            isZoomEnabled
            items={product.mediaItems}
            activeDotIndex={zoomedIndex}
            setActiveDotIndex={props.onZoom}
          />
        </View>
      )}
    </>
  );
}
