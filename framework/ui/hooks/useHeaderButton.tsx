/*
 * Sets one side of the header through the navigation options and leaves the other side as it is.
 */
import { useLayoutEffect } from 'react';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAppNavigation } from '@framework/core/navigation/hooks';
import { useAtom } from '@framework/core/registry';

import type { IconName } from '../theme/iconNames';

interface IconButton {
  testID: string;
  name: IconName;
  onPress: () => void;
}

/** Puts an icon button on one side of the screen's header. Without one, that side is empty. */
export function useHeaderButton(side: 'headerLeft' | 'headerRight', button?: IconButton): void {
  const navigation = useAppNavigation();
  const HeaderButton = useAtom('HeaderButton');
  // Taken apart so that the effect depends on plain strings: a caller may pass a new `button`
  // object on every render without the header being set again.
  const { testID, name } = button ?? {};
  // Reads `button` at the time of the press, so a changed handler needs no new options.
  const onPress = useStaticCallback(() => button?.onPress());

  useLayoutEffect(() => {
    navigation.setOptions({
      [side]: () => (name ? <HeaderButton testID={testID} name={name} onPress={onPress} /> : null),
    });
  }, [HeaderButton, navigation, side, testID, name, onPress]);
}
