/*
 * Lays out the payment step: the list of payment methods with the eGift card inside it, a summary
 * of how the amount is split, and a save button. The selection and the card data arrive as props,
 * and each press goes back through a handler. canSave turns the same props into the state of the
 * button, while getPaymentSplit turns them into the summary, so both follow a change at once.
 * Removing the eGift card passes through a confirmation dialog first.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { PaymentMethodCode } from '@framework/core/constants/payment';
import { useMolecule, useOrganism, useTemplateStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';

import { EGiftPaymentMethodRow } from './EGiftPaymentMethodRow';
import { getPaymentSplit } from './split';
import type { PaymentStepProps } from './types';

/**
 * Tells whether the current choice is complete enough to save. A registered shopper needs preview
 * data of a credit card, a guest needs a valid card form.
 */
function canSave({ selectedMethodCode: code, ...props }: PaymentStepProps) {
  if (code === PaymentMethodCode.CreditCard)
    return props.isUserRegistered ? !!props.creditCardPreviewData : props.isCreditCardValid;
  // With the eGift card selected, saving is blocked while canBePaid is above zero: 25 blocks it, 0
  // allows it, and missing card data counts as 0. Other methods can be saved straight away.
  return (
    code !== PaymentMethodCode.EGiftCard || (props.eGiftPaymentMethodData?.canBePaid ?? 0) <= 0
  );
}

function RemoveCardModal({
  onCancelEGiftCardRemovePress: cancel,
  ...props
}: PaymentStepProps): ReactNode {
  const Modal = useMolecule('Modal');
  const ContentCard = useOrganism('ContentCard');
  const styles = useTemplateStyles('secureCheckoutPaymentMethodStylesCreator');
  const { t } = useLocale();
  // Only the key prefix differs between a linked card and one that is not. Both translation groups
  // must therefore hold the same title, description and confirmButtonTitle keys.
  const texts = props.eGiftPaymentMethodData?.isLinked
    ? 'eGift.removeLinkedCardModal'
    : 'eGift.removeCardModal';

  // The close button, the backdrop and the secondary button all cancel; the card is removed only
  // through the primary button.
  return (
    <Modal
      testID="removeEGiftModal"
      contentContainerStyle={styles.wideModal}
      visible={props.isEGiftRemoveConfirmationModalOpened}
      onClosePress={cancel}
      onBackdropPress={cancel}
    >
      <ContentCard
        title={t(`${texts}.title`)}
        description={t(`${texts}.description`)}
        primaryButtonText={t(`${texts}.confirmButtonTitle`)}
        secondaryButtonText={t('common.cancel')}
        onPrimaryButtonPress={props.onConfirmEGiftCardRemovePress}
        onSecondaryButtonPress={cancel}
      />
    </Modal>
  );
}

export function SecureCheckoutPaymentMethodTemplate(props: PaymentStepProps): ReactNode {
  const BottomBar = useMolecule('BottomBar');
  const Snackbar = useMolecule('Snackbar');
  const PaymentOptions = useOrganism('PaymentOptions');
  const SummaryCard = useOrganism('SummaryCard');
  const styles = useTemplateStyles('secureCheckoutPaymentMethodStylesCreator');
  const { t } = useLocale();

  // The eGift row can show one error, and the linked card's comes first. The retry handler is
  // chosen by the same test, so it reloads the source whose error is on screen; if both failed,
  // the second error appears once the first is cleared. The card counts as enabled only if it will
  // pay and is not about to be replaced. PaymentOptions gets all props plus two under the names it
  // expects.
  return (
    <View style={styles.container} onLayout={props.onLayout}>
      <View style={styles.content}>
        <PaymentOptions
          {...props}
          testID="paymentOptions"
          paymentMethods={props.paymentMethodsList}
          paymentContactsFormProps={props.paymentContactFormProps}
        >
          {props.isEgiftPaymentAvailable && (
            <EGiftPaymentMethodRow
              testID="eGiftPaymentMethodBlock"
              eGiftPaymentMethodData={props.eGiftPaymentMethodData}
              currency={props.currency}
              enabled={props.willBePaidByEGift && !props.replacesEGiftCard}
              isCardUpdating={props.isEGiftCardUpdating}
              error={props.linkedEGiftCardError ?? props.eGiftCardInfoError}
              onTryAgainPress={
                props.linkedEGiftCardError
                  ? props.fetchLinkedEGiftCard
                  : props.fetchCheckoutEGiftCardInfo
              }
              onAddEGiftCardPress={props.onAddEGiftCardPress}
              onTopUpPress={props.onTopUpEGiftCardPress}
              onChangeSpendingAmountPress={props.onChangeSpendingAmountPress}
              onRemovePress={props.onRemoveEGiftCardPress}
              onToggle={props.onToggleEGift}
            />
          )}
        </PaymentOptions>
        <Snackbar {...props.snackBarProps} />
      </View>
      <RemoveCardModal {...props} />
      <SummaryCard
        {...getPaymentSplit(props, t)}
        testID="summary"
        isSecureCheckout
        currency={props.currency}
        paymentSourcesPriceType="secondary"
        showPaymentSourcesDivider={false}
      />
      <BottomBar
        safeAreaBottom
        containerStyle={styles.bottomBar}
        primaryButtonProps={{
          text: t('secureCheckout.save'),
          loading: props.isSaving,
          disabled: !canSave(props),
          onPress: props.onSavePress,
        }}
      />
    </View>
  );
}
