import { type ConfigPlugin, withAppDelegate, withPodfile } from 'expo/config-plugins';

import { insertOnce } from './insertOnce.ts';

const REACT_SET_UP = /^ *let delegate = ReactNativeDelegate\(\)/m;

/**
 * Sets up Firebase on iOS, as its own plugin does not know this Expo's AppDelegate. The pods are linked
 * even without the Google files, so the Podfile always gets its line: as Swift packages they refuse
 * static frameworks.
 */
const withFirebase: ConfigPlugin = (config) => {
  const withPods = withPodfile(config, (project) => {
    const { modResults } = project;
    modResults.contents = insertOnce(
      modResults.contents,
      /^prepare_react_native_project!/m,
      '$RNFirebaseDisableSPM = true',
    );
    return project;
  });
  if (!config.ios?.googleServicesFile) return withPods;

  return withAppDelegate(withPods, (project) => {
    const { modResults } = project;
    const started = insertOnce(modResults.contents, REACT_SET_UP, '    FirebaseApp.configure()');
    modResults.contents = insertOnce(started, /^import React$/m, 'import FirebaseCore');
    return project;
  });
};

export default withFirebase;
