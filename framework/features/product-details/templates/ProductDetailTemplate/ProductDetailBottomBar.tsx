/*
 * Draws the bar at the foot of a product page: the main button, a strip with name and price, and a
 * field for choosing a size or a quantity. `useSelectorField` decides which field fits the
 * product's state, or that none is needed. Favourites mode leaves the field out and restyles the
 * button.
 */
import type { ReactNode } from 'react';
import Animated from 'react-native-reanimated';

import { IS_NARROW_SCREEN } from '@framework/core/constants/layout';
import { useMolecule, useTemplateStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import type { DropdownProps } from '@framework/ui/atoms/inputs/Dropdown';
import { Text } from '@framework/ui/atoms/Text';

import { isSizeless } from '../../model/sizeChoice';
import type { ProductDetailTemplateProps } from './types';

/**
 * On a narrow screen the size field always takes these smaller measures. The quantity field does
 * so only when sold out, as it then holds a text instead of a short number.
 */
const NARROW_FIELD = { iconSize: 16, valueStyle: { fontSize: 12 } };

/**
 * The quantity field takes precedence over the size field. `undefined` means that the bar has no
 * second item.
 */
function useSelectorField(props: ProductDetailTemplateProps): DropdownProps | undefined {
  const { loading, isCurrentVariantOutOfStock: isSoldOut, allVariantsOutOfStock } = props;
  const { t } = useLocale();
  const styles = useTemplateStyles('productDetailStylesCreator');
  const outOfStock = t('products.outOfStock');

  if (props.isQuantitySelectorEnabled) {
    const { selectedQuantity, bottomMenuProps } = props.quantitySelectorData;
    return {
      testID: 'quantitySelector',
      ...(IS_NARROW_SCREEN && isSoldOut && NARROW_FIELD),
      value: isSoldOut ? outOfStock : String(selectedQuantity),
      renderLeftLabel: !isSoldOut && (
        <Text style={styles.quantitySelectorText}>{t('products.qty')}</Text>
      ),
      disabled: loading || isSoldOut,
      onPress: bottomMenuProps.open,
    };
  }
  // A product without sizes leaves nothing to choose, so it gets no field while it can be bought.
  // Once it is sold out the field comes back, because it carries the out-of-stock text.
  if (isSizeless(props.data) && !isSoldOut && !allVariantsOutOfStock) return undefined;
  // If only the current size is sold out, the field stays enabled with that note beside the size,
  // so another can be picked. It is disabled while loading or when every variant is sold out, and
  // the out-of-stock placeholder waits until loading has ended.
  return {
    testID: 'sizeSelector',
    ...(IS_NARROW_SCREEN && NARROW_FIELD),
    value: props.currentActiveSize?.attribute_name,
    subValue: isSoldOut ? outOfStock : '',
    placeholder: allVariantsOutOfStock && !loading ? outOfStock : t('products.selectSize'),
    disabled: loading || allVariantsOutOfStock,
    onPress: props.bottomMenu.open,
  };
}

export function ProductDetailBottomBar(props: ProductDetailTemplateProps): ReactNode {
  const { name, price } = props.data;
  const BottomBar = useMolecule('BottomBar');
  const Price = useMolecule('Price');
  const styles = useTemplateStyles('productDetailStylesCreator');
  // Called before the branch below, since React needs the same hooks on each render. Favourites
  // mode ignores the result.
  const selector = useSelectorField(props);

  const renderStrip = () => (
    // The strip only repeats the card, so a screen reader skips it.
    <Animated.View
      aria-hidden
      testID="stickyRow"
      style={[styles.stickyContainer, props.bottomBarAdditonalTopContentStyles]}
    >
      <Text numberOfLines={1} style={styles.stickyNameText}>
        {name}
      </Text>
      <Price
        rowDirection
        price={price.amount}
        finalPrice={price.finalAmount}
        currency={price.currency}
      />
    </Animated.View>
  );

  return props.isFavouritesMode ? (
    <BottomBar
      testID="bottomBar"
      renderAdditionalTopContent={renderStrip}
      primaryButtonProps={{
        ...props.primaryButtonProps,
        containerStyle: styles.buttonFavourite,
        textStyle: styles.buttonFavouriteText,
      }}
      footNote={props.pdpPreviewPreAccessModeText}
    />
  ) : (
    <BottomBar
      testID="bottomBar"
      renderAdditionalTopContent={renderStrip}
      primaryButtonProps={props.primaryButtonProps}
      secondaryItemVariant={selector && { type: 'selector', props: selector }}
    />
  );
}
