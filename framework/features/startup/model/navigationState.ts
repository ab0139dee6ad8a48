import type { InitialState } from '@react-navigation/native';

declare module '@framework/core/navigation/routes' {
  interface Routes {
    initialErrorScreen: { onTryAgain: () => void };
  }
}

const accountStack = {
  routes: [{ name: 'myAccountHome' }, { name: 'settings' }, { name: 'languageSettings' }],
};

/** Where the shopper was when a change of language restarted the app. */
export const languageSettingsNavigationState: InitialState = {
  routes: [{ name: 'bottomTab', state: { routes: [{ name: 'myAccount', state: accountStack }] } }],
};

export interface NavigationSetupOptions {
  /** Resume an unfinished first run where it stopped. */
  onboardingStateRestoreEnabled: boolean;
  languageSettingsPageRestoreEnabled: boolean;
}
