/*
 * Tests how sessions begin, change hands and end, against a sandbox back end. Each test brings up
 * its own app with start, which gives it the sandbox, the store, the dispatched actions and a way
 * to run sagas to their end. The results are read from the outside: the requests sent, the
 * actions, the secure store, and who, which names the kind of session. Where timing matters, a
 * request is held back and released by hand.
 */
import { generateKeyPairSync, sign } from 'node:crypto';

import { waitFor } from '@testing-library/react-native';

import { injectSagas, type Sagas } from '@framework/core/registry';
import { logoutSuccess } from '@framework/core/user/actions';
import {
  selectIsGuestAuthorized,
  selectIsUserAuthorized,
  selectUserEmail,
} from '@framework/core/user/selectors';
import { sendAnalyticsEvent } from '@framework/features/analytics/model/actions';
import { fetchShoppingCartInfoRequest } from '@framework/features/bag/model/actions';
import { selectShoppingCartItemsCount } from '@framework/features/bag/model/selectors';
import type { AuthTokenRequest } from '@framework/services/api/auth.types';
import {
  injectNetworkService,
  injectPersonalizationService,
  injectSecureUserStorageService,
} from '@framework/services/inject';
import { bagOf } from '@sandbox/data/cart/carts.ts';
import { putInCart } from '@sandbox/data/cart/lines.ts';
import { EXAMPLE } from '@sandbox/data/catalogue/examples.ts';
import { demoSignIns } from '@sandbox/data/demo.ts';
import { MARKETS } from '@sandbox/data/markets.ts';
import { device, phone } from '@test/kits';
import { startServices } from '@test/services';
import type { Shopper } from '@test/shopper';
import { startStore } from '@test/store';

import {
  deleteAccountFailure,
  deleteAccountSuccess,
  userAuthFailure,
  userAuthSuccess,
} from '../model/actions';

const { email, password } = demoSignIns.member;

const withPassword = (userPassword: string): AuthTokenRequest => ({
  loginType: 'MAGENTO',
  credentials: { userName: email, userPassword },
});

/**
 * Without a customer the app begins with a guest's session; with one she is signed in already. The
 * overrides replace single sagas in the registry.
 */
async function start(shopper?: Shopper, overrides?: Partial<Sagas>) {
  const world = await startServices(shopper);
  const { store, actions, run } = await startStore(overrides);
  const sagas = injectSagas();
  return {
    world,
    store,
    actions,
    run,
    sagas,
    storage: injectSecureUserStorageService(),
    // Runs the saga without a watcher around it, so what it rethrows rejects this promise and a
    // test can expect it.
    login: (request: AuthTokenRequest) => run(() => sagas.userAuthSaga(request)),
    tokenRequests: () => world.requests('* /auth/*').map(({ method, path }) => `${method} ${path}`),
    who() {
      if (selectIsUserAuthorized(store.getState())) return 'customer';
      return selectIsGuestAuthorized(store.getState()) ? 'guest' : 'nobody';
    },
  };
}

type App = Awaited<ReturnType<typeof start>>;

/**
 * Reads the stored text itself, past the storage service; a missing entry counts as an empty
 * session.
 */
const storedSession = (): unknown => JSON.parse(phone.secureStore.get('authUserData') ?? '{}');

describe("start-up's token step", () => {
  const expire = ({ storage, world }: App) =>
    storage.setData(world.issueSession({ email, expired: true }));

  // The columns are the case, what is done to a signed-in customer's stored session, the auth
  // requests expected in that order, and who is left. A failed refresh has two outcomes: offline
  // the customer stays, but when the refresh token has expired too, a guest takes her place.
  it.each<[string, (app: App) => unknown, string[], string]>([
    ['a valid token', () => {}, [], 'customer'],
    ['no token', (app) => app.storage.deleteTokens(), ['POST /auth/token'], 'guest'],
    ['an unreadable token', (app) => app.storage.setData({ accessToken: '?' }), [], 'customer'],
    ['an expired token', expire, ['POST /auth/refreshToken'], 'customer'],
    [
      'an expired token, offline',
      (app) => expire(app).then(() => app.world.drop('* *')),
      ['POST /auth/refreshToken'],
      'customer',
    ],
    [
      'both tokens expired',
      (app) => expire(app).then(() => app.world.expireRefreshTokens()),
      ['POST /auth/refreshToken', 'POST /auth/token'],
      'guest',
    ],
    [
      'a token of another market',
      (app) => app.storage.setData({ market: 'qat' }),
      ['PUT /auth/token'],
      'customer',
    ],
  ])('with %s', async (_case, prepare, requests, who) => {
    const app = await start({ customer: email });
    await prepare(app);
    // The preparation has to come before this, as the saga judges the session it finds in storage.
    await app.run(app.sagas.initializeTokenSaga);

    expect(app.tokenRequests()).toEqual(requests);
    expect(app.who()).toBe(who);
    // The market is checked in all cases, so the token stored for qat has to end up as kwt.
    expect(storedSession()).toMatchObject({
      market: 'kwt',
      language: 'en',
      email: who === 'guest' ? 'GUEST_USER' : email,
    });
    // Start-up doesn't count as signing in, not even where it fetches a guest's token.
    expect(app.actions).not.toContainEqual(userAuthSuccess());
  });
});

describe('signing in', () => {
  it("adds the guest's pieces to the account's bag, and signing out leaves them there", async () => {
    const app = await start({});
    const count = () => selectShoppingCartItemsCount(app.store.getState());
    // These two pieces go straight into the account's bag in the sandbox. The guest's one is added
    // by request, under her own token, so the merged bag holds 2 + 1 = 3.
    putInCart(
      app.world,
      bagOf(app.world, { shopperId: '1', market: MARKETS.kwt }),
      `${EXAMPLE.sized}-M`,
      2,
    );
    await injectNetworkService().addSimpleItemToShoppingCart({ productCode: EXAMPLE.simple });

    await app.login(withPassword(password));
    await waitFor(() => expect(count()).toBe(3));
    await app.run(app.sagas.performLogoutSaga);
    expect(count()).toBe(0);
  });

  // The columns are whether checkout is open, the guest's pieces, and the merge type. An empty bag
  // in checkout gives MERGE, since SUBSTITUTE would put nothing in place of the account's bag.
  it.each([
    [false, 1, 'MERGE'],
    [true, 1, 'SUBSTITUTE'],
    [true, 0, 'MERGE'],
  ])(
    "hands over the guest's bag (in checkout: %s, pieces: %i), and no customer's",
    async (isInCheckout, pieces, mergeCartType) => {
      const app = await start(
        {},
        {
          *getIsCheckoutProcessInitiated() {
            return isInCheckout;
          },
        },
      );
      if (pieces) {
        await injectNetworkService().addSimpleItemToShoppingCart({ productCode: EXAMPLE.simple });
        // openSession counts the pieces in the store, not at the back end, so the bag must have
        // arrived there before the sign-in.
        app.store.dispatch(fetchShoppingCartInfoRequest());
        await waitFor(() =>
          expect(selectShoppingCartItemsCount(app.store.getState())).toBe(pieces),
        );
      }
      // Read now, because the sign-in overwrites it with the customer's token.
      const guestToken = app.storage.accessToken;
      await app.login(withPassword(password));
      // The second sign-in starts from a customer's session, so its request must not carry a
      // guestToken.
      await app.login(withPassword(password));

      const [asGuest, asCustomer] = app.world.requests('POST /auth/token');
      expect(asGuest?.body).toMatchObject({ guestToken, mergeCartType });
      expect(asCustomer?.body).not.toHaveProperty('guestToken');
      expect([app.who(), app.storage.userEmail]).toEqual(['customer', email]);
    },
  );

  it('keeps the guest session after a wrong password', async () => {
    const app = await start();
    const before = storedSession();
    await expect(app.login(withPassword('wrong'))).rejects.toMatchObject({ status: 401 });

    expect(app.actions.filter(userAuthFailure.match)).toHaveLength(1);
    // The refused request throws before openSession stores anything, so the session must be equal
    // to the one before, down to its token.
    expect([app.who(), storedSession()]).toEqual(['guest', before]);
  });

  it("outlasts a guest's token that comes late", async () => {
    const app = await start();
    await app.storage.deleteTokens();
    // Holds only the next token request, the guest's; the customer's goes through.
    const release = app.world.hold('POST /auth/token', { once: true });
    const guest = app.run(app.sagas.initializeTokenSaga);
    // Without this wait the customer's sign-in could be the first request, and be the one held.
    await waitFor(() => expect(app.tokenRequests()).toHaveLength(1));
    await app.login(withPassword(password));
    release();
    await guest;
    // When the guest's answer arrives, storage has a new token whose address isn't GUEST_USER, so
    // openSession drops the answer.
    expect([app.who(), app.storage.userEmail]).toEqual(['customer', email]);
  });

  it("goes on in her market with a token that a guest's request has fetched meanwhile", async () => {
    const app = await start({ customer: email });
    await app.run(app.sagas.performLogoutSaga);
    const release = app.world.hold('POST /auth/token', { once: true });
    const guest = app.run(app.sagas.initializeTokenSaga);
    await waitFor(() => expect(app.tokenRequests()).toHaveLength(1));
    // With no token stored, this request fetches a guest's token of its own while the first is
    // held. openSession then finds a newer token that is also a guest's: it carries on, but leaves
    // the stored one in place.
    await injectNetworkService().getShoppingCart();
    release();
    await guest;
    expect(app.storage).toMatchObject({ market: 'kwt', language: 'en', userEmail: 'GUEST_USER' });
  });

  it('succeeds although a step fails after the tokens are stored', async () => {
    const app = await start();
    jest
      .spyOn(injectPersonalizationService(), 'setEvaluatorByName')
      .mockRejectedValue(new Error('No SDK'));
    await app.login(withPassword(password));

    // The failed step shows up only as a crash report; the sign-in itself still resolves and
    // succeeds.
    expect(app.actions).toContainEqual(userAuthSuccess());
    expect(device.sent.crashReports).toContainEqual({ message: 'No SDK' });
  });

  it("counts only a provider's first sign-in as a sign-up", async () => {
    const app = await start();
    const request: AuthTokenRequest = {
      loginType: 'GOOGLE',
      socialLoginToken: 'google:new@example.com',
    };
    await app.login(request);
    await app.login(request);

    const signUp = sendAnalyticsEvent({
      name: 'sign_up',
      data: { method: 'GOOGLE', emailOptIn: false },
    });
    // Searches the whole text of the actions, so a sign_up in an action of another shape would be
    // found as well.
    expect(app.actions.filter((action) => JSON.stringify(action).includes('sign_up'))).toEqual([
      signUp,
    ]);
  });

  it("takes only a signature by the device's registered key", async () => {
    const app = await start({ customer: email });
    const { publicKey, privateKey } = generateKeyPairSync('rsa', { modulusLength: 1024 });
    const rsaKey = publicKey.export({ type: 'spki', format: 'der' }).toString('base64');
    // The device is called phone here, and the signature below is made over that same text.
    await injectNetworkService().setPublicRSA({ rsaKey, deviceId: 'phone' });
    const login = (biometricToken: string) =>
      app.login({
        loginType: 'BIOMETRIC',
        biometricToken,
        deviceId: 'phone',
        credentials: { userName: email },
      });

    await expect(login('isEmulator')).rejects.toMatchObject({ status: 401 });
    // Nothing is asserted, as a refusal would reject and fail the test.
    await login(sign('sha256', Buffer.from('phone'), privateKey).toString('base64'));
  });
});

describe('ending a session', () => {
  // The last column is what may remain in the secure store: the saved address for a customer,
  // nothing for a guest.
  it.each([
    ['a customer', email, { savedUserEmail: email }],
    ['a guest', undefined, {}],
  ])("keeps of %s's session only what biometric sign-in needs", async (_who, customer, kept) => {
    const app = await start({ customer });
    await app.run(app.sagas.performLogoutSaga);

    // Compares the whole entry, so a token, market or language left behind would fail.
    expect(storedSession()).toEqual(kept);
    expect([app.who(), selectUserEmail(app.store.getState())]).toEqual(['nobody', '']);
  });

  it('forgets the e-mail of a deleted account, but only once the back end has deleted it', async () => {
    const app = await start({ customer: email });
    // Fails only the first deletion, so the second run below gets through.
    app.world.fail('DELETE /customer', { once: true });
    await app.run(app.sagas.deleteAccountSaga);
    expect(app.who()).toBe('customer');

    await app.run(app.sagas.deleteAccountSaga);
    const outcomes = [deleteAccountFailure.type, logoutSuccess.type, deleteAccountSuccess.type];
    // The first run gives the failure; the second gives the logout and then the deletion. A
    // repeated or swapped outcome would fail.
    expect(app.actions.map(({ type }) => type).filter((type) => outcomes.includes(type))).toEqual(
      outcomes,
    );
    // The logout inside the deletion saves the address, so this shows that it was removed
    // afterwards.
    expect(storedSession()).not.toHaveProperty('savedUserEmail');
    expect(app.world.findCustomer(email)).toBeUndefined();
  });
});
