import { useEffect, useImperativeHandle, useRef, useState, type Ref } from 'react';
import { Keyboard, type TextInstance } from 'react-native';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { moveReaderTo } from '@framework/platform/readerFocus';

import type { BottomSheetHandle } from './BottomSheet';

export interface BottomMenuHandle {
  open(): void;
  close(): void;
}

export interface BottomMenuLifecycle {
  onOpenStart?: () => void;
  onOpenEnd?: () => void;
  onCloseStart?: () => void;
  onCloseEnd?: () => void;
  onUnmount?: () => void;
}

export interface MenuSheetOptions extends BottomMenuLifecycle {
  ref?: Ref<BottomMenuHandle>;
  /** Called with every settled position: 0 is closed, 1 is open. */
  customOnChange?: (index: number) => void;
  /** On by default: each opening starts with fresh content. */
  resetContentOnClose?: boolean;
}

/**
 * Most menus are never opened, and a sheet is costly to mount and to keep up to date, so a closed menu
 * has none, unless it was `kept` for its content.
 */
type MenuPhase = 'closed' | 'opening' | 'open' | 'leaving' | 'kept';

/** Mounts a menu's sheet, which then rises by itself, and turns its reports into the menu's life cycle. */
export function useMenuSheet({ ref, resetContentOnClose = true, ...menu }: MenuSheetOptions) {
  const sheet = useRef<BottomSheetHandle>(null);
  const title = useRef<TextInstance>(null);
  const giveReaderBack = useRef<() => void>(undefined);
  const [phase, setPhase] = useState<MenuPhase>('closed');
  const [contentKey, setContentKey] = useState(0);

  const onAnimate = useStaticCallback((_from: number, to: number) => {
    if (to >= 0) return setPhase((current) => (current === 'opening' ? 'open' : current));
    setPhase('leaving');
    Keyboard.dismiss();
    menu.onCloseStart?.();
  });

  const onChange = useStaticCallback((index: number) => {
    if (index < 0 || phase === 'closed') return;
    giveReaderBack.current = moveReaderTo(title.current);
    menu.onOpenStart?.();
    menu.onOpenEnd?.();
    menu.customOnChange?.(1);
  });

  const end = useStaticCallback(() => {
    setPhase(resetContentOnClose || phase === 'opening' ? 'closed' : 'kept');
    giveReaderBack.current?.();
    menu.onCloseEnd?.();
    menu.customOnChange?.(0);
  });

  // A menu that is opened again may still hear of the end of its last closing.
  const onClose = useStaticCallback(() => {
    if (phase !== 'opening') end();
  });

  const open = useStaticCallback(() => {
    if (phase !== 'open') setPhase('opening');
    // The page can be pressed while a menu is on its way out, and may open it for another product.
    if (phase === 'leaving' && resetContentOnClose) setContentKey((key) => key + 1);
    sheet.current?.expand();
  });

  const close = useStaticCallback(() => {
    // A sheet can't be closed before it starts to rise, but until then nobody has seen it either.
    if (phase === 'opening') end();
    if (phase !== 'open') return;
    setPhase('leaving');
    sheet.current?.close();
  });
  useImperativeHandle(ref, () => ({ open, close }), [open, close]);

  const reportUnmount = useStaticCallback(() => menu.onUnmount?.());
  useEffect(() => reportUnmount, [reportUnmount]);

  return {
    phase,
    contentKey,
    close,
    title,
    sheetProps: { ref: sheet, onAnimate, onChange, onClose },
  };
}
