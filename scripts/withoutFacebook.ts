import { type ConfigPlugin, withPodfile } from 'expo/config-plugins';

const EXPO_MODULES = /^( *use_expo_modules!)$/m;

/** Facebook's kit starts with an iPhone app, and stops one that has no Facebook id. */
const withoutFacebook: ConfigPlugin = (config) =>
  withPodfile(config, (project) => {
    const { modResults } = project;
    if (!EXPO_MODULES.test(modResults.contents)) throw new Error('No Expo modules in the Podfile');
    modResults.contents = modResults.contents.replace(
      EXPO_MODULES,
      "$1(exclude: ['react-native-fbsdk-next'])",
    );
    return project;
  });

export default withoutFacebook;
