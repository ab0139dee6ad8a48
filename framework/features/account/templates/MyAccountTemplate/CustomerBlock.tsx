/*
 * Builds the signed-in customer's part of the account header: a downtime warning, the avatar
 * header and, for loyalty participants, the membership area with balance, ID button and benefits.
 * The template's props are passed down whole, and conditions on them decide which parts mount. No
 * state is kept here.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useAtom, useMolecule, useOrganism, useTemplateStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import { QuietBoundary } from '@framework/ui/atoms/QuietBoundary';
import { useTheme } from '@framework/ui/theme/useTheme';

import { BenefitsCarousel } from './BenefitsCarousel';
import type { MyAccountTemplateProps } from './types';

/**
 * Limits the carousel, not the data: of 14 benefits the first 10 are shown, and since `slice`
 * copies, the array in the props stays whole.
 */
const MAX_BENEFITS = 10;

/**
 * The ID button is left out while the identifier number is empty, and the carousel while there are
 * no benefits. Both conditions are real booleans, because a bare 0 rendered outside a `Text` makes
 * React Native throw.
 */
function Membership(props: MyAccountTemplateProps): ReactNode {
  const Button = useAtom('Button');
  const LoyaltyBalanceCard = useOrganism('LoyaltyBalanceCard');
  const styles = useTemplateStyles('myAccountStylesCreator');
  const { t } = useLocale();

  return (
    <>
      <View style={styles.loyalty}>
        <LoyaltyBalanceCard
          testID="loyaltyBalanceCard"
          pointsTotal={props.pointsTotalValue}
          summaryMessage={props.summaryMessage}
          progress={props.progressPercents}
          intermediatePoints={props.intermediatePointsPercents}
          identifierNumber={props.identifierNumber}
          currentTier={props.currentTier}
          isPlusTierParticipant={props.isPlusTierParticipant}
          isVoucherLimitReached={props.isVoucherLimitReached}
          refreshing={props.myAccountDataRefreshing}
        />
        {!!props.identifierNumber && (
          <Button
            testID="viewMembershipIDButton"
            type="secondary"
            text={t('myAccount.viewMembershipId')}
            onPress={props.onViewMembershipIdPressed}
          />
        )}
      </View>
      {props.benefits.length > 0 && (
        <BenefitsCarousel
          testID="benefitsCarousel"
          data={props.benefits.slice(0, MAX_BENEFITS)}
          refreshing={props.myAccountDataRefreshing}
          onViewAllPress={props.onViewAllPress}
          onCardPress={props.onCardPress}
        />
      )}
    </>
  );
}

/**
 * The conditions are independent of each other: during downtime a participant sees the warning and
 * the membership area together. The warning and the avatar header stay outside `QuietBoundary`,
 * which wraps just the membership area and takes the benefits as its subject.
 */
export function CustomerBlock(props: MyAccountTemplateProps): ReactNode {
  const Notification = useMolecule('Notification');
  const HeaderWithAvatar = useOrganism('HeaderWithAvatar');
  const { t } = useLocale();
  const { colors } = useTheme();

  return (
    <>
      {props.isLoyaltyDowntime && (
        <Notification
          type="warning"
          iconName="Warning"
          iconColor={colors.icons.default}
          message={t('common.messages.loyaltyApiDown')}
        />
      )}
      <HeaderWithAvatar firstName={props.firstName} lastName={props.lastName} />
      {props.isLoyaltyParticipant && (
        <QuietBoundary subject={props.benefits}>
          <Membership {...props} />
        </QuietBoundary>
      )}
    </>
  );
}
