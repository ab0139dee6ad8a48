/*
 * Lays out a one-field form that asks for an email address. The value, its touched flag and its
 * validity come from the enclosing Formik form, and from them the template derives the button
 * state and the checkmark.
 */
import { useFormikContext } from 'formik';
import type { ReactNode } from 'react';

import { useTemplateStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import { Text } from '@framework/ui/atoms/Text';
import type { EmailFormValues } from '@framework/ui/forms/useEmailValidation';

import { EmailField } from './fields';
import { FormPage } from '@framework/ui/forms/FormPage';

export interface EmailVerificationTemplateProps {
  loading: boolean;
  onFocus: () => void;
}

export function EmailVerificationTemplate({
  loading,
  onFocus,
}: EmailVerificationTemplateProps): ReactNode {
  const styles = useTemplateStyles('emailVerificationTemplateStylesCreator');
  const { t } = useLocale();
  // Formik also marks fields as touched on a submit attempt. With "abc" typed and the field not
  // yet left, the button is enabled and no icon shows; once touched, the same invalid text
  // disables the button.
  const { values, touched, isValid } = useFormikContext<EmailFormValues>();
  // Typing is checked only once the field has been left; until then the press does the checking.
  const disabled = !values.email || (touched.email && !isValid);

  return (
    <FormPage
      styles={styles}
      button={{
        testID: 'emailVerificationButton',
        text: t('emailVerification.button'),
        loading,
        disabled,
      }}
    >
      <Text style={styles.title}>{t('emailVerification.description')}</Text>
      <EmailField
        onFocus={onFocus}
        iconRight={touched.email && isValid ? 'Checkmark' : undefined}
      />
    </FormPage>
  );
}
