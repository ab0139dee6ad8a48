import type { Firebase } from './firebase';
import { device } from './standIns/device';
import { analyticsStandIn, recordTrace } from './standIns/recorders';

export const firebase: Firebase = {
  analytics: () => analyticsStandIn,
  remoteConfig: () => ({
    async fetch() {},
    async activate() {},
    getAll: () => device.remoteConfig,
  }),
  performance: () => ({ startTrace: async (name) => recordTrace(name) }),
};
