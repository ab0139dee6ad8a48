/*
 * Mounts the startup root inside the app's providers with bare pages, and tells from the text on
 * screen which route the stack has opened. Storage and the sandbox are prepared through `startApp`
 * before the step under test, and the checks wait with `findByText`, since startup takes several
 * asynchronous steps.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, render, screen } from '@testing-library/react-native';

import { updateAppDataRequest } from '@framework/core/app/actions';
import { storageKeys } from '@framework/core/constants/storageKeys';
import { resetStoresToInitialState } from '@framework/core/store/reset';
import { injectRestartService, injectStorageService } from '@framework/services/inject';
import { Text } from '@framework/ui/atoms/Text';
import { AppProviders } from '@src/App';
import { startApp, type TestApp } from '@test/app';

import { AppInitializer } from './AppInitializer';

const Stack = createNativeStackNavigator();
/**
 * Called as a function and not drawn as a component, because a navigator accepts only screens,
 * groups and fragments as children.
 */
const page = (name: string) => (
  <Stack.Screen name={name}>{() => <Text>On {name}</Text>}</Stack.Screen>
);

const mount = (app: TestApp) =>
  render(
    <AppProviders {...app}>
      <AppInitializer
        Stack={Stack}
        enableAndroidSplashScreen
        onboardingScreens={
          <>
            {page('language')}
            {page('country')}
          </>
        }
      >
        {page('shop')}
      </AppInitializer>
    </AppProviders>,
  );

it('resumes an unfinished first run, and clears the restart marker', async () => {
  const app = await startApp({ firstRun: true });
  await app.dispatch(resetStoresToInitialState({ omitStates: ['app'] }));
  // Names the second onboarding page. Without this state the stack would open its first,
  // `language`, so "On country" shows that the stored one was used.
  await injectStorageService().setItem(
    storageKeys.navigation_state,
    '{"routes":[{"name":"country"}]}',
  );
  await injectRestartService().setKey();

  await mount(app);

  expect(await screen.findByText('On country')).toBeOnTheScreen();
  expect(await injectRestartService().isAppJustRestarted()).toBe(false);
});

it.each([
  [500, 'Try Again'],
  [404, 'Continue Shopping'],
])(
  'offers a way on after a reload failed with %i, and stores no state once onboarded',
  async (status, button) => {
    const app = await startApp();
    await mount(app);
    await screen.findByText('On shop');

    // Set after the first load, which would otherwise use up the failure. As it strikes once, the
    // request after the press succeeds and leads back to the shop.
    app.world.fail('GET /configuration/frontend', { status, once: true });
    await app.dispatch(updateAppDataRequest());
    await fireEvent.press(await screen.findByText(button));

    expect(await screen.findByText('On shop')).toBeOnTheScreen();
    expect(await injectStorageService().getItem(storageKeys.navigation_state)).toBeNull();
  },
);
