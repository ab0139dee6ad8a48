import * as SplashScreen from 'expo-splash-screen';

// At load: otherwise the first render, which is still empty, takes the splash screen down.
void SplashScreen.preventAutoHideAsync();

export function hideSplashScreen(): void {
  SplashScreen.setOptions({ fade: true });
  SplashScreen.hide();
}
