/*
 * Draws a cross as a button with a translated spoken label. The padding of 15 widens the touch
 * area and the equal negative margin cancels it in the layout, so neighbours are placed as if only
 * the icon were there.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet } from 'react-native';

import { useAtom } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';

interface CloseButtonProps {
  size: number;
  color?: string;
  /**
   * Without it the button is still drawn and a press does nothing. The press event isn't passed
   * on.
   */
  onPress?: () => void;
  testID: string;
  iconTestID: string;
}

export function CloseButton({
  size,
  color,
  onPress,
  testID,
  iconTestID,
}: CloseButtonProps): ReactNode {
  const Icon = useAtom('Icon');
  const { t } = useLocale();

  return (
    <Pressable
      testID={testID}
      role="button"
      aria-label={t('accessibility.close')}
      style={styles.touchArea}
      onPress={() => onPress?.()}
    >
      <Icon name="Cross" size={size} color={color} testID={iconTestID} />
    </Pressable>
  );
}

// Padding rather than a hit slop, which a browser ignores.
const styles = StyleSheet.create({ touchArea: { padding: 15, margin: -15 } });
