/*
 * Answers the Dynamic Yield calls in the page itself. What the app sends is recorded in
 * `device.sent.dynamicYield`; banners and products come from `device.dynamicYield` first and
 * otherwise over HTTP from the configured origin. Evaluators stored by `setEvaluator` travel as
 * query parameters of later fetches, so they must be set before the request they should influence.
 */
import { getBuildConfig } from '../buildConfig';
import type { DyRecommendedItem, DynamicYieldSdk } from '../nativeModuleTypes/dynamicYield';
import { isIOS } from '../os';
import { device } from './device';

/**
 * With `answers` false the callback is dropped, not queued, so switching it on later does not
 * bring it back.
 */
function answer(callback: () => void) {
  if (device.dynamicYield.answers) callback();
}

/** What a test has not put on the device comes from the sandbox, which picks it by the evaluators. */
async function fetchCampaign<Content>(path: string, codes = ''): Promise<Content | null> {
  // No origin gives null, just as an error status, a failed connection or invalid JSON does below.
  const origin = getBuildConfig().DY_STAND_IN_URL;
  if (!origin) return null;
  const query = new URLSearchParams({ codes });
  // A list becomes one parameter: `['a', 'b']` is sent as `a,b`.
  for (const [name, values] of Object.entries(device.sent.dynamicYield.evaluators))
    query.set(name, values.join());
  return fetch(`${origin}/${path}?${query.toString()}`)
    .then((response) => (response.ok ? response.json() : null))
    .catch(() => null);
}

const findBanner = async (id: string) =>
  device.dynamicYield.banners[id] ?? fetchCampaign(`banners/${encodeURIComponent(id)}`);

/**
 * An empty list put on the device counts as an answer and stops the fetch; only null or undefined
 * goes on to it.
 */
const findProducts = async (id: string, codes: unknown) =>
  device.dynamicYield.recommendations[id] ??
  fetchCampaign<DyRecommendedItem[]>(
    `recommendations/${encodeURIComponent(id)}`,
    Array.isArray(codes) ? codes.join() : '',
  );

const ignore = () => {};

export const dynamicYieldStandIn: DynamicYieldSdk = {
  setSecret(secret, callback) {
    device.sent.dynamicYield.secrets.push(secret);
    answer(callback);
  },
  getSmartVariable(name, _defaultValue, callback) {
    const value = device.dynamicYield.variables[name];
    // Null is passed on as a value; only an unset variable falls back to its name, and the
    // caller's default is not used.
    answer(() => callback(name, value === undefined ? name : value));
  },
  sendRecommendationRequest(widgetId, context, callback) {
    // The gate comes before the lookup, so a silent SDK sends no request either.
    answer(() => void findProducts(widgetId, context.data).then((items) => callback(items ?? [])));
  },
  setEvaluator(evaluatorId, values, _persist, callback) {
    device.sent.dynamicYield.evaluators[evaluatorId] = values;
    answer(callback);
  },
  // The result differs by platform: an array of one banner on iOS, a JSON text elsewhere. An
  // unknown banner thus gives `[null]` or `"null"`.
  loadBanner: async (id) => (isIOS ? [await findBanner(id)] : JSON.stringify(await findBanner(id))),
  loadBannerArray: (ids, callback) =>
    answer(() => void Promise.all(ids.map(findBanner)).then(callback)),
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
