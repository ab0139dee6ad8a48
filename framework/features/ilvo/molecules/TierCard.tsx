/*
 * Draws a card for one tier, with an icon, a title, a subtitle and a line of point information
 * below a divider. isActive selects one of two sets of looks for the border and the icon. Callers
 * can adjust both sets, and what they leave out falls back to the theme.
 */
import { memo, type ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { useAtom, useMoleculeStyles } from '@framework/core/registry';
import { Text } from '@framework/ui/atoms/Text';
import type { IconName } from '@framework/ui/theme/iconNames';
import { useTheme } from '@framework/ui/theme/useTheme';
import { composeTestID } from '@framework/ui/utils/composeTestID';

export interface TierCardProps {
  cardTitle?: string;
  cardSubtitle?: string;
  pointInformation?: string;
  isActive?: boolean;
  iconName?: IconName;
  iconSize?: number;
  /**
   * Used while isActive is true; when absent, the icon takes the theme's active border colour.
   */
  iconActiveColor?: string;
  iconInactiveColor?: string;
  /**
   * Comes after the built-in active style, so its values win where the two overlap.
   */
  cardActiveContainerStyle?: StyleProp<ViewStyle>;
  cardInactiveContainerStyle?: StyleProp<ViewStyle>;
  /**
   * Replaces the default divider style and is not merged with it, so a caller who passes one must
   * set the top border too if it is wanted.
   */
  dividerStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

export const TierCard = memo(function TierCard({
  testID,
  isActive,
  ...props
}: TierCardProps): ReactNode {
  const Icon = useAtom('Icon');
  const styles = useMoleculeStyles('tierCardStylesCreator');
  const { tierCard } = useTheme().colors.elements;

  // An absent isActive counts as inactive. There is no built-in inactive style: such a card has
  // the plain container look plus whatever the caller adds.
  return (
    <View
      testID={testID}
      style={[
        styles.container,
        isActive
          ? [styles.active, props.cardActiveContainerStyle]
          : props.cardInactiveContainerStyle,
      ]}
    >
      <Icon
        testID={composeTestID(testID, 'cardIcon')}
        name={props.iconName}
        size={props.iconSize}
        color={
          isActive
            ? (props.iconActiveColor ?? tierCard?.backgroundActiveLines)
            : (props.iconInactiveColor ?? tierCard?.inactiveIcon)
        }
      />
      <Text testID={composeTestID(testID, 'cardTitle')} style={styles.title}>
        {props.cardTitle}
      </Text>
      <Text testID={composeTestID(testID, 'cardSubtitle')} style={styles.text}>
        {props.cardSubtitle}
      </Text>
      <View style={[styles.points, props.dividerStyle ?? styles.divider]}>
        <Text testID={composeTestID(testID, 'pointInformation')} style={styles.text}>
          {props.pointInformation}
        </Text>
      </View>
    </View>
  );
});
