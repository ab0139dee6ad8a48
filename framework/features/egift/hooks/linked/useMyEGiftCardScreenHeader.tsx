/*
 * Sets the button in the navigation header of the gift card screen. With a linked card the button
 * opens the bottom menu passed in; without one it leads to the eGift landing. The hook returns
 * nothing and works through navigation options, set when a linked card is known, when that
 * knowledge changes, and when the linked card request reports that there is no card.
 */
import { useLayoutEffect } from 'react';
import { useSelector } from 'react-redux';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useUpdateEffect } from '@framework/core/hooks/useUpdateEffect';
import { useAppNavigation } from '@framework/core/navigation/hooks';
import { useAtom } from '@framework/core/registry';
import { useOnRequestError } from '@framework/core/requests/useOnRequestError';
import { selectIsGiftCardLinked } from '@framework/features/checkout/model/selectors/eGift';
import { useLocale } from '@framework/services/hooks';
import type { BottomMenuController } from '@framework/ui/hooks/useBottomMenu';
import { getNavigationHeaderButtonsOptions } from '@framework/ui/utils/getNavigationHeaderButtonsOptions';

import { eGiftFetchLinkedRequest } from '../../model/actions';
import { isLinkedEGiftNotFoundError } from '../../model/cards';
import { EGIFT_LANDING } from '../../model/routes';

export function useMyEGiftCardScreenHeader({ open }: BottomMenuController): void {
  const { t } = useLocale();
  const navigation = useAppNavigation();
  const HeaderButton = useAtom('HeaderButton');
  const hasCard = useSelector(selectIsGiftCardLinked);

  const showButton = useStaticCallback(() => {
    const button = hasCard ? (
      <HeaderButton testID="headerButton" text={t('common.actions')} onPress={open} />
    ) : (
      <HeaderButton
        testID="headerInfoButton"
        text={t('common.info')}
        onPress={() => navigation.navigate('eGiftCategory', EGIFT_LANDING)}
      />
    );
    // The element is built when showButton runs, and the header function just returns it. A change
    // of hasCard therefore reaches the header through another call of showButton, not through a
    // render.
    navigation.setOptions(getNavigationHeaderButtonsOptions(undefined, () => button));
  });

  useLayoutEffect(() => {
    // A layout effect, so a card already in the store has its button before the first paint.
    if (hasCard) showButton();
  }, [hasCard, showButton]);
  // The info button is for a shopper without a card, so it waits until that is known.
  useUpdateEffect(showButton, [hasCard]);
  // If the lookup finds no card, hasCard stays false and no effect runs for it. This error is then
  // the sign that the info button is due. Other errors leave the header as it was.
  useOnRequestError(
    eGiftFetchLinkedRequest,
    '',
    (error) => isLinkedEGiftNotFoundError(error) && showButton(),
    false,
  );
}
