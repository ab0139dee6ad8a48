import type { NativeModuleTypes } from './nativeModuleTypes/all';
import { nativeModule } from './nativeKit';

/** The kits that come without a package, each missing unless the build links it. */
export function getNativeModule<Name extends keyof NativeModuleTypes>(name: Name) {
  return nativeModule<NativeModuleTypes[Name]>(name);
}
