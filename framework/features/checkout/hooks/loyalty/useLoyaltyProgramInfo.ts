/*
 * Gathers what the checkout's loyalty section needs: data from the loyalty sources, visibility
 * flags, loading state and handlers. It requests the loyalty quote for a signed-in shopper with a
 * linked account, and leaves the cart's programme to useProgramOnCart. The outcome of removing
 * points is shown through the caller's snackbar.
 */
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { OstrelleLinks } from '@framework/core/constants/loyalty';
import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAppNavigation, useRouteParams } from '@framework/core/navigation/hooks';
import { useOnRequestError } from '@framework/core/requests/useOnRequestError';
import { useOnRequestSuccess } from '@framework/core/requests/useOnRequestSuccess';
import { useRequestError } from '@framework/core/requests/useRequestError';
import { useRequestLoading } from '@framework/core/requests/useRequestLoading';
import { selectIsUserAuthorized } from '@framework/core/user/selectors';
import { removeAppliedIlvoPointsRequest } from '@framework/features/ilvo/model/actions';
import { selectPlendorInfo } from '@framework/features/plendor/model/selectors';
import { useLocale } from '@framework/services/hooks';
import type { SnackbarController } from '@framework/ui/hooks/useSnackbar';
import { confirmation, failure } from '@framework/ui/utils/notices';

import { fetchLoyaltyInfoRequest } from '../../model/actions';
import { selectIsEGiftTopUpFlow } from '../../model/selectors/eGift';
import { selectIsLoyaltyProgramSectionVisible } from '../../model/selectors/sections';
import { useLoyaltySources } from './useLoyaltySources';
import { useProgramOnCart } from './useProgramOnCart';
import { useProgramSwitch } from './useProgramSwitch';

export function useLoyaltyProgramInfo(snackbar: SnackbarController) {
  const dispatch = useDispatch();
  const navigation = useAppNavigation();
  const { t } = useLocale();
  const isFromEgiftTopup = !!useRouteParams('secureCheckoutDeliveryMethod')?.isFromEgiftTopup;
  const sources = useLoyaltySources();
  const isAuthorized = useSelector(selectIsUserAuthorized);
  const isLinked = useSelector(selectPlendorInfo)?.ostrelle_link === OstrelleLinks.Plendor;
  const isTopUp = useSelector(selectIsEGiftTopUpFlow);
  // A failed quote rules out the Plendor side only. With Plendor info present, a failed quote and
  // no Ilvo products, the section is hidden; with Ilvo products in the cart it stays.
  const hasQuoteFailed = !!useRequestError(fetchLoyaltyInfoRequest).error;
  const isSectionVisible =
    useSelector(selectIsLoyaltyProgramSectionVisible) &&
    ((sources.isPlendorInfoExist && !hasQuoteFailed) || sources.isProductsInTheCart);

  // Runs again when sign-in or linking happens while the page is open, so the quote is also
  // fetched for a shopper who does either midway.
  useEffect(() => {
    if (isAuthorized && isLinked && !isFromEgiftTopup) dispatch(fetchLoyaltyInfoRequest());
  }, [dispatch, isAuthorized, isLinked, isFromEgiftTopup]);
  // Gets the visibility before the top-up check is applied. In a top-up flow the section is hidden
  // from the screen, yet the programme can still be set on the cart.
  useProgramOnCart(sources, isSectionVisible, snackbar);

  useOnRequestSuccess(removeAppliedIlvoPointsRequest, () =>
    snackbar.show(confirmation(t('secureCheckout.pointsRedemption.pointsRemoved'))),
  );
  useOnRequestError(removeAppliedIlvoPointsRequest, '', ({ text }) => snackbar.show(failure(text)));

  // Hooks are called inside this object, so no early return may be placed above it, or their order
  // would change between renders. The fields of the programme switch are spread first, so the
  // named fields below win over any that share a name.
  return {
    ...useProgramSwitch(sources),
    isAuthorized,
    isLoyaltyProgramSectionVisible: isSectionVisible && !isTopUp,
    isPdrLoyaltyProgramVisible: sources.isPlendorInfoExist && !isFromEgiftTopup,
    isIlvoLoyaltyProgramVisible: sources.isProductsInTheCart,
    appliedBenefitsInfo: sources.appliedBenefitsInfo,
    pdrLoyaltyInfo: sources.pdrLoyaltyInfo,
    ilvoLoyaltyOstrellePoints: sources.ilvoLoyaltyOstrellePoints,
    ilvoEarnedPoints: sources.ilvoEarnedPoints,
    onRemoveIlvoPointsPress: sources.removeAppliedIlvoPoints,
    removeAppliedIlvoPointsLoading: useRequestLoading(removeAppliedIlvoPointsRequest).loading,
    onNavigatePointsRedemptionPress: useStaticCallback(() => navigation.navigate('ilvoRedemption')),
  };
}
