/*
 * Answers for the Adjust kit in a browser by noting starts, stops and links in
 * `device.sent.adjust`.
 */
import type { AdjustKit } from './adjust';
import { device } from './standIns/device';

export const getAdjust = (): AdjustKit | undefined => ({
  start() {
    device.sent.adjust.isStarted = true;
  },
  stop() {
    device.sent.adjust.isStarted = false;
  },
  processDeepLink(url) {
    device.sent.adjust.links.push(url);
  },
  getAdvertisingId: async () => device.advertisingId,
});
