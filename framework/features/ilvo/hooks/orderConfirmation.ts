/*
 * Serves the loyalty part of the order confirmation. One hook selects the programme data of an
 * order and, if the programme shows in it, fetches the return configuration and clears the
 * redemption info. The other asks for the membership, by card number for a guest and through the
 * widget info for a signed-in customer. From the enrolment that comes back it picks the title, the
 * subtitle and where a press leads.
 */
import { useEffect, useLayoutEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAppNavigation } from '@framework/core/navigation/hooks';
import type { RootState } from '@framework/core/registry';
import { selectIsUserAuthorized, selectUserEmail } from '@framework/core/user/selectors';
import { fetchOrderReturnConfigRequest } from '@framework/features/checkout/model/actions';
import {
  selectOrderConfirmationEmail,
  selectOrderConfirmationIlvoProgramData,
} from '@framework/features/order-confirmation/model/selectors';
import { useLocale } from '@framework/services/hooks';

import { fetchIlvoWidgetInfoRequest, resetIlvoRedemptionInfo } from '../model/actions';
import { getEnrolment } from '../model/membership';
import {
  selectIlvoOstrelleIdentifier,
  selectIlvoWidgetData,
  selectIsNewIlvoAccount,
} from '../model/selectors';
import { useGuestMemberLookUp, useLinkingByCode } from './membership';

export function useOrderConfirmationIlvoProgramData({ orderId }: { orderId: string }) {
  const dispatch = useDispatch();
  const ilvoProgramData = useSelector((state: RootState) =>
    selectOrderConfirmationIlvoProgramData(state, orderId),
  );
  const usedIlvo = ilvoProgramData.isIlvoLoyaltyProgramVisible;

  // The effect depends on the flag and not on the whole data object, so a new object with the same
  // flag does not repeat the fetch and the reset.
  useLayoutEffect(() => {
    if (!usedIlvo) return;
    dispatch(fetchOrderReturnConfigRequest());
    dispatch(resetIlvoRedemptionInfo());
  }, [dispatch, usedIlvo]);

  return { ilvoProgramData };
}

export function useIlvoEnrollData({ ilvoEarnedPoints }: { ilvoEarnedPoints: number }) {
  const { t } = useLocale();
  const dispatch = useDispatch();
  const navigation = useAppNavigation();
  const isSignedIn = useSelector(selectIsUserAuthorized);
  const cardNumber = useSelector(selectIlvoOstrelleIdentifier);
  const isNewIlvoAccount = useSelector(selectIsNewIlvoAccount);
  const customerEmail = useSelector(selectUserEmail);
  const orderEmail = useSelector(selectOrderConfirmationEmail);
  const { ostrelleLink } = useSelector(selectIlvoWidgetData);
  const { isEnrolled, isEmailMatch, isUnknown } = getEnrolment(ostrelleLink);
  const { needsCode, askForCode } = useLinkingByCode();

  useGuestMemberLookUp();
  useEffect(() => {
    // The card number is not used in the body; it is a dependency so that a change of card reads
    // the widget info again.
    if (isSignedIn) dispatch(fetchIlvoWidgetInfoRequest());
  }, [dispatch, isSignedIn, cardNumber]);

  function getTexts() {
    // A new account sees its points without the invitation to view them. With 50 points earned
    // both cases count 50 in the title, but the new account's subtitle is empty, even if it is
    // enrolled as well.
    if (isEnrolled || isNewIlvoAccount) {
      return {
        title: t('orderSummary.ilvoPoints.earnedIlvoPoints', {
          ilvoPoints: ilvoEarnedPoints,
          count: ilvoEarnedPoints,
        }),
        subtitle: isNewIlvoAccount ? '' : t('orderSummary.ilvoPoints.viewIlvoPoints'),
      };
    }
    // Has to come before the linking and joining texts, or a customer whose membership could not
    // be read would be invited to join.
    if (isUnknown) return { title: t('navigation.myIlvo'), subtitle: '' };
    if (isEmailMatch) {
      return {
        title: t('orderSummary.ilvoPoints.linkAccount'),
        subtitle: t('orderSummary.ilvoPoints.haveAccount', { email: customerEmail || orderEmail }),
      };
    }
    return {
      title: t('orderSummary.ilvoPoints.joinIlvo'),
      subtitle: t('orderSummary.ilvoPoints.earnPoints'),
    };
  }

  return {
    ...getTexts(),
    isEnrolled,
    isNewIlvoAccount,
    onIlvoLoyaltySectionPress: useStaticCallback(() => {
      // An unknown membership leads to the same page as an enrolled one. An e-mail match that
      // needs a code asks for it at once if the card number is at hand; without the number it goes
      // to the join page with linkAccount set. The remaining cases go there with empty params.
      if (isEnrolled || isUnknown) navigation.navigate('myIlvo');
      // Placing the order drops the member record, so the shopper may have to search for her card again.
      else if (isEmailMatch && needsCode && cardNumber) askForCode();
      else navigation.navigate('joinIlvo', isEmailMatch && needsCode ? { linkAccount: true } : {});
    }),
  };
}
