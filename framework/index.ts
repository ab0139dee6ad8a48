/*
 * Sets up dayjs for the whole app and re-exports what an app needs to start: its initializer, the
 * registries, store, services, theme and linking.
 */
import dayjs from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import duration from 'dayjs/plugin/duration';
import utc from 'dayjs/plugin/utc';

// `extend` changes the one dayjs that all modules share, so UTC, durations and custom formats need
// no setup elsewhere.
dayjs.extend(utc);
dayjs.extend(duration);
dayjs.extend(customParseFormat);

export { AppInitializer } from './assembly/AppInitializer';
export { initLateViews, initLogicProvider, initUIComponents } from './assembly/initRegistries';
export { initStore } from './assembly/initStore';
export { mergeOverrides } from './assembly/overrides';
export { container } from './core/container';
export type { AppStore } from './core/store/createAppStore';
export { initLinking } from './features/deep-links/service/initLinking';
export type { BuildConfig } from './platform/buildConfigKeys';
export { initServices } from './services/initServices';
export { initTheme } from './ui/theme/initTheme';
