/*
 * Lays out the registration form: names, new password, email consent and additional details. Input
 * values live in the enclosing Formik form, while the email in the title, the phone state and the
 * callbacks come from the caller. The same page serves two titles, chosen by `isAuth`, and two
 * button actions, chosen by `shouldVerifyPhone`.
 */
import { useFormikContext } from 'formik';
import type { ReactNode } from 'react';

import { useAtom, useMolecule, useOrganism, useTemplateStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import { Text } from '@framework/ui/atoms/Text';
import type { SnackbarProps } from '@framework/ui/molecules/messages/Snackbar';

import type { RegisterFormValues } from '../model/registration';
import { NewPasswordField, RequiredField, type PasswordRulesProps } from './fields';
import { FormPage } from '@framework/ui/forms/FormPage';

export interface RegisterTemplateProps extends PasswordRulesProps {
  email: string;
  /**
   * Counts as true when omitted. True puts the email between two title phrases, followed by a full
   * stop; false ends the title with the email.
   */
  isAuth?: boolean;
  isRegisterLoading: boolean;
  muteDateOfBirth: boolean;
  countryCallingCode: string;
  phoneVerified: boolean;
  /**
   * Switches the button's text and its press handler together. When true, the press calls
   * `onVerifyPhone`; when false, no handler is passed and the press is left to `FormPage`.
   */
  shouldVerifyPhone: boolean;
  verifiedPhoneSnackbarProps: SnackbarProps;
  onVerifyPhone: () => void;
  /**
   * The name fields receive this callback directly, whereas the password field wraps it to supply
   * the name "password" itself.
   */
  onFocus: (fieldName: string) => void;
  onTermAndConditionsPress: () => void;
}

/**
 * Maps a form field to its autofill hint, in display order. The key also builds the test ID and
 * the translation key: `firstName` gives "firstNameInput" and "register.firstNameInputLabel", so
 * renaming a key changes all three.
 */
const NAMES = { firstName: 'given-name', lastName: 'family-name' } as const;

export function RegisterTemplate(props: RegisterTemplateProps): ReactNode {
  const { email, isAuth = true, shouldVerifyPhone, onFocus } = props;
  const Hyperlink = useAtom('Hyperlink');
  const ListItem = useMolecule('ListItem');
  const AdditionalDetailsForm = useOrganism('AdditionalDetailsForm');
  const styles = useTemplateStyles('registerTemplateStylesCreator');
  const { t } = useLocale();
  // `dirty` keeps the button disabled until a value differs from its initial one, since a form
  // without recorded errors already counts as valid. It guards the phone verification press as
  // well as the plain registration press.
  const { values, isValid, dirty, setFieldValue } = useFormikContext<RegisterFormValues>();

  return (
    <FormPage
      styles={styles}
      snackbar={props.verifiedPhoneSnackbarProps}
      aboveButton={
        <Text style={styles.policy}>
          {t('register.policyText')}
          <Hyperlink
            embeddedInText
            size="S"
            text={t('register.policyLink')}
            onPress={props.onTermAndConditionsPress}
          />
          .
        </Text>
      }
      button={{
        testID: 'register',
        text: t(shouldVerifyPhone ? 'register.sendOtp' : 'register.registerButton'),
        loading: props.isRegisterLoading,
        disabled: !isValid || !dirty,
        onPress: shouldVerifyPhone ? props.onVerifyPhone : undefined,
      }}
    >
      <Text style={styles.title}>
        {t(isAuth ? 'register.headerTitleFirst' : 'register.completeRegistrationTitle')}
        <Text style={styles.bold}>{isAuth ? ` ${email}. ` : ` ${email}`}</Text>
        {isAuth && t('register.headerTitleSecond')}
      </Text>
      {Object.entries(NAMES).map(([name, autoComplete]) => (
        <RequiredField
          key={name}
          name={name}
          testID={`${name}Input`}
          label={t(`register.${name}InputLabel`)}
          autoComplete={autoComplete}
          returnKeyType="next"
          focusNextFieldOnSubmit
          onFocus={onFocus}
        />
      ))}
      <NewPasswordField
        validatePassword={props.validatePassword}
        passwordTips={props.passwordTips}
        returnKeyType="done"
        onFocus={() => onFocus('password')}
      />
      <ListItem
        type="switcher"
        testID="listItemSwitch"
        title={t('common.consentToggleTitle.email')}
        numberOfTitleLines={0}
        titleStyle={styles.consentText}
        containerStyle={styles.consent}
        item={values.enableEmailUpdates}
        onPress={(isOn: boolean) => void setFieldValue('enableEmailUpdates', isOn)}
      />
      <AdditionalDetailsForm
        isFormExpanded={false}
        muteDateOfBirth={props.muteDateOfBirth}
        countryCallingCode={props.countryCallingCode}
        phoneVerified={props.phoneVerified}
      />
    </FormPage>
  );
}
