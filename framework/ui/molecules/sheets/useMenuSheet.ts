import { useEffect, useImperativeHandle, useRef, useState, type Ref } from 'react';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';

import { useBottomSheet } from '../../hooks/useBottomSheet';

export interface BottomMenuHandle {
  open(): void;
  close(): void;
}

interface SheetReports {
  onAnimate: (from: number, to: number) => void;
  onChange: (index: number) => void;
  onClose: () => void;
}

const RETRY_MS = 50;

/** Drives a menu's sheet from its handle, and knows whether any of it is on screen. */
export function useMenuSheet(ref: Ref<BottomMenuHandle> | undefined, reports: SheetReports) {
  const { bottomSheetRef, expand, close } = useBottomSheet(-1);
  const [phase, setPhase] = useState<'hidden' | 'requested' | 'shown'>('hidden');
  const [hasBeenShown, setHasBeenShown] = useState(false);
  const [isWanted, setIsWanted] = useState(false);
  const isOut = useRef(false);
  const isDismissed = useRef(false);

  useImperativeHandle(
    ref,
    () => ({
      open() {
        isOut.current = true;
        isDismissed.current = false;
        setIsWanted(true);
        setPhase((current) => (current === 'hidden' ? 'requested' : current));
        expand();
      },
      close() {
        isDismissed.current = true;
        setIsWanted(false);
        setPhase((current) => (current === 'requested' ? 'hidden' : current));
        // On a covered screen, which has no height in a browser, closing a closed sheet opens it.
        if (isOut.current) close();
      },
    }),
    [expand, close],
  );

  // A sheet ignores `expand` until it has measured itself, and does not say when that is.
  useEffect(() => {
    if (phase !== 'requested') return;
    expand();
    const timer = setInterval(expand, RETRY_MS);
    return () => clearInterval(timer);
  }, [phase, expand]);

  const markShown = () => {
    isOut.current = true;
    setPhase('shown');
    setHasBeenShown(true);
    // Reopened just before its closing was reported, it counts as closed until it moves.
    if (!isDismissed.current) setIsWanted(true);
  };
  const onAnimate = useStaticCallback((from: number, to: number) => {
    if (to >= 0) markShown();
    reports.onAnimate(from, to);
  });
  const onChange = useStaticCallback((index: number) => {
    if (index >= 0) markShown();
    reports.onChange(index);
    // A sheet ignores `close` between setting off and its first move.
    if (index >= 0 && isDismissed.current) close();
  });
  const onClose = useStaticCallback(() => {
    isOut.current = false;
    setIsWanted(false);
    setPhase((current) => (current === 'shown' ? 'hidden' : current));
    reports.onClose();
  });

  return {
    isShown: phase !== 'hidden',
    hasBeenShown,
    /** False as soon as the menu is told to close, while it is still on its way out. */
    isWanted,
    sheetProps: { ref: bottomSheetRef, index: -1, onAnimate, onChange, onClose },
  };
}
