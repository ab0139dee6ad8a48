/*
 * Lays out the sign-in form as three radio rows, for mobile number, e-mail and account number,
 * with the matching input handed to the active row. The input values belong to Formik, from whose
 * context only `isValid` is read here, so the template must be rendered inside a Formik provider.
 * The active row, the country list and the handlers arrive as props. A row press goes to
 * `onIlvoLogInTypePress`, and the input moves once `activeIlvoLogInType` has changed.
 */
import { useFormikContext } from 'formik';
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { IlvoSignInTypes } from '@framework/core/constants/loyalty';
import { useAtom, useMolecule, useTemplateStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import { Text } from '@framework/ui/atoms/Text';
import { EMAIL_INPUT, FormField } from '@framework/ui/forms/FormField';
import { FormPage } from '@framework/ui/forms/FormPage';
import { CARD_NUMBER_MASK } from '@framework/ui/forms/masks';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import { useSignInWithIlvo } from '../hooks/signIn/useSignInWithIlvo';
import { MobileNumberInput } from '../molecules/MobileNumberInput';
import { CountryCodeMenu, openCountryCodeMenu, PolicyLine } from './formParts';

/**
 * Derived from the hook's return type, so a field added to `useSignInWithIlvo` becomes a prop here
 * without further typing. `form` and `loading` are left out, and the busy state is passed as
 * `isLoading` instead.
 */
export interface SignInWithIlvoTemplateProps extends Omit<
  ReturnType<typeof useSignInWithIlvo>,
  'form' | 'loading'
> {
  isLoading: boolean;
}

const TEST_ID = 'signInWithIlvo';

export function SignInWithIlvoTemplate(props: SignInWithIlvoTemplateProps): ReactNode {
  const { t } = useLocale();
  const SignInToIlvoLabel = useAtom('SignInToIlvoLabel');
  const ListItem = useMolecule('ListItem');
  const styles = useTemplateStyles('signInWithIlvoTemplateStylesCreator');
  const { isValid } = useFormikContext();
  // `autoFocus` takes effect when an input mounts. Since a field is handed over only for the
  // active row, switching rows mounts a new input, which then takes the focus.
  const input = { autoFocus: true, returnKeyType: 'done' } as const;

  // Called as a plain function and not used as a component: a component defined in here would be a
  // new type on each render, so React would remount the input and lose its focus. Only the mobile
  // row asks for a top divider, as it comes first; the later rows sit under the bottom divider of
  // the row before.
  const renderChoice = (type: IlvoSignInTypes, titleKey: string, field: ReactNode) => {
    const active = type === props.activeIlvoLogInType;
    return (
      <ListItem
        type="radio"
        testID={composeTestID(TEST_ID, type)}
        item={type}
        title={t(titleKey)}
        numberOfTitleLines={2}
        active={active}
        bottomElement={active && <View style={styles.field}>{field}</View>}
        withTopDivider={type === IlvoSignInTypes.MobileNumber}
        withDivider
        onPress={props.onIlvoLogInTypePress}
      />
    );
  };

  return (
    <FormPage
      testID={TEST_ID}
      styles={styles}
      snackbar={{ ...props.snackbarProps, testID: 'ilvo_login_snackbar' }}
      aboveButton={
        <PolicyLine
          group="signInWithIlvo"
          style={styles.policy}
          onPress={props.onTermsAndConditionsPress}
        />
      }
      button={{
        text: t('signInWithIlvo.signInButton'),
        disabled: !isValid,
        loading: props.isLoading,
      }}
    >
      <Text style={styles.benefits}>{t('signInWithIlvo.benefits')}</Text>
      <View style={styles.fullWidth}>
        {renderChoice(
          IlvoSignInTypes.MobileNumber,
          'signInWithIlvo.signInWithMobile',
          <MobileNumberInput
            {...input}
            testID={TEST_ID}
            label={t('signInWithIlvo.mobileNumber')}
            selectedCountryCode={props.selectedCountryCode}
            isFeatureCountryCodeEnabled={props.isFeatureCountryCodeEnabled}
            onCountrySelectorPress={() => openCountryCodeMenu(props)}
          />,
        )}
        {renderChoice(
          IlvoSignInTypes.EmailAddress,
          'signInWithIlvo.signInWithEmail',
          <FormField {...input} {...EMAIL_INPUT} name="email" label={t('signInWithIlvo.email')} />,
        )}
        {renderChoice(
          IlvoSignInTypes.AccountNumber,
          'signInWithIlvo.signInWithIlvoAccount',
          <FormField
            {...input}
            name="accountNumber"
            label={t('signInWithIlvo.ilvoAccountNumber')}
            mask={CARD_NUMBER_MASK}
            keyboardType="number-pad"
          />,
        )}
      </View>
      <SignInToIlvoLabel brandName={props.brandName} />
      <CountryCodeMenu {...props} countryCode={props.selectedCountryCode} />
    </FormPage>
  );
}
