/*
 * Draws the page for entering a new card: a scrollable form, a snackbar and a bottom bar with the
 * submit button. It holds no form state of its own. Validity, the pending flag and the handlers
 * come in as props.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useMolecule, useTemplateStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import { KeyboardScrollView } from '@framework/ui/atoms/keyboard/KeyboardScrollView';
import type { SnackbarController } from '@framework/ui/hooks/useSnackbar';

import type { CardFormVariant } from '../model/types';

export interface AddPaymentCardTemplateProps {
  /**
   * Falls back to 'withSave' when the caller leaves it out.
   */
  formVariant?: CardFormVariant;
  isSAMarket: boolean;
  isCreditCardValid: boolean;
  isSubmitPending: boolean;
  snackBarProps: SnackbarController;
  onFieldFocus: (name: string) => void;
  onSubmit: () => void;
}

export function AddPaymentCardTemplate({
  formVariant = 'withSave',
  ...props
}: AddPaymentCardTemplateProps): ReactNode {
  const { t } = useLocale();
  const BottomBar = useMolecule('BottomBar');
  const CreditCard = useMolecule('CreditCard');
  const Snackbar = useMolecule('Snackbar');
  const styles = useTemplateStyles('addPaymentCardTemplateStylesCreator');

  // The inner view takes up the space above the bottom bar, so the form and the snackbar share
  // that area and the bar stays below them. With keyboardShouldPersistTaps set to "handled", a tap
  // on a control inside the form works at once while the keyboard is open.
  return (
    <View style={styles.container}>
      <View style={styles.container}>
        <KeyboardScrollView contentContainerStyle={styles.form} keyboardShouldPersistTaps="handled">
          <CreditCard
            variant={formVariant}
            isSAMarket={props.isSAMarket}
            onFieldFocus={props.onFieldFocus}
          />
        </KeyboardScrollView>
        <Snackbar testID="add-payment-card-snack-bar" {...props.snackBarProps} />
      </View>
      <BottomBar
        safeAreaBottom
        primaryButtonProps={{
          testID: 'add_payment_card_submit',
          text: t('addPaymentCard.submitButtonLabel'),
          loading: props.isSubmitPending,
          disabled: !props.isCreditCardValid,
          onPress: props.onSubmit,
        }}
      />
    </View>
  );
}
