/*
 * Shows the colours of a product as a scrolling row of swatches, with a chevron over its end when
 * they do not all fit. The exported component decides whether there is a row at all, and the row
 * passes its layout, content size and scroll events to `useScrollActions`, which answers with the
 * chevron's state and the paging. The selected swatch is not kept here: it follows
 * `product.currentProductCode`, so a press moves the mark only once the parent passes a changed
 * product.
 */
import { memo, type ReactNode } from 'react';
import { Pressable, View, type StyleProp, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';

import { useAtom, useMoleculeStyles } from '@framework/core/registry';
import type { PlpProduct, PlpProductSwatch } from '@framework/features/catalogue/model/types';
import { ScrollView } from '@framework/platform/scroll/ScrollView';
import { useLocale } from '@framework/services/hooks';
import { BelowTheFold } from '@framework/ui/atoms/BelowTheFold';
import { useTheme } from '@framework/ui/theme/useTheme';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import { ColorVariationsItem } from './ColorVariationsItem';
import { useScrollActions } from './useScrollActions';

interface ColorVariationsProps {
  swatches: readonly PlpProductSwatch[];
  product: PlpProduct;
  /**
   * The card's position, handed back with a pressed swatch. Without it `onSwatchPress` is not
   * called.
   */
  productItemIndex?: number;
  size?: 'S' | 'M';
  onSwatchPress?: (productIndex: number, swatch: PlpProductSwatch) => void;
  sendSwatchesChevronClickEvent?: (product: PlpProduct) => void;
  sendSwatchesColorsSwipeEvent?: (product: PlpProduct) => void;
  colorVariantWrapperStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

/**
 * Icon sizes by the row's size; each value of `size` needs an entry.
 */
const CHEVRON_SIZES = { S: 16, M: 20 };

function SwatchRow(props: ColorVariationsProps): ReactNode {
  const { swatches, product, productItemIndex, size = 'M', testID } = props;
  const Icon = useAtom('Icon');
  const styles = useMoleculeStyles('colorVariationsStylesCreator');
  const { spacing } = useTheme();
  const { t, isRTL } = useLocale();
  // The ref is taken out because it goes on the scroll view, while the rest of the result is read
  // as `row`.
  const { scrollViewRef, ...row } = useScrollActions(isRTL);

  // Compared with `undefined` and not tested for truth, because 0 is a valid index.
  const handlePress = (swatch: PlpProductSwatch) => {
    if (productItemIndex !== undefined) props.onSwatchPress?.(productItemIndex, swatch);
  };
  // The scroll that follows is started by code and not by a drag, so it does not also send the
  // swipe event from `onScrollEndDrag`.
  const onChevronPress = () => {
    props.sendSwatchesChevronClickEvent?.(product);
    row.nextSwatchesHandler();
  };

  // The height comes from the size style and not from the swatches, so the card's layout does not
  // move when they appear later. The wrapper style stands last and can override it. A swatch
  // without a product code falls back to its index as key. The chevron lies over the row at its
  // end side, and its icon is mirrored by name for right-to-left text.
  return (
    <View
      testID={testID}
      style={[styles.row, styles[`row${size}`], props.colorVariantWrapperStyle]}
    >
      {/* The pictures and prices show first. */}
      <BelowTheFold>
        <ScrollView
          ref={scrollViewRef}
          testID={composeTestID(testID, 'scroll')}
          horizontal
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={[styles.items, styles[`items${size}`]]}
          scrollEventThrottle={500}
          onScroll={row.onScrollHandler}
          // The throttle can swallow a short scroll's last event.
          onMomentumScrollEnd={row.onScrollHandler}
          onScrollEndDrag={() => props.sendSwatchesColorsSwipeEvent?.(product)}
          onLayout={row.onLayoutHandler}
          onContentSizeChange={row.onContentSizeChange}
        >
          {swatches.map((swatch, index) => (
            <ColorVariationsItem
              key={swatch.productCode ?? index}
              testID={composeTestID(testID, 'item')}
              item={swatch}
              index={index}
              size={size}
              isSelected={swatch.productCode === product.currentProductCode}
              handlePress={handlePress}
            />
          ))}
        </ScrollView>
      </BelowTheFold>
      {row.hasChevron && (
        <Animated.View style={[styles.chevronArea, row.chevronStyle]}>
          <Pressable
            role="button"
            aria-label={t('accessibility.moreColours')}
            hitSlop={spacing.x1}
            style={styles.chevron}
            onPress={onChevronPress}
          >
            <Icon
              testID={composeTestID(testID, 'icon')}
              name={isRTL ? 'Chevron Left' : 'Chevron Right'}
              size={CHEVRON_SIZES[size]}
            />
          </Pressable>
        </Animated.View>
      )}
    </View>
  );
}

/**
 * A single colour offers no choice, so fewer than two swatches give `false`, which React draws as
 * nothing. `memo` compares the props shallowly, so a parent that passes new callbacks on each
 * render loses its benefit.
 */
export const ColorVariations = memo(function ColorVariations(
  props: ColorVariationsProps,
): ReactNode {
  // The key starts the row afresh when a list recycles the card for another product.
  return props.swatches.length > 1 && <SwatchRow key={props.product.id} {...props} />;
});
