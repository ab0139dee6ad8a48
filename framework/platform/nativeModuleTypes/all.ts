import type { DynamicYieldSdk, RestartAppModule } from './dynamicYield';
import type { ExponeaSdk } from './exponea';
import type { WalletSheet } from './wallet';

export interface NativeModuleTypes {
  Bazaarvoice: { getFingerPrint(): Promise<string> };
  DYReact: DynamicYieldSdk;
  Exponea: ExponeaSdk;
  RestartAppModule: RestartAppModule;
  WalletSheet: WalletSheet;
}
