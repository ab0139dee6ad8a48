import { useMemo, useRef, useState, type Ref } from 'react';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';

import type { BottomMenuHandle, BottomMenuLifecycle } from '../molecules/sheets/useMenuSheet';

export interface BottomMenuOptions extends BottomMenuLifecycle {
  onOpen?: () => void;
  /** Called by `close` and the cross, but not by a tap on the backdrop. */
  onClose?: () => void;
}

export interface BottomMenuController extends Required<BottomMenuLifecycle> {
  ref: Ref<BottomMenuHandle>;
  isOpen: boolean;
  open: () => void;
  close: () => void;
  onClosePress: () => void;
}

/** Spread the result into a `BottomMenu`. Its functions never change. */
export function useBottomMenu(options: BottomMenuOptions = {}): BottomMenuController {
  const menu = useRef<BottomMenuHandle>(null);
  const isAwaited = useRef(false);
  const [isOpen, setIsOpen] = useState(false);
  const notify = useStaticCallback((name: keyof BottomMenuOptions) => options[name]?.());

  const controls = useMemo(() => {
    const report = (name: keyof BottomMenuLifecycle, isNowOpen?: boolean) => () => {
      if (isNowOpen !== undefined) setIsOpen(isNowOpen);
      notify(name);
    };
    const open = () => {
      notify('onOpen');
      isAwaited.current = !menu.current;
      menu.current?.open();
    };
    const close = () => {
      notify('onClose');
      isAwaited.current = false;
      menu.current?.close();
    };
    // A portal mounts the menu a moment after its owner, who may have opened it by then.
    const ref = (handle: BottomMenuHandle | null) => {
      menu.current = handle;
      if (isAwaited.current) handle?.open();
      isAwaited.current = false;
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
