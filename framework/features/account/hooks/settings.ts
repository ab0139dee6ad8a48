/*
 * Supplies the logic of two settings sections: the consent switches and the deletion of the
 * account. Both send their change through `useOwnRequest` and report the result as a snackbar
 * message. Consent values are read from the store and not kept here, so a switch moves when the
 * saga has saved the change, while deletion also has to handle a customer who has left the screen
 * before the answer.
 */
import { useSelector } from 'react-redux';

import { useAppNavigation } from '@framework/core/navigation/hooks';
import { useHook } from '@framework/core/registry';
import { useOwnRequest } from '@framework/core/requests/useOwnRequest';
import { updateUserConsentsRequest } from '@framework/core/user/actions';
import {
  selectIsEmailConsentGiven,
  selectIsMobileConsentGiven,
  selectIsUserAuthorized,
  selectIsWhatsAppConsentGiven,
  selectUserTelephone,
} from '@framework/core/user/selectors';
import { deleteAccountRequest } from '@framework/features/auth/model/actions';
import { isIOS } from '@framework/platform/os';
import { useLocale } from '@framework/services/hooks';
import { useModal } from '@framework/ui/hooks/useModal';
import type { SnackbarController } from '@framework/ui/hooks/useSnackbar';
import { tellAnywhere, tellFailure } from '@framework/ui/molecules/messages/AppSnackbar';
import { failure } from '@framework/ui/utils/notices';

export function useCommunicationConsentsLogic(snackbar: SnackbarController) {
  const { t } = useLocale();
  const { sendNewsletterSubscribeEvent } = useHook('useEmailSubscribeAnalytics')();
  const { isLoadingUserDetails, ...profile } = useHook('useUserDetailsRefreshLogic')();
  // Success needs no message, as the switches themselves show the new state; the failure text is
  // built in a callback.
  const { send, loading } = useOwnRequest(updateUserConsentsRequest, {
    onSettled: tellFailure(snackbar, () => failure(t('settings.communication.updateError'))),
  });

  // The phone switches depend on a stored telephone number, so an empty number hides them.
  // `loading` covers the saving of a change, apart from the first load of the profile.
  return {
    ...profile,
    isUserAuthorized: useSelector(selectIsUserAuthorized),
    isEmailConsentGiven: useSelector(selectIsEmailConsentGiven),
    isMobileConsentGiven: useSelector(selectIsMobileConsentGiven),
    isWhatsAppConsentGiven: useSelector(selectIsWhatsAppConsentGiven),
    shouldDisplayPhoneNumberConsentSwitches: !!useSelector(selectUserTelephone),
    isLoadingConsents: isLoadingUserDetails,
    isUpdatingConsents: loading,
    onEmailConsentValueChange: (email: boolean) => {
      sendNewsletterSubscribeEvent();
      send({ email });
    },
    // Sends just the channel that changed; the saga merges it into the stored list, so the other
    // consents need not be repeated here.
    onMobileConsentValueChange: (mobile: boolean) => send({ mobile }),
    onWhatsAppConsentValueChange: (whatsapp: boolean) => send({ whatsapp }),
  };
}

export function useManageAccountSettings({ show }: SnackbarController) {
  const navigation = useAppNavigation();
  const { t } = useLocale();
  const modal = useModal();
  // Shared by the route parameter and the snackbar, so both ways of telling use the same words.
  // `as const` keeps the type a literal instead of a plain string.
  const message = {
    type: 'positive',
    title: t('settings.accountManagement.successMessage'),
  } as const;
  const { send, loading } = useOwnRequest(deleteAccountRequest, {
    // When the customer has been told already, the home screen opens without a message, so the
    // success is not shown twice.
    onSuccess: (_data, _id, isTold) =>
      navigation.navigate('myAccountHome', isTold ? undefined : { message }),
    // A failure goes to this screen's snackbar, or to the app-wide one if the customer is away. A
    // success is told here only when she is away, since otherwise the navigation carries the
    // message.
    onSettled(error, isAway) {
      if (error) (isAway ? tellAnywhere : show)(failure(t('common.errors.default.text')));
      else if (isAway) tellAnywhere(message);
    },
  });

  return {
    isShowAccountManagementSection: useSelector(selectIsUserAuthorized) && isIOS,
    isDeletingAccount: loading,
    isDeleteAccountModalOpened: modal.opened,
    openDeleteAccountModal: modal.openModal,
    closeDeleteAccountModal: modal.closeModal,
    // The modal closes at once, without waiting for the answer; from then on `isDeletingAccount`
    // shows that the request is running.
    onDeleteAccount: () => {
      send();
      modal.closeModal();
    },
  };
}
