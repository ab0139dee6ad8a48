/*
 * Thanks the shopper for the order and, if she is not signed in, invites her to complete a
 * registration. The card on top tells where the receipt goes and offers the way to the order for
 * signed-in shoppers. Below it a guest sees one of two offers, chosen by the 'plendor' feature:
 * the registered molecule with points and price, or the local list of benefits. Both offers end in
 * the same registration callback.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useAtom, useMolecule, useOrganism, useTemplateStyles } from '@framework/core/registry';
import { useIsFeatureEnabled } from '@framework/core/toggles/FeatureToggleContext';
import { useLocale } from '@framework/services/hooks';
import { Text } from '@framework/ui/atoms/Text';
import type { IconName } from '@framework/ui/theme/iconNames';

import type { OrderConfirmationProps } from './types';

/** Each benefit is a sentence in parts, some of which stand out. */
const BENEFITS: { icon: IconName; parts: string[]; highlighted: number[] }[] = [
  { icon: 'Discount', parts: ['receive', 'discount', 'off_your_first_order'], highlighted: [1] },
  { icon: 'Bag', parts: ['save_your_details', 'faster_checkout'], highlighted: [1] },
  {
    icon: 'Express Delivery',
    parts: ['tracked_orders', 'and', 'free_delivery'],
    highlighted: [0, 2],
  },
];

/**
 * The offer for guests when 'plendor' is off. It takes its styles from the same creator as the
 * summary around it, so the two change together.
 */
function RegistrationOffer({ onPress }: { onPress: () => void }): ReactNode {
  const Button = useAtom('Button');
  const ListItems = useOrganism('ListItems');
  const styles = useTemplateStyles('orderConfirmationStylesCreator');
  const { t } = useLocale();

  // Turns each benefit into one list row whose text is a run of separately styled pieces. The
  // first benefit has parts 0 to 2 and highlights [1], so 'discount' alone gets the highlight
  // style. The space after each translated part keeps the pieces from running together, and the
  // indexes in BENEFITS must be adapted when its parts are reordered.
  const flowSummaryList = BENEFITS.map(({ icon, parts, highlighted }) => ({
    icon,
    styleContainer: styles.benefit,
    text: parts.map((part, index) => ({
      subText: `${t(`flow_summary.${part}`)} `,
      style: highlighted.includes(index) && styles.highlight,
    })),
  }));

  return (
    <View style={styles.registration}>
      <Text role="heading" style={styles.registrationTitle}>
        {t('flow_summary.complete_registration_benefits')}
      </Text>
      <View>
        <ListItems list={flowSummaryList} />
      </View>
      <Button text={t('flow_summary.complete_registration')} onPress={onPress} />
    </View>
  );
}

/**
 * The icon props are optional, and the defaults here apply when they are undefined. The colour has
 * no default and is passed on as it comes.
 */
export function OrderConfirmationSummary({
  confirmationIcon = 'Checkmark',
  confirmationIconSize = 40,
  email,
  orderSummaryData: { referenceNumber, paymentData },
  ...props
}: OrderConfirmationProps): ReactNode {
  const PlendorCompleteRegistration = useMolecule('PlendorCompleteRegistration');
  const ContentCard = useOrganism('ContentCard');
  const styles = useTemplateStyles('orderConfirmationStylesCreator');
  const { t } = useLocale();
  // Read on each render, also for signed-in shoppers who see neither offer, because a hook must
  // not depend on a condition.
  const hasPlendor = useIsFeatureEnabled(['plendor']);
  const receipt = t('flow_summary.order_will_be_sent_to', { email });
  // Empty when the order has no reference number. It is appended to the receipt text without a
  // separator, so a gap between the two must come from the translations, and the trim below
  // removes one left at the end.
  const reference = referenceNumber
    ? t('flow_summary.order_reference_number', { referenceNumber })
    : '';

  return (
    <View style={styles.summary}>
      <ContentCard
        testID="orderConfirmation_summary"
        icon={confirmationIcon}
        iconSize={confirmationIconSize}
        iconColor={props.confirmationIconColor}
        iconContainerStyle={styles.confirmationIcon}
        title={t('flow_summary.thank_for_order')}
        description={(receipt + reference).trim()}
        primaryButtonText={props.isUserAuthorized ? t('flow_summary.viewMyOrder') : undefined}
        onPrimaryButtonPress={props.onPressViewMyOrder}
      />
      {!props.isUserAuthorized &&
        (hasPlendor ? (
          <PlendorCompleteRegistration
            earnedPoints={props.plendorData.earnedPlendorPoints ?? 0}
            price={paymentData?.totalPaid ?? 0}
            currency={paymentData?.currency ?? ''}
            goToAboutMembership={props.goToAboutMembership}
            onPressCompleteRegistration={props.onCompleteRegistrationPress}
          />
        ) : (
          <RegistrationOffer onPress={props.onCompleteRegistrationPress} />
        ))}
    </View>
  );
}
