import { useCallback, useState } from 'react';
import { Keyboard } from 'react-native';

import type { BottomSheetProps } from './BottomSheet';

type BlurBehavior = BottomSheetProps['keyboardBlurBehavior'];

/** Restoring the sheet when the keyboard hides would reopen a menu that is closing. */
export function useBottomMenuKeyboardFix(keyboardBlurBehavior: BlurBehavior) {
  const [isClosing, setIsClosing] = useState(false);

  const hideKeyboardOnClose = useCallback((fromIndex: number, toIndex: number) => {
    setIsClosing(toIndex === 0);
    if (fromIndex > 0 && toIndex === 0) Keyboard.dismiss();
  }, []);

  const blurBehavior: BlurBehavior = isClosing ? 'none' : keyboardBlurBehavior;
  return { blurBehavior, hideKeyboardOnClose };
}
