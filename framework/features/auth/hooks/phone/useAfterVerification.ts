/*
 * Takes the shopper onward once her phone number has been proved. `onVerified` drops an answer
 * about another number, stores the recipient, reports the success, and then branches on
 * `fromRouteName`: the Ilvo sign-in, the linking of an Ilvo account, or a plain step back. The
 * linking branch sends a request, and its navigation waits for that request's success.
 */
import { useDispatch, useSelector } from 'react-redux';

import { LoyaltyPrograms } from '@framework/core/constants/loyalty';
import { useAppNavigation, useRouteParams } from '@framework/core/navigation/hooks';
import { useOwnRequest } from '@framework/core/requests/useOwnRequest';
import type { EntityId } from '@framework/core/store/actions';
import { selectIsUserAuthorized } from '@framework/core/user/selectors';
import { setCurrentLoggedInLoyaltyProgram } from '@framework/features/checkout/model/actions';
import * as ilvo from '@framework/features/ilvo/model/actions';
import { useLocale } from '@framework/services/hooks';
import { useSnackbar } from '@framework/ui/hooks/useSnackbar';
import { tellFailure } from '@framework/ui/molecules/messages/AppSnackbar';

/** What follows a right code depends on the screen that asked for it. */
export function useAfterVerification(recipient: string, reportVerified: () => void) {
  const { t } = useLocale();
  const dispatch = useDispatch();
  const navigation = useAppNavigation();
  const { fromRouteName, navigateBackOnSuccess, ostrelleIdentifierId } =
    useRouteParams('phoneVerification');
  const isSignedIn = useSelector(selectIsUserAuthorized);
  const snackbarProps = useSnackbar();

  const linking = useOwnRequest(ilvo.updateIlvoLinkingStatusRequest, {
    onSuccess() {
      if (navigateBackOnSuccess) return leaveIlvoFlow();
      navigation.navigate('myAccountHome', {
        message: { type: 'positive', title: t('joinIlvo.linked') },
      });
    },
    onSettled: tellFailure(snackbarProps),
  });

  /** The bag opens this screen directly, without a form below it to close as well. */
  function leaveIlvoFlow() {
    // `at(-2)` is the screen under the current one. With `joinIlvo` there, `pop(2)` closes the
    // form too; with another name, or no screen at all, one screen is popped.
    const below = navigation.getState().routes.at(-2)?.name;
    navigation.pop(below === 'joinIlvo' || below === 'signInWithIlvo' ? 2 : 1);
  }

  function signInWithIlvo() {
    dispatch(setCurrentLoggedInLoyaltyProgram(LoyaltyPrograms.Ilvo));
    // The card, the widget and the record are fetched only for a signed-in shopper, and the
    // navigation below does not wait for them.
    if (isSignedIn) {
      dispatch(ilvo.fetchIlvoCardInfoRequest());
      dispatch(ilvo.fetchIlvoWidgetInfoRequest());
      // The checkout goes by the stored record, which still says that the card awaits linking.
      if (ostrelleIdentifierId)
        dispatch(
          ilvo.fetchOstrelleInfoRequest({
            searchType: 'ostrelleNumber',
            searchText: ostrelleIdentifierId,
          }),
        );
    }
    if (navigateBackOnSuccess) leaveIlvoFlow();
    else navigation.navigate('myAccount');
  }

  function linkIlvoAccount() {
    dispatch(setCurrentLoggedInLoyaltyProgram(LoyaltyPrograms.Ilvo));
    if (ostrelleIdentifierId) linking.send({ ostrelleIdentifierId });
  }

  function onVerified(_: string, provedNumber: EntityId | null) {
    // A null number names no recipient, so it is accepted. With recipient `4912`, an answer for
    // `4913` stops here, before anything is stored or reported.
    if (provedNumber !== null && provedNumber !== recipient) return;
    dispatch(ilvo.storeOstrelleInfo(recipient));
    reportVerified();
    if (fromRouteName === 'signInWithIlvo') signInWithIlvo();
    else if (fromRouteName === 'bottomTab') linkIlvoAccount();
    else navigation.goBack();
  }

  return { onVerified, snackbarProps, isLinking: linking.loading };
}
