/*
 * Changes React Native's own objects in place, so code that has already imported `Alert`,
 * `Linking` or `Share` meets the mocked methods as well. Calls are recorded on `phone` and
 * `device.sent`, and links that return to the app travel through `linkListeners`. The link and
 * unlink functions decide which native modules the app finds.
 */
import { Alert, I18nManager, Linking, NativeModules, Share, type AlertOptions } from 'react-native';
import { isIOS } from '@framework/platform/os';
import type { RestartLoader } from '@framework/platform/restart';
import type { ShareContent } from '@framework/platform/share';
import { device, linkListeners } from '@framework/platform/standIns/device';
import { nativeModuleStandIns } from '@framework/platform/standIns/nativeModules';
import { phone } from './phone';
import { nativeWallet } from './wallet';

const restartLoader: RestartLoader = {
  async show(color) {
    phone.restartLoaderColor = color;
  },
  hide() {
    phone.restartLoaderColor = '';
  },
};

// The vendors' packages are mocked whole, so their native halves only need to be present.
const nativeModules = {
  ...nativeModuleStandIns,
  RestartLoader: restartLoader,
  Adjust: {},
  FBLoginManager: {},
  NativeRNFBTurboAnalytics: {},
  NativeRNFBTurboApp: {},
  NativeRNFBTurboConfig: {},
  NativeRNFBTurboPerf: {},
  ReactNativeBiometrics: {},
  RNGoogleSignin: {},
};

/**
 * Adds to the shared object, so calling it again after `unlinkNativeModules` brings the modules
 * back. `resetKits` relies on this.
 */
export function linkNativeModules() {
  Object.assign(NativeModules, nativeModules);
}

/**
 * `actAs` calls this at each change of system, which leaves the wallet present on iOS and
 * undefined on Android.
 */
export function linkWallet(isLinked: boolean) {
  NativeModules.Payments = isLinked ? nativeWallet : undefined;
}

/** Plays a build that has none of the optional kits. */
export function unlinkNativeModules() {
  for (const name of Object.keys(nativeModules)) delete NativeModules[name];
}

// No button is ever pressed here. A test takes the alert from `phone.alerts` and calls the
// button's handler itself.
Object.assign(Alert, {
  alert(title: string, message?: string, buttons?: [], options?: AlertOptions) {
    phone.alerts.push({ title, message, buttons, onDismiss: options?.onDismiss });
  },
});

// Defined as a getter because `Object.assign` would copy the value of this moment and miss later
// changes.
Object.defineProperty(I18nManager, 'isRTL', { get: () => phone.isLaidOutRTL });
Object.assign(I18nManager, {
  allowRTL() {},
  // Records the wish only. `isRTL` keeps its value, as it reads `isLaidOutRTL`.
  forceRTL(isForced: boolean) {
    phone.isForcedRTL = isForced;
  },
});

/** Android hands the links that the app claims back to it. */
const OWN_LINK = /^https:\/\/([\w-]+\.)?halvenor\.example\//;

Object.assign(Linking, {
  getInitialURL: async () => phone.launchLink || null,
  addEventListener(_type: 'url', listener: (event: { url: string }) => void) {
    // A new function for each subscription: the same listener added twice gets two entries in the
    // set, and `remove` drops just its own.
    const forward = (url: string) => listener({ url });
    linkListeners.add(forward);
    return { remove: () => linkListeners.delete(forward) };
  },
  canOpenURL: async () => device.canOpenUrls,
  async openURL(url: string) {
    if (!device.canOpenUrls) throw new Error(`No app opens ${url}`);
    if (!isIOS && OWN_LINK.test(url)) device.openLink(url);
    else device.sent.openedUrls.push(url);
  },
  openSettings: async () => void device.sent.openedSettings.push('app'),
});

Object.assign(Share, {
  share: async (content: ShareContent) => void device.sent.shared.push(content),
});
