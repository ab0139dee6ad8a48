import { optionalKit } from './nativeKit';

export type AnalyticsParams = Record<string, unknown>;
export type ScreenViewParams = AnalyticsParams & { screen_name?: string; screen_class?: string };

export interface AnalyticsKit {
  logEvent(name: string, params?: AnalyticsParams): Promise<void>;
  logScreenView(params: ScreenViewParams): Promise<void>;
  setUserProperties(properties: Record<string, string | null>): Promise<void>;
  setUserId(id: string | null): Promise<void>;
}

export interface RemoteConfigKit {
  fetch(): Promise<void>;
  activate(): Promise<unknown>;
  getAll(): Record<string, string>;
}

export interface PerformanceTrace {
  stop(): Promise<void>;
}

export interface PerformanceKit {
  startTrace(name: string): Promise<PerformanceTrace>;
}

/** Each kit is missing when the build lacks it or was made without a Firebase project. */
export interface Firebase {
  analytics(): AnalyticsKit | undefined;
  remoteConfig(): RemoteConfigKit | undefined;
  performance(): PerformanceKit | undefined;
}

const appKit = optionalKit<typeof import('@react-native-firebase/app')>('NativeRNFBTurboApp', () =>
  require('@react-native-firebase/app'),
);

function projectKit<Kit>(nativeName: string, load: () => Kit) {
  return () => (appKit()?.getApps().length ? optionalKit(nativeName, load)() : undefined);
}

const analyticsKit = projectKit<typeof import('@react-native-firebase/analytics')>(
  'NativeRNFBTurboAnalytics',
  () => require('@react-native-firebase/analytics'),
);
const remoteConfigKit = projectKit<typeof import('@react-native-firebase/remote-config')>(
  'NativeRNFBTurboConfig',
  () => require('@react-native-firebase/remote-config'),
);
const performanceKit = projectKit<typeof import('@react-native-firebase/perf')>(
  'NativeRNFBTurboPerf',
  () => require('@react-native-firebase/perf'),
);

/** The kit refuses any other name, and the event would be lost. */
const toEventName = (name: string) => name.replace(/\W+/g, '_').slice(0, 40);

export const firebase: Firebase = {
  analytics() {
    const kit = analyticsKit();
    if (!kit) return undefined;
    const analytics = kit.getAnalytics();
    return {
      logEvent: async (name, params) => kit.logEvent(analytics, toEventName(name), params),
      logScreenView: (params) => kit.logScreenView(analytics, params),
      setUserProperties: (properties) => kit.setUserProperties(analytics, properties),
      setUserId: (id) => kit.setUserId(analytics, id),
    };
  },

  remoteConfig() {
    const kit = remoteConfigKit();
    if (!kit) return undefined;
    const config = kit.getRemoteConfig();
    return {
      fetch: () => kit.fetchConfig(config),
      activate: () => kit.activate(config),
      getAll: () =>
        Object.fromEntries(
          Object.entries(kit.getAll(config)).map(([key, value]) => [key, value.asString()]),
        ),
    };
  },

  performance() {
    const kit = performanceKit();
    if (!kit) return undefined;
    return {
      async startTrace(name) {
        const trace = kit.trace(kit.getPerformance(), name);
        trace.start();
        return { stop: async () => trace.stop() };
      },
    };
  },
};
