import { reloadAppAsync } from 'expo';
import { nativeModule } from './nativeKit';

/** An overlay that outlives the restart. The next start hides it. */
export interface RestartLoader {
  show(color: string): Promise<void>;
  hide(): void;
}

const nativeLoader = () => nativeModule<RestartLoader>('RestartLoader');

export const restartLoader: RestartLoader = {
  show: async (color) => nativeLoader()?.show(color),
  hide: () => nativeLoader()?.hide(),
};

export const restartApp = (): Promise<void> => reloadAppAsync();
