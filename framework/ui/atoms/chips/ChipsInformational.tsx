/*
 * Renders chips in five tones that differ only in their styles. createChip binds a tone and
 * returns a component that fetches the matching styles and hands them to one shared base, which
 * draws the title and, when selected, a check mark before it.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useAtom, useAtomStyles } from '@framework/core/registry';

import { useTheme } from '../../theme/useTheme';
import { composeTestID } from '../../utils/composeTestID';
import { Text } from '../Text';
import type { chipsInformationalStylesCreator } from './Chips.styles';
import type { ChipProps } from './types';

export interface ChipsInformationalProps extends ChipProps {
  isSelected?: boolean;
}

interface ChipsInformationalBaseProps extends ChipsInformationalProps {
  /**
   * Typed from the one creator through which the styles of all five tones are built.
   */
  styles: ReturnType<typeof chipsInformationalStylesCreator>;
}

/**
 * Props not taken out here, such as an onPress handed on by Chips, are dropped.
 */
function ChipsInformationalBase({
  title,
  size = 'S',
  isSelected,
  styles,
  onLayout,
  testID,
}: ChipsInformationalBaseProps): ReactNode {
  const Icon = useAtom('Icon');
  const { colors, spacing } = useTheme();

  return (
    <View testID={testID} onLayout={onLayout} style={styles[`chipsWrapper${size}`]}>
      {isSelected && (
        <Icon
          testID={composeTestID(testID, 'icon')}
          name="Checkmark"
          size={spacing.x3}
          color={colors.text.buttons.tertiary}
          style={styles.chipsCheckMark}
        />
      )}
      <Text testID={composeTestID(testID, 'title')} style={styles.chipsText}>
        {title}
      </Text>
    </View>
  );
}

/**
 * Each tone becomes the start of a registry key: 'negative' gives
 * 'negativeChipsInformationalStylesCreator'.
 */
type Tone = 'informational' | 'negative' | 'neutral' | 'positive' | 'warning';

/**
 * Belongs at module level. Each call makes a new component type, so calling it during a render
 * would remount the chip every time.
 */
const createChip = (tone: Tone) =>
  function ChipsInformational(props: ChipsInformationalProps): ReactNode {
    const styles = useAtomStyles(`${tone}ChipsInformationalStylesCreator`);
    return <ChipsInformationalBase {...props} styles={styles} />;
  };

export const InformationalChipsInformational = createChip('informational');
export const NegativeChipsInformational = createChip('negative');
export const NeutralChipsInformational = createChip('neutral');
export const PositiveChipsInformational = createChip('positive');
export const WarningChipsInformational = createChip('warning');
