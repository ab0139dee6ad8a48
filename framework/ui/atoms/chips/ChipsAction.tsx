/*
 * Renders a pressable chip with a title, an optional leading icon and an optional delete cross
 * that has its own handler. With the cross there are two press targets, so the roles shift: the
 * outer Pressable takes PRESS_AREA instead of the button role, and the title becomes a link if
 * onPress is given. Selection is a prop owned by the parent and changes only the look and
 * aria-selected.
 */
import type { ReactNode } from 'react';
import { Pressable, View } from 'react-native';
import Svg, { Line } from 'react-native-svg';

import { PRESS_AREA } from '@framework/core/constants/layout';
import { useAtom, useAtomStyles } from '@framework/core/registry';

import { useIconLabel } from '../../hooks/useIconLabel';
import type { IconName } from '../../theme/iconNames';
import { useTheme } from '../../theme/useTheme';
import { composeTestID } from '../../utils/composeTestID';
import { Text } from '../Text';
import type { PressableChipProps } from './types';

export interface ChipsActionProps extends PressableChipProps {
  /** Shows the delete cross. */
  onDeleteChips?: () => void;
  /**
   * Turns off the chip and its delete cross alike, and draws a diagonal line across the chip.
   */
  disabled?: boolean;
  /** The size and colour of the delete cross. */
  iconSize?: number;
  /**
   * Falls back to the theme's action icon colour; actionIconColor has no such fallback.
   */
  iconColor?: string;
  /**
   * The icon gets a margin only when there is a title, so a chip with just an icon has no gap
   * after it.
   */
  actionIconName?: IconName;
  actionIconSize?: number;
  actionIconColor?: string;
}

/**
 * The selected text style comes after textStyle, so a colour in textStyle shows only while the
 * chip is not selected. wrapperStyle comes last and holds in both states.
 */
export function ChipsAction({
  title,
  size = 'S',
  onPress,
  onDeleteChips,
  isSelected = false,
  disabled,
  wrapperStyle,
  textStyle,
  numberOfLines,
  iconSize,
  iconColor,
  actionIconName,
  actionIconSize,
  actionIconColor,
  onLayout,
  testID,
}: ChipsActionProps): ReactNode {
  const Icon = useAtom('Icon');
  const styles = useAtomStyles('chipsActionStylesCreator');
  // spacing.x2 is both the cross's hit slop and its size when iconSize is missing or 0.
  const { colors, spacing } = useTheme();
  // The glyph drawn is 'Cross', but its spoken label is the one for 'Trash', so changing the glyph
  // leaves the label as it is.
  const deleteLabel = useIconLabel('Trash');
  // The diagonal line takes its colour from actionable, the same one as the theme's border for the
  // current state.
  const { actionable, icons } = colors.elements.chips;

  return (
    <Pressable
      testID={testID}
      {...(onDeleteChips ? PRESS_AREA : { role: 'button' })}
      aria-selected={isSelected}
      disabled={disabled}
      onPress={onPress}
      onLayout={onLayout}
      style={[
        styles.chipsWrapper,
        styles[`chipsWrapper${size}`],
        isSelected ? styles.chipsWrapperPressed : styles.chipsWrapperDefault,
        wrapperStyle,
      ]}
    >
      {actionIconName ? (
        <Icon
          testID={composeTestID(testID, 'activeIcon')}
          name={actionIconName}
          size={actionIconSize}
          color={actionIconColor}
          style={Boolean(title) && styles.actionIcon}
        />
      ) : null}
      <Text
        testID={composeTestID(testID, 'title')}
        role={onDeleteChips && onPress ? 'link' : undefined}
        numberOfLines={numberOfLines}
        style={[styles.chipsText, textStyle, isSelected && styles.activeChipsText]}
      >
        {title}
      </Text>
      {onDeleteChips && (
        <Pressable
          testID={composeTestID(testID, 'deleteButton')}
          role="button"
          aria-label={deleteLabel}
          aria-selected={isSelected}
          hitSlop={spacing.x2}
          disabled={disabled}
          onPress={onDeleteChips}
          style={styles.deleteIconWrapper}
        >
          <Icon
            testID={composeTestID(testID, 'crossIcon')}
            name="Cross"
            size={iconSize || spacing.x2}
            color={iconColor ?? icons.action}
          />
        </Pressable>
      )}
      {disabled && (
        <View testID={composeTestID(testID, 'disabledIcon')} style={styles.disableContainer}>
          <Svg width="100%" height="100%">
            <Line
              x1="0"
              y1="100%"
              x2="100%"
              y2="0"
              strokeWidth={1}
              stroke={isSelected ? actionable.selectedStr : actionable.defaultStr}
            />
          </Svg>
        </View>
      )}
    </Pressable>
  );
}
