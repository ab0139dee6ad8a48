// Replaces UI packages that rely on native code with Jest mocks, so components importing them can
// render in tests.
jest.mock('react-native-worklets', () => jest.requireActual('react-native-worklets/src/mock'));
jest.mock('react-native-reanimated', () => jest.requireActual('react-native-reanimated/mock'));
// The later spread wins, so exports from `./kitMocks/bottomSheet` override the library mock's
// same-named ones.
jest.mock('@gorhom/bottom-sheet', () => ({
  __esModule: true,
  ...jest.requireActual<object>('@gorhom/bottom-sheet/mock'),
  ...jest.requireActual<object>('./kitMocks/bottomSheet'),
}));
jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual<{ default: object }>('react-native-safe-area-context/jest/mock').default,
);

// These have no JavaScript-only form. As host elements their props can be read and fired.
jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));
jest.mock('react-native-maps', () => ({ __esModule: true, default: 'MapView', Marker: 'Marker' }));
jest.mock('expo-video', () => {
  // Created once per factory run, so re-renders get the same player and effects depending on it
  // don't rerun.
  const player = { play() {}, pause() {}, addListener: () => ({ remove() {} }) };
  return { VideoView: 'VideoView', useVideoPlayer: () => player };
});
