import { applicationId } from 'expo-application';
import { ActivityAction, startActivityAsync } from 'expo-intent-launcher';
import { Linking } from 'react-native';
import { getUnspentLaunchLink, keepOverRestart } from './launchLink';
import { isIOS } from './os';

export interface Links {
  /** The link that launched the app, unless the app has restarted itself since. */
  getInitialUrl(): Promise<string | null>;
  /** Takes a link that waits to be opened. If the app restarts itself first, this link launches it. */
  keepOverRestart(link?: string): void;
  /** Links that arrive while the app runs. Returns the function that stops listening. */
  subscribe(listener: (url: string) => void): () => void;
  canOpenUrl(url: string): Promise<boolean>;
  /** Hands the address to the app that handles it, which for the shop's own links is this one. */
  openUrl(url: string): Promise<void>;
  openInBrowser(url: string): Promise<void>;
  /** The app's page in the system settings. */
  openSettings(): Promise<void>;
  openNotificationSettings(): Promise<void>;
}

/** Without this flag the kit waits for the browser to be closed, and opens nothing else meanwhile. */
const NEW_TASK = 0x10000000;

export const links: Links = {
  getInitialUrl: getUnspentLaunchLink,
  keepOverRestart,
  subscribe(listener) {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
    return () => subscription.remove();
  },
  canOpenUrl: (url) => Linking.canOpenURL(url),
  openUrl: (url) => Linking.openURL(url),
  async openInBrowser(url) {
    // iOS never hands an app its own links.
    if (isIOS) return Linking.openURL(url);
    // With a type, only browsers are asked. Without one, the app would get its own links back.
    await startActivityAsync('android.intent.action.VIEW', {
      data: url,
      type: 'text/html',
      flags: NEW_TASK,
    });
  },
  openSettings: () => Linking.openSettings(),
  async openNotificationSettings() {
    if (isIOS) return Linking.openURL('app-settings:');
    await startActivityAsync(ActivityAction.APP_NOTIFICATION_SETTINGS, {
      extra: { 'android.provider.extra.APP_PACKAGE': applicationId },
    });
  },
};
