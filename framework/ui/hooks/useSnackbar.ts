import { useCallback, useEffect, useMemo, useRef, useState, type RefObject } from 'react';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';

import type { SnackbarProps } from '../molecules/messages/Snackbar';
import type { SnackbarHandle } from '../molecules/messages/SnackBarContainer';

export type SnackbarMessage = Omit<SnackbarProps, 'ref'>;

export interface SnackbarController extends SnackbarMessage {
  ref: RefObject<SnackbarHandle | null>;
  show: (message: SnackbarMessage) => void;
  hide: (silent?: boolean) => void;
}

/** Spread the result into a `Snackbar`. `show` and `hide` never change. */
export function useSnackbar(): SnackbarController {
  const ref = useRef<SnackbarHandle>(null);
  const [message, setMessage] = useState<SnackbarMessage>();

  const wasMissed = useRef(false);

  const show = useCallback((next: SnackbarMessage) => {
    setMessage(next);
    wasMissed.current = !ref.current;
    ref.current?.show();
  }, []);
  // A snackbar in a menu that opens with the message is not mounted yet when `show` is called.
  useEffect(() => {
    if (wasMissed.current) ref.current?.show();
    wasMissed.current = false;
  }, [message]);

  const hide = useCallback((silent = false) => ref.current?.hide(silent), []);

  // An impatient second press must not carry the action out again.
  const actOnce = useStaticCallback((label: string) => {
    hide();
    message?.onActionPress?.(label);
  });

  return useMemo(
    () => ({
      ...message,
      ...(message?.onActionPress && { onActionPress: actOnce }),
      ref,
      show,
      hide,
    }),
    [message, actOnce, show, hide],
  );
}
