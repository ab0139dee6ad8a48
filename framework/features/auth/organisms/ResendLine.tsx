/*
 * Draws the question whether the code arrived, with an optional link to send it again. The parent
 * decides when the link is disabled and what a press does.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useAtom } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import { Text } from '@framework/ui/atoms/Text';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import type { ResendStyles } from './resend.styles';

interface ResendLineProps {
  resendMessage?: string;
  resendText?: string;
  disabled: boolean;
  onPress: () => void;
  /**
   * Handed in by the parent, so any organism whose styles include resendStyles can use this line.
   */
  styles: ResendStyles;
  testID?: string;
}

export function ResendLine({
  resendMessage,
  resendText,
  disabled,
  onPress,
  styles,
  testID,
}: ResendLineProps): ReactNode {
  const Hyperlink = useAtom('Hyperlink');
  const { t } = useLocale();

  // An empty message also falls back to the default title. The double negation keeps an empty
  // resendText from being rendered as a string outside a Text, which React Native does not allow.
  return (
    <View style={styles.resendLine}>
      <Text testID={composeTestID(testID, 'title')} style={styles.resendTitle}>
        {resendMessage || t('eGift.resendTitle')}
      </Text>
      {!!resendText && (
        <Hyperlink
          testID={composeTestID(testID, 'resendLink')}
          size="S"
          text={resendText}
          disabled={disabled}
          onPress={onPress}
        />
      )}
    </View>
  );
}
