/*
 * Shows the loyalty part of the checkout in one of two layouts, chosen by the joinIlvo toggle.
 * With the toggle on there is a single section that also offers enrolment; with it off, up to two
 * program sections stand side by side in the same block. Both layouts draw on one shared set of
 * Ilvo props, built before the choice is made.
 */
import type { ReactNode } from 'react';

import { LoyaltyPrograms } from '@framework/core/constants/loyalty';
import { useOrganism } from '@framework/core/registry';
import { useIsFeatureEnabled } from '@framework/core/toggles/FeatureToggleContext';
import { useLocale } from '@framework/services/hooks';
import { Text } from '@framework/ui/atoms/Text';
import { Trans } from '@framework/ui/molecules/text/Trans';
import { useTheme } from '@framework/ui/theme/useTheme';

import { Section } from '../Section';
import type { CheckoutPageProps } from './types';

export function LoyaltySection(props: CheckoutPageProps): ReactNode {
  const { ilvoEnrolment: enrolment, isAuthorized } = props;
  const { t } = useLocale();
  const EnrolledSection = useOrganism('SecureCheckoutEnrollIlvoLoyaltySection');
  const IlvoSection = useOrganism('SecureCheckoutIlvoLoyaltySection');
  const PlendorSection = useOrganism('SecureCheckoutPdrLoyaltySection');
  const { fontPresets } = useTheme();
  const isIlvoOnly = useIsFeatureEnabled(['joinIlvo']);

  // Null means the points are not known yet. Zero is kept as a value, so a cart that earns nothing
  // still gets the points title.
  const points = props.ilvoLoyaltyOstrellePoints?.ostrelle_points ?? null;
  // Used only for the guest title, and prefers ilvoEarnedPoints. With ilvoEarnedPoints 120 and
  // ostrelle_points 80, a guest reads 120 while an authorized shopper reads 80.
  const earned = props.ilvoEarnedPoints ?? points;
  const untilQuoted = t('navigation.myIlvo');
  // The block data is spread first, so the fields named below win if it has the same keys.
  const ilvo = {
    ...props.ilvoPointsBlockData,
    ilvoLoyaltyTitle:
      points === null
        ? untilQuoted
        : t('secureCheckout.ilvoMemberInformation.earnedPoints', { points, count: points }),
    redemptionInfo: props.redemptionInfo,
    currency: props.currency,
    removeAppliedIlvoPointsLoading: props.removeAppliedIlvoPointsLoading,
    handleIlvoLoyaltyPress: props.handleIlvoLoyaltyPress,
    onNavigatePointsRedemptionPress: props.onNavigatePointsRedemptionPress,
    onRemoveIlvoPointsPress: props.onRemoveIlvoPointsPress,
  };

  // This return comes after all the hooks, which must run in the same order whichever layout is
  // shown.
  if (isIlvoOnly) {
    if (!enrolment.isEnrollIlvoCheckoutVisible) return null;
    // The Bold component fills the tag of that name in the translation, so the translated text
    // decides which words are emphasized.
    const guestTitle =
      earned === null ? (
        untilQuoted
      ) : (
        <Trans
          i18nKey="secureCheckout.ilvoPoints.youEarningAsMember"
          values={{ points: earned, count: earned }}
          components={{ Bold: <Text style={fontPresets.bodyBS} /> }}
        />
      );
    return (
      <Section title={t('secureCheckout.loyalty')}>
        <EnrolledSection
          {...ilvo}
          testID="secureCheckoutEnrollIlvoLoyaltySection"
          ilvoLoyaltyTitle={isAuthorized ? ilvo.ilvoLoyaltyTitle : guestTitle}
          tierInfo={enrolment.tierInfo}
          isIlvoEnrollNavigationVisible={enrolment.isMyIlvoRedirectionEnabled}
          handleIlvoEnrollPress={enrolment.handleIlvoEnrollPress}
        />
      </Section>
    );
  }
  // The two visibility flags are independent: both programs, one or neither may show, and the
  // section title stays in each case.
  return (
    <Section title={t('secureCheckout.loyalty')}>
      {props.isPdrLoyaltyProgramVisible && (
        <PlendorSection
          pdrLoyaltyInfo={props.pdrLoyaltyInfo}
          currentLoyaltyProgram={props.currentLoyaltyProgram}
          appliedBenefits={props.appliedBenefitsInfo}
          handlePdrLoyaltyPress={() => {
            // Pressing the program that is already current does nothing, which avoids a needless
            // switch.
            if (props.currentLoyaltyProgram !== LoyaltyPrograms.Plendor)
              props.setCurrentLoyaltyProgram(LoyaltyPrograms.Plendor);
          }}
        />
      )}
      {props.isIlvoLoyaltyProgramVisible && (
        <IlvoSection
          {...ilvo}
          testID="secureCheckoutIlvoLoyaltySection"
          currentLoyaltyProgram={props.currentLoyaltyProgram}
          isAuthorized={isAuthorized}
        />
      )}
    </Section>
  );
}
