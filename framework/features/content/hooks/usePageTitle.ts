import { useLayoutEffect } from 'react';

import { useAppNavigation } from '@framework/core/navigation/hooks';

export function usePageTitle(title: string) {
  const navigation = useAppNavigation();
  // With an empty title the header would show the route's name.
  useLayoutEffect(() => navigation.setOptions({ title: title || ' ' }), [navigation, title]);
}
