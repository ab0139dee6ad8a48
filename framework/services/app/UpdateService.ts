/*
 * Tells the app's version and environment, and opens its store page, either plainly or to write a
 * review. Both ways of opening go through `openStore`, which picks the address for the platform.
 */
import { noop } from '@framework/core/toggles/idle';
import { links } from '@framework/platform/links';
import { isIOS } from '@framework/platform/os';

declare module '@framework/core/registry' {
  interface Services {
    UpdateService: UpdateService;
  }
}

export interface UpdateSettings {
  environment: string;
  currentAppVersion: string;
  appStoreUrlAndroid: string;
  appStoreUrlIos: string;
}

export class UpdateService {
  private readonly settings: UpdateSettings;

  constructor(settings: UpdateSettings) {
    this.settings = settings;
  }

  /**
   * An empty version becomes null, so callers have one value to test for.
   */
  get currentAppVersion() {
    return this.settings.currentAppVersion || null;
  }

  getCurrentAppEnvironment = () => this.settings.environment;

  openApplicationMarketplace = () => this.openStore('');

  openAppReviewMarketplace = () => this.openStore('?action=write-review');

  /**
   * The query is added on iOS only; on Android both callers open the same page. A failure to open
   * is swallowed.
   */
  private async openStore(iosQuery: string) {
    const { appStoreUrlIos, appStoreUrlAndroid } = this.settings;
    const url = isIOS ? appStoreUrlIos + iosQuery : appStoreUrlAndroid;
    // Without asking `canOpenUrl` first: Android says no to the store's address, and still opens it.
    if (url) await links.openUrl(url).catch(noop);
  }
}
