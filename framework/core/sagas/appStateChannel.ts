/*
 * Passes React Native's app state changes into a channel that sagas can take from.
 */
import { AppState, type AppStateStatus } from 'react-native';
import { multicastChannel, type MulticastChannel } from 'redux-saga';

export function createAppStateChannel(): MulticastChannel<AppStateStatus> {
  const channel = multicastChannel<AppStateStatus>();
  const subscription = AppState.addEventListener('change', (state) => channel.put(state));
  // Closing removes the listener only; takers get no END.
  return { ...channel, close: () => subscription.remove() };
}

export const appStateChannel = createAppStateChannel();
