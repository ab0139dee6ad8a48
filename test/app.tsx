import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { Action } from '@reduxjs/toolkit';
import { act, configure, render, waitFor } from '@testing-library/react-native';

import { initLateViews } from '@framework';
import { initializeAppRequest } from '@framework/core/app/actions';
import { selectAppInitialized } from '@framework/core/app/selectors';
import { injectLateViews, useHook, type Hooks, type RootState } from '@framework/core/registry';
import { successSubscribers } from '@framework/core/requests/reducers';
import { getRequestKey } from '@framework/core/requests/requestKey';
import { selectIsRequestLoading } from '@framework/core/requests/selectors';
import type { Saga } from '@framework/core/sagas/types';
import type { AppStore } from '@framework/core/store/createAppStore';
import { ToggleBoundary } from '@framework/core/toggles/ToggleBoundary';
import { sandboxSettings } from '@sandbox/settings.ts';
import type { World } from '@sandbox/world/World.ts';
import { App, AppProviders } from '@src/App';
import * as lateViews from '@src/lateViews';
import { setUp } from '@src/setUp';

import { startSandbox } from './services';
import type { Shopper } from './shopper';

interface Launch extends Shopper {
  /** Arranges the sandbox and the device before the app starts. */
  prepare?: (world: World) => void;
}

const WAIT = { interval: 5, timeout: 30_000 };
// The home page loads beside whatever a test opens, which can take more than the usual second.
configure({ asyncUtilTimeout: WAIT.timeout });

// The sandbox answers when it is ready, so the store changes outside `act` by design.
const reporter: Pick<Console, 'error'> = console;
const logError = reporter.error;
reporter.error = (message: unknown, ...details: unknown[]) => {
  if (!String(message).includes('not wrapped in act')) logError(message, ...details);
};

const Stack = createNativeStackNavigator();
const running: AppStore[] = [];

/** Ends the app as a closed one ends: nothing of it runs on, or writes to the next test's phone. */
async function closeApps() {
  for (const { rootTask, persistor } of running.splice(0)) {
    rootTask.cancel();
    persistor.pause();
    await persistor.flush();
  }
}
afterEach(closeApps);

async function launch(world: World) {
  const appStore = setUp({
    ...sandboxSettings(world.origin),
    APP_SCHEME: 'halvenor',
    BRAND_NAME: 'Halvenor',
    ENVIRONMENT: 'test',
    IOS_APP_MERCHANT: 'merchant.test',
    TRANSFORM_KEY: 'test',
  });
  running.push(appStore);
  const { store } = appStore;
  // Jest cannot run `import()`, and no test should have to wait for a screen's views.
  initLateViews(() => Promise.resolve(lateViews));
  await injectLateViews().load();

  const select = <Value, Args extends unknown[]>(
    selector: (state: RootState, ...args: Args) => Value,
    ...args: Args
  ) => selector(store.getState(), ...args);
  const dispatch = (action: Action) => act(() => void store.dispatch(action));
  const until = (condition: (state: RootState) => unknown) =>
    waitFor(() => {
      if (!select(condition))
        throw new Error(`Still waiting for ${condition.name || String(condition)}`);
    }, WAIT);

  /** Sends a request and settles as it does: with its success's payload, or with its error. */
  async function request(action: Action): Promise<unknown> {
    const key = getRequestKey(action);
    successSubscribers.add(key);
    try {
      await dispatch(action);
      await until((state) => !selectIsRequestLoading(action)(state));
    } finally {
      successSubscribers.remove(key);
    }
    const { error, success } = store.getState();
    if (error[key]?.default?.error) throw error[key].default.error;
    return success[key]?.default?.data;
  }

  /** Runs a workflow that other workflows start by name. */
  const run = (saga: () => Saga) => appStore.runSaga(saga).toPromise();

  /** Mounts a registered hook on a screen of its own, with that route name and those parameters. */
  const onRoute = (route: string, params?: object) => ({
    async renderHook<Name extends keyof Hooks>(name: Name, ...args: Parameters<Hooks[Name]>) {
      const result = {} as { current: ReturnType<Hooks[Name]> };
      function Probe() {
        result.current = Reflect.apply(useHook(name), undefined, args);
        return null;
      }
      const { unmount } = await render(
        <AppProviders {...appStore}>
          <NavigationContainer>
            <ToggleBoundary>
              <Stack.Navigator>
                <Stack.Screen name={route} component={Probe} initialParams={params} />
              </Stack.Navigator>
            </ToggleBoundary>
          </NavigationContainer>
        </AppProviders>,
      );
      return { result, unmount };
    },
  });

  return {
    ...appStore,
    world,
    select,
    dispatch,
    until,
    request,
    run,
    onRoute,
    ...onRoute('mainHome'),
  };
}

async function startUp(world: World) {
  const app = await launch(world);
  await app.until(() => app.persistor.getState().bootstrapped);
  await app.dispatch(initializeAppRequest());
  await app.until(selectAppInitialized);
  return app;
}

async function prepareWorld({ prepare, ...shopper }: Launch) {
  await closeApps();
  const world = await startSandbox(shopper);
  prepare?.(world);
  return world;
}

export type TestApp = Awaited<ReturnType<typeof launch>>;

/** The real set-up and start-up against a fresh sandbox, with nothing drawn. */
export const startApp = async (options: Launch = {}) => startUp(await prepareWorld(options));

/** Closes the app and opens it again, on the same phone and against the same sandbox. */
export async function restartApp({ world }: TestApp) {
  await closeApps();
  return startUp(world);
}

/** The whole app, drawn for Testing Library's `screen`. */
export async function renderApp(options: Launch = {}) {
  const app = await launch(await prepareWorld(options));
  await render(<App store={app.store} persistor={app.persistor} />);
  await app.until(selectAppInitialized);
  return app;
}
