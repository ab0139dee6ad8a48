/*
 * Shows how the order will be paid: a row for the main payment method and, below it, a row or
 * notice for the eGift card. PaymentMethods decides whether the main row is needed at all, and
 * EGiftPaymentMethod picks its own form from the state of the linked card. Presses are passed to
 * the handlers in the props, and nothing is stored here.
 */
import { memo, type ReactNode } from 'react';
import { View } from 'react-native';

import { PaymentMethodCode } from '@framework/core/constants/payment';
import { useAtom, useMolecule, useTemplateStyles } from '@framework/core/registry';
import { lastFourDigits } from '@framework/features/payments/model/cardPreview';
import { useLocale } from '@framework/services/hooks';
import { QuietBoundary } from '@framework/ui/atoms/QuietBoundary';
import { isIconName } from '@framework/ui/theme/iconNames';
import { inCardOrder } from '@framework/ui/utils/cardNumbers';

import type { CheckoutPageProps } from './types';

/**
 * Kept to the fields that are really read, so that memo skips a render when some other part of the
 * checkout changes.
 */
type PaymentMethodsProps = Pick<
  CheckoutPageProps,
  | 'paymentMethodData'
  | 'linkedEGiftCard'
  | 'eGiftPaymentMethodData'
  | 'isOrderFullyWillBePaidByEGift'
  | 'isEGiftAvailable'
  | 'currency'
  | 'onSelectPaymentMethodPress'
  | 'onAddEGiftCardPress'
>;

function EGiftPaymentMethod({
  linkedEGiftCard: linked,
  currency,
  ...props
}: PaymentMethodsProps): ReactNode {
  const ListItem = useMolecule('ListItem');
  const Notification = useMolecule('Notification');
  const styles = useTemplateStyles('secureCheckoutDeliveryMethodTemplateStylesCreator');
  const { t } = useLocale();

  // The eGift row waits for the payment data as well as for its own availability flag.
  if (!props.paymentMethodData || !props.isEGiftAvailable) return null;

  // A linked card that cannot pay gets a notice in place of the row. If it is both expired and
  // empty, the expired text wins.
  if (linked?.isExpired || linked?.isNullBalance)
    return (
      <Notification
        testID="paymentMethods_eGiftNotification"
        type="informational"
        iconName="Information"
        alignItems="center"
        message={t(linked.isExpired ? 'eGift.expiredLinked' : 'eGift.nullBalanceLinked', {
          currency,
        })}
      />
    );

  // Any one of the three signs of a card is enough. With a card the press opens payment method
  // selection; without one it starts adding a card, and the title is muted as a prompt.
  const hasCard = linked || props.eGiftPaymentMethodData || props.isOrderFullyWillBePaidByEGift;
  return (
    <ListItem
      testID="paymentMethods_eGiftListItem"
      title={t(hasCard ? 'secureCheckout.eGiftSection' : 'secureCheckout.eGiftSectionNavigation')}
      titleStyle={!hasCard && styles.paymentMethodsSecondaryTextColor}
      withNavigationIcon
      withTopDivider
      onPress={hasCard ? props.onSelectPaymentMethodPress : props.onAddEGiftCardPress}
    />
  );
}

export const PaymentMethods = memo(function PaymentMethods(props: PaymentMethodsProps): ReactNode {
  const { paymentMethodData: method, linkedEGiftCard: linked } = props;
  const Divider = useAtom('Divider');
  const ListItem = useMolecule('ListItem');
  const TextSectionTitle = useMolecule('TextSectionTitle');
  const styles = useTemplateStyles('secureCheckoutDeliveryMethodTemplateStylesCreator');
  const { t, isRTL } = useLocale();

  // The main row is hidden only when a method is set, the eGift covers the whole order and the
  // linked card is neither expired nor empty. If that card expires, the row returns, because
  // something else has to pay.
  const needsMethod =
    !method || !props.isOrderFullyWillBePaidByEGift || linked?.isExpired || linked?.isNullBalance;
  // Stays undefined for methods other than a credit card, which leaves the subtitle out instead of
  // showing bare asterisks.
  const lastDigits =
    method?.code === PaymentMethodCode.CreditCard ? method.data?.last_4_numbers : undefined;

  // An empty method title counts as missing, so the prompt text and its muted style appear
  // together. An icon name unknown to the theme is dropped rather than passed on.
  return (
    <View testID="paymentMethods">
      <TextSectionTitle title={t('secureCheckout.paymentMethod')} />
      {needsMethod && (
        <>
          <Divider />
          <ListItem
            testID="paymentMethods_listItem"
            type="payment"
            title={method?.title || t('secureCheckout.selectPaymentMethodButton')}
            titleStyle={!method?.title && styles.paymentMethodsSecondaryTextColor}
            subtitle={
              lastDigits !== undefined && inCardOrder(`****${lastFourDigits(lastDigits)}`, isRTL)
            }
            paymentIcon={method?.icon && isIconName(method.icon) ? [method.icon] : undefined}
            withNavigationIcon
            onPress={props.onSelectPaymentMethodPress}
          />
        </>
      )}
      <QuietBoundary subject={linked}>
        <EGiftPaymentMethod {...props} />
      </QuietBoundary>
      <Divider />
    </View>
  );
});
