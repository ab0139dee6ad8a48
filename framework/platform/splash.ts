import * as SplashScreen from 'expo-splash-screen';

/** Call it before the first render, which is still empty and would take the splash screen down. */
export function holdSplashScreen(): void {
  void SplashScreen.preventAutoHideAsync();
}

export function hideSplashScreen(): void {
  SplashScreen.setOptions({ fade: true });
  SplashScreen.hide();
}
