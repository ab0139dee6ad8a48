/*
 * Draws the form page on which a shopper types the number of an eGift card. The number and its
 * errors live in the surrounding Formik form, so the component has to be rendered under a Formik
 * provider that holds cardNumber. Loading state, snackbar and the focus callback come from the
 * caller, and the button is given only its label and state here, with no press handler.
 */
import { useFormikContext } from 'formik';
import type { ReactNode } from 'react';

import { useTemplateStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import { Text } from '@framework/ui/atoms/Text';
import { FormPage } from '@framework/ui/forms/FormPage';
import { CARD_NUMBER_MASK } from '@framework/ui/forms/masks';
import { FormField } from '@framework/ui/forms/FormField';
import type { SnackbarController } from '@framework/ui/hooks/useSnackbar';

export interface EGiftAddTemplateProps {
  isLoading: boolean;
  snackbarProps: SnackbarController;
  onFieldFocus: (field: string) => void;
}

export function EGiftAddTemplate({
  isLoading,
  snackbarProps,
  onFieldFocus,
}: EGiftAddTemplateProps): ReactNode {
  const styles = useTemplateStyles('eGiftAddTemplateStylesCreator');
  const { t } = useLocale();
  const { values, isValid, setErrors, setFieldValue } = useFormikContext<{ cardNumber: string }>();

  return (
    <FormPage
      styles={styles}
      snackbar={snackbarProps}
      button={{
        testID: 'egift-continue',
        text: t('button.continue'),
        loading: isLoading,
        // Enabled for an unchanged number too: the shopper may come back and send it again.
        disabled: !isValid || !values.cardNumber,
      }}
    >
      <Text style={styles.title}>{t('eGift.cardNumberTitle')}</Text>
      <FormField
        name="cardNumber"
        labelWithStar
        label={t('eGift.cardNumberInputLabel')}
        mask={CARD_NUMBER_MASK}
        keyboardType="number-pad"
        returnKeyType="done"
        onFocus={onFieldFocus}
        onChangeText={(text) => {
          // Errors set for the previous number are dropped as soon as the shopper edits it, which
          // also lets isValid recover before the next check. The new text is written afterwards,
          // and Formik validates on that write by default; its promise is deliberately not
          // awaited.
          if (!isValid) setErrors({});
          void setFieldValue('cardNumber', text);
        }}
      />
    </FormPage>
  );
}
