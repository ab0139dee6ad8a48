/*
 * Renders a header bar button that can hold a text, an icon and a badge, each drawn only when its
 * prop is truthy. The accessible name is accessibilityLabel, else the text, else the icon's label.
 * The layout direction and two props decide together whether the icon is mirrored.
 */
import { memo, type ReactNode } from 'react';
import { TouchableOpacity } from 'react-native';

import { HIT_SLOP_20 } from '@framework/core/constants/layout';
import { useAtom, useAtomStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';

import { useIconLabel } from '../../hooks/useIconLabel';
import type { IconName } from '../../theme/iconNames';
import { composeTestID } from '../../utils/composeTestID';
import { Text } from '../Text';

export interface HeaderButtonProps {
  onPress?: () => void;
  name?: IconName;
  text?: string;
  color?: string;
  iconSize?: number;
  /**
   * Has no effect when shouldApplyTransform is set.
   */
  shouldIconBeTransformedForRTL?: boolean;
  /** The header is mirrored against the running layout, so the icon turns the other way. */
  shouldApplyTransform?: boolean;
  /**
   * Zero draws no badge, just like undefined.
   */
  badge?: number;
  badgeWithCounter?: boolean;
  accessibilityLabel?: string;
  testID?: string;
}

/**
 * Mirrors the icon left to right. Being a constant, it stays the same object between renders.
 */
const turned = { transform: [{ scaleX: -1 }] };

export const HeaderButton = memo(function HeaderButton({
  onPress,
  name,
  text,
  color,
  iconSize,
  shouldIconBeTransformedForRTL = true,
  shouldApplyTransform = false,
  badge,
  badgeWithCounter,
  accessibilityLabel,
  testID,
}: HeaderButtonProps): ReactNode {
  const Icon = useAtom('Icon');
  const BadgeIndicator = useAtom('BadgeIndicator');
  const styles = useAtomStyles('headerButtonStylesCreator');
  const { isRTL } = useLocale();
  const iconLabel = useIconLabel(name);
  // With shouldApplyTransform the icon is mirrored in a left-to-right layout and left alone in a
  // right-to-left one. Without it, mirroring happens only in right-to-left, and only if
  // shouldIconBeTransformedForRTL allows it.
  const isTurned = shouldApplyTransform ? !isRTL : isRTL && shouldIconBeTransformedForRTL;

  return (
    <TouchableOpacity
      testID={testID}
      accessibilityRole="button"
      aria-label={accessibilityLabel ?? (text || iconLabel)}
      hitSlop={HIT_SLOP_20}
      onPress={onPress}
      style={styles.container}
    >
      {text ? <Text style={styles.text}>{text}</Text> : null}
      {name ? (
        <Icon
          testID={composeTestID(testID, 'icon')}
          name={name}
          size={iconSize}
          color={color}
          style={isTurned && turned}
        />
      ) : null}
      {badge ? (
        <BadgeIndicator
          count={badge}
          withCounter={badgeWithCounter}
          containerStyle={styles.emptyBadgeStyle}
        />
      ) : null}
    </TouchableOpacity>
  );
});
