/*
 * Checks PersonalizationService against a fake Dynamic Yield SDK: the evaluators it sends, its
 * time limits, and how it finds widgets and banners. One service serves all tests, so what differs
 * between them is set on the device, which is reset each time.
 */
import { device, resetKits } from '@test/kits';
import { CrashlyticService } from '../crashlytics/CrashlyticService';
import { PersonalizationService } from './PersonalizationService';

const service = new PersonalizationService(
  { secretKey: 'secret', marketEvaluator: 'market', languageEvaluator: 'language' },
  new CrashlyticService({ sentryConfig: {} }),
);
const reports = () => device.sent.crashReports.map(({ message }) => message);

beforeEach(resetKits);
afterEach(() => jest.useRealTimers());

// A country is accepted as key or as value of the market table, so "ksa" and "sau" both send
// "sau". One that the table lacks sends an empty list.
it.each([
  ['ksa', ['sau']],
  ['sau', ['sau']],
  ['are', ['are']],
  ['bhr', []],
])('sends the country %s as the market %j', async (country, market) => {
  await service.sendUserData('ar', country);
  expect(device.sent.dynamicYield.evaluators).toEqual({ language: ['ar'], market });
});

it('gives up on a silent SDK: recommendations after 5 s, the start after 10 s', async () => {
  jest.useFakeTimers();
  // This start succeeds. It leaves no mark that the SDK is running, as only iOS sets one, so the
  // next init asks the SDK again and hangs.
  await service.init();
  device.dynamicYield.answers = false;
  const failures: unknown[] = [];
  service.init().catch((error: unknown) => failures.push(error));
  service.getRecommendation(true, 'home', {}).catch((error: unknown) => failures.push(error));

  // One millisecond before the start's limit, only the recommendation has failed, at 5,000 ms.
  await jest.advanceTimersByTimeAsync(9_999);
  expect(failures).toEqual(['Timeout error']);
  await jest.advanceTimersByTimeAsync(1);
  expect(failures[1]).toMatchObject({ status: -1, error_code: 'ERROR_NETWORK_ERROR' });
  // Only the start reports its timeout; the recommendation just rejects.
  expect(reports()).toEqual(['ERR_CONNECTION_TIMED_OUT']);
});

it('finds the widget through its smart variable and refuses an empty list', async () => {
  device.dynamicYield.variables.home = '42';
  device.dynamicYield.recommendations['42'] = [{ sku: 'A1' }];

  expect(await service.getRecommendation(true, 'home', {})).toEqual([{ sku: 'A1' }]);
  // The rejection is a plain string and not an Error, hence toBe. With false, "home" is itself the
  // widget id, for which the device has no items.
  await expect(service.getRecommendation(false, 'home', {})).rejects.toBe('There are no result');
  expect(reports()).toEqual(['There are no result']);
});

it('sets the evaluator before it loads a banner, and fails without one', async () => {
  const evaluator = { name: 'isContentTeam', value: 'hide' };
  device.dynamicYield.banners.hero = { title: 'Sale' };
  expect(await service.getBannerWithEvaluator(evaluator, 'hero')).toEqual([{ title: 'Sale' }]);
  expect(device.sent.dynamicYield.evaluators).toEqual({ isContentTeam: ['hide'] });

  // A null variable stops the chain before the banner is loaded.
  device.dynamicYield.variables.isContentTeam = null;
  await expect(service.getBannerWithEvaluator(evaluator, 'hero')).rejects.toThrow('no value');
  expect(reports()).toHaveLength(1);
});
