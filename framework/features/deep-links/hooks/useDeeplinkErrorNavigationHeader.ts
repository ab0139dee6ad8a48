/*
 * Sets the error screen's header in two independent steps: the search flag goes to the shared
 * button hook, and a non-empty route title goes into the navigation options before paint.
 */
import { useLayoutEffect } from 'react';

import { useAppNavigation, useRouteParams } from '@framework/core/navigation/hooks';
import { useSearchHeaderButton } from '@framework/features/search/shared/useSearchHeaderButton';

export function useDeeplinkErrorNavigationHeader({ isSearchAvailable = false } = {}): void {
  const navigation = useAppNavigation();
  const title = useRouteParams('deeplinkErrorScreen')?.title;

  useSearchHeaderButton(isSearchAvailable, 'searchButton');
  useLayoutEffect(() => {
    if (title) navigation.setOptions({ title });
  }, [navigation, title]);
}
