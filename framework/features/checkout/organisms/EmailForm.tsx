/*
 * Asks a guest for an email and submits the enclosing Formik form, either from the keyboard or
 * with the button. The value, the validation and what submitting does belong to that form.
 */
import { useFormikContext } from 'formik';
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useAtom, useOrganismStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import { EMAIL_INPUT, FormField } from '@framework/ui/forms/FormField';

interface EmailFormProps {
  isLoading?: boolean;
  onFieldFocus: () => void;
}

export function EmailForm({ isLoading, onFieldFocus }: EmailFormProps): ReactNode {
  const Button = useAtom('Button');
  const styles = useOrganismStyles('emailFormStylesCreator');
  const { t } = useLocale();
  // The keyboard can submit while the button is disabled; Formik validates again in submitForm and
  // does not call onSubmit when there are errors.
  const { isValid, submitForm } = useFormikContext();

  return (
    <View style={styles.container}>
      <FormField
        {...EMAIL_INPUT}
        name="email"
        testID="email"
        labelWithStar
        label={t('input.email')}
        hint={t('input.WeNeedYourEmail')}
        onFocus={onFieldFocus}
        onSubmitEditing={() => void submitForm()}
      />
      <Button
        text={t('button.continueAsGuest')}
        disabled={!isValid}
        loading={isLoading}
        onPress={submitForm}
      />
    </View>
  );
}
