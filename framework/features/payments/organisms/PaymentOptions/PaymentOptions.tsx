/*
 * Draws the payment methods as a scrolling list of radio rows, with the inputs of the chosen one
 * opened below its row. The chosen code comes in through props and a press goes out through
 * `onPaymentMethodSelection`, so the list keeps no selection itself. The inputs are looked up by
 * code in METHOD_INPUTS and receive the same props as this component, apart from `children`, which
 * are drawn after the last method.
 */
import { memo, type ReactNode } from 'react';

import { PaymentMethodCode as Code } from '@framework/core/constants/payment';
import { useAtom, useMolecule, useOrganismStyles } from '@framework/core/registry';
import type { CheckoutPaymentMethodOption } from '@framework/features/checkout/model/types';
import { useLocale } from '@framework/services/hooks';
import { KeyboardScrollView } from '@framework/ui/atoms/keyboard/KeyboardScrollView';
import { useDigitsAfterDot, usePriceString } from '@framework/ui/hooks/usePriceString';
import { composeTestID } from '@framework/ui/utils/composeTestID';
import { transformPriceString } from '@framework/ui/utils/price';

import { METHOD_INPUTS } from './methodInputs';
import type { PaymentOptionsProps } from './types';

export const PaymentOptions = memo(function PaymentOptions({
  children,
  ...props
}: PaymentOptionsProps): ReactNode {
  // A missing amount counts as 0, and with 0 the chosen row shows no amount at all.
  const { currency, amountToPay = 0, testID } = props;
  const { t } = useLocale();
  const Icon = useAtom('Icon');
  const ListItem = useMolecule('ListItem');
  const TextSectionTitle = useMolecule('TextSectionTitle');
  const styles = useOrganismStyles('paymentOptionsStylesCreator');
  const amount = usePriceString({ price: amountToPay, currency, shouldFilterZeroDigits: true });

  // Goes into the subtitle of cash on delivery. It is worked out here rather than in renderMethod
  // because useDigitsAfterDot is a hook and must not run inside a loop or a condition.
  const surcharge = transformPriceString({
    price: props.surchargeAmount,
    digitsAfterDot: useDigitsAfterDot(),
  });

  // Called by `map` below, so `index` is the position in the full list. It closes over the values
  // the hooks gave above and calls no hook itself.
  function renderMethod(option: CheckoutPaymentMethodOption, index: number) {
    const { code } = option;
    // Gift cards get no row here, even when the list contains them.
    if (code === Code.EGiftCard) return null;
    const isChosen = code === props.selectedMethodCode;
    // A guest types the card number here, so the row can show an icon that follows the provider of
    // that card; a registered user sees the method's own icon.
    const isGuestCard = code === Code.CreditCard && !props.isUserRegistered;
    // Undefined for rows that are not chosen and for methods without an entry, and then the row
    // has no bottom element. Changing the choice therefore unmounts the previous method's inputs.
    const Inputs = isChosen ? METHOD_INPUTS[code] : undefined;
    // Counts from 1 and includes skipped gift cards: with one at index 1 among three methods, the
    // rows are numbered 1 and 3.
    const rowID = `paymentMethodListItem${index + 1}`;

    return (
      <ListItem
        key={code}
        type="radio"
        testID={composeTestID(testID, rowID)}
        item={option}
        active={isChosen}
        onPress={props.onPaymentMethodSelection}
        title={option.title}
        titleVariant="bold"
        numberOfTitleLines={2}
        titleLabel={isChosen && amountToPay ? ` (${amount})` : undefined}
        subtitle={
          code === Code.CashOnDelivery && t('secureCheckout.cod', { value: surcharge, currency })
        }
        numberOfSubTitleLines={2}
        renderRightElement={
          <Icon
            testID={composeTestID(testID, `${rowID}_icon`)}
            name={isGuestCard ? props.creditCardPaymentProviderIcon : option.iconName}
            size={45}
            style={styles.methodIcon}
          />
        }
        bottomElement={Inputs && <Inputs {...props} />}
        addBottomElementPadding
        withTopDivider
      />
    );
  }

  // With taps set to 'handled', a press on a row or link works at once while the keyboard is open;
  // by default the first tap would just close the keyboard.
  return (
    <KeyboardScrollView
      testID={testID}
      style={styles.list}
      contentContainerStyle={styles.content}
      keyboardShouldPersistTaps="handled"
    >
      <TextSectionTitle
        testID={composeTestID(testID, 'header')}
        title={t('secureCheckout.selectPaymentMethodTitle')}
        subtitle={t('secureCheckout.selectPaymentMethodSubtitle')}
      />
      {props.paymentMethods.map(renderMethod)}
      {children}
    </KeyboardScrollView>
  );
});
