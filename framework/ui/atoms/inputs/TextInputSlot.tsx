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
  const style = useAtomStyles('textInputStylesCreator')[`${side}SlotWrapper`];
  const { icons } = useTheme().colors;
  const label = useIconLabel(icon);

  if (isValidElement(component)) return <View style={style}>{component}</View>;
  if (!icon) return null;

  return (
    <Pressable
      testID={composeTestID(testID, `${side}IconContainer`)}
      role={onIconPress && 'button'}
      aria-label={onIconPress && label}
      hitSlop={HIT_SLOP_12}
      onPress={onIconPress}
      style={style}
    >
      <Icon
        testID={composeTestID(testID, `${side}Icon`)}
        name={icon}
        color={disabled ? icons.disabled : icons.default}
      />
    </Pressable>
  );
}
