/*
 * Wraps the navigator in the providers that the screens rely on. `App` hands the store and its
 * persistor to `AppProviders`, which can also wrap other children. PersistGate sits inside the
 * store's Provider and holds back everything beneath it until the saved state is restored.
 */
import type { PropsWithChildren } from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { PersistGate } from 'redux-persist/integration/react';

import type { AppStore } from '@framework';
import { FeatureToggleProvider } from '@framework/core/toggles/FeatureToggleProvider';
import { useAdjust } from '@framework/features/analytics/shared/useAdjust';
import { DirectionRoot } from '@framework/platform/direction';
import { pressRoot } from '@framework/platform/doublePress';
import { HandleKeyboardRootWrapper } from '@framework/ui/atoms/keyboard/HandleKeyboardRootWrapper';

import { RootNavigator } from './navigation/RootNavigator';

type AppProps = Pick<AppStore, 'store' | 'persistor'>;

/**
 * The initial metrics give the first render its safe area insets, with no wait for a native
 * measurement.
 */
export function AppProviders({ store, persistor, children }: PropsWithChildren<AppProps>) {
  return (
    <DirectionRoot>
      <HandleKeyboardRootWrapper>
        <GestureHandlerRootView {...pressRoot}>
          <Provider store={store}>
            <PersistGate persistor={persistor}>
              <SafeAreaProvider initialMetrics={initialWindowMetrics}>
                <FeatureToggleProvider>{children}</FeatureToggleProvider>
              </SafeAreaProvider>
            </PersistGate>
          </Provider>
        </GestureHandlerRootView>
      </HandleKeyboardRootWrapper>
    </DirectionRoot>
  );
}

/**
 * A component of its own so that `useAdjust` runs beneath the providers and after the state is
 * restored. Called in `App`, it would run above them.
 */
function AppContainer() {
  useAdjust();
  return <RootNavigator />;
}

export function App(props: AppProps) {
  return (
    <AppProviders {...props}>
      <AppContainer />
    </AppProviders>
  );
}
