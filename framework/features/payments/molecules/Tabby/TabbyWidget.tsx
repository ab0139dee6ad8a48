/*
 * Shows what a purchase costs in four equal parts. TabbyWidget divides the price and formats one
 * part, then picks a form by `widgetType`: 'checkout' gives the Schedule, which cannot be pressed,
 * and other values give a banner inside ProviderOffer that opens the provider's page.
 */
import { memo, type ReactNode } from 'react';
import { View } from 'react-native';

import { useAtom, useMoleculeStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import { Text } from '@framework/ui/atoms/Text';
import { usePriceString } from '@framework/ui/hooks/usePriceString';

import { getTabbyInfoUri, type TabbyOffer } from '../../model/widgets';
import { ProviderOffer } from '../ProviderOffer';

export interface TabbyWidgetProps extends TabbyOffer {
  testID?: string;
}

/**
 * Keeps the currency and the number of an amount on one line when the banner text wraps. `replace`
 * with a string swaps just the first space.
 */
const NO_BREAK_SPACE = '\u00a0';
/**
 * Translation keys in order of payment. The length is also the divisor of the price, so adding an
 * entry changes the amount as well as the number of steps.
 */
const DUE_TIMES = ['today', 'inOneMonth', 'inTwoMonths', 'inThreeMonths'];

/**
 * Draws one column per due time, with the same `amount` in each. The first circle and line get the
 * `dueNow` colour. A line reaches into the next column, whose circle is drawn later and covers its
 * end; the last column has no line because nothing follows it.
 */
function Schedule({ amount, testID }: { amount: string; testID: string }): ReactNode {
  const { t } = useLocale();
  const styles = useMoleculeStyles('tabbyWidgetStylesCreator');

  return (
    <View testID={testID} style={styles.checkout}>
      <Text style={styles.title}>{t('instalments.splitInFour')}</Text>
      <View style={styles.steps}>
        {DUE_TIMES.map((due, index) => (
          <View key={due} style={styles.step}>
            {index < DUE_TIMES.length - 1 && (
              <View style={[styles.line, index === 0 && styles.dueNow]} />
            )}
            <View style={[styles.circle, index === 0 && styles.dueNow]} />
            <Text style={styles.amount}>{amount}</Text>
            <Text style={styles.dueTime}>{t(`instalments.${due}`)}</Text>
          </View>
        ))}
      </View>
    </View>
  );
}

export const TabbyWidget = memo(function TabbyWidget({
  testID = 'TabbyWidget',
  ...offer
}: TabbyWidgetProps): ReactNode {
  const { t } = useLocale();
  const Icon = useAtom('Icon');
  const styles = useMoleculeStyles('tabbyWidgetStylesCreator');
  // Computed before the branch below because hooks must run in the same order on each render, and
  // both forms use it. A price of 400 gives parts of 100.
  const amount = usePriceString({
    price: Number(offer.price) / DUE_TIMES.length,
    currency: offer.currency,
  });

  if (offer.widgetType === 'checkout') return <Schedule amount={amount} testID={testID} />;
  return (
    <ProviderOffer
      provider="tabby"
      infoUri={getTabbyInfoUri(offer)}
      testID={testID}
      style={styles.product}
    >
      <Text style={styles.offer}>
        {t('instalments.fourPayments', { amount: amount.replace(' ', NO_BREAK_SPACE) })}{' '}
        <Text style={styles.link}>{t('instalments.learnMore')}</Text>
      </Text>
      <Icon name="Tabby" size={56} />
    </ProviderOffer>
  );
});
