/*
 * Reloads the app, and drives a native overlay for the meantime.
 */
import { reloadAppAsync } from 'expo';
import { spendLaunchLink } from './launchLink';
import { nativeModule } from './nativeKit';

/** An overlay that outlives the restart. The next start hides it. */
export interface RestartLoader {
  show(color: string): Promise<void>;
  hide(): void;
}

/**
 * Looked up at each call; without the module, show still resolves and hide does nothing.
 */
const nativeLoader = () => nativeModule<RestartLoader>('RestartLoader');

export const restartLoader: RestartLoader = {
  show: async (color) => nativeLoader()?.show(color),
  hide: () => nativeLoader()?.hide(),
};

export async function restartApp(): Promise<void> {
  // Awaited first, because the reload ends the running script.
  await spendLaunchLink();
  await reloadAppAsync();
}
