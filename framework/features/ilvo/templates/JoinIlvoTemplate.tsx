/*
 * Lays out the form for joining: benefits, personal details, the policy line and the submit
 * button. The form is not passed as a prop but read from Formik's context, which JoinIlvoScreen
 * provides around it. The country code menu sits at the end of the page and is opened from the
 * mobile field, with the same props given to both.
 */
import { useFormikContext } from 'formik';
import type { ReactNode } from 'react';

import { DEFAULT_ACTIVE_OPACITY } from '@framework/core/constants/layout';
import { useAtom, useMolecule, useOrganism, useTemplateStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import { Text } from '@framework/ui/atoms/Text';
import { FormPage } from '@framework/ui/forms/FormPage';

import type { JoinIlvoData } from '../hooks/signIn/useJoinIlvoData';
import { CountryCodeMenu, openCountryCodeMenu, PolicyLine } from './formParts';

export function JoinIlvoTemplate(props: Omit<JoinIlvoData, 'form'>): ReactNode {
  const { t } = useLocale();
  const SignInToIlvoLabel = useAtom('SignInToIlvoLabel');
  const ListItem = useMolecule('ListItem');
  const JoinIlvo = useOrganism('JoinIlvo');
  const styles = useTemplateStyles('joinIlvoTemplateStylesCreator');
  // Taken from the context so that the button follows validation: it stays disabled while any
  // field has an error.
  const { isValid } = useFormikContext();

  // Filling in details from the account is offered only to a shopper who is logged in. The
  // selector's handler is wrapped in a function so that the menu opens on a press, with the props
  // of the latest render, and not during rendering.
  return (
    <FormPage
      styles={styles}
      snackbar={props.snackbarProps}
      aboveButton={
        <PolicyLine
          group="joinIlvo"
          style={styles.policy}
          onPress={props.onTermsAndConditionsPress}
        />
      }
      button={{
        text: t('joinIlvo.joinIlvo'),
        disabled: !isValid,
        loading: props.isLoading,
        onPress: props.handleSubmit,
      }}
    >
      <Text style={styles.benefits}>{t('joinIlvo.benefits')}</Text>
      {props.isUserLoggedIn && (
        <ListItem
          type="check"
          testID="fillDetails"
          title={t('joinIlvo.fillDetails')}
          active={props.activeFillDetails}
          activeOpacity={DEFAULT_ACTIVE_OPACITY}
          containerStyle={styles.fillDetails}
          onPress={props.handleFillDetailsPress}
        />
      )}
      <JoinIlvo
        testID="joinIlvo"
        firstNameLabel={t('joinIlvo.firstName')}
        lastNameLabel={t('joinIlvo.lastName')}
        emailLabel={t('joinIlvo.email')}
        mobileLabel={t('joinIlvo.mobile')}
        countryCode={props.countryCode}
        isCountryCodeEnabled={props.isCountryCodeEnabled}
        onCountrySelectorPress={() => openCountryCodeMenu(props)}
      />
      <SignInToIlvoLabel brandName={props.brandName} />
      <CountryCodeMenu {...props} />
    </FormPage>
  );
}
