/*
 * Draws a single option of an attribute selector, either as a text chip or as a tile that holds a
 * picture, a colour or a loading placeholder. SelectorOptionView picks the branch by item.type,
 * and the tile then asks ProductAttributeSelectorCustomNestedItem for its inside. The two branches
 * treat item.disabled differently: it disables the chip, while a tile only gets an overlay and a
 * diagonal line. Nothing here holds state, so the parent decides through isActive what is
 * selected.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import Svg, { Line } from 'react-native-svg';

import { useAtom, useMolecule, useMoleculeStyles } from '@framework/core/registry';
import { useTheme } from '@framework/ui/theme/useTheme';
import { checkIfMultiColor } from '@framework/ui/utils/colors';

import type { OptionProps } from './types';

function ProductAttributeSelectorTextItem({
  item,
  isActive,
  style,
  ...props
}: OptionProps): ReactNode {
  const Chips = useAtom('Chips');
  const styles = useMoleculeStyles('productAttributeSelectorStylesCreator');

  // The spread comes first, so the fixed props below win over anything that the caller passes
  // under the same name. In wrapperStyle the caller's style comes last and overrides the chip
  // styles.
  return (
    <Chips
      {...props}
      type="action"
      size="M"
      title={item.value}
      numberOfLines={1}
      isSelected={isActive}
      disabled={item.disabled}
      wrapperStyle={[!isActive && styles.chip, item.disabled && styles.chipDisabled, style]}
    />
  );
}

function ProductAttributeSelectorCustomNestedItem({ item, isRounded }: OptionProps): ReactNode {
  const MultiColor = useAtom('MultiColor');
  const RectangleLoader = useAtom('RectangleLoader');
  const ImageContainer = useMolecule('ImageContainer');
  const styles = useMoleculeStyles('productAttributeSelectorStylesCreator');
  // Rounding stands last, so it overrides whatever the swatch style sets for the same keys.
  const swatchStyle = [styles.swatch, isRounded && styles.round];

  switch (item.type) {
    case 'loading':
      return <RectangleLoader width={40} height={60} style={styles.imageFrame} />;
    // Rounding wins over isSquare: an item with both flags is drawn round, and isSquare counts
    // only for a tile that is not rounded.
    case 'image':
      return (
        <ImageContainer
          source={{ uri: item.value }}
          style={isRounded ? styles.round : item.isSquare ? styles.square : styles.image}
          imageContainerStyles={isRounded ? styles.round : styles.imageFrame}
        />
      );
    case 'color': {
      // Reanimated takes a `.value` inside a style for a shared value, and warns.
      const color = item.value;
      // A plain backgroundColor can show just one colour, so a multi-colour value goes to its own
      // atom.
      return checkIfMultiColor(color) ? (
        <MultiColor size="L" color={color} additionalStyles={swatchStyle} />
      ) : (
        <View style={[swatchStyle, { backgroundColor: color }]} />
      );
    }
    // A type without a case leaves the tile empty but keeps its frame and its press handling.
    default:
      return null;
  }
}

/** A sold-out colour stays pressable: the shopper may still want to look at it. */
function ProductAttributeSelectorCustomItem(props: OptionProps): ReactNode {
  const { item, isActive, isRounded } = props;
  const styles = useMoleculeStyles('productAttributeSelectorStylesCreator');
  const { frameSelected, notInStockCrossedOutLine } = useTheme().colors.controls.productAttribute;
  // Only an active tile that is neither a picture nor a colour gets the filled style on top of the
  // active one.
  const isSwatch = item.type === 'image' || item.type === 'color';

  return (
    <Pressable
      testID={props.testID}
      role="button"
      aria-label={item.attribute_name}
      aria-selected={isActive}
      disabled={item.type === 'loading' || !props.onPress}
      onPress={props.onPress}
      onLayout={props.onLayout}
      style={[
        styles.tile,
        isActive && [styles.tileActive, !isSwatch && styles.tileFilled],
        isRounded && styles.tileRounded,
        props.style,
      ]}
    >
      <ProductAttributeSelectorCustomNestedItem {...props} />
      {item.disabled && (
        <View style={StyleSheet.absoluteFill}>
          <View style={[styles.overlay, isRounded && styles.overlayRounded]} />
          <Svg width="100%" height="100%" style={StyleSheet.absoluteFill}>
            <Line
              x1="0"
              y1="100%"
              x2="100%"
              y2="0"
              strokeWidth={2}
              stroke={isActive ? frameSelected : notInStockCrossedOutLine}
            />
          </Svg>
        </View>
      )}
    </Pressable>
  );
}

export function SelectorOptionView({ isRounded, ...props }: OptionProps): ReactNode {
  // Only the tile receives isRounded. It is taken out of the props first, because the text item
  // would spread it into Chips.
  return props.item.type === 'text' ? (
    <ProductAttributeSelectorTextItem {...props} />
  ) : (
    <ProductAttributeSelectorCustomItem {...props} isRounded={isRounded} />
  );
}
