/*
 * Lays out the contact form, its snackbar and a save button. The labels are translated here, while
 * the form's state, the visibility of the consent switch and the button's title and state are
 * decided by the hook behind the props.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useMolecule, useOrganism, useTemplateStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import { KeyboardScrollView } from '@framework/ui/atoms/keyboard/KeyboardScrollView';

import { useContactInformationFormData } from '../hooks/steps/contact';

/**
 * Follows the hook's return type without the form, which the screen passes through the Formik
 * context instead.
 */
interface ContactInformationTemplateProps extends Omit<
  ReturnType<typeof useContactInformationFormData>,
  'form'
> {
  /**
   * Comes from a separate consents hook and drives just the loader of the consent switch. The save
   * button does not depend on it, so slow consents do not hold the shopper up.
   */
  isLoadingConsents: boolean;
  /**
   * Called when the content area is laid out, which the screen uses to end its page load
   * measurement. React Native calls it again when the layout changes.
   */
  onLayout: () => void;
}

export function ContactInformationTemplate(props: ContactInformationTemplateProps): ReactNode {
  const BottomBar = useMolecule('BottomBar');
  const Snackbar = useMolecule('Snackbar');
  const ContactForm = useOrganism('ContactForm');
  const styles = useTemplateStyles('contactInformationStylesCreator');
  const { t } = useLocale();

  return (
    <View style={styles.container}>
      <View style={styles.content} onLayout={props.onLayout}>
        <KeyboardScrollView keyboardShouldPersistTaps="handled">
          <ContactForm
            testID="contactForm"
            countryCode={props.countryCode}
            subtitle={t('contactInformation.pleaseEnterAllField')}
            firstNameLabel={t('contactInformation.firstName')}
            lastNameLabel={t('contactInformation.lastName')}
            emailLabel={t('contactInformation.email')}
            mobileLabel={t('contactInformation.mobile')}
            mobileFieldDescription={
              props.isCollected ? t('contactInformation.WeWillSendYouText') : undefined
            }
            consentSwitchTitle={t('common.consentToggleTitle.emailAndMobile')}
            showConsentSwitch={props.isConsentSwitchVisible}
            showConsentSwitchLoader={props.isLoadingConsents}
            onFieldFocus={props.onFieldFocus}
          />
        </KeyboardScrollView>
        <Snackbar {...props.snackbar} />
      </View>
      <BottomBar
        safeAreaBottom
        primaryButtonProps={{
          text: props.saveButtonTitle,
          loading: props.isLoading,
          disabled: !props.isSaveButtonActive,
          onPress: props.onSubmit,
        }}
      />
    </View>
  );
}
