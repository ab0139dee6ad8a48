/*
 * Sets the eGift flow's header buttons through the navigator's options, with a left one that goes
 * back a screen and a right one that goes back in the parent navigator.
 */
import { useLayoutEffect } from 'react';

import { useAppNavigation, useRouteParams } from '@framework/core/navigation/hooks';
import { useAtom } from '@framework/core/registry';
import { getNavigationHeaderButtonsOptions } from '@framework/ui/utils/getNavigationHeaderButtonsOptions';

export function useEGiftHeader(): void {
  const navigation = useAppNavigation();
  const HeaderButton = useAtom('HeaderButton');
  const isLinking = useRouteParams('eGiftAdd')?.getBalanceSuccessRedirect === 'myEGift';

  // A layout effect runs before the screen is painted, so the header does not first appear without
  // its buttons.
  useLayoutEffect(() => {
    const back = (
      <HeaderButton
        testID="headerButton_left"
        name="Arrow Left"
        onPress={() => navigation.goBack()}
      />
    );
    const close = (
      <HeaderButton
        testID="headerButton_right"
        name="Cross"
        onPress={() => navigation.getParent()?.goBack()}
      />
    );
    // While linking a card, the right side renders null.
    navigation.setOptions(
      getNavigationHeaderButtonsOptions(
        () => back,
        () => (isLinking ? null : close),
      ),
    );
  }, [HeaderButton, isLinking, navigation]);
}
