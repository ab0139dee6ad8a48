/*
 * Maps the names of native modules to their types, so that a lookup by name is typed.
 */
import type { DynamicYieldSdk, RestartAppModule } from './dynamicYield';
import type { ExponeaSdk } from './exponea';

export interface NativeModuleTypes {
  Bazaarvoice: { getFingerPrint(): Promise<string> };
  DYReact: DynamicYieldSdk;
  Exponea: ExponeaSdk;
  RestartAppModule: RestartAppModule;
}
