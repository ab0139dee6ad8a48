/*
 * Draws a copy of a product card at the given position, with one hint about swiping pictures and
 * another about swiping colours. The copy is the caller's own card element with a few props
 * replaced, so it looks the same while its main presses close the tutorial. Both hints are placed
 * from the same position and card width.
 */
import { cloneElement, type ReactElement, type ReactNode } from 'react';
import { View, type LayoutRectangle } from 'react-native';

import { TEXT_SCALE } from '@framework/core/constants/layout';
import { useOrganismStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import { Text } from '@framework/ui/atoms/Text';

import type { ProductCardPLPProps } from '../../model/card';
import { getTopValue, type TutorialLayer } from '../../model/tutorial';
import { POINTER_LENGTH } from './ProductCardPLPTutorial.styles';

/** What a bubble grows by with large texts: the first one starts higher, clear of the second. */
const BUBBLE_GROWTH = 100 * (TEXT_SCALE - 1);

/**
 * The child must be a product card element, since card props are written onto it. swatchLayout is
 * optional because a card without swatches reports no layout.
 */
interface ProductCardPLPTutorialProps extends TutorialLayer {
  children: ReactElement<ProductCardPLPProps>;
  itemIndex: number;
  swatchLayout?: LayoutRectangle;
  colorSwatchesPosition: 'top' | 'bottom';
}

interface HintProps {
  title: string;
  top: number;
  itemIndex: number;
  cardWidth: number;
}

/** A bubble over the other column, pointing into the card. */
function ProductCardPLPTutorialInfo({ title, top, itemIndex, cardWidth }: HintProps): ReactNode {
  const styles = useOrganismStyles('productCardPLPTutorialStylesCreator');
  // Indexes 0, 2 and 4 lie in the first column. There the row is reversed, so that the dot comes
  // first and the bubble reaches over the second column.
  const isFirstColumn = itemIndex % 2 === 0;
  // For a card 160 wide the first column's hint starts at 80 + 46 = 126, before the margin of its
  // style.
  const start = isFirstColumn ? cardWidth / 2 + POINTER_LENGTH : 0;

  return (
    <View style={[styles.hint, isFirstColumn && styles.reversed, { top, start }]}>
      <View style={styles.bubble}>
        <Text style={styles.title}>{title}</Text>
      </View>
      <View style={styles.line} />
      <View style={styles.dot} />
    </View>
  );
}

export function ProductCardPLPTutorial({
  position,
  itemIndex,
  ...props
}: ProductCardPLPTutorialProps): ReactNode {
  const styles = useOrganismStyles('productCardPLPTutorialStylesCreator');
  const { t } = useLocale();
  const { top, start, width } = position;
  const place = { itemIndex, cardWidth: width };

  // cloneElement replaces just the four props given and keeps the rest. Clearing onSwatchLayout
  // stops the copy from reporting a layout over that of the real card. The first hint sits at half
  // the card's width below its top: with top 100, width 160 and a text scale of 1.2 that is 100 +
  // 80 - 20 = 160.
  return (
    <>
      <View style={[styles.frame, { top, start }]}>
        {cloneElement(props.children, {
          testID: 'tutorialCard',
          onPress: props.hideTutorial,
          // Nothing may open behind the tutorial.
          onPromotionPress: props.hideTutorial,
          onSwatchLayout: undefined,
        })}
      </View>
      <ProductCardPLPTutorialInfo
        {...place}
        title={t('tutorials.productCard.swipeImages')}
        top={top + width / 2 - BUBBLE_GROWTH}
      />
      <ProductCardPLPTutorialInfo
        {...place}
        title={t('tutorials.productCard.swipeColours')}
        top={getTopValue(props.swatchLayout, position, props.colorSwatchesPosition)}
      />
    </>
  );
}
