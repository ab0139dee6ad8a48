/*
 * Runs the whole app against a simulated shop and checks start-up, change of market and loss of
 * session. The tests look at two things: which requests reached the shop, and what the store holds
 * afterwards. Races are staged by holding an answer back, letting newer work finish, and only then
 * releasing it.
 */
import {
  fetchCountriesFailure,
  fetchCountriesRequest,
  initializeAppRequest,
  resetAppToInitalState,
  updateAppDataRequest,
} from '@framework/core/app/actions';
import {
  selectCurrentCountryThreeCharAbbreviation,
  selectIsInitialSetupCompleted,
  selectLanguages,
} from '@framework/core/app/selectors';
import { patience } from '@framework/core/constants/patience';
import { RequestError } from '@framework/core/errors/RequestError';
import { injectSagas } from '@framework/core/registry';
import { selectIsRequestLoading } from '@framework/core/requests/selectors';
import { setCountry, updateCountry } from '@framework/core/user/actions';
import { selectIsGuestAuthorized, selectUserEmail } from '@framework/core/user/selectors';
import { selectRootShopCategories } from '@framework/features/catalogue/model/selectors';
import { injectSecureUserStorageService } from '@framework/services/inject';
import { demoSignIns } from '@sandbox/data/demo';
import { restartApp, startApp } from '@test/app';

const member = { customer: demoSignIns.member.email };

it('loads only the languages on a first run', async () => {
  const app = await startApp({ firstRun: true });

  expect(app.select(selectLanguages)).toHaveLength(2);
  // Before a market is chosen there is none whose configuration could be loaded.
  expect(app.world.requests('GET /configuration/frontend')).toEqual([]);
});

it('can be tried again when a first run gets no languages to choose from', async () => {
  const app = await startApp({
    firstRun: true,
    // Only the first answer lacks the languages, so the second attempt below gets the normal one.
    prepare: (world) => world.answer('GET /configuration/:brand/language', {}, { once: true }),
  });
  expect(app.select((state) => state.error.INITIALIZE_APP?.default?.error)).toBeInstanceOf(
    RequestError,
  );

  await app.request(initializeAppRequest());
  expect(app.select(selectLanguages)).toHaveLength(2);
});

it('loads home though the shop gives her market no three-letter code', async () => {
  const { world } = await startApp({
    stored: { root: { countries: [] } },
    // The stored country list is empty too, so the null code cannot be filled in from an earlier
    // run.
    prepare(world) {
      const countries = [{ code: 'kwt', name: 'Kuwait', three_char_abbreviation: null }];
      world.answer('GET /configuration/:brand/:language/country', { countries });
    },
  });
  // A request for categories shows that loading went on past the countries.
  expect(world.requests('GET /categories')).not.toEqual([]);
});

// Each row closes the app in one way alone: by maintenance, or by a forced version.
it.each([{ maintenance: 'true' }, { androidForceUpdateVersion: '9' }])(
  'loads nothing behind the screen of %j, and all at the first start without it',
  async (gate) => {
    const app = await startApp({
      // Set before the start, so that the very first configuration already holds the gate; void
      // drops the result of Object.assign.
      prepare: (world) => void Object.assign(world.globalConfiguration, gate),
    });
    expect(app.world.requests('GET /categories')).toEqual([]);

    // Clears both gates, whichever the row had set, so one restart serves both rows.
    Object.assign(app.world.globalConfiguration, {
      maintenance: 'false',
      androidForceUpdateVersion: '',
    });
    await restartApp(app);
    // The first start made no such request, so this one belongs to the restart.
    expect(app.world.requests('GET /categories')).toHaveLength(1);
  },
);

it('starts over as a guest in the new market', async () => {
  const app = await startApp(member);

  // The market is changed before the reset, which has to carry it over while it drops the member.
  await app.dispatch(updateCountry('sau'));
  await app.dispatch(resetAppToInitalState());
  // The reset only starts the reload, so both the guest session and the completed set-up are
  // waited for.
  await app.until(
    (state) => selectIsGuestAuthorized(state) && selectIsInitialSetupCompleted(state),
  );

  expect(app.select(selectCurrentCountryThreeCharAbbreviation)).toBe('KSA');
  expect(app.select(selectUserEmail)).toBe('');
  expect(injectSecureUserStorageService()).toMatchObject({
    userEmail: 'GUEST_USER',
    market: 'sau',
  });
});

it('never lets a slow reload overwrite a newer market', async () => {
  const app = await startApp();
  const slowRoute = 'GET /configuration/frontend?market=sau';
  // Keeps back the answer for the first market until release is called.
  const release = app.world.hold(slowRoute);

  await app.dispatch(setCountry('sau'));
  // Proves that the first reload is still under way when the next market is chosen.
  expect(app.select(selectIsInitialSetupCompleted)).toBe(false);
  await app.dispatch(updateCountry('egy'));
  await app.request(updateAppDataRequest());
  release();
  // A further round trip gives the late answer time to arrive before the store is checked.
  await app.request(fetchCountriesRequest('en'));

  // Without this the test could pass merely because the held answer never came.
  expect(app.world.requests(slowRoute)).toMatchObject([{ status: 200 }]);
  expect(app.select(selectCurrentCountryThreeCharAbbreviation)).toBe('EGY');
});

it('never lets late departments overwrite those of a newer market', async () => {
  const app = await startApp();
  // Together with the hold below this shapes the next categories request: it is answered late, and
  // with a single department.
  app.world.answer('GET /categories', [{ id: '1', title: 'Gifts' }], { once: true });
  const release = app.world.hold('GET /categories', { once: true });

  // Cut short so that the set-up for the first market completes while its departments are still
  // held; raised again before the second market loads.
  patience.ms = 20;
  await app.dispatch(setCountry('sau'));
  await app.until(selectIsInitialSetupCompleted);
  patience.ms = 3000;
  await app.dispatch(setCountry('kwt'));
  await app.until(selectIsInitialSetupCompleted);
  release();
  await app.request(fetchCountriesRequest('en'));

  // Each request has a status, so the held one was answered as well.
  expect(app.world.requests('GET /categories').every(({ status }) => status)).toBe(true);
  // A list of one would be the late "Gifts" answer.
  expect(app.select(selectRootShopCategories)).not.toHaveLength(1);
});

describe('a session that cannot be renewed', () => {
  it('ends without an error or a stuck request', async () => {
    const app = await startApp(member);
    const error = new RequestError({ status: 401, path: '/v1/auth/refreshToken' });
    // Keeps the countries request open, so that only the failure dispatched below can end its
    // loading state.
    app.world.hold('GET /configuration/:brand/:language/country', { once: true });

    await app.dispatch(fetchCountriesRequest('en'));
    await app.dispatch(fetchCountriesFailure(error));

    expect(app.select(selectIsRequestLoading(fetchCountriesRequest))).toBe(false);
    // The failure ends the session instead of being stored as an error of the request.
    expect(app.select((state) => state.error.FETCH_COUNTRIES?.default?.error)).toBeUndefined();
    await app.until(selectIsGuestAuthorized);
  });

  it('lets start-up finish as a guest', async () => {
    const app = await startApp(member);
    // The stored session has expired and the refresh tokens are made to expire as well, so it
    // cannot be renewed and start-up has to go through the logout.
    await injectSecureUserStorageService().setData(
      app.world.issueSession({ email: member.customer, expired: true }),
    );
    app.world.expireRefreshTokens();

    await app.request(initializeAppRequest());

    expect(app.select(selectIsGuestAuthorized)).toBe(true);
  });
});

it.each([
  ['kwt', 1],
  ['sau', 0],
] as const)(
  'opens a personalisation session only where its toggle is on (%s)',
  async (market, count) => {
    const { world } = await startApp({ market });

    const choices = world.requests('POST /customer/dy/choose');
    // Other personalisation choices may use the same route, so only bodies that mention appInit
    // are counted.
    expect(choices.filter(({ body }) => JSON.stringify(body).includes('appInit'))).toHaveLength(
      count,
    );
  },
);

it('loads the search settings once for all that need them', async () => {
  const app = await startApp();
  const sortBy = () =>
    app.run(function* () {
      yield* injectSagas().getSearchSortBySaga('srp');
    });

  // Both start before either has an answer, so the second has to share the request of the first:
  // one request, not two.
  await Promise.all([sortBy(), sortBy()]);

  expect(app.world.requests('GET /products/search/settings?search-type=srp')).toHaveLength(1);
});
