/*
 * Sets the header buttons of the eGift flow: the left one goes back a screen, the right one goes
 * back in the parent navigator. While linking a card the right one is left undefined.
 */
import { useAppNavigation, useRouteParams } from '@framework/core/navigation/hooks';
import { useHeaderButton } from '@framework/ui/hooks/useHeaderButton';

export function useEGiftHeader(): void {
  const navigation = useAppNavigation();
  const isLinking = useRouteParams('eGiftAdd')?.getBalanceSuccessRedirect === 'myEGift';
  const goBack = () => navigation.goBack();
  const close = () => navigation.getParent()?.goBack();

  useHeaderButton('headerLeft', {
    testID: 'headerButton_left',
    name: 'Arrow Left',
    onPress: goBack,
  });
  useHeaderButton(
    'headerRight',
    isLinking ? undefined : { testID: 'headerButton_right', name: 'Cross', onPress: close },
  );
}
