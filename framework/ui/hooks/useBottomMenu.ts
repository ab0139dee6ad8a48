import { useMemo, useRef, useState, type RefObject } from 'react';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';

import type { BottomMenuLifecycle } from '../molecules/sheets/useMenuPosition';
import type { BottomMenuHandle } from '../molecules/sheets/useMenuSheet';

export interface BottomMenuOptions extends BottomMenuLifecycle {
  onOpen?: () => void;
  /** Called by `close` and the cross, but not by a tap on the backdrop. */
  onClose?: () => void;
}

export interface BottomMenuController extends Required<BottomMenuLifecycle> {
  ref: RefObject<BottomMenuHandle | null>;
  isOpen: boolean;
  open: () => void;
  close: () => void;
  onClosePress: () => void;
}

/** Spread the result into a `BottomMenu`. Its functions never change. */
export function useBottomMenu(options: BottomMenuOptions = {}): BottomMenuController {
  const ref = useRef<BottomMenuHandle>(null);
  const [isOpen, setIsOpen] = useState(false);
  const notify = useStaticCallback((name: keyof BottomMenuOptions) => options[name]?.());

  const controls = useMemo(() => {
    const report = (name: keyof BottomMenuLifecycle, isNowOpen?: boolean) => () => {
      if (isNowOpen !== undefined) setIsOpen(isNowOpen);
      notify(name);
    };
    const open = () => {
      notify('onOpen');
      // A portal mounts the menu a moment after its owner.
      if (ref.current) ref.current.open();
      else setTimeout(() => ref.current?.open());
    };
    const close = () => {
      notify('onClose');
      ref.current?.close();
    };
    return {
      ref,
      open,
      close,
      onClosePress: close,
      onOpenStart: report('onOpenStart', true),
      onOpenEnd: report('onOpenEnd'),
      onCloseStart: report('onCloseStart'),
      onCloseEnd: report('onCloseEnd', false),
      onUnmount: report('onUnmount', false),
    };
  }, [notify]);

  return useMemo(() => ({ ...controls, isOpen }), [controls, isOpen]);
}
