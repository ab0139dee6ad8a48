import { useLayoutEffect } from 'react';
import { StatusBar, useColorScheme } from 'react-native';

import { isAndroid } from '@framework/platform/os';

/** The app is light whatever the system's scheme, so the bar's content stays dark. */
export function useStatusBarStyle(): void {
  const scheme = useColorScheme();

  useLayoutEffect(() => {
    StatusBar.setBarStyle(isAndroid || scheme === 'dark' ? 'dark-content' : 'default');
  }, [scheme]);
}
