import { useMemo } from 'react';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';

import { useSnackbar, type SnackbarController, type SnackbarMessage } from './useSnackbar';

/**
 * For messages that come late. While `main` offers something, such as the "Undo" of a removal, they show in a
 * snackbar of their own.
 */
export function useLateSnackbar(main: SnackbarController): SnackbarController {
  const late = useSnackbar();
  const show = useStaticCallback((message: SnackbarMessage) => {
    const isOffering = main.actionName && main.ref.current?.isShown();
    (isOffering ? late : main).show(message);
  });
  return useMemo(() => ({ ...late, show }), [late, show]);
}
