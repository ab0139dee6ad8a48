import type { DynamicYieldSdk } from '../nativeModuleTypes/dynamicYield';
import { isIOS } from '../os';
import { device } from './device';

function answer(callback: () => void) {
  if (device.dynamicYield.answers) callback();
}

const findBanner = (id: string) => device.dynamicYield.banners[id] ?? null;
const ignore = () => {};

export const dynamicYieldStandIn: DynamicYieldSdk = {
  setSecret(secret, callback) {
    device.sent.dynamicYield.secrets.push(secret);
    answer(callback);
  },
  getSmartVariable(name, _defaultValue, callback) {
    const value = device.dynamicYield.variables[name];
    answer(() => callback(name, value === undefined ? name : value));
  },
  sendRecommendationRequest(widgetId, _context, callback) {
    answer(() => callback(device.dynamicYield.recommendations[widgetId] ?? []));
  },
  setEvaluator(evaluatorId, values, _persist, callback) {
    device.sent.dynamicYield.evaluators[evaluatorId] = values;
    answer(callback);
  },
  loadBanner: async (id) => (isIOS ? [findBanner(id)] : JSON.stringify(findBanner(id))),
  loadBannerArray: (ids, callback) => answer(() => callback(ids.map(findBanner))),
  logEvent(name, params) {
    device.sent.dynamicYield.events.push({ name, params });
  },
  trackEvent(name, params, callback) {
    device.sent.dynamicYield.events.push({ name, params });
    answer(callback);
  },
  pageView(name, params, callback) {
    device.sent.dynamicYield.pageViews.push({ name, params });
    answer(callback);
  },
  setUseEuropeanServer: ignore,
  identifyUser: ignore,
  consentOptOut: ignore,
  consentOptIn: ignore,
  trackRecomItemClick: ignore,
  trackRecomItemRealImpression: ignore,
  KeyguardManage: ignore,
  marketValueUpdate: ignore,
};
