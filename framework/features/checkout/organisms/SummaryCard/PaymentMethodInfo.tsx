/*
 * Shows how an order was or will be paid: a sentence naming the methods, shortened card numbers, a
 * reference number and icons. The wording and the methods named depend on whether payment is still
 * due. Parts without a value are left out.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useAtom, useOrganismStyles } from '@framework/core/registry';
import { getPaymentNames } from '@framework/features/orders/model/payment';
import { useLocale } from '@framework/services/hooks';
import { Text } from '@framework/ui/atoms/Text';
import { isIconName } from '@framework/ui/theme/iconNames';
import { truncateCardNumber } from '@framework/ui/utils/cardNumbers';

import type { PaidMethod } from './types';

interface PaymentMethodInfoProps extends PaidMethod {
  /**
   * An amount, used here just to decide whether the loyalty card number is shown; 0 hides it.
   */
  ilvoPayment?: number;
  /**
   * Switches to the future wording and names the first entry of `type` alone.
   */
  isToBePaid?: boolean;
  testID?: string;
}

export function PaymentMethodInfo({
  type,
  icons = [],
  maskedCC,
  loyaltyCard,
  referenceNumber,
  ilvoPayment,
  isToBePaid,
  testID,
}: PaymentMethodInfoProps): ReactNode {
  const Icon = useAtom('Icon');
  const styles = useOrganismStyles('summaryCardStylesCreator');
  const { t, isRTL, joinList } = useLocale();

  // An eGift card or points have paid their share already.
  const methods = isToBePaid ? type.slice(0, 1) : type;
  // For ['card', 'points'], an order still to be paid names 'card', while a paid one passes both
  // on.
  const paymentMethod = getPaymentNames(methods.filter(Boolean));
  // Both numbers are shortened with the text direction in mind before they are joined into one
  // line.
  const numbers = joinList([
    truncateCardNumber(maskedCC, isRTL),
    !!ilvoPayment && truncateCardNumber(loyaltyCard, isRTL),
  ]);

  // Names unknown to the icon set are filtered out before drawing. Names double as React keys, so
  // they should not repeat.
  return (
    <View testID={testID} style={styles.header}>
      <View style={styles.headerTexts}>
        {!!paymentMethod && (
          <Text style={styles.paidUsing}>
            {isToBePaid
              ? t('secureCheckout.willBePaidWithMethod', { methodName: paymentMethod })
              : t('orderDetails.paidUsing', { paymentMethod })}
          </Text>
        )}
        {!!numbers && <Text style={styles.detail}>{numbers}</Text>}
        {!!referenceNumber && (
          <Text style={styles.detail}>
            {t('orderDetails.referenceNumber', { referenceNumber })}
          </Text>
        )}
      </View>
      {icons.filter(isIconName).map((name) => (
        <Icon key={name} name={name} size={name === 'Ilvo Logo' ? 24 : 48} />
      ))}
    </View>
  );
}
