/*
 * Serves the browser's native module lookups from a plain table, under the same names.
 */
import type { NativeModuleTypes } from './nativeModuleTypes/all';
import { nativeModuleStandIns } from './standIns/nativeModules';

export function getNativeModule<Name extends keyof NativeModuleTypes>(
  name: Name,
): NativeModuleTypes[Name] | undefined {
  return nativeModuleStandIns[name];
}
