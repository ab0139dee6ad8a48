/*
 * Draws a small badge over its parent, either with a number or as a plain dot. The caller decides
 * whether it shows at all.
 */
import { memo, type ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { useAtomStyles } from '@framework/core/registry';

import { composeTestID } from '../utils/composeTestID';
import { Text } from './Text';

export interface BadgeIndicatorProps {
  /**
   * Passed on as it is: 0 is not hidden and 120 is not shortened here.
   */
  count?: number;
  /** False draws a plain dot. */
  withCounter?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

export const BadgeIndicator = memo(function BadgeIndicator({
  count,
  withCounter = true,
  containerStyle,
  testID = 'badgeIndicator',
}: BadgeIndicatorProps): ReactNode {
  // Must stay above the early return, as hooks have to run in the same order on each render.
  const styles = useAtomStyles('badgeIndicatorStylesCreator');
  if (!withCounter)
    return <View testID={testID} style={[styles.emptyBadgeContainer, containerStyle]} />;

  return (
    <View testID={testID} style={[styles.container, containerStyle]}>
      <Text testID={composeTestID(testID, 'badgeCount')} style={styles.badge}>
        {count}
      </Text>
    </View>
  );
});
