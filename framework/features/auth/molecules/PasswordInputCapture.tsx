/*
 * Draws what stands under a new-password input: a strength chip and the tips. The tips are one
 * line of plain text while inactive and a list with a mark for each tip once active. It keeps no
 * state, so what is shown follows from the props alone.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useAtom, useMoleculeStyles } from '@framework/core/registry';
import { replaceSpaces } from '@framework/core/utils/text';
import { Text } from '@framework/ui/atoms/Text';
import { useTheme } from '@framework/ui/theme/useTheme';

import type { PasswordStrength, PasswordTip } from '../model/passwords';

export interface PasswordInputCaptureProps {
  passwordStrength?: PasswordStrength;
  passwordTips?: PasswordTip[];
  isPasswordTipsActive?: boolean;
}

/**
 * Put in place of the spaces inside a tip, so that a line breaks between two tips and not within
 * one.
 */
const NO_BREAK_SPACE = '\u00A0';

/**
 * The first entry is the name under which the chip is looked up, the second its title.
 */
const STRENGTHS = {
  strong: ['PositiveChipsInformational', 'Strong Password'],
  normal: ['NeutralChipsInformational', 'Normal Password'],
  bad: ['NegativeChipsInformational', 'Bad Password'],
} as const;

export function PasswordInputCapture({
  passwordStrength,
  passwordTips,
  isPasswordTipsActive,
}: PasswordInputCaptureProps): ReactNode {
  // The fallback only gives the hook below a valid name on every render; without a strength no
  // chip is drawn.
  const [chipName, strengthTitle] = STRENGTHS[passwordStrength ?? 'bad'];
  const Chip = useAtom(chipName);
  const Icon = useAtom('Icon');
  const styles = useMoleculeStyles('inputPasswordGeneratorStylesCreator');
  const { icons } = useTheme().colors;

  // The text of a tip is also its key, so two tips must not share one.
  return (
    <>
      {passwordStrength && (
        <View style={styles.row}>
          <Chip title={strengthTitle} />
        </View>
      )}
      {passwordTips && !isPasswordTipsActive && (
        <Text style={[styles.tipText, styles.inactiveTips]}>
          {passwordTips.map(({ text }) => replaceSpaces(text, NO_BREAK_SPACE)).join('   ')}
        </Text>
      )}
      {passwordTips && isPasswordTipsActive && (
        <View style={styles.row}>
          {passwordTips.map(({ text, success }) => (
            <View key={text} accessible role="checkbox" aria-checked={success} style={styles.tip}>
              <Text style={styles.tipText}>{text}</Text>
              <Icon
                name={success ? 'Checkmark' : 'Cross'}
                size={8}
                color={success ? icons.positive : icons.negative}
              />
            </View>
          ))}
        </View>
      )}
    </>
  );
}
