/*
 * Builds the loyalty widget and gives its single press the meaning that the link status calls for:
 * open the member's page, link the card, or go to the join form. Title, tier and widget type all
 * follow from the same widget data. The loading function is handed back for the caller to run, and
 * the hook itself runs it only after sending a link request.
 */
import { useCallback } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { useBriefly } from '@framework/core/hooks/useBriefly';
import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAppNavigation } from '@framework/core/navigation/hooks';
import { useOwnRequest } from '@framework/core/requests/useOwnRequest';
import { useRequestLoading } from '@framework/core/requests/useRequestLoading';
import {
  selectIsGuest,
  selectIsUserAuthorized,
  selectUserEmail,
} from '@framework/core/user/selectors';
import { useLocale } from '@framework/services/hooks';
import { useSnackbar } from '@framework/ui/hooks/useSnackbar';
import { tellFailure } from '@framework/ui/molecules/messages/AppSnackbar';

import * as actions from '../model/actions';
import { getEnrolment } from '../model/membership';
import {
  selectIlvoOstrelleIdentifier,
  selectIlvoWidgetData,
  selectOstrelleInfo,
} from '../model/selectors';
import { getLocatedTierInfo } from '../model/tiers';
import { getWidgetType, type IlvoWidgetData } from '../model/widget';
import { useLinkingByCode } from './membership';

/**
 * A signed-in shopper is read by her account, a guest by the card number of the member record; a
 * guest without one causes no request. The callback changes with its inputs, so an effect that
 * depends on it loads again once the e-mail or the member arrives.
 */
function useWidgetLoad() {
  const dispatch = useDispatch();
  const isSignedIn = useSelector(selectIsUserAuthorized);
  const member = useSelector(selectOstrelleInfo);
  const email = useSelector(selectUserEmail);

  return useCallback(() => {
    if (isSignedIn) {
      // The search by e-mail is skipped when a member is already held. It carries no flag of the
      // shopper's own, so it does not count as her search on the sign-in form.
      dispatch(actions.fetchIlvoWidgetInfoRequest());
      // The e-mail arrives with the customer's details, just after the sign-in.
      if (!member && email)
        dispatch(actions.fetchOstrelleInfoRequest({ searchType: 'email', searchText: email }));
    } else if (member?.ostrelle_identifier_number) {
      dispatch(
        actions.fetchIlvoCustomerByOstrelleIdentifierRequest(member.ostrelle_identifier_number),
      );
    }
  }, [dispatch, isSignedIn, member, email]);
}

export function useIlvoWidget(
  size: IlvoWidgetData['size'],
): IlvoWidgetData & { loadIlvoWidgetData: () => void } {
  const { t } = useLocale();
  const navigation = useAppNavigation();
  const isSignedIn = useSelector(selectIsUserAuthorized);
  const isGuest = useSelector(selectIsGuest);
  const email = useSelector(selectUserEmail);
  const cardNumber = useSelector(selectIlvoOstrelleIdentifier);
  const data = useSelector(selectIlvoWidgetData);
  const widgetType = getWidgetType(data.ostrelleLink, isSignedIn);
  // Unknown is a state of its own, not the same as not enrolled: it is tested apart in the loading
  // state, the press and the title.
  const { isEnrolled, isUnknown } = getEnrolment(data.ostrelleLink);

  const loadIlvoWidgetData = useWidgetLoad();
  const { needsCode, askForCode } = useLinkingByCode();
  const snackbarProps = useSnackbar();
  const linking = useOwnRequest(actions.updateIlvoLinkingStatusRequest, {
    onSettled: tellFailure(snackbarProps),
  });
  const widget = useRequestLoading(actions.fetchIlvoWidgetInfoRequest);
  // What is known stays in view while it is read again.
  const isWaiting = useBriefly(isUnknown && widget.loading);
  const loading = linking.loading || isWaiting;

  const onLearnMorePress = useStaticCallback(() => navigation.navigate('myIlvo'));
  const onWidgetPress = useStaticCallback(() => {
    // The order of these cases matters. An unknown status goes to the member's page with the
    // enrolled ones, so that a press before the data arrives does not invite an existing member to
    // join. Linking comes last, as it needs a card number and no code.
    if (isEnrolled || isUnknown)
      navigation.navigate('myAccount', { screen: 'myIlvo', initial: false });
    else if (widgetType !== 'linkAccount') navigation.navigate('joinIlvo');
    // The member record expires after a day. Without it, the shopper searches for her card herself.
    else if (!cardNumber) navigation.navigate('joinIlvo', { linkAccount: true });
    else if (needsCode) askForCode();
    else {
      linking.send({ ostrelleIdentifierId: cardNumber });
      loadIlvoWidgetData();
    }
  });

  const invitation = t(widgetType === 'linkAccount' ? 'ilvoWidget.link' : 'ilvoWidget.signIn');
  const ownTitle = isUnknown ? t('navigation.myIlvo') : invitation;
  // An enrolled member sees her name, an unknown status the neutral page title, and everyone else
  // the invitation to link or sign in.
  const title = isEnrolled ? `${data.firstName} ${data.lastName}` : ownTitle;
  // Signed-in data already holds a tier text, whereas a guest's tier has to be named from its
  // code. Either shows only for an enrolled member.
  const tierName = isSignedIn ? data.tierInfo : getLocatedTierInfo(t, data.tierCode);
  const tierInfo = isEnrolled ? tierName : '';

  return {
    widgetType,
    title,
    email,
    points: data.points,
    tierInfo,
    size,
    isGuest,
    loading,
    snackbarProps,
    isNewIlvoAccount: widgetType === 'newAccount',
    onWidgetPress,
    onLearnMorePress,
    loadIlvoWidgetData,
  };
}
