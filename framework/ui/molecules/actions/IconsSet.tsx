import type { ReactNode } from 'react';
import { Pressable, View } from 'react-native';

import { HIT_SLOP_12 } from '@framework/core/constants/layout';
import { useAtom, useMoleculeStyles } from '@framework/core/registry';

import type { IconName } from '../../theme/iconNames';
import { composeTestID } from '../../utils/composeTestID';

export interface IconEntry {
  name: IconName;
  onPress?: () => void;
  accessibilityLabel?: string;
}

export interface IconsSetProps {
  icons: readonly IconEntry[];
  testID?: string;
}

export function IconsSet({ icons, testID }: IconsSetProps): ReactNode {
  const Icon = useAtom('Icon');
  const styles = useMoleculeStyles('iconsSetStylesCreator');

  return (
    <View testID={testID} style={styles.container}>
      {icons.map(({ name, onPress, accessibilityLabel }, index) => (
        <Pressable
          key={name}
          testID={composeTestID(testID, `icon${index + 1}`)}
          role="button"
          aria-label={accessibilityLabel}
          hitSlop={HIT_SLOP_12}
          style={[styles.iconContainer, index < icons.length - 1 && styles.iconSeparator]}
          onPress={() => onPress?.()}
        >
          <Icon name={name} />
        </Pressable>
      ))}
    </View>
  );
}
