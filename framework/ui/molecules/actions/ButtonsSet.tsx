/*
 * Lays out buttons in a column, or in a row of equal widths when `alignment` is `horizontal`. Each
 * entry is passed on whole to the registry's button.
 */
import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { useAtom, useMoleculeStyles } from '@framework/core/registry';

import type { ButtonProps } from '../../atoms/buttons/Button';

export interface ButtonsSetProps {
  /**
   * A `testID` serves as the React key, so it must be unique within the set; without one the
   * position is used.
   */
  buttons: readonly ButtonProps[];
  alignment?: 'horizontal' | 'vertical';
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

export function ButtonsSet({ buttons, alignment, style, testID }: ButtonsSetProps): ReactNode {
  const Button = useAtom('Button');
  const styles = useMoleculeStyles('buttonsSetStylesCreator');
  const isHorizontal = alignment === 'horizontal';

  return (
    <View testID={testID} style={[styles.container, isHorizontal && styles.horizontal, style]}>
      {buttons.map((button, index) => (
        <View key={button.testID ?? index} style={isHorizontal && styles.share}>
          <Button {...button} />
        </View>
      ))}
    </View>
  );
}
