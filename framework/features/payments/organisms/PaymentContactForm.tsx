/*
 * Lays out a description, an email field, a mobile number field and an optional closing element in
 * one column. It creates no form context and holds no values; the surrounding form supplies them
 * under the names `email` and `mobile`.
 */
import { memo, type ReactNode } from 'react';
import { View } from 'react-native';

import { useOrganismStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import { Text } from '@framework/ui/atoms/Text';
import { EMAIL_INPUT, FormField } from '@framework/ui/forms/FormField';
import { MobileNumberField } from '@framework/ui/forms/MobileNumberField';
import { composeTestID } from '@framework/ui/utils/composeTestID';

export interface PaymentContactFormProps {
  countryCallingCode: string;
  /**
   * Passed as it is to both fields, so one handler serves the two of them.
   */
  onFieldFocus?: (name: string) => void;
  /**
   * Drawn last inside the container, so it gets the same gap as the fields.
   */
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
  const styles = useOrganismStyles('paymentContactFormStylesCreator');

  // The order of props on the email field matters: EMAIL_INPUT is spread after the name, test ID
  // and label and would override them, while `onFocus` follows it and wins.
  return (
    <View testID={testID} style={styles.container}>
      <Text style={styles.description}>{t('paymentContactForm.description')}</Text>
      <FormField
        name="email"
        testID={composeTestID(testID, 'email')}
        label={t('myDetails.email')}
        {...EMAIL_INPUT}
        onFocus={onFieldFocus}
      />
      <MobileNumberField
        name="mobile"
        testID={composeTestID(testID, 'mobile')}
        label={t('myDetails.mobile')}
        countryCallingCode={countryCallingCode}
        onFocus={onFieldFocus}
      />
      {bottomElement}
    </View>
  );
});
