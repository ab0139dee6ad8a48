/*
 * Draws the marker of one step: a circle with a number for a default or active step, a circle with
 * an icon for a passed one, or a bare icon for an image step. The type decides the look, and
 * disabled overrides the circle's colours.
 */
import { memo, type ReactNode } from 'react';
import { View } from 'react-native';

import { useAtom, useAtomStyles } from '@framework/core/registry';

import type { IconName } from '../../theme/iconNames';
import { useTheme } from '../../theme/useTheme';
import { Text } from '../Text';

export interface RoundStep {
  type: 'default' | 'active' | 'passedActive' | 'passedInactive' | 'passedDisabled' | 'image';
  label?: string;
  /** Hides the step's number. */
  isWithoutText?: boolean;
  /** The icon of a passed step. */
  defaultIcon?: IconName;
  /** The icon that an "image" step shows in place of a circle. */
  icon?: IconName;
  iconSize?: number;
  iconColor?: string;
}

export interface StepCircleProps {
  step: RoundStep;
  /**
   * Counts from 0; the number shown is index + 1.
   */
  index: number;
  disabled?: boolean;
}

export const StepCircle = memo(function StepCircle({
  step,
  index,
  disabled,
}: StepCircleProps): ReactNode {
  const Icon = useAtom('Icon');
  const styles = useAtomStyles('stepperRoundsStylesCreator');
  const iconColors = useTheme().colors.elements.stepper.icon;
  const { type, isWithoutText, defaultIcon = 'Checkmark', icon, iconSize, iconColor } = step;
  // An image step without an icon goes on to the circle below, which then holds neither a number
  // nor an icon.
  if (type === 'image' && icon) return <Icon name={icon} size={iconSize ?? 20} color={iconColor} />;

  const isNumbered = !isWithoutText && (type === 'default' || type === 'active');
  const isActive = type === 'active' || type === 'passedActive';
  const isDisabled = disabled || type === 'passedDisabled';
  // Disabled is tested first, so a disabled passedActive step gets the disabled colour. The step's
  // own iconColor still replaces the result.
  const passedColor = iconColors[isDisabled ? 'disabled' : isActive ? 'active' : 'inactive'];

  // Later styles win, so the disabled colours must come after the active ones.
  return (
    <View
      style={[
        styles.circle,
        isActive && styles.circleActive,
        type === 'passedInactive' && styles.circleInactive,
        isDisabled && styles.circleDisabled,
        disabled && type === 'passedInactive' && styles.circleInActiveDisabled,
      ]}
    >
      {isNumbered && (
        <Text style={[styles.circleText, isActive && styles.circleTextActive]}>{index + 1}</Text>
      )}
      {type.startsWith('passed') && (
        <Icon name={defaultIcon} size={iconSize ?? 12} color={iconColor ?? passedColor} />
      )}
    </View>
  );
});
