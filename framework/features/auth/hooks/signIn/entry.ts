import { useState } from 'react';

import { useAppNavigation } from '@framework/core/navigation/hooks';

import type { SignInEntryParams } from '../../model/routes';

/** What the sign-in flow was opened with; empty on a screen outside it. */
export function useNavigationParentParams(): SignInEntryParams {
  const navigation = useAppNavigation();
  const [entry] = useState<SignInEntryParams>(
    () =>
      navigation
        .getParent()
        ?.getState()
        .routes.findLast(({ name }) => name === 'startSignIn')?.params ?? {},
  );
  return entry;
}
