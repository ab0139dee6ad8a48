/*
 * Shows the eGift card on the payment step: a prompt to add one, loaders while it updates, or the
 * card with its balance and actions. EGiftPaymentMethodRow chooses between the prompt and CardRow,
 * and CardRow takes its texts and press action from useCardState, which sorts the card into empty,
 * expired or usable. Whether the card is spent is held by the caller, which learns of changes
 * through onToggle.
 */
import { memo, type ReactNode } from 'react';
import { View } from 'react-native';

import { useAtom, useMolecule, useTemplateStyles } from '@framework/core/registry';
import type { ErrorTexts } from '@framework/core/requests/errorTexts';
import type { EGiftPaymentMethodModel } from '@framework/features/egift/model/types';
import { useLocale } from '@framework/services/hooks';
import { usePriceFormatter } from '@framework/ui/hooks/usePriceString';
import { FailedLoadRow } from '@framework/ui/molecules/listItem/FailedLoadRow';
import { truncateCardNumber, WHOLE_DIGITS } from '@framework/ui/utils/cardNumbers';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import { Section } from '../Section';

export interface EGiftPaymentMethodRowProps {
  /**
   * Null means there is no card, and the row then offers to add one.
   */
  eGiftPaymentMethodData: EGiftPaymentMethodModel | null;
  currency: string;
  /** An amount of the card will be spent. */
  enabled: boolean;
  /**
   * Replaces the whole card with loaders, so that an outdated amount cannot be read or toggled.
   */
  isCardUpdating: boolean;
  /** The shopper's eGift card could not be read. She can pay without it. */
  error: ErrorTexts | null;
  onTryAgainPress: () => void;
  onAddEGiftCardPress: () => void;
  onRemovePress: () => void;
  onTopUpPress: () => void;
  onChangeSpendingAmountPress: () => void;
  onToggle: (isOn: boolean) => void;
  testID?: string;
}

/** "DD/MM/YYYY" as "MM/YY". */
const getEGiftMMYYExpirationDate = (expire: string) => `${expire.slice(3, 5)}/${expire.slice(-2)}`;

/**
 * Works out the texts, the press action and the toggle for one card. The empty balance is tested
 * before the expiry, so a card that is both is treated as empty and its press leads to the top-up.
 */
function useCardState(card: EGiftPaymentMethodModel, props: EGiftPaymentMethodRowProps) {
  const { currency, enabled, onChangeSpendingAmountPress: onPress } = props;
  const { t } = useLocale();
  const format = usePriceFormatter();

  // Neither this result nor the expired one sets canToggle, so no checkbox is drawn for a card
  // that cannot pay.
  if (card.isNullBalance) {
    const zero = format({ price: 0, currency, isDigitsAfterDot: false });
    return {
      title: t('eGift.nullBalanceLinkedMessage', { balance: zero }),
      status: t('common.amountAvailable', { amount: zero }),
      onPress: props.onTopUpPress,
    };
  }
  if (card.isExpired)
    return {
      title: t('eGift.expiredLinkedMessage'),
      status: t('paymentMethods.expiredCardLabel'),
      looksExpired: true,
      onPress,
    };

  // The balance goes through Number before it is formatted, whereas willBePaid is passed as it is.
  const balance = format({ price: Number(card.balance), currency });
  // With a balance of 100 and willBePaid 40, the title reads 40 while the card is enabled and 100
  // while it is not; the status line reads 100 either way. Only a linked card gets the checkbox.
  return {
    title: enabled ? format({ price: card.willBePaid, currency }) : balance,
    subtitle: t(enabled ? 'eGift.willBePaidSubtitle' : 'eGift.canBePaidSubtitle'),
    status: t('common.amountAvailable', { amount: balance }),
    canToggle: card.isLinked,
    onPress,
  };
}

function CardRow({
  card,
  ...props
}: EGiftPaymentMethodRowProps & { card: EGiftPaymentMethodModel }): ReactNode {
  const Checkbox = useAtom('Checkbox');
  const RectangleLoader = useAtom('RectangleLoader');
  const ListItem = useMolecule('ListItem');
  const styles = useTemplateStyles('secureCheckoutPaymentMethodStylesCreator');
  const { t, isRTL } = useLocale();
  // Must stay above the loader return below, because it calls hooks and their order has to be the
  // same in each render.
  const state = useCardState(card, props);

  if (props.isCardUpdating)
    return (
      <>
        <ListItem renderLeftElement={<RectangleLoader width={200} height={20} />} />
        <ListItem type="expanded" showTopOffset={false}>
          <RectangleLoader width="100%" height={112} />
        </ListItem>
      </>
    );

  // The upper item carries the amount and the checkbox, the nested one the card itself. A date of
  // "05/11/2027" gives "11" from positions 3 and 4 and "27" from the last two characters, so the
  // label shows "11/27"; a card without a date gets no label. An expired card has its number and
  // label greyed out and its status in the invalid color.
  return (
    <>
      <ListItem
        title={state.title}
        subtitle={state.subtitle}
        renderLeftElement={
          state.canToggle && (
            <Checkbox
              accessibilityLabel={t('secureCheckout.eGiftSection')}
              checked={props.enabled}
              onChange={props.onToggle}
            />
          )
        }
      />
      <ListItem type="expanded" showTopOffset={false}>
        <ListItem
          testID={composeTestID(props.testID, 'card')}
          type="details"
          outlineType="bold"
          withNavigationIcon
          title={truncateCardNumber(card.cardNumber, isRTL)}
          label={
            card.expire &&
            t('common.expirationDateShort', { date: getEGiftMMYYExpirationDate(card.expire) })
          }
          subtitle={state.status}
          titleStyle={[WHOLE_DIGITS.titleStyle, state.looksExpired && styles.disabledText]}
          titleLabelStyle={[
            WHOLE_DIGITS.titleLabelStyle,
            state.looksExpired && styles.disabledText,
          ]}
          subtitleStyle={state.looksExpired && styles.expiredSubtitle}
          attributes={[
            { type: 'hyperlink', text: t('eGift.removeEgift'), onPress: props.onRemovePress },
          ]}
          onPress={state.onPress}
        />
      </ListItem>
    </>
  );
}

/**
 * Memoized on a shallow comparison, so the caller has to keep its handlers stable for a render to
 * be skipped.
 */
export const EGiftPaymentMethodRow = memo(function EGiftPaymentMethodRow(
  props: EGiftPaymentMethodRowProps,
): ReactNode {
  const Divider = useAtom('Divider');
  const ListItem = useMolecule('ListItem');
  const styles = useTemplateStyles('secureCheckoutPaymentMethodStylesCreator');
  const { t } = useLocale();

  // The failure row is given the error whether or not a card is present, so a failed read can show
  // together with the prompt to add a card.
  return (
    <View testID={props.testID}>
      <Section title={t('secureCheckout.eGiftSection')}>
        {props.eGiftPaymentMethodData ? (
          <CardRow {...props} card={props.eGiftPaymentMethodData} />
        ) : (
          <ListItem
            title={t('secureCheckout.eGiftSectionNavigation')}
            titleStyle={styles.secondaryText}
            withNavigationIcon
            onPress={props.onAddEGiftCardPress}
          />
        )}
        <FailedLoadRow error={props.error} onTryAgainPress={props.onTryAgainPress} />
      </Section>
      <Divider />
    </View>
  );
});
