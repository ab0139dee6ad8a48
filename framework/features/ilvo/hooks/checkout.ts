/*
 * Gives the checkout two views of the loyalty points, one for redeeming them and one for a
 * member's enrolment. Both are built from the same standing and points block, and differ in what
 * counts as redemption being enabled. Requests are only dispatched here, once a card number is
 * known; their results come back through the store's selectors.
 */
import { useCallback, useLayoutEffect } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';

import { selectFeatureToggles } from '@framework/core/app/selectors';
import { LoyaltyPrograms } from '@framework/core/constants/loyalty';
import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAppNavigation } from '@framework/core/navigation/hooks';
import type { RootState } from '@framework/core/registry';
import { useRequestError } from '@framework/core/requests/useRequestError';
import { formatDateWithMonth } from '@framework/core/utils/dates';
import {
  selectCurrentLoyaltyProgram,
  selectIsCurrentPaymentMethodSupportedForIlvo,
  selectPointsRedemption,
  selectSecureCheckoutIlvoCardTotals,
} from '@framework/features/checkout/model/selectors/loyalty';
import { selectPaymentMethodCode } from '@framework/features/checkout/model/selectors/paymentMethods';
import { selectIsLoyaltyProgramSectionVisible } from '@framework/features/checkout/model/selectors/sections';
import {
  selectIsOnlyEGiftCardInProductCart,
  selectIsVirtualProductExistInProductCart,
} from '@framework/features/egift/model/selectors';
import { useLocale } from '@framework/services/hooks';

import {
  fetchOstrellePointsRequest,
  fetchRedemptionRatioRequest,
  removeAppliedIlvoPointsRequest,
} from '../model/actions';
import { getEnrolment, linkOf } from '../model/membership';
import {
  selectEarnIlvoPoints,
  selectIlvoCartPoints,
  selectIlvoOstrelleIdentifier,
  selectIlvoWidgetData,
  selectIsIlvoBalanceKnown,
  selectOstrelleCashbackRedemptionRatio,
  selectOstrelleInfo,
  selectOstrellePoints,
} from '../model/selectors';
import { localiseTierName } from '../model/tiers';
import type { PointsBlock } from '../model/types';
import { useBalanceLoad } from './membership';

function usePointsBlock(isIlvoRedemptionEnabled: boolean): PointsBlock {
  const { t, locale } = useLocale();
  const points = useSelector(selectIlvoCartPoints);
  const isBalanceKnown = useSelector(selectIsIlvoBalanceKnown);
  const hasVirtualProduct = useSelector(selectIsVirtualProductExistInProductCart);
  const isMethodSupported = useSelector(selectIsCurrentPaymentMethodSupportedForIlvo);
  const isMethodChosen = !!useSelector(selectPaymentMethodCode);

  // The order decides which single reason is shown: an unsupported payment method, then a virtual
  // product, then an empty balance. Null means that none of them applies.
  function getObstacle() {
    // With no method chosen yet, no reason is given for it, though isIlvoRedemptionAvailable below
    // still requires a supported method.
    if (isMethodChosen && !isMethodSupported) return t('secureCheckout.ilvoPoints.noRedeemed');
    if (hasVirtualProduct) return t('secureCheckout.ilvoPoints.noRedemptionWithVirtualProduct');
    return points.ilvo_points > 0 ? null : t('secureCheckout.ilvoPoints.noPoints');
  }

  const obstacle = getObstacle();
  // Needs both a positive count and a date: 200 points to expire without a date give an empty
  // text. The subtitle uses it only when there is no obstacle.
  const expiry =
    points.ilvo_points_to_expire > 0 && points.ilvo_points_expiry_date
      ? t('secureCheckout.ilvoPoints.ilvoExpiryPoints', {
          pointsToExpire: points.ilvo_points_to_expire,
          count: points.ilvo_points_to_expire,
          expiryDate: formatDateWithMonth(points.ilvo_points_expiry_date, locale),
        })
      : '';

  // An unknown balance leaves the title empty, so that it is not mistaken for a balance of 0.
  return {
    ilvoPointsTitle: isBalanceKnown
      ? t('secureCheckout.ilvoPoints.ilvoUsersPoints', {
          pointsAmount: points.ilvo_points,
          count: points.ilvo_points,
        })
      : '',
    ilvoPointsSubtitle: obstacle ?? expiry,
    isIlvoRedemptionAvailable: isMethodSupported && !obstacle,
    isIlvoRedemptionEnabled,
  };
}

function useCheckoutStanding() {
  const hasOnlyEGiftCards = useSelector(selectIsOnlyEGiftCardInProductCart);
  const ratio = useRequestError(fetchRedemptionRatioRequest);
  const hasRatio = useSelector(selectOstrelleCashbackRedemptionRatio) !== null;
  // A cart of eGift cards alone counts as having no products. A failed ratio request matters only
  // while no ratio is stored, so one that is already known outlives a later error.
  return {
    isProductsInTheCart: !hasOnlyEGiftCards && (hasRatio || !ratio.error),
    ilvoLoyaltyOstrellePoints: useSelector(selectOstrellePoints),
    ilvoCartPointsData: useSelector(selectIlvoCartPoints),
  };
}

export function useSecureCheckoutIlvoLoyaltyInfo() {
  const store = useStore<RootState>();
  const isIlvoChosen = useSelector(selectCurrentLoyaltyProgram) === LoyaltyPrograms.Ilvo;
  // The hook has to run on each render, so the condition is passed in as an argument. The balance
  // is requested once the section is visible and the programme chosen.
  useBalanceLoad(useSelector(selectIsLoyaltyProgramSectionVisible) && isIlvoChosen);

  return {
    ...useCheckoutStanding(),
    ilvoPointsBlockData: usePointsBlock(isIlvoChosen),
    redemptionInfo: useSelector(selectPointsRedemption),
    ilvoEarnedPoints: useSelector(selectEarnIlvoPoints),
    // Reads the store itself: the page calls this as it unmounts, when its last render may be stale.
    removeAppliedIlvoPoints: useCallback(() => {
      // The store is the only dependency, so the callback keeps its identity between renders and
      // an unmount effect that lists it does not run early.
      const state = store.getState();
      const ostrelleIdentifierNumber = selectIlvoOstrelleIdentifier(state);
      // With no card number, or a points payment of 0, there is nothing to take off and no request
      // is sent.
      if (!ostrelleIdentifierNumber || !selectSecureCheckoutIlvoCardTotals(state).ilvoPaymentTotal)
        return;
      store.dispatch(
        removeAppliedIlvoPointsRequest({ ostrelleIdentifierNumber, shouldUpdateCartTotals: true }),
      );
    }, [store]),
  };
}

export function useSecureCheckoutEnrollIlvoLoyaltyInfo() {
  const dispatch = useDispatch();
  const navigation = useAppNavigation();
  const cardNumber = useSelector(selectIlvoOstrelleIdentifier);
  const { isEnrolled, isFullyEnrolled } = getEnrolment(linkOf(useSelector(selectOstrelleInfo)));
  // The toggles may be undefined; the redirection then counts as off, even for a fully enrolled
  // member.
  const toggles = useSelector(selectFeatureToggles);
  const isMyIlvoRedirectionEnabled =
    isFullyEnrolled && !!toggles?.isFeatureIlvoCheckoutRedirectionEnabled;

  // Called without a condition, so the balance is requested for any known card, whichever
  // programme is chosen.
  useBalanceLoad();
  // Runs again when the card number changes, so the points requested belong to the card now in
  // use.
  useLayoutEffect(() => {
    if (cardNumber) dispatch(fetchOstrellePointsRequest({ programCode: LoyaltyPrograms.Ilvo }));
  }, [dispatch, cardNumber]);

  return {
    ...useCheckoutStanding(),
    enrollIlvoPointsBlockData: usePointsBlock(isFullyEnrolled),
    enrollIlvoRedemptionInfo: useSelector(selectPointsRedemption),
    isEnrollIlvoCheckoutVisible: isEnrolled,
    isMyIlvoRedirectionEnabled,
    tierInfo: localiseTierName(useSelector(selectIlvoWidgetData).tierInfo, useLocale()),
    handleIlvoEnrollPress: useStaticCallback(() => {
      // With the redirection off, a press does nothing.
      if (isMyIlvoRedirectionEnabled) navigation.navigate('myIlvo');
    }),
  };
}
