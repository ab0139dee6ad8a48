/*
 * Leads from the page without a linked card to the gift card entry, after sending the event for
 * the press. Both buttons open the same navigator and differ in the target given to cardEntryFor,
 * myEGift or eGiftBalance.
 */
import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAppNavigation } from '@framework/core/navigation/hooks';
import { useHook } from '@framework/core/registry';

import { cardEntryFor } from '../../model/routes';

export function useEmptyEGiftCardLogic() {
  const navigation = useAppNavigation();
  const analytics = useHook('useLinkedEGiftCardDetailsAnalytics')();
  return {
    onLinkEGiftCardPress: useStaticCallback(() => {
      analytics.sendEGiftLinkCardEvent();
      navigation.navigate('eGift', cardEntryFor('myEGift'));
    }),
    onCheckBalanceAndTopUpPress: useStaticCallback(() => {
      analytics.sendEGiftCheckBalanceAndTopUpEvent();
      navigation.navigate('eGift', cardEntryFor('eGiftBalance'));
    }),
  };
}
