/*
 * Starts the app: the splash screen is held before set-up begins, and set-up supplies the store
 * that the root component receives.
 */
import { createElement } from 'react';

import { getBuildConfig } from '@framework/platform/buildConfig';
import { registerRoot } from '@framework/platform/registerRoot';
import { holdSplashScreen } from '@framework/platform/splash';
import { App } from '@src/App';
import { setUp } from '@src/setUp';

holdSplashScreen();
const { store, persistor } = setUp(getBuildConfig());

registerRoot(() => createElement(App, { store, persistor }));
