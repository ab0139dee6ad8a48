import { memo, type ReactNode } from 'react';
import { View } from 'react-native';

import { useAtom, useOrganismStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import { Text } from '@framework/ui/atoms/Text';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import { FormField } from '../molecules/FormField';

export interface PaymentContactFormProps {
  countryCallingCode: string;
  onFieldFocus?: (name: string) => void;
  bottomElement?: ReactNode;
  testID?: string;
}

/** Where Fawry sends its reference number. It stands inside a form with `email` and `mobile`. */
export const PaymentContactForm = memo(function PaymentContactForm({
  countryCallingCode,
  onFieldFocus,
  bottomElement,
  testID,
}: PaymentContactFormProps): ReactNode {
  const { t } = useLocale();
  const TextInput = useAtom('TextInput');
  const styles = useOrganismStyles('paymentContactFormStylesCreator');
  const callingCode = `+${countryCallingCode}`;

  return (
    <View testID={testID} style={styles.container}>
      <Text style={styles.description}>{t('paymentContactForm.description')}</Text>
      <FormField
        name="email"
        testID={composeTestID(testID, 'email')}
        label={t('myDetails.email')}
        keyboardType="email-address"
        autoCapitalize="none"
        onFieldFocus={onFieldFocus}
      />
      <View>
        <Text style={styles.label}>{t('myDetails.mobile')}</Text>
        <View style={styles.mobileRow}>
          <View style={styles.callingCode}>
            <TextInput
              readonly
              aria-label={callingCode}
              value={callingCode}
              style={styles.digits}
            />
          </View>
          <View style={styles.mobile}>
            <FormField
              name="mobile"
              testID={composeTestID(testID, 'mobile')}
              aria-label={t('myDetails.mobile')}
              keyboardType="numeric"
              onFieldFocus={onFieldFocus}
            />
          </View>
        </View>
      </View>
      {bottomElement}
    </View>
  );
});
