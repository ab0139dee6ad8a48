/*
 * Builds wrappers that let an operation run only when the SDK behind it is there. The exported
 * guards share one factory and differ in their names and their probe.
 */
import { firebase } from '@framework/platform/firebase';
import { getNativeModule } from '@framework/platform/nativeModules';
import { logDebug } from './logDebug';

/** Makes a guard: the operation it wraps runs only with the SDK present, else it yields nothing. */
export function assertInstalledPackage(
  serviceName: string,
  packageName: string,
  isInstalled: () => boolean,
) {
  return <Args extends unknown[], Result>(operation: (...args: Args) => Result) =>
    (...args: Args): Result | undefined => {
      // The probe runs at every call and not when the guard is made.
      if (isInstalled()) return operation(...args);
      logDebug(`${serviceName} is off: this build has no ${packageName}`);
      // This is a plain undefined even for an asynchronous operation, so await it instead of
      // chaining `then`.
      return undefined;
    };
}

export const assertInstalledDYSdk = assertInstalledPackage(
  'PersonalizationService',
  'DY Framework',
  () => Boolean(getNativeModule('DYReact') && getNativeModule('RestartAppModule')),
);

export const assertInstalledExponeaSdk = assertInstalledPackage(
  'NotificationService',
  'Exponea SDK',
  () => Boolean(getNativeModule('Exponea')),
);

export const assertInstalledFirebaseRemoteConfigSdk = assertInstalledPackage(
  'FirebaseRemoteConfigService',
  'Firebase Remote Config',
  () => Boolean(firebase.remoteConfig()),
);
