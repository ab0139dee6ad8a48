/*
 * Puts the checkout page together from independent hooks for contact, totals, delivery, payment,
 * billing and loyalty. The aggregated information decides whether the page is loading, has failed
 * or is shown, and its fetch function serves as the retry. The other results are spread into one
 * flat set of template props.
 */
import type { ReactNode } from 'react';

import { useHook, useMolecule, useOrganism, useTemplate } from '@framework/core/registry';
import { useIsFeatureEnabled } from '@framework/core/toggles/FeatureToggleContext';
import { useSnackbar } from '@framework/ui/hooks/useSnackbar';

/** The checkout page. It stays mounted under every step that it opens. */
export function SecureCheckoutDeliveryMethodScreen(): ReactNode {
  const Template = useTemplate('SecureCheckoutDeliveryMethodTemplate');
  const Snackbar = useMolecule('Snackbar');
  const SuspenseView = useOrganism('SuspenseView');
  // One snackbar serves the payment and loyalty hooks and is rendered once below, outside the
  // suspense view.
  const snackbar = useSnackbar();

  useHook('useSecureCheckoutAnalyticsListeners')();
  const contact = useHook('useContactInformation')();
  const { isInformationLoading, errorTexts, fetchAggregatedInformation, ...totals } = useHook(
    'useAggregatedInformation',
  )();
  const delivery = useHook('useDeliveryOptionsData')();
  const payment = useHook('usePaymentMethodData')(snackbar);
  // Needs the delivery data from above. It is spread first, so a later hook's prop of the same
  // name replaces its value.
  const page = useHook('useSecureCheckoutDeliveryMethodData')(delivery);
  const billing = useHook('useBillingAddressData')();
  const loyalty = useHook('useLoyaltyProgramInfo')(snackbar);
  const membership = useHook('useMembershipModalData')();
  const ilvo = useHook('useSecureCheckoutIlvoLoyaltyInfo')();
  const enrolment = useHook('useSecureCheckoutEnrollIlvoLoyaltyInfo')();
  // Both ilvo hooks run whatever the toggle says, because hooks must not be called conditionally;
  // it merely picks whose points block and redemption data are shown.
  const usesEnrolment = useIsFeatureEnabled(['checkoutIlvo']);

  return (
    <>
      <SuspenseView
        loading={isInformationLoading}
        error={errorTexts}
        onTryAgainPress={fetchAggregatedInformation}
      >
        <Template
          {...page}
          {...delivery}
          {...billing}
          {...contact}
          {...totals}
          {...payment}
          {...loyalty}
          membership={membership}
          ilvoEnrolment={enrolment}
          ilvoPointsBlockData={
            usesEnrolment ? enrolment.enrollIlvoPointsBlockData : ilvo.ilvoPointsBlockData
          }
          redemptionInfo={usesEnrolment ? enrolment.enrollIlvoRedemptionInfo : ilvo.redemptionInfo}
        />
      </SuspenseView>
      <Snackbar isOnTop testID="checkoutSnackbar" {...snackbar} />
    </>
  );
}
