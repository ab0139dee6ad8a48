/*
 * Registers the root component inside the crash reporter's wrapper, then turns off LogBox's
 * notices.
 */
import { registerRootComponent } from 'expo';
import type { ComponentType } from 'react';
import { LogBox } from 'react-native';

import { crashReporter } from './crashReporter';

export function registerRoot(Root: ComponentType): void {
  registerRootComponent(crashReporter.wrapRoot(Root));
  LogBox.ignoreAllLogs();
}
