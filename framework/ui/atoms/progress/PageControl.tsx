/*
 * Shows one dot per page and fills the dot of the current one. It holds no state, so the caller
 * must pass a new activeDotIndex when the page changes.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useAtomStyles } from '@framework/core/registry';

import { composeTestID } from '../../utils/composeTestID';

export interface PageControlProps {
  /** One entry per page. */
  items: readonly unknown[];
  /**
   * Counts from 0; when left out, no dot is selected.
   */
  activeDotIndex?: number;
  variant?: 'horizontal' | 'vertical';
  /** Sits closer to the bottom edge. */
  smallIndents?: boolean;
  testID?: string;
}

export function PageControl({
  items,
  activeDotIndex,
  variant = 'horizontal',
  smallIndents,
  testID = 'pageControl',
}: PageControlProps): ReactNode {
  const styles = useAtomStyles('pageControlStylesCreator');
  const isVertical = variant === 'vertical';

  // With no page or just one, the wrapper is rendered without dots. smallIndents acts on the
  // horizontal variant alone, and its style comes last to replace the bottom offset.
  return (
    <View
      testID={testID}
      style={
        isVertical
          ? [styles.column, styles.verticalIndicatorWrapper]
          : [styles.inline, styles.indicatorWrapper, smallIndents && styles.pdpWrapperPosition]
      }
    >
      {items.length > 1 &&
        items.map((_, index) => (
          <View
            key={index}
            testID={composeTestID(testID, `selected=${index === activeDotIndex}`)}
            style={[
              styles.indicator,
              isVertical && styles.verticalIndicator,
              index === activeDotIndex && styles.indicatorSelected,
            ]}
          />
        ))}
    </View>
  );
}
