/*
 * Picks one of two loyalty blocks for the order confirmation screen, or none. With the 'joinIlvo'
 * feature on, the enrolment block is shown whatever was paid. With it off, the earned points
 * appear, provided the programme is visible and money was paid beyond the points.
 */
import type { ReactNode } from 'react';

import { useOrganism } from '@framework/core/registry';
import { useIsFeatureEnabled } from '@framework/core/toggles/FeatureToggleContext';

import type { OrderConfirmationProps } from './types';

export function OrderConfirmationIlvoSection({
  orderSummaryData,
  ilvoEnrollData: enrolment,
  ilvoProgramData: program,
}: OrderConfirmationProps): ReactNode {
  const EnrollSection = useOrganism('OrderConfirmationIlvoEnrollSection');
  const LoyaltySection = useOrganism('OrderConfirmationIlvoLoyaltySection');

  if (useIsFeatureEnabled(['joinIlvo'])) {
    return (
      <EnrollSection
        testID="orderIlvo"
        title={enrolment.title}
        subtitle={enrolment.subtitle}
        isNewIlvoAccount={enrolment.isNewIlvoAccount}
        ilvoPointsHoldPeriod={enrolment.isEnrolled ? program.ilvoPointsHoldPeriod : undefined}
        onPress={enrolment.onIlvoLoyaltySectionPress}
      />
    );
  }
  // A total of 80 with 50 covered by points counts as paid money, while 50 against 50 does not.
  // Missing payment data counts as 0.
  const paidMoney = (orderSummaryData.paymentData?.totalPaid ?? 0) > program.ilvoPointsPayment;
  if (!program.isIlvoLoyaltyProgramVisible || !program.ilvoPoints || !paidMoney) return null;
  return (
    <LoyaltySection
      testID="orderIlvo"
      ilvoPoints={program.ilvoEarnedPoints}
      ilvoPointsHoldPeriod={program.ilvoPointsHoldPeriod}
    />
  );
}
