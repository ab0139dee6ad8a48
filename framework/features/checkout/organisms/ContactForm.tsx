import { useFormikContext } from 'formik';
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useAtom, useMolecule, useOrganismStyles } from '@framework/core/registry';
import { Text } from '@framework/ui/atoms/Text';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import { EMAIL_FIELD, FormField } from './FormField';

interface ContactFormProps {
  countryCode: string;
  title?: string;
  subtitle?: string;
  firstNameLabel: string;
  lastNameLabel: string;
  emailLabel: string;
  mobileLabel: string;
  mobileFieldDescription?: string;
  consentSwitchTitle: string;
  showConsentSwitch: boolean;
  showConsentSwitchLoader?: boolean;
  onFieldFocus?: (name: string) => void;
  testID?: string;
}

const SWITCH_ROW_HEIGHT = 56;

function MobileRow({
  countryCode,
  mobileLabel,
  onFieldFocus,
  testID,
}: ContactFormProps): ReactNode {
  const TextInput = useAtom('TextInput');
  const styles = useOrganismStyles('contactFormStyleCreator');
  const { setFieldTouched } = useFormikContext();

  return (
    <View style={styles.mobileRow}>
      <View style={styles.callingCode}>
        <TextInput
          testID={composeTestID(testID, 'countryCode')}
          label={mobileLabel}
          aria-label={`+${countryCode}`}
          labelWithStar
          disabled
          value={`+${countryCode}`}
          style={styles.callingCodeText}
        />
      </View>
      <View style={styles.number}>
        <FormField
          name="mobile"
          testID={composeTestID(testID, 'mobile')}
          label=" "
          aria-label={mobileLabel}
          labelWithStar={false}
          keyboardType="numeric"
          autoComplete="tel-national"
          returnKeyType="done"
          onFocus={(name) => {
            // Touched at once, so that its error shows while she types.
            void setFieldTouched(name);
            onFieldFocus?.(name);
          }}
        />
      </View>
    </View>
  );
}

export function ContactForm(props: ContactFormProps): ReactNode {
  const { title, subtitle, mobileFieldDescription, testID } = props;
  const SizedLoader = useAtom('SizedLoader');
  const WithFormikInput = useAtom('WithFormikInput');
  const ListItem = useMolecule('ListItem');
  const styles = useOrganismStyles('contactFormStyleCreator');

  const fields = [
    { name: 'firstName', label: props.firstNameLabel, autoComplete: 'given-name' },
    { name: 'lastName', label: props.lastNameLabel, autoComplete: 'family-name' },
    { ...EMAIL_FIELD, label: props.emailLabel },
  ] as const;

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
          returnKeyType="next"
          focusNextFieldOnSubmit
          onFocus={props.onFieldFocus}
        />
      ))}
      <View>
        <MobileRow {...props} />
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
