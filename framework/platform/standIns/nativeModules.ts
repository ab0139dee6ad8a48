import type { NativeModuleTypes } from '../nativeModuleTypes/all';
import { device } from './device';
import { dynamicYieldStandIn } from './dynamicYield';
import { exponeaStandIn } from './exponea';

export const nativeModuleStandIns: NativeModuleTypes = {
  Bazaarvoice: { getFingerPrint: async () => `fingerprint-${device.uniqueId}` },
  DYReact: dynamicYieldStandIn,
  Exponea: exponeaStandIn,
  RestartAppModule: { getIsDYInited: async () => false, setIsDYInited() {} },
};
