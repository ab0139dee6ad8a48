import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useAtom, useMoleculeStyles } from '@framework/core/registry';
import { Text } from '@framework/ui/atoms/Text';
import { useTheme } from '@framework/ui/theme/useTheme';

import type { PasswordStrength, PasswordTip } from '../model/passwords';

export interface PasswordInputCaptureProps {
  passwordStrength?: PasswordStrength;
  passwordTips?: PasswordTip[];
  isPasswordTipsActive?: boolean;
}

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
  const [chipName, strengthTitle] = STRENGTHS[passwordStrength ?? 'bad'];
  const Chip = useAtom(chipName);
  const Icon = useAtom('Icon');
  const styles = useMoleculeStyles('inputPasswordGeneratorStylesCreator');
  const { icons } = useTheme().colors;

  return (
    <>
      {passwordStrength && (
        <View style={styles.row}>
          <Chip title={strengthTitle} />
        </View>
      )}
      {passwordTips && !isPasswordTipsActive && (
        <Text style={[styles.tipText, styles.inactiveTips]}>
          {passwordTips.map(({ text }) => text).join('   ')}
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
