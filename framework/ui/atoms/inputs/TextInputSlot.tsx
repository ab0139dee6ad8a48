/*
 * Renders one side slot of a text input: a given element, a pressable icon, a plain icon, or
 * nothing.
 */
import { isValidElement, type ReactNode } from 'react';
import { Pressable, View } from 'react-native';

import { HIT_SLOP_12 } from '@framework/core/constants/layout';
import { useAtom, useAtomStyles } from '@framework/core/registry';

import { useIconLabel } from '../../hooks/useIconLabel';
import type { IconName } from '../../theme/iconNames';
import { useTheme } from '../../theme/useTheme';
import { composeTestID } from '../../utils/composeTestID';

export interface TextInputSlotProps {
  side: 'left' | 'right';
  /** A valid element takes the place of the icon. */
  component?: ReactNode;
  icon?: IconName;
  onIconPress?: () => void;
  disabled?: boolean;
  testID?: string;
}

export function TextInputSlot({
  side,
  component,
  icon,
  onIconPress,
  disabled,
  testID,
}: TextInputSlotProps): ReactNode {
  const Icon = useAtom('Icon');
  // The key is built from `side`, so the style sheet must keep both names, `leftSlotWrapper` and
  // `rightSlotWrapper`.
  const style = useAtomStyles('textInputStylesCreator')[`${side}SlotWrapper`];
  const { icons } = useTheme().colors;
  const label = useIconLabel(icon);

  // A string or a number is not a valid element and falls through to the icon. A component that is
  // shown takes no part in `onIconPress` and must handle its own presses.
  if (isValidElement(component)) return <View style={style}>{component}</View>;
  if (!icon) return null;

  const containerID = composeTestID(testID, `${side}IconContainer`);
  const picture = (
    <Icon
      testID={composeTestID(testID, `${side}Icon`)}
      name={icon}
      color={disabled ? icons.disabled : icons.default}
    />
  );
  // Without a handler the icon is a plain view, so that screen readers are not offered a button
  // that does nothing.
  if (!onIconPress) {
    return (
      <View testID={containerID} style={style}>
        {picture}
      </View>
    );
  }
  return (
    <Pressable
      testID={containerID}
      role="button"
      aria-label={label}
      hitSlop={HIT_SLOP_12}
      onPress={onIconPress}
      style={style}
    >
      {picture}
    </Pressable>
  );
}
