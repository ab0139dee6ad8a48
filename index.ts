import { createElement } from 'react';

import { getBuildConfig } from '@framework/platform/buildConfig';
import { registerRoot } from '@framework/platform/registerRoot';
import { App } from '@src/App';
import { setUp } from '@src/setUp';

const { store, persistor } = setUp(getBuildConfig());

registerRoot(() => createElement(App, { store, persistor }));
