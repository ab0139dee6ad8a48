import { type ConfigPlugin, withMainApplication } from 'expo/config-plugins';

import { insertOnce } from './insertOnce.ts';

const CLIENT = `    val client by lazy {
      OkHttpClientProvider.createClientBuilder(this)
        .dispatcher(Dispatcher().apply { maxRequestsPerHost = 64 })
        .build()
    }
    OkHttpClientProvider.setOkHttpClientFactory(OkHttpClientFactory { client })`;

const IMPORTS = `import com.facebook.react.modules.network.OkHttpClientFactory
import com.facebook.react.modules.network.OkHttpClientProvider
import okhttp3.Dispatcher`;

/**
 * Android lets only five requests to a host run at once. Five slow ones that no screen waits for would
 * hold back the one that a screen needs.
 */
const withParallelRequests: ConfigPlugin = (config) =>
  withMainApplication(config, (project) => {
    const { modResults } = project;
    const started = insertOnce(modResults.contents, /^ *loadReactNative\(this\)$/m, CLIENT);
    modResults.contents = insertOnce(started, /^import expo\.modules/m, IMPORTS);
    return project;
  });

export default withParallelRequests;
