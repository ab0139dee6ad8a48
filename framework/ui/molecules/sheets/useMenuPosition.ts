import { useEffect, useRef } from 'react';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';

import type { BottomSheetProps } from './BottomSheet';
import { useBottomMenuKeyboardFix } from './useBottomMenuKeyboardFix';

export interface BottomMenuLifecycle {
  onOpenStart?: () => void;
  onOpenEnd?: () => void;
  onCloseStart?: () => void;
  onCloseEnd?: () => void;
  onUnmount?: () => void;
}

export interface MenuPositionOptions extends BottomMenuLifecycle {
  /** Called with every settled position: 0 is closed, 1 is open. */
  customOnChange?: (index: number) => void;
  keyboardBlurBehavior?: BottomSheetProps['keyboardBlurBehavior'];
}

/** The sheet counts its closed position as -1, the menu as 0. */
const toMenuIndex = (sheetIndex: number) => sheetIndex + 1;

/** Turns the sheet's reports into the menu's life cycle. */
export function useMenuPosition(options: MenuPositionOptions) {
  const { blurBehavior, hideKeyboardOnClose } = useBottomMenuKeyboardFix(
    options.keyboardBlurBehavior,
  );
  const lastIndex = useRef(0);
  const isRising = useRef(false);

  const onChange = useStaticCallback((sheetIndex: number) => {
    const index = toMenuIndex(sheetIndex);
    const wasOpen = lastIndex.current > 0;
    const wasOut = wasOpen || isRising.current;
    lastIndex.current = index;
    isRising.current = false;
    if (index > 0 && !wasOpen) {
      options.onOpenStart?.();
      options.onOpenEnd?.();
    }
    if (index === 0 && wasOut) options.onCloseEnd?.();
    options.customOnChange?.(index);
  });

  const onAnimate = useStaticCallback((from: number, to: number) => {
    hideKeyboardOnClose(toMenuIndex(from), toMenuIndex(to));
    if (toMenuIndex(to) === 0) options.onCloseStart?.();
    else isRising.current = true;
  });

  // A sheet that is closed on its way in reports neither the turn nor its new position.
  const onClose = useStaticCallback(() => {
    if (!isRising.current) return;
    onAnimate(0, -1);
    onChange(-1);
  });

  const reportUnmount = useStaticCallback(() => options.onUnmount?.());
  useEffect(() => reportUnmount, [reportUnmount]);

  return { blurBehavior, onChange, onAnimate, onClose };
}
