/*
 * Draws the page on which a shopper enters how much of an eGift card to spend. The entered amount,
 * the paid and remaining totals and the card balance are read from the Formik form; nothing is
 * calculated here, the figures are only formatted in the given currency. Focus and blur of the
 * amount field are reported to the caller. The linking switch writes to the same form and is
 * mounted only when the caller enables it.
 */
import { useFormikContext } from 'formik';
import type { ReactNode } from 'react';
import { View, type StyleProp, type TextStyle } from 'react-native';

import { useAtom, useMolecule, useOrganism, useTemplateStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import { Text } from '@framework/ui/atoms/Text';
import { FormPage } from '@framework/ui/forms/FormPage';
import { FormField } from '@framework/ui/forms/FormField';
import { useAmountMask, usePriceFormatter } from '@framework/ui/hooks/usePriceString';
import type { SnackbarController } from '@framework/ui/hooks/useSnackbar';

import type { SpendingValues } from '../model/spending';
import type { CardPageProps } from './unusableCardTemplates';

/**
 * Extends the props of the pages for unusable cards, so a caller can hand the same card, currency
 * and use-another-card handler to whichever page fits the card.
 */
export interface EGiftAmountTemplateProps extends CardPageProps {
  isLoading: boolean;
  isLinkingToggleEnabled: boolean;
  snackBarProps?: SnackbarController;
  onSpendAmountFocus: (field: string) => void;
  onSpendAmountBlur: () => void;
}

/**
 * Ties the boolean shouldLinkCard of the form to a switcher row: the row gets the current value as
 * its item, and a press goes straight to the onChange of the form input. It takes no props, so the
 * form it is rendered in is its only link to the page.
 */
function LinkingSwitch(): ReactNode {
  const WithFormikInput = useAtom('WithFormikInput');
  const ListItem = useMolecule('ListItem');
  const styles = useTemplateStyles('eGiftAmountTemplateStylesCreator');
  const { t } = useLocale();

  return (
    <View style={styles.fullWidth}>
      <WithFormikInput<boolean> name="shouldLinkCard" resetOnUnmount>
        {({ value, onChange }) => (
          <ListItem
            testID="ListItemSwitchSaveCard"
            type="switcher"
            withTopDivider
            title={t('eGift.linkingToggleTitle')}
            subtitle={t('eGift.linkingToggleSubtitle')}
            item={value}
            onPress={onChange}
          />
        )}
      </WithFormikInput>
    </View>
  );
}

export function EGiftAmountTemplate({
  card,
  currency,
  snackBarProps,
  ...props
}: EGiftAmountTemplateProps): ReactNode {
  const Hyperlink = useAtom('Hyperlink');
  const EGiftCard = useOrganism('EGiftCard');
  const styles = useTemplateStyles('eGiftAmountTemplateStylesCreator');
  const { t } = useLocale();
  // An error is stored as a translation key, not as finished text, and has to pass through t()
  // before it is shown.
  const { values, errors } = useFormikContext<SpendingValues>();
  const mask = useAmountMask();
  const formatPrice = usePriceFormatter();
  // Fixes the currency in one place, so the totals and the card balance are formatted alike.
  const asPrice = (price: number) => formatPrice({ price, currency });

  // Called as a plain function, not rendered as a component: a component defined during render
  // would be a new type each time and React would remount it. In the amount's style array
  // totalAmount comes last, so it wins where both styles set the same property.
  const line = (title: string, amount: number, style: StyleProp<TextStyle>) => (
    <View style={styles.totalLine}>
      <Text style={style}>{title}</Text>
      <Text style={[style, styles.totalAmount]}>{asPrice(amount)}</Text>
    </View>
  );

  // The button stays disabled while the amount is empty, zero or not a number, because Number('')
  // and Number('0') give 0 and Number('abc') gives NaN, all falsy; '25' enables it unless the
  // field has an error. The field's message is the translated error if there is one and the
  // remaining card balance otherwise. Without a snackbar controller the undefined is passed on, so
  // the testID is added only to a real one.
  return (
    <FormPage
      styles={styles}
      snackbar={snackBarProps && { ...snackBarProps, testID: 'egift-change-amount-snackbar' }}
      aboveButton={
        <View style={styles.totals}>
          {line(t('eGift.paidTitle'), values.amountWillPaid, styles.paid)}
          {line(t('eGift.remainPaidTitle'), values.amountRemainToPay, styles.remaining)}
        </View>
      }
      button={{
        testID: 'egift-amount-confirm',
        text: t('button.confirm'),
        loading: props.isLoading,
        disabled: !Number(values.cardSpendAmount) || !!errors.cardSpendAmount,
      }}
    >
      <EGiftCard {...card} currency={currency} />
      <Hyperlink
        size="S"
        text={t('eGift.useAnotherCard')}
        style={styles.link}
        onPress={props.onUseAnotherCardPress}
      />
      <FormField
        name="cardSpendAmount"
        label={t('eGift.amountTitle', { currency })}

        mask={mask}
        keyboardType="numeric"
        returnKeyType="done"
        messageText={
          errors.cardSpendAmount
            ? t(errors.cardSpendAmount)
            : t('eGift.remainCardBalance', { balance: asPrice(values.cardBalanceRemain) })
        }
        onFocus={props.onSpendAmountFocus}
        onBlur={props.onSpendAmountBlur}
      />
      {props.isLinkingToggleEnabled && <LinkingSwitch />}
    </FormPage>
  );
}
