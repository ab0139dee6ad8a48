import { applicationId } from 'expo-application';
import { ActivityAction, startActivityAsync } from 'expo-intent-launcher';
import { Linking } from 'react-native';
import { getUnspentLaunchLink } from './launchLink';
import { isIOS } from './os';

export interface Links {
  /** The link that launched the app, unless the app has restarted itself since. */
  getInitialUrl(): Promise<string | null>;
  /** Links that arrive while the app runs. Returns the function that stops listening. */
  subscribe(listener: (url: string) => void): () => void;
  canOpenUrl(url: string): Promise<boolean>;
  openUrl(url: string): Promise<void>;
  /** The app's page in the system settings. */
  openSettings(): Promise<void>;
  openNotificationSettings(): Promise<void>;
}

export const links: Links = {
  getInitialUrl: getUnspentLaunchLink,
  subscribe(listener) {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
    return () => subscription.remove();
  },
  canOpenUrl: (url) => Linking.canOpenURL(url),
  openUrl: (url) => Linking.openURL(url),
  openSettings: () => Linking.openSettings(),
  async openNotificationSettings() {
    if (isIOS) return Linking.openURL('app-settings:');
    await startActivityAsync(ActivityAction.APP_NOTIFICATION_SETTINGS, {
      extra: { 'android.provider.extra.APP_PACKAGE': applicationId },
    });
  },
};
