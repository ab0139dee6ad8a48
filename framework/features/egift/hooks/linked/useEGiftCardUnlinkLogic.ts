/*
 * Unlinks the customer's gift card after she confirms it in a modal. The menu's action opens the
 * modal, its button sends the request, and either outcome closes it and shows a notice, unless
 * isTold says that she knows already.
 */
import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAppNavigation } from '@framework/core/navigation/hooks';
import { useOwnRequest } from '@framework/core/requests/useOwnRequest';
import { useLocale } from '@framework/services/hooks';
import { useModal } from '@framework/ui/hooks/useModal';
import { tellIfAway } from '@framework/ui/molecules/messages/AppSnackbar';
import { confirmation, failure } from '@framework/ui/utils/notices';

import { eGiftUnlinkCardRequest } from '../../model/actions';
import type { LinkedCardControllers } from './useLinkedEGiftCardDetailsLogic';

const SNACKBAR = { testID: 'unlinkCardSnackbar' };

export function useEGiftCardUnlinkLogic({ menuProps, snackBarProps }: LinkedCardControllers) {
  const { t } = useLocale();
  const navigation = useAppNavigation<'myEGift'>();
  const { opened, openModal, closeModal } = useModal();

  const unlinking = useOwnRequest(eGiftUnlinkCardRequest, {
    onSettled: tellIfAway(t('eGift.unlinkSuccessMessage')),
    onSuccess(_data, _id, isTold) {
      closeModal();
      // Clearing the params keeps the card's old copy and its greeting from outliving the link.
      // The page doesn't look the card up again, since it decides that on its first render.
      navigation.setParams({ preloadedCardData: null, isCardJustAdded: false });
      if (!isTold) snackBarProps.show(confirmation(t('eGift.unlinkSuccessMessage'), SNACKBAR));
    },
    onError({ text }, _id, isTold) {
      closeModal();
      if (!isTold) snackBarProps.show(failure(text, SNACKBAR));
    },
  });

  return {
    isVisible: opened,
    isUnlinkingInProgress: unlinking.loading,
    onClosePress: closeModal,
    onUnlinkPress: useStaticCallback(() => unlinking.send()),
    onUnlinkCardActionPress: () => {
      // The menu closes first, so that the two aren't open together.
      menuProps.close();
      openModal();
    },
  };
}
