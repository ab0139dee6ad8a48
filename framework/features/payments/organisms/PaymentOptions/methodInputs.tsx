/*
 * Maps a payment method code to the component that opens under its row. PaymentOptions passes its
 * own props to whichever it finds, and that component picks out the ones it needs. Card and Fawry
 * put their fields inside a FormikProvider with a form context made by the caller, so the values
 * outlive the fields when another method is chosen. Tabby, Postpay and Tamara hand their offer to
 * a widget taken from the registry.
 */
import { FormikProvider } from 'formik';
import type { ComponentType, ReactNode } from 'react';

import { PaymentMethodCode as Code } from '@framework/core/constants/payment';
import { useAtom, useMolecule, useOrganism, useOrganismStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import { Text } from '@framework/ui/atoms/Text';
import { FailedLoadRow } from '@framework/ui/molecules/listItem/FailedLoadRow';
import { Trans } from '@framework/ui/molecules/text/Trans';
import { inCardOrder } from '@framework/ui/utils/cardNumbers';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import type { PaymentOptionsProps as Props } from './types';

/**
 * The registered user's view of the card method: one row that leads to `onAddCreditCardPress`.
 * Without a card it invites the user to add one; with a card it shows the last digits, the expiry
 * date if there is one, and the card's icon.
 */
function CustomerCard({
  creditCardPreviewData: card,
  onAddCreditCardPress,
  testID,
}: Props): ReactNode {
  const { t, isRTL } = useLocale();
  const Icon = useAtom('Icon');
  const ListItem = useMolecule('ListItem');
  const styles = useOrganismStyles('paymentOptionsStylesCreator');
  // Shared by both rows, so a press leads to the same place with or without a card.
  const row = { withNavigationIcon: true, onPress: onAddCreditCardPress };

  if (!card) {
    return (
      <ListItem
        {...row}
        type="icon"
        testID={composeTestID(testID, 'addCreditCardWOCardBottom')}
        outlineType="regular"
        title={t('secureCheckout.addCreditCard')}
      />
    );
  }
  // inCardOrder gets the reading direction because the mask and the digits could otherwise change
  // places in right-to-left text.
  return (
    <ListItem
      {...row}
      testID={composeTestID(testID, 'addCreditCardcreditCardListItem')}
      outlineType="bold"
      title={inCardOrder(`**** ${card.last_4_numbers}`, isRTL)}
      subtitle={
        card.expirationDate && t('common.expirationDateShort', { date: card.expirationDate })
      }
      numberOfSubTitleLines={2}
    >
      <Icon
        testID={composeTestID(testID, 'addCreditCardcreditCardIcon')}
        name={card.icon}
        size={48}
        style={styles.cardIcon}
      />
    </ListItem>
  );
}

/**
 * Splits on registration: a registered user gets the saved card row with a retry row for a failed
 * load, a guest gets the fields for a new card.
 */
function Card(props: Props): ReactNode {
  const CreditCard = useMolecule('CreditCard');

  // The error row is rendered beside CustomerCard, not instead of it, so a failed load leaves the
  // way to add a card open.
  if (props.isUserRegistered)
    return (
      <>
        <CustomerCard {...props} />
        <FailedLoadRow error={props.savedCardsError} onTryAgainPress={props.loadSavedCards} />
      </>
    );
  // The provider puts the caller's form context around the fields, so what is typed ends up in the
  // form that the caller submits.
  return (
    <FormikProvider value={props.creditCardFormContext}>
      <CreditCard
        testID={composeTestID(props.testID, 'creditCard')}
        isSAMarket={props.isSAMarket}
        getPaymentProviderOnChange={props.getPaymentProviderOnChange}
        onFieldFocus={props.onFormFieldFocus}
      />
    </FormikProvider>
  );
}

/**
 * Takes `testID` out of the props to compose the IDs of the link and the form. The form's own
 * props are spread first, so the test ID, focus handler and footnote set here win over equal names
 * in them.
 */
function Fawry({ testID, ...props }: Props): ReactNode {
  const PaymentContactForm = useOrganism('PaymentContactForm');
  const styles = useOrganismStyles('paymentOptionsStylesCreator');
  // An element, not a component, and without text of its own. Trans receives it under the name
  // `CashPointsLink`, which the translation has to use to place the link.
  const CashPointsLink = (
    <Text
      role="link"
      testID={composeTestID(testID, 'fawryLinkBottom')}
      style={styles.link}
      onPress={props.onFawryCashPointsLinkPress}
    />
  );

  return (
    <FormikProvider value={props.paymentContactsFormContext}>
      <PaymentContactForm
        {...props.paymentContactsFormProps}
        testID={composeTestID(testID, 'paymentContactForm')}
        onFieldFocus={props.onFormFieldFocus}
        bottomElement={
          <Text style={styles.footnote}>
            <Trans i18nKey="paymentContactForm.payForYourOrder" components={{ CashPointsLink }} />
          </Text>
        }
      />
    </FormikProvider>
  );
}

/**
 * The test ID follows the spread, so it replaces one that the offer props might carry. The next
 * two components keep the same order.
 */
function Tabby({ tabbyWidgetProps, testID }: Props): ReactNode {
  const TabbyWidget = useMolecule('TabbyWidget');
  return <TabbyWidget {...tabbyWidgetProps} testID={composeTestID(testID, 'tabbyWidget')} />;
}

/**
 * The registry lookup is a hook, which is why each provider has a component of its own instead of
 * a plain entry in the map.
 */
function Postpay({ postpayWidgetProps, testID }: Props): ReactNode {
  const PostpayWidget = useMolecule('PostpayWidget');
  return <PostpayWidget {...postpayWidgetProps} testID={composeTestID(testID, 'postpayWidget')} />;
}

/**
 * The offer's `widgetType` passes through unchanged, so the caller decides whether the plan or the
 * product banner appears.
 */
function Tamara({ tamaraWidgetProps, testID }: Props): ReactNode {
  const TamaraWidget = useMolecule('TamaraWidget');
  return <TamaraWidget {...tamaraWidgetProps} testID={composeTestID(testID, 'tamaraWidget')} />;
}

/** What opens under a method once it is chosen. */
export const METHOD_INPUTS: Partial<Record<string, ComponentType<Props>>> = {
  [Code.CreditCard]: Card,
  [Code.Fawry]: Fawry,
  [Code.Tabby]: Tabby,
  [Code.Postpay]: Postpay,
  [Code.Tamara]: Tamara,
};
