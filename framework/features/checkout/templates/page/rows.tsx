/*
 * Holds three single-row sections of the checkout page: contact details, billing address and
 * products. Each turns page props into one pressable list item that leads to the place where the
 * data can be changed. Contact and billing also have an unfilled form that prompts the shopper.
 */
import type { ReactNode } from 'react';

import { useMolecule, useTemplateStyles } from '@framework/core/registry';
import { inLayoutDirection } from '@framework/core/utils/text';
import { useLocale } from '@framework/services/hooks';

import { Section } from '../Section';
import type { CheckoutPageProps } from './types';

export function ContactSection({
  contactInformation: contact,
  ...props
}: CheckoutPageProps): ReactNode {
  const ListItem = useMolecule('ListItem');
  const styles = useTemplateStyles('secureCheckoutDeliveryMethodTemplateStylesCreator');
  const { t } = useLocale();
  // Shared by both forms of the row, so the test ID, title and press handler stay the same whether
  // or not the contact details are complete.
  const row = {
    testID: 'contactRow',
    title: contact.title,
    withNavigationIcon: true,
    withDivider: true,
    onPress: props.onNavigateContactInformation,
  };

  // A missing distance becomes an empty string, because the attribute is sent in any case once the
  // details are fulfilled.
  return (
    <Section title={t('secureCheckout.contactInformation')}>
      {props.isContactInformationFulfilled ? (
        <ListItem
          {...row}
          type="details"
          subtitle={contact.subtitle}
          attributes={[{ type: 'text', text: contact.distance ?? '' }]}
        />
      ) : (
        <ListItem {...row} type="icon" titleStyle={styles.paymentMethodsSecondaryTextColor} />
      )}
    </Section>
  );
}

export function BillingSection(props: CheckoutPageProps): ReactNode {
  const ListItem = useMolecule('ListItem');
  const styles = useTemplateStyles('secureCheckoutDeliveryMethodTemplateStylesCreator');
  const { t, isRTL } = useLocale();
  // A name and a country look like an address, but the order cannot be paid before the address is complete.
  const prompt = t('secureCheckout.addBillingAddress');
  // Trimmed so that a string of spaces counts as no address and leads to the prompt.
  const address = props.billingAddressTitleString.trim();

  // With no address the prompt is the title and there is no subtitle. With an address while the
  // order summary is hidden, the address is the title and the prompt moves below it. Once the
  // summary is visible, the address stands alone.
  return (
    <Section title={t('secureCheckout.billingAddress')}>
      <ListItem
        testID="billingRow"
        title={inLayoutDirection(address, isRTL) || prompt}
        subtitle={!!address && !props.isOrderSummarySectionVisible && prompt}
        containerStyle={styles.growingRow}
        withNavigationIcon
        withDivider
        onPress={props.onSelectBillingAddressPress}
      />
    </Section>
  );
}

/**
 * Only a count of exactly 1 takes the singular text; 0 uses the plural one.
 */
export function ProductsSection({
  shoppingCartItemsCount: items,
  ...props
}: CheckoutPageProps): ReactNode {
  const ListItem = useMolecule('ListItem');
  const { t } = useLocale();

  return (
    <Section title={t('secureCheckout.products')}>
      <ListItem
        testID="productsRow"
        title={t(items === 1 ? 'common.item' : 'common.items', { items, count: items })}
        withNavigationIcon
        withDivider
        onPress={props.navigateToShoppingCartDetails}
      />
    </Section>
  );
}
