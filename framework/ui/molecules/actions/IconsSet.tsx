/*
 * Draws a row of icon buttons. `IconsSet` gives each entry its test ID and spacing, and
 * `PressableIcon` adds the label, the larger touch area and the press handling.
 */
import type { ReactNode } from 'react';
import { Pressable, View, type StyleProp, type ViewStyle } from 'react-native';

import { HIT_SLOP_12 } from '@framework/core/constants/layout';
import { useAtom, useMoleculeStyles } from '@framework/core/registry';

import { useIconLabel } from '../../hooks/useIconLabel';
import type { IconName } from '../../theme/iconNames';
import { composeTestID } from '../../utils/composeTestID';

export interface IconEntry {
  /**
   * Also the React key, so a set must not hold the same icon twice.
   */
  name: IconName;
  onPress?: () => void;
  accessibilityLabel?: string;
}

export interface IconsSetProps {
  icons: readonly IconEntry[];
  testID?: string;
}

/**
 * A component of its own, because `useIconLabel` is a hook and must not be called in a loop whose
 * length can change.
 */
function PressableIcon({
  name,
  onPress,
  accessibilityLabel,
  style,
  testID,
}: IconEntry & { style: StyleProp<ViewStyle>; testID?: string }): ReactNode {
  const Icon = useAtom('Icon');
  // Used only when the entry has no `accessibilityLabel`; an empty string counts as having one.
  const label = useIconLabel(name);

  return (
    <Pressable
      testID={testID}
      role="button"
      aria-label={accessibilityLabel ?? label}
      hitSlop={HIT_SLOP_12}
      style={style}
      onPress={() => onPress?.()}
    >
      <Icon name={name} />
    </Pressable>
  );
}

export function IconsSet({ icons, testID }: IconsSetProps): ReactNode {
  const styles = useMoleculeStyles('iconsSetStylesCreator');

  // Test ID suffixes count from 1. Of three icons, `icon1` and `icon2` carry the separator and
  // `icon3` does not.
  return (
    <View testID={testID} style={styles.container}>
      {icons.map((entry, index) => (
        <PressableIcon
          {...entry}
          key={entry.name}
          testID={composeTestID(testID, `icon${index + 1}`)}
          style={[styles.iconContainer, index < icons.length - 1 && styles.iconSeparator]}
        />
      ))}
    </View>
  );
}
