/*
 * Plays several people on one phone, one after another, and checks what passes between them. Most
 * tests let one shopper leave data behind, change who is using the app, and then search the store,
 * the cart, the phone or the analytics for the first one. The last group turns this round and
 * checks what a guest must keep: her bag, her favourites and the e-mail saved for biometric
 * sign-in. State loads in the background, so the helpers wait for running requests to end before
 * anything is compared.
 */
import { waitFor } from '@testing-library/react-native';

import { patience } from '@framework/core/constants/patience';
import { logoutRequest, signInWithEmailRequest } from '@framework/core/user/actions';
import { selectIsGuestAuthorized, selectIsUserAuthorized } from '@framework/core/user/selectors';
import {
  forgotPasswordRequest,
  resetPasswordRequest,
} from '@framework/features/auth/model/actions';
import {
  getBiometricSensorsRequest,
  selectIsBiometricEnabled,
  toggleBiometricRequest,
} from '@framework/features/auth/model/biometrics';
import { fetchShoppingCartRequest } from '@framework/features/bag/model/actions';
import { selectShoppingCartId } from '@framework/features/bag/model/selectors';
import { addProductToFavorites } from '@framework/features/favourites/model/actions';
import { selectFavoritesItems } from '@framework/features/favourites/model/selectors';
import { fetchOstrelleInfoRequest } from '@framework/features/ilvo/model/actions';
import { selectOstrelleInfo } from '@framework/features/ilvo/model/selectors';
import { injectSecureUserStorageService } from '@framework/services/inject';
import { currentBag } from '@sandbox/data/cart/carts.ts';
import { putInCart } from '@sandbox/data/cart/lines.ts';
import { EXAMPLE } from '@sandbox/data/catalogue/examples.ts';
import { demoSignIns } from '@sandbox/data/demo.ts';

import { restartApp, startApp, type TestApp } from '../app';
import { newCard, openCheckout, PYJAMAS } from '../checkout';
import { device, phone } from '../kits';
import { runningRequests, startUpError } from './road';

const { member, frequent, newcomer } = demoSignIns;

// The patience object is shared by the whole module, so a test that shortens it would hurry the
// tests after it.
afterEach(() => {
  patience.ms = 3000;
});

/**
 * Signs in the member unless another account is given.
 */
const signIn = (app: TestApp, { email, password } = member) =>
  app.request(signInWithEmailRequest({ login: email, password }));

async function settle(app: Pick<TestApp, 'until'>) {
  await app.until((state) => runningRequests(state).length === 0);
}

/**
 * Signing out is complete only when the guest is authorized and the requests set off by the change
 * have ended. A check made earlier could read a state that is still changing.
 */
async function signOut(app: TestApp) {
  await app.dispatch(logoutRequest());
  await app.until(selectIsGuestAuthorized);
  await settle(app);
}

describe('the next shopper', () => {
  // Leaves behind a guest who has given an address and contact details and has paid, so there is
  // something that could leak into the next cart.
  async function orderAsGuest() {
    const app = await openCheckout();
    await app.deliver();
    await app.giveContact();
    await app.choose(newCard());
    await app.pay();
    await settle(app);
    return app;
  }

  test("a guest's cart has nothing of the guest who ordered before", async () => {
    const app = await orderAsGuest();
    // The item goes into the cart on the server's side, so the app has to fetch the cart before it
    // can check out again.
    putInCart(app.world, currentBag(app.world), PYJAMAS);
    await app.request(fetchShoppingCartRequest());
    await app.load('hessa@example.com');

    const { delivery } = currentBag(app.world);
    // Finding the new e-mail first shows that the delivery was filled in at all, without which the
    // absence of the old details would prove nothing.
    expect(JSON.stringify(delivery)).toContain('hessa@example.com');
    expect(JSON.stringify(delivery)).not.toMatch(/Mona|Ali|55501234|Gulf Road/);
  });

  test("a customer's cart has nothing of the guest before her", async () => {
    const app = await orderAsGuest();
    await signIn(app, frequent);
    await settle(app);
    await app.request(fetchShoppingCartRequest());
    // The first fetch after signing in comes before currentBag is read, and the second brings the
    // added item into the app.
    putInCart(app.world, currentBag(app.world), PYJAMAS);
    await app.request(fetchShoppingCartRequest());
    await app.load();

    expect(JSON.stringify(currentBag(app.world).delivery)).not.toMatch(/Mona|Ali|55501234/);
  });

  test.each([
    ['', false],
    [', though the shop knows an address of neither', true],
  ])('a customer who signs in over another gets nothing of hers%s', async (_, isNameless) => {
    const app = await startApp();
    // Lays one answer for each of the two sign-ins, in the order in which they happen. They are
    // laid after startApp, so the guest's own start does not use them up.
    if (isNameless)
      for (const { email } of [member, newcomer]) {
        const session = { ...app.world.issueSession({ email }), email: null };
        app.world.answer('POST /auth/token', session, { once: true });
      }
    await signIn(app);
    // The member's favourites must be in the store before the second sign-in, or there would be
    // nothing to hand over by mistake.
    await app.until((state) => selectFavoritesItems(state).length > 0);
    await signIn(app, newcomer);
    await settle(app);
    // A request here would mean that the favourites of one customer were being added to the
    // account of the other.
    expect(app.world.requests('POST /customer/wishlist/item')).toEqual([]);
    expect(JSON.stringify(app.store.getState())).not.toMatch(/layla/i);
  });

  test('a customer who signs out before her sign-in is complete leaves nothing behind', async () => {
    patience.ms = 20;
    const app = await startApp();
    // With the loyalty answer held back, she is authorized while part of her sign-in is still
    // open. It is released only after she has signed out, so it arrives when the phone belongs to
    // a guest again.
    const release = app.world.hold('GET /customer/loyalty*');
    await app.dispatch(signInWithEmailRequest({ login: member.email, password: member.password }));
    await app.until(selectIsUserAuthorized);
    await signOut(app);
    release();
    await settle(app);
    expect(app.select(selectOstrelleInfo)).toBeNull();
    expect(JSON.stringify(device.sent.exponea.customer)).not.toMatch(/layla/i);
  });

  // In the first case the session record is gone. In the second the secure store refuses reads and
  // writes until phone.failing is cleared, so the record may turn up again at a later start.
  test.each<[string, () => unknown]>([
    ['lost', () => phone.secureStore.clear()],
    ['locked', () => phone.failing.add('secureStore.read').add('secureStore.write')],
  ])('a customer whose session the phone has %s leaves nothing behind', async (_, lose) => {
    let app = await startApp();
    await signIn(app);
    await app.until((state) => selectFavoritesItems(state).length > 0);
    await settle(app);
    // The restart reads what the phone has stored, so her favourites and details must be written
    // before the session is taken away.
    await app.persistor.flush();
    lose();
    app = await restartApp(app);
    expect(app.select(startUpError)).toBeNull();
    phone.failing.clear();
    // The second restart happens with a working phone. A session that has become readable again
    // must not bring her back, so the user is still the guest.
    app = await restartApp(app);
    expect(injectSecureUserStorageService().userEmail).toBe('GUEST_USER');
    await signIn(app, newcomer);
    await settle(app);
    expect(app.world.requests('POST /customer/wishlist/item')).toEqual([]);
    expect(JSON.stringify(app.store.getState())).not.toMatch(/layla/i);
  });

  test('a fingerprint opens only the account of who switched it on', async () => {
    const app = await startApp({ customer: member.email });
    await app.request(getBiometricSensorsRequest());
    await app.request(toggleBiometricRequest());
    await signOut(app);
    await signIn(app);
    // True for the same member after a sign-out shows that the setting outlives her session. The
    // false for the other customer below therefore comes from the change of account, not from
    // signing out.
    expect(app.select(selectIsBiometricEnabled)).toBe(true);

    await signOut(app);
    await signIn(app, frequent);
    expect(app.select(selectIsBiometricEnabled)).toBe(false);
  });

  test.each([true, false])(
    'a member who was looked up by her mobile is not in use before her code (toggle %s)',
    async (isFeatureIlvoLinkOtpEnabled) => {
      const app = await startApp({
        prepare: (world) => world.setToggles({ isFeatureIlvoLinkOtpEnabled }),
      });
      await app.request(
        fetchOstrelleInfoRequest({
          searchType: 'email',
          searchText: member.email,
          checkIlvoLinkOTPFeatureToggle: true,
        }),
      );
      // Finding a member is not enough to put her record in use, whichever way the toggle stands.
      expect(app.select(selectOstrelleInfo)).toBeNull();
    },
  );

  test('what lies on the phone in the clear does not tell who uses it', async () => {
    let app = await startApp();
    await signIn(app);
    await app.until(selectOstrelleInfo);
    await settle(app);
    await app.persistor.flush();
    const { attributes, lastName } = app.world.findCustomer(member.email) ?? {};
    const traces = new RegExp(`layla|${lastName}|${attributes?.phone_number?.slice(-8)}`, 'i');
    // Filtering whole entries makes a failure print both the key and the text that gives her away.
    const isTelling = ([, text]: [string, string]) => traces.test(text);
    expect([...phone.storage].filter(isTelling)).toEqual([]);

    // The record must come back after a restart, so the check above cannot be met by simply not
    // storing it.
    const record = app.select(selectOstrelleInfo);
    app = await restartApp(app);
    expect(app.select(selectOstrelleInfo)).toEqual(record);
  });

  test('the analytics forget who signed out', async () => {
    const app = await startApp();
    await signIn(app);
    expect(device.sent.firebase.userId).toBeTruthy();

    await signOut(app);
    // The sign-out can be settled before the analytics have been told, hence the repeated check.
    await waitFor(() =>
      expect(device.sent.firebase).toMatchObject({
        userId: null,
        userProperties: { user_hashed_email: null },
      }),
    );
  });
});

describe('a guest', () => {
  test('keeps her bag when she resets a password', async () => {
    const app = await openCheckout();
    const { email } = member;
    const bag = currentBag(app.world);
    await app.request(forgotPasswordRequest({ email }));
    // An absolute link split at its slashes begins with the scheme, an empty piece and the host.
    // Slice(5) drops these and two more segments, and the next three pieces are the values. A
    // missing piece becomes an empty string.
    const [user_id = '', timestamp = '', reset_token = ''] =
      app.world.lastSentTo(email)?.link?.split('/').slice(5) ?? [];
    await app.request(
      resetPasswordRequest({ user_id, timestamp, reset_token, new_password: 'Another#2027' }),
    );

    await app.request(fetchShoppingCartRequest());
    expect(app.select(selectShoppingCartId)).toBe(bag.id);
  });

  // The two cases differ in what first meets the expired tokens: a request in a running app, or a
  // new start.
  test.each<[string, (app: TestApp) => Promise<TestApp>]>([
    [
      'while she shops',
      async (app) => {
        await app.request(fetchShoppingCartRequest());
        return app;
      },
    ],
    ['between two visits', restartApp],
  ])('only gets a new token when her session expires %s', async (_, goOn) => {
    let app = await startApp({ customer: member.email });
    await signOut(app);
    await app.dispatch(addProductToFavorites({ productCode: EXAMPLE.sized }));
    // The token is read before it expires, to be compared with the one in use at the end.
    const { accessToken } = injectSecureUserStorageService();
    app.world.expireAccessTokens();
    // With the refresh token expired as well, renewing the old session is no way out and the guest
    // needs a new one.
    app.world.expireRefreshTokens();

    // A restart gives back a new app, so the variable has to follow it or the checks would read
    // the old store.
    app = await goOn(app);
    await settle(app);
    expect(app.select(selectIsGuestAuthorized)).toBe(true);
    expect(app.select(selectFavoritesItems)).toMatchObject([{ productCode: EXAMPLE.sized }]);
    const storage = injectSecureUserStorageService();
    expect(storage).toMatchObject({ savedUserEmail: member.email, userEmail: 'GUEST_USER' });
    expect(storage.accessToken).not.toBe(accessToken);
  });
});
