import { optionalKit } from './nativeKit';
import { isIOS } from './os';

export interface AdjustKit {
  start(appToken: string, environment: 'sandbox' | 'production'): void;
  /** Drops the kit's listeners. Tracking itself stays on for the next start. */
  stop(): void;
  processDeepLink(url: string): void;
  /** The IDFA on iOS, Google's advertising id on Android. */
  getAdvertisingId(): Promise<string | null>;
}

const adjustKit = optionalKit<typeof import('react-native-adjust')>('Adjust', () =>
  require('react-native-adjust'),
);

export function getAdjust(): AdjustKit | undefined {
  const kit = adjustKit();
  if (!kit) return undefined;
  const { Adjust, AdjustConfig, AdjustDeeplink } = kit;
  return {
    start: (appToken, environment) => Adjust.initSdk(new AdjustConfig(appToken, environment)),
    stop: () => Adjust.componentWillUnmount(),
    processDeepLink: (url) => Adjust.processDeeplink(new AdjustDeeplink(url)),
    getAdvertisingId: () => new Promise(isIOS ? Adjust.getIdfa : Adjust.getGoogleAdId),
  };
}
