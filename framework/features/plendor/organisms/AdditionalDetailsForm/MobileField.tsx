/*
 * Draws a phone number input with the country calling code in a read-only box before it. The
 * number is bound to the form field `telephone` through a render function, which hands over the
 * value, the error state and the handlers. The calling code comes from a prop and is never written
 * into that field.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useAtom, useOrganismStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import { Text } from '@framework/ui/atoms/Text';
import { composeTestID } from '@framework/ui/utils/composeTestID';

interface MobileFieldProps {
  /**
   * Expected without the plus sign, which is added for display: 44 is shown as +44.
   */
  callingCode: string;
  /**
   * Decides only whether the checkmark icon appears.
   */
  isVerified?: boolean;
  testID: string;
}

export function MobileField({ callingCode, isVerified, testID }: MobileFieldProps): ReactNode {
  const { t } = useLocale();
  const TextInput = useAtom('TextInput');
  const WithFormikInput = useAtom('WithFormikInput');
  const styles = useOrganismStyles('additionalDetailsFormStyleCreator');
  // Used twice: as the visible text and as the accessible name of the input, which has no label of
  // its own.
  const label = t('memberContactForm.mobile');

  // `messageText` is treated as a translation key, and the check before `t` keeps a missing
  // message from being translated.
  return (
    <View style={styles.mobile}>
      <Text style={styles.mobileLabel}>{label}</Text>
      <View style={styles.mobileRow}>
        <View style={styles.callingCode}>
          <TextInput
            testID={composeTestID(testID, 'callingCode')}
            readonly
            value={`+${callingCode}`}
            style={styles.callingCodeText}
          />
        </View>
        <View style={styles.fill}>
          <WithFormikInput name="telephone">
            {({ value, error, messageText, onChange, onBlur }) => (
              <TextInput
                testID={testID}
                aria-label={label}
                keyboardType="numeric"
                returnKeyType="done"
                value={value}
                error={error}
                messageText={messageText && t(messageText)}
                iconRight={isVerified ? 'Checkmark' : undefined}
                onChangeText={onChange}
                onBlur={onBlur}
              />
            )}
          </WithFormikInput>
        </View>
      </View>
      <Text style={styles.note}>{t('memberContactForm.mobileNumberDescription')}</Text>
    </View>
  );
}
