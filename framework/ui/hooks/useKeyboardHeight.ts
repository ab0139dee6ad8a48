import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { KEYBOARD_HIDE_EVENT, KEYBOARD_SHOW_EVENT } from '@framework/core/constants/layout';
import { isAndroid } from '@framework/platform/os';

/** From the bottom of the window; 0 while the keyboard is hidden. */
export function useKeyboardHeight(): number {
  const [height, setHeight] = useState(0);
  const { bottom } = useSafeAreaInsets();

  useEffect(() => {
    const subscriptions = [
      Keyboard.addListener(KEYBOARD_SHOW_EVENT, (event) => setHeight(event.endCoordinates.height)),
      Keyboard.addListener(KEYBOARD_HIDE_EVENT, () => setHeight(0)),
    ];
    return () => subscriptions.forEach((subscription) => subscription.remove());
  }, []);

  // Android leaves out its navigation bar, which lies below the keyboard.
  return isAndroid && height > 0 ? height + bottom : height;
}
