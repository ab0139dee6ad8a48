/*
 * Lays out the join form: first name, last name, e-mail and mobile number. It keeps no values and
 * has no submit button; the labels, the country code and the opening of the country selector all
 * come from the parent.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useOrganismStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import { EMAIL_INPUT, FormField } from '@framework/ui/forms/FormField';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import type { JoinValues } from '../model/forms';
import { MobileNumberInput } from '../molecules/MobileNumberInput';

export interface JoinIlvoProps {
  firstNameLabel: string;
  lastNameLabel: string;
  emailLabel: string;
  mobileLabel: string;
  countryCode: string;
  isCountryCodeEnabled: boolean;
  onCountrySelectorPress: () => void;
  testID?: string;
}

export function JoinIlvo({ testID, ...props }: JoinIlvoProps): ReactNode {
  const { t } = useLocale();
  const styles = useOrganismStyles('joinIlvoStylesCreator');
  // Builds what the three text fields have in common. The name serves as form key, test ID suffix
  // and end of the placeholder's key, so 'email' reads joinIlvo.placeholders.email, and renaming a
  // form value means renaming its text too. The const assertion keeps 'next' a literal instead of
  // a plain string.
  const field = (name: keyof JoinValues, label: string) =>
    ({
      name,
      label,
      labelWithStar: true,
      testID: composeTestID(testID, name),
      placeholder: t(`joinIlvo.placeholders.${name}`),
      returnKeyType: 'next',
      focusNextFieldOnSubmit: true,
    }) as const;

  // EMAIL_INPUT is spread last, so it wins wherever it overlaps with the shared props.
  return (
    <View testID={testID} style={styles.container}>
      <FormField {...field('firstname', props.firstNameLabel)} autoComplete="given-name" />
      <FormField {...field('lastname', props.lastNameLabel)} autoComplete="family-name" />
      <FormField {...field('email', props.emailLabel)} {...EMAIL_INPUT} />
      <MobileNumberInput
        testID={testID}
        label={props.mobileLabel}
        labelWithStar
        placeholder={t('joinIlvo.placeholders.mobile')}
        selectedCountryCode={props.countryCode}
        isFeatureCountryCodeEnabled={props.isCountryCodeEnabled}
        onCountrySelectorPress={props.onCountrySelectorPress}
      />
    </View>
  );
}
