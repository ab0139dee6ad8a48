import { BackHandler } from 'react-native';

/**
 * Hands the browser's Back button to `goBack`, which says whether there was a screen to go back to.
 * Returns the function that stops it. On a phone the navigation library has the button already.
 */
export const onBrowserBack: (goBack: () => boolean) => () => void = () => () => {};

/** While it listens, Back calls `listener` instead of leaving the screen. The latest one wins. */
export function onBackPress(listener: () => void): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
    listener();
    return true;
  });
  return () => subscription.remove();
}
