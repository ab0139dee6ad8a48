/*
 * Draws the pages for an eGift card that cannot be spent because it is empty or expired. Both hand
 * their message and button testID to one shared layout, which shows a warning above the card and
 * leaves using another card as the only action in its bottom bar.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useMolecule, useOrganism, useTemplateStyles } from '@framework/core/registry';
import { ScrollView } from '@framework/platform/scroll/ScrollView';
import { useLocale } from '@framework/services/hooks';
import { usePriceString } from '@framework/ui/hooks/usePriceString';

import type { EGiftCardBalance } from '../model/types';

/**
 * Also the base of the amount page's props, so a field added here is required there too.
 */
export interface CardPageProps {
  card: EGiftCardBalance;
  currency: string;
  onUseAnotherCardPress: () => void;
}

/**
 * Borrows the styles of the amount page, so a shopper sees the same background and spacing whether
 * or not the card can be used.
 */
function UnusableCard({
  card,
  currency,
  message,
  buttonTestID,
  onUseAnotherCardPress,
}: CardPageProps & { message: string; buttonTestID: string }): ReactNode {
  const BottomBar = useMolecule('BottomBar');
  const Notification = useMolecule('Notification');
  const EGiftCard = useOrganism('EGiftCard');
  const styles = useTemplateStyles('eGiftAmountTemplateStylesCreator');
  const { t } = useLocale();

  return (
    <View style={styles.container}>
      <ScrollView contentContainerStyle={styles.content}>
        <Notification type="warning" iconName="Warning" alignItems="center" message={message} />
        <EGiftCard {...card} currency={currency} />
      </ScrollView>
      <BottomBar
        safeAreaBottom
        primaryButtonProps={{
          testID: buttonTestID,
          text: t('eGift.useAnotherCard'),
          onPress: onUseAnotherCardPress,
        }}
      />
    </View>
  );
}

/**
 * The warning quotes a fixed price of 0 in the card's currency and does not read the balance from
 * the card, so the caller must choose this page only for a card with nothing left. The button has
 * the same testID as the confirm button of the amount page, though it leads to another card.
 */
export function EGiftAmountEmptyTemplate(props: CardPageProps): ReactNode {
  const { t } = useLocale();
  const balance = usePriceString({ price: 0, currency: props.currency });
  return (
    <UnusableCard
      {...props}
      message={t('eGift.addWarningMessage', { balance })}
      buttonTestID="egift-amount-confirm"
    />
  );
}

/**
 * Unlike the empty page it needs no price in its message, and its button has a testID of its own.
 * The expiry date is not checked here; the caller decides when this page applies.
 */
export function EGiftAmountExpiredTemplate(props: CardPageProps): ReactNode {
  const { t } = useLocale();
  return (
    <UnusableCard {...props} message={t('eGift.expiredMessage')} buttonTestID="egift-use-another" />
  );
}
