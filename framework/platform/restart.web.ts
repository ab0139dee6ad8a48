/*
 * Restarts by reloading the page, with a browser overlay as the loader.
 */
import type { RestartLoader } from './restart';
import { restartOverlay } from './standIns/restartOverlay';

export const restartLoader: RestartLoader = restartOverlay;

export const restartApp = async (): Promise<void> => location.reload();
