/*
 * Draws the shopper's contact fields: first and last name, email, mobile number and, on request, a
 * consent switch. It keeps no values itself: the fields are bound by name to the Formik form
 * around it, which owns validation and submitting. Labels arrive as ready text, so the parent
 * decides on wording and language. Focus is reported to the parent by field name.
 */
import { useFormikContext } from 'formik';
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useAtom, useMolecule, useOrganismStyles } from '@framework/core/registry';
import { Text } from '@framework/ui/atoms/Text';
import { EMAIL_INPUT, FormField } from '@framework/ui/forms/FormField';
import { MobileNumberField } from '@framework/ui/forms/MobileNumberField';
import { composeTestID } from '@framework/ui/utils/composeTestID';

interface ContactFormProps {
  /**
   * Goes to the mobile field as its calling code, so it is not a two-letter country code.
   */
  countryCode: string;
  title?: string;
  subtitle?: string;
  firstNameLabel: string;
  lastNameLabel: string;
  emailLabel: string;
  mobileLabel: string;
  mobileFieldDescription?: string;
  consentSwitchTitle: string;
  /**
   * When false the switch is not mounted at all, so the form's communicationConsent keeps whatever
   * value the parent gave it.
   */
  showConsentSwitch: boolean;
  /**
   * Matters only while showConsentSwitch is true, since the loader sits inside that branch.
   */
  showConsentSwitchLoader?: boolean;
  onFieldFocus?: (name: string) => void;
  testID?: string;
}

/**
 * Height the loader starts with, so that the form jumps less when the switch takes its place.
 */
const SWITCH_ROW_HEIGHT = 56;

export function ContactForm(props: ContactFormProps): ReactNode {
  const { title, subtitle, mobileFieldDescription, testID } = props;
  const SizedLoader = useAtom('SizedLoader');
  const WithFormikInput = useAtom('WithFormikInput');
  const ListItem = useMolecule('ListItem');
  const styles = useOrganismStyles('contactFormStyleCreator');
  // Needs an enclosing Formik form.
  const { setFieldTouched } = useFormikContext();

  // Listed in display order, which is also the order that the keyboard's "next" key is meant to
  // follow. The names must match the form's value keys. EMAIL_INPUT is spread first so that the
  // name and label given here win.
  const fields = [
    { name: 'firstName', label: props.firstNameLabel, autoComplete: 'given-name' },
    { name: 'lastName', label: props.lastNameLabel, autoComplete: 'family-name' },
    { ...EMAIL_INPUT, name: 'email', label: props.emailLabel },
  ] as const;

  // An empty title or subtitle is left out, so no blank line takes up a gap in the container.
  return (
    <View testID={testID} style={styles.container}>
      {!!title && (
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
      )}
      {!!subtitle && <Text style={styles.note}>{subtitle}</Text>}
      {fields.map((field) => (
        <FormField
          key={field.name}
          {...field}
          testID={composeTestID(testID, field.name)}
          labelWithStar
          autoCorrect={false}
          returnKeyType="next"
          focusNextFieldOnSubmit
          onFocus={props.onFieldFocus}
        />
      ))}
      <View>
        <MobileNumberField
          name="mobile"
          testID={composeTestID(testID, 'mobile')}
          label={props.mobileLabel}
          labelWithStar
          countryCallingCode={props.countryCode}
          onFocus={(name) => {
            // Touched at once, so that its error shows while the shopper types.
            void setFieldTouched(name);
            // Taking over onFocus for the mobile field means the parent's callback has to be
            // called by hand; the other fields pass it straight on.
            props.onFieldFocus?.(name);
          }}
        />
        {!!mobileFieldDescription && <Text style={styles.hint}>{mobileFieldDescription}</Text>}
      </View>
      {props.showConsentSwitch && (
        <SizedLoader
          width="100%"
          initialHeight={SWITCH_ROW_HEIGHT}
          isLoading={props.showConsentSwitchLoader}
        >
          <WithFormikInput<boolean> name="communicationConsent">
            {({ value, onChange }) => (
              <ListItem
                testID={composeTestID(testID, 'consent')}
                type="switcher"
                item={value}
                title={props.consentSwitchTitle}
                containerStyle={styles.consent}
                onPress={onChange}
              />
            )}
          </WithFormikInput>
        </SizedLoader>
      )}
    </View>
  );
}
