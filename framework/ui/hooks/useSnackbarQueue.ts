import { useMemo } from 'react';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useHook } from '@framework/core/registry';

import { useSnackbar, type SnackbarController, type SnackbarMessage } from './useSnackbar';

/** Like `useSnackbar`, but a message waits until the one before it has had its time. */
export function useSnackbarQueue(timeoutMs?: number): SnackbarController {
  const snackbar = useSnackbar();
  const queue = useHook('useProductListCartSnackbarCallbacks')();

  const show = useStaticCallback((message: SnackbarMessage) => {
    // Without a mounted snackbar nothing would ever take the message off the queue.
    if (!snackbar.ref.current) return snackbar.show(message);
    queue.handleSnackbarCallback(() => snackbar.show(message));
  });
  const onHide = useStaticCallback(() =>
    snackbar.ref.current ? queue.showNextSnackbar() : queue.dropSnackbars(),
  );

  return useMemo(
    () => ({ ...snackbar, ...(timeoutMs && { timeoutMs }), show, onHide }),
    [snackbar, timeoutMs, show, onHide],
  );
}
