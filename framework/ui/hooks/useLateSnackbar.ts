import { useMemo } from 'react';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';

import { useSnackbar, type SnackbarController, type SnackbarMessage } from './useSnackbar';

/** For outcomes, which must not take away what `main` offers, such as the "Undo" of a removal. */
export function useLateSnackbar(main: SnackbarController): SnackbarController {
  const late = useSnackbar();
  const show = useStaticCallback((message: SnackbarMessage) => {
    const isOffering = main.actionName && main.ref.current?.isShown();
    (isOffering ? late : main).show(message);
  });
  return useMemo(() => ({ ...late, show }), [late, show]);
}
