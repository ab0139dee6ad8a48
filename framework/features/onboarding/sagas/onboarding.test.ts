/*
 * Runs the onboarding sagas against started test services and a test store, and checks the state
 * they leave rather than the actions they put. Each test prepares its stored state through start,
 * awaits one saga through run and then reads the store.
 */
import { setCurrentAppVersion } from '@framework/core/app/actions';
import { actAs } from '@test/kits';
import { startServices } from '@test/services';
import type { Shopper } from '@test/shopper';
import { startStore } from '@test/store';

import { selectStepperData } from '../model/selectors';
import { completeOnboardingForAndroidSaga, initializeOnboardingSaga } from './firstRun';
import { initAppStepperSaga } from './steppers';

const CHOOSE = 'POST /customer/dy/choose';

/**
 * The lists start empty, so later counts show what the saga itself loaded. The spread is shallow:
 * a root passed by a test replaces both lists. The services start before the store.
 */
async function start(stored?: Shopper['stored']) {
  const world = await startServices({
    stored: { root: { languages: [], countries: [] }, ...stored },
  });
  return { world, ...(await startStore()) };
}

describe('the first run', () => {
  // The three rows are the order of the steps: no language yet, a language without a country, and
  // both chosen, where nothing is left to load.
  it.each([
    [
      { languageCode: null, countryCode: null },
      { languages: 2, countries: 0 },
    ],
    [
      { languageCode: 'ar', countryCode: null },
      { languages: 0, countries: 5 },
    ],
    [
      { languageCode: 'ar', countryCode: 'kwt' },
      { languages: 0, countries: 0 },
    ],
  ])('with %j loads %j', async (app, counts) => {
    const { store, run } = await start({ app });
    await run(initializeOnboardingSaga);

    const { languages, countries } = store.getState();
    expect({ languages: languages.length, countries: countries.length }).toEqual(counts);
  });

  it.each([
    ['android', true],
    ['ios', false],
  ] as const)('on %s ends with the initial data: %s', async (os, isCompleted) => {
    const { store, run } = await start({ app: { onboardingCompleted: false } });
    actAs(os);
    await run(completeOnboardingForAndroidSaga);

    expect(store.getState().app.onboardingCompleted).toBe(isCompleted);
  });
});

describe('the steppers', () => {
  // In the last row the previous version equals the running one, so it is no update even though it
  // matches the target version.
  it.each([
    ['a first run', { onboardingCompleted: false }, '1.0.0', 'Welcome to Halvenor'],
    ['an update to the target version', {}, '1.1.0', 'New: Click & Collect'],
    ['an update to another version', {}, '1.2.0', undefined],
    ['the start after it was seen', { previousAppVersion: '1.1.0' }, '1.1.0', undefined],
  ])('at %s', async (_, app, version, firstTitle) => {
    const { store, run } = await start({ app });
    // The saga reads the version from the store, so it must be set before the run.
    store.dispatch(setCurrentAppVersion(version));
    await run(initAppStepperSaga);

    expect(selectStepperData(store.getState())?.steppers[0]?.title).toBe(firstTitle);
  });

  // An empty list of choices ends the saga before it touches the flags, so the stored true
  // survives. A failed request goes through initAppStepperFailure and leaves the flag false.
  it.each([
    ['stay due without a campaign', 200, true],
    ['turn off when the request fails', 500, false],
  ])('%s', async (_, status, isDue) => {
    const { world, store, run } = await start({ appStepper: { showOnboardingStepper: true } });
    world.answer(CHOOSE, { choices: [] }, { status });
    await run(initAppStepperSaga);

    expect(store.getState().appStepper.showOnboardingStepper).toBe(isDue);
  });
});
