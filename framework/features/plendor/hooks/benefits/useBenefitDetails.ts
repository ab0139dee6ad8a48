/*
 * Serves the benefit details screen: it reads the benefit's id and flags from the route, requests
 * the details and returns the stored benefit with its loading state, error texts and press
 * handlers. The request's result comes back through the store, not from the dispatch, so the
 * benefit can still be null and the handlers have to allow for that. The add-to-bag logic is
 * supplied by useBenefitApplication, which is handed the route's voucher flag and a callback that
 * reports the adding.
 */
import { useCallback, useLayoutEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAppNavigation, useRouteParams } from '@framework/core/navigation/hooks';
import { useHook } from '@framework/core/registry';
import { useOnRequestError } from '@framework/core/requests/useOnRequestError';
import { useRequestLoading } from '@framework/core/requests/useRequestLoading';
import { selectUserEmail } from '@framework/core/user/selectors';
import { parseLink } from '@framework/features/deep-links/model/paths';
import { useLinkingService } from '@framework/services/hooks';

import { fetchBenefitDetailsRequest } from '../../model/actions';
import { BenefitTags, isInformationBenefit, type Benefit } from '../../model/benefits';
import { withEmail } from '../../model/links';
import { selectBenefitDetails } from '../../model/selectors';
import { useBenefitApplication } from './useBenefitApplication';

export type BenefitDetails = ReturnType<typeof useBenefitDetails>;

function useBenefitLink(benefit: Benefit | null) {
  const navigation = useAppNavigation();
  const linking = useLinkingService();
  const analytics = useHook('useMyAccountPlendorAnalytics')();
  const email = useSelector(selectUserEmail);

  return useStaticCallback((url?: string | null) => {
    if (!url || !benefit) return;
    const isCompetition = benefit.tag === BenefitTags.Competition;
    // An information benefit sends this event on top of the one at the end, so one press on its
    // link reports twice.
    if (isInformationBenefit(benefit))
      analytics.sendBenefitTypeEvent('e_pdr_infotype_learnmore', benefit);

    // A link whose host is among the app's own domains goes to the linking service. Other links
    // open in the benefitInfo screen, and the member's email is added there only for a
    // competition, and only when the email is known.
    if (linking.domains.includes(parseLink(url).host)) void linking.handleUrl({ url });
    else
      navigation.navigate('benefitInfo', {
        benefitUrl: isCompetition && email ? withEmail(url, email) : url,
      });

    if (isCompetition) analytics.sendBenefitTypeEvent('e_pdr_competition_enternow', benefit);
    else analytics.sendPdrExternalPartnerOfferEvents(benefit);
  });
}

export function useBenefitDetails() {
  const dispatch = useDispatch();
  const navigation = useAppNavigation();
  const { sendBenefitEvent } = useHook('useMyAccountPlendorAnalytics')();
  const {
    benefitId = '',
    isCoupon = false,
    shouldApplyAsVoucher = false,
  } = useRouteParams('benefitDetails') ?? {};
  const benefit = useSelector(selectBenefitDetails);

  const load = useCallback(
    () => void dispatch(fetchBenefitDetailsRequest({ benefitId, isCoupon })),
    [dispatch, benefitId, isCoupon],
  );
  // The callback changes with the benefit's id or coupon flag, so a new route target loads again.
  // The same callback serves as the retry.
  useLayoutEffect(load, [load]);

  function report(action: 'addtobag' | 'viewQRcode') {
    if (!benefit) return;
    // Leaves out the member's number: together with the benefit's code, it is all that a till asks for.
    const { memberIdentifier: _number, preparedMemberIdentifier: _text, ...fields } = benefit;
    sendBenefitEvent(`e_pdr_mybenefits_${action}`, {
      ...fields,
      expiry_date: benefit.expireDate,
      description: benefit.description_en,
    });
  }

  return {
    ...useBenefitApplication(benefit, shouldApplyAsVoucher, () => report('addtobag')),
    benefitDetails: benefit,
    loading: useRequestLoading(fetchBenefitDetailsRequest).loading,
    errorTexts: useOnRequestError(fetchBenefitDetailsRequest, '').errorTexts,
    onTryAgainPress: load,
    handleBenefitUrl: useBenefitLink(benefit),
    onViewQrCodePress: useStaticCallback(() => {
      // Without a loaded benefit the report is skipped, but the navigation still takes place.
      report('viewQRcode');
      navigation.navigate('benefitQRCodes');
    }),
  };
}
