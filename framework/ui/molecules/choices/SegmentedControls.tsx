/*
 * Draws a row of joined segments with the one at `selectedIndex` active. It keeps no selection of
 * its own: a press reports an index, and the look changes once the owner passes that index back.
 */
import type { ReactNode } from 'react';
import { TouchableOpacity, View, type StyleProp, type ViewStyle } from 'react-native';

import { useMoleculeStyles } from '@framework/core/registry';

import { Text } from '../../atoms/Text';
import { composeTestID } from '../../utils/composeTestID';

export interface SegmentedControlsProps {
  /**
   * The titles double as React keys, so they must differ from each other.
   */
  items: readonly string[];
  /**
   * An index outside `items`, such as -1, leaves every segment inactive.
   */
  selectedIndex: number;
  showCornerRadius?: boolean;
  onSelectSegment?: (index: number) => void;
  containerStyles?: StyleProp<ViewStyle>;
  testID?: string;
}

export function SegmentedControls({
  items,
  selectedIndex,
  showCornerRadius,
  onSelectSegment,
  containerStyles,
  testID,
}: SegmentedControlsProps): ReactNode {
  const styles = useMoleculeStyles('segmentedControlsStylesCreator');

  function renderSegment(title: string, index: number) {
    const isSelected = index === selectedIndex;
    const isLast = index === items.length - 1;
    // With three items and index 1 selected, segment 1 adds an end border in the active colour and
    // segment 2 drops its start border, which leaves one active line between them. The test `index
    // > 0` keeps the first segment's start border when `selectedIndex` is -1.
    return (
      <TouchableOpacity
        key={title}
        testID={composeTestID(testID, 'tab')}
        accessibilityRole="tab"
        aria-selected={isSelected}
        activeOpacity={0.75}
        onPress={() => onSelectSegment?.(index)}
        style={[
          styles.segment,
          isSelected && styles.activeSegment,
          (isSelected || isLast) && styles.endBorder,
          index > 0 && index === selectedIndex + 1 && styles.noStartBorder,
          showCornerRadius && [index === 0 && styles.startCorners, isLast && styles.endCorners],
        ]}
      >
        <Text
          testID={composeTestID(testID, 'title')}
          style={[styles.title, isSelected && styles.activeTitle]}
        >
          {title}
        </Text>
      </TouchableOpacity>
    );
  }

  return (
    <View testID={testID} role="tablist" style={[styles.container, containerStyles]}>
      {items.map(renderSegment)}
    </View>
  );
}
