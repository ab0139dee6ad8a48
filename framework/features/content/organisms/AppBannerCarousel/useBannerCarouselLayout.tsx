/*
 * Computes the card width and the list's scroll settings from the window width, the slide count
 * and the carousel's styles. The result is memoized, so the list receives the same objects until
 * one of these changes.
 */
import { useMemo, type ReactNode } from 'react';
import { useWindowDimensions, View } from 'react-native';

import { useOrganismStyles } from '@framework/core/registry';

// The design shows a card of 292 on a screen of 375.
const DESIGN = { card: 292, screen: 375 };

function Separator(): ReactNode {
  return <View style={useOrganismStyles('appBannerStylesCreator').separator} />;
}

export function useBannerCarouselLayout(activeSlidesCount: number) {
  const styles = useOrganismStyles('appBannerStylesCreator');
  const { width } = useWindowDimensions();

  return useMemo(() => {
    const inset = 2 * styles.container.paddingVertical;
    const available = width - inset;
    // The card keeps its share of the design's width, rounded to two decimals. With an inset of 40
    // on a screen of 375, the share is 292 / 335, or 0.87, and the card is 335 * 0.87 = 291.45
    // wide.
    const cardWidth = available * Number((DESIGN.card / (DESIGN.screen - inset)).toFixed(2));
    const step = cardWidth + styles.separator.width;
    const listProps = {
      snapToOffsets: Array.from({ length: activeSlidesCount }, (_, card) =>
        Math.round((card + 1) * step - (available - cardWidth)),
      ),
      decelerationRate: 'fast',
      disableIntervalMomentum: true,
      contentContainerStyle: styles.list,
      ItemSeparatorComponent: Separator,
    } as const;
    return { cardWidth, listProps };
  }, [activeSlidesCount, styles, width]);
}
