import { useLayoutEffect } from 'react';

import { useAppNavigation } from '@framework/core/navigation/hooks';

export function usePageTitle(title: string) {
  const navigation = useAppNavigation();
  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title]);
}
