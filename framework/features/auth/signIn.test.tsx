/*
 * Exercises sign-in, registration, biometrics and password reset against a sandbox back end.
 * startApp serves the tests that dispatch requests and read the store, while renderApp serves
 * those that press buttons and follow navigation. `device` sets how the social and biometric
 * prompts answer, and `app.world` can fail, hold, delay or drop routes and lists the requests
 * made. Much of the work after a sign-in goes on in the background, so tests wait with `until` for
 * a state rather than assume it.
 */
import { CommonActions } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { resetAppToInitalState } from '@framework/core/app/actions';
import { patience } from '@framework/core/constants/patience';
import { navigationService } from '@framework/core/navigation/navigationService';
import { injectSagas } from '@framework/core/registry';
import { selectIsRequestLoading } from '@framework/core/requests/selectors';
import {
  appleLoginRequest,
  facebookLoginRequest,
  googleLoginRequest,
  logoutRequest,
  signInWithEmailRequest,
} from '@framework/core/user/actions';
import {
  selectIsGuestAuthorized,
  selectIsUserAuthorized,
  selectUserDetails,
} from '@framework/core/user/selectors';
import { fetchSimplePageRequest } from '@framework/features/content/model/actions';
import {
  injectLinkingService,
  injectSecureUserStorageService,
  injectSocialAuthService,
} from '@framework/services/inject';
import { demoSignIns, ONE_TIME_CODE } from '@sandbox/data/demo.ts';
import { giftCardsOf } from '@sandbox/data/giftCards.ts';
import { deviceKeysOf } from '@sandbox/world/authenticate.ts';
import { renderApp, startApp, type TestApp } from '@test/app';
import { actAs, device, phone } from '@test/kits';

import * as actions from './model/actions';
import {
  getBiometricSensorsRequest,
  selectIsBiometricEnabled,
  selectIsPublicRSASaved,
  toggleBiometricRequest,
} from './model/biometrics';
import { changePasswordSchema } from './model/passwords';
import { prepareRegisterRequestData, validationSchema } from './model/registration';
import type { SignInEntryParams } from './model/routes';

const { email, password } = demoSignIns.member;
/**
 * Reads the Firebase events that the device has recorded, so a test can also prove that nothing
 * was reported.
 */
const eventsNamed = (name: string) =>
  device.sent.firebase.events.filter((event) => event.name === name);

// patience is one shared object that several tests change, so it is put back before the next test
// starts.
afterEach(() => {
  patience.ms = 3000;
});

/**
 * Gives undefined until navigation has a state. That is why tests can pass it to `app.until` to
 * wait for the navigator.
 */
const rootRoutes = () => navigationService.getCurrentStateData()?.routes.map(({ name }) => name);

/**
 * Waits for the guest session that follows a logout; without that, the next sign-in would overlap
 * with it.
 */
async function signOut(app: TestApp) {
  await app.dispatch(logoutRequest());
  await app.until(selectIsGuestAuthorized);
}

const NEW_CUSTOMER = {
  firstName: 'Noor',
  lastName: 'Ali',
  dateOfBirth: '',
  gender: '',
  telephone: '',
  enableEmailUpdates: false,
  countryCallingCode: '965',
};

// Each row changes the valid form below in one field, and undefined means that the form passes. A
// password with a space, the 31st of February and a number of three digits are refused, while the
// eight-digit number is accepted with calling code 965.
it.each([
  [{}, undefined],
  [{ firstName: 'a'.repeat(65) }, 'validation.invalidFirstName'],
  [{ password: 'Secret 12!' }, 'validation.invalidPassword'],
  [{ dateOfBirth: '31/02/1990' }, 'validation.invalidDob'],
  [{ telephone: '50012345' }, undefined],
  [{ telephone: '123' }, 'validation.invalidNumber'],
])('registration with %j fails with %s', async (values, message) => {
  const form = {
    firstName: 'Noor',
    lastName: 'Ali',
    password,
    countryCallingCode: '965',
    ...values,
  };
  // Turns both outcomes into a value, so a single expectation covers valid and invalid rows.
  const outcome = validationSchema.validate(form).then(
    () => undefined,
    (error: Error) => error.message,
  );
  expect(await outcome).toBe(message);
});

it('wants a new password confirmed', async () => {
  // The confirmation differs from the new password by one added character.
  const form = { currentPassword: 'old', password, confirmPassword: `${password}!` };
  await expect(changePasswordSchema.validate(form)).rejects.toThrow(
    'validation.confirmPasswordMatch',
  );
});

describe('Apple', () => {
  // The order carries the proof. The nameless user is refused while nothing is stored; then the
  // named one signs in and her names are kept; then the nameless one succeeds with those names,
  // although a logout lies between. Another Apple id is refused again, because names are looked up
  // by id.
  it('signs in with the names of the first time, and refuses when it never had any', async () => {
    actAs('ios');
    const app = await startApp();
    const named = device.social.user;
    const nameless = { ...named, firstName: '', lastName: '' };

    device.social.user = nameless;
    await expect(app.request(appleLoginRequest())).rejects.toMatchObject({
      error_code: 'APPLE_LOGIN_DATA_MISSED_ERROR',
    });

    for (const user of [named, nameless]) {
      device.social.user = user;
      await app.request(appleLoginRequest());
      expect(app.world.requests('POST /auth/token').at(-1)?.body).toMatchObject({
        user: { firstName: 'Dana', lastName: 'Haddad' },
      });
      await signOut(app);
    }
    device.social.user = { ...nameless, id: '1002' };
    await expect(app.request(appleLoginRequest())).rejects.toMatchObject({
      error_code: 'APPLE_LOGIN_DATA_MISSED_ERROR',
    });
  });

  it('signs her out once she has withdrawn the access in her settings', async () => {
    const app = await startApp();
    // appleTokenRevokeSaga returns at once on any platform but iOS, so without this line the test
    // could not reach the credential check.
    actAs('ios');
    await app.request(appleLoginRequest());
    // Only the state 'active' gets past the first check of the saga.
    const comeBack = () => app.run(() => injectSagas().appleTokenRevokeSaga('active'));
    await comeBack();
    // With the access still granted, the saga returns before it requests a logout.
    expect(app.select(selectIsRequestLoading(logoutRequest()))).toBe(false);

    device.social.isAppleRevoked = true;
    await comeBack();
    await app.until(selectIsGuestAuthorized);
  });
});

it.each([
  ['GOOGLE', googleLoginRequest],
  ['FACEBOOK', facebookLoginRequest],
])('signs in with %s, and stays a guest when she closes its page', async (loginType, request) => {
  const app = await startApp();
  device.social.prompt = 'cancel';
  // A closed page must reject the request and leave the guest session in place.
  await expect(app.request(request())).rejects.toThrow();
  expect(app.select(selectIsGuestAuthorized)).toBe(true);

  device.social.prompt = 'accept';
  await app.request(request());
  // The sign-in only dispatches the request for user details and does not wait for them, so they
  // can arrive after app.request has ended.
  await app.until((state) => selectUserDetails(state)?.email === device.social.user.email);
  expect(JSON.stringify(app.world.requests('POST /auth/token').at(-1)?.body)).toContain(loginType);
});

/**
 * Makes the token request fail after the provider has accepted, so the error comes from the shop
 * and not from the prompt.
 */
const refuseToken = ({ world }: TestApp) => void world.fail('POST /auth/token');

it.each([
  ['Google fails', 'google', () => void (device.social.prompt = 'fail'), 'Something went wrong'],
  ['the shop refuses her Google account', 'google', refuseToken, 'Oops!'],
  ['the shop refuses her Apple account', 'apple', refuseToken, 'Something went wrong'],
] as const)(
  'says so when %s, and nothing when she closes the page',
  async (...[, name, fail, message]) => {
    const app = await renderApp();
    // Offers a single provider, whatever the platform would list, so the button can be found by
    // its name.
    jest.spyOn(injectSocialAuthService(), 'getProviders').mockReturnValue([name]);
    await act(() => navigationService.navigate('startSignIn', { screen: 'signIn' }));
    const signIn = async () =>
      fireEvent.press(await screen.findByRole('button', { name: new RegExp(name, 'i') }));

    device.social.prompt = 'cancel';
    await signIn();
    // The second press shows that the button can still be used after a cancelled prompt.
    await signIn();
    expect(screen.queryByText(message)).toBeNull();
    // Must come before `fail`: the first row sets the prompt to 'fail' there, and a later 'accept'
    // would undo it. The other rows need an accepted prompt to get as far as the token request.
    device.social.prompt = 'accept';
    fail(app);
    await signIn();
    await screen.findByText(message);
  },
);

it('shows no failure in place of a banner that the shop has emptied', async () => {
  const app = await renderApp();
  app.world.answer('GET /content/page/simple', { name: 'Welcome', html: '' });
  await act(() => navigationService.navigate('startSignIn', { screen: 'signIn' }));
  await screen.findByText('Continue with email');
  // Waits first for the answer and then for the request to leave its loading state. Otherwise the
  // missing error text might only mean that the banner had not been handled yet.
  await app.until(() => app.world.requests('GET /content/page/simple?url=sign-banner')[0]?.status);
  const banner = fetchSimplePageRequest({ url: 'sign-banner' });
  await app.until((state) => !selectIsRequestLoading(banner)(state));
  expect(screen.queryByText('Oops!')).toBeNull();
});

it('leaves a link’s page open when she is signed in, and closes the sign-in once she is back', async () => {
  const app = await renderApp();
  jest.spyOn(injectSocialAuthService(), 'getProviders').mockReturnValue(['google']);
  await act(() => navigationService.navigate('startSignIn', { screen: 'signIn' }));
  // Holding the token answer leaves time to open another page while the sign-in is still running.
  const release = app.world.hold('POST /auth/token');
  await fireEvent.press(await screen.findByRole('button', { name: /google/i }));
  await act(() => navigationService.navigate('faqs'));
  release();
  await app.until((state) => !selectIsRequestLoading(googleLoginRequest)(state));
  // Lets pending effects and updates run, so that a wrongly closed page would show in the next
  // expectation.
  await act(async () => {});
  const getOpenPage = () => navigationService.getCurrentRouteData().currentRouteKey;
  expect(getOpenPage()).toBe('faqs');

  // Going back reveals the sign-in, which notices that she is signed in and closes, leaving the
  // account page.
  await act(() => navigationService.dispatch(CommonActions.goBack()));
  await waitFor(() => expect(getOpenPage()).toBe('myAccountHome'));
});

it('lets the next shopper choose her own Google account after a change of market', async () => {
  const app = await startApp();
  await app.request(googleLoginRequest());
  await app.dispatch(resetAppToInitalState());
  await app.until(selectIsGuestAuthorized);

  device.social.user = { ...device.social.user, email: 'noor@example.com' };
  await app.request(googleLoginRequest());
  // The sandbox token contains the address of the chosen account, so this shows that the second
  // sign-in did not reuse the first account.
  expect(app.world.requests('POST /auth/token').at(-1)?.body).toMatchObject({
    socialLoginToken: 'google:noor@example.com',
  });
});

describe('biometrics', () => {
  // Begins with a signed-in customer, reads the sensors and then switches biometrics on, so the
  // tests start with a device key in place.
  async function startWithKey() {
    const app = await startApp({ customer: email });
    await app.request(getBiometricSensorsRequest());
    await app.request(toggleBiometricRequest());
    return app;
  }

  it('signs the customer in again with the device key; a dismissed prompt is not reported', async () => {
    const app = await startWithKey();
    await signOut(app);

    // A dismissed prompt still rejects the request, but it must leave no login failure among the
    // recorded events.
    device.biometrics.prompt = 'cancel';
    await expect(app.request(actions.biometricLoginRequest())).rejects.toMatchObject({
      error_code: 'ERROR_BIOMETRIC_CANCEL_ANDROID',
    });
    expect(eventsNamed('e_error_login_fail')).toEqual([]);

    device.biometrics.prompt = 'accept';
    await app.request(actions.biometricLoginRequest());
    expect(app.select(selectIsUserAuthorized)).toBe(true);
  });

  it('works again after a refused key, once she has signed in with her password', async () => {
    const app = await startWithKey();
    await signOut(app);
    // Removes the keys on the back end only. The device still holds its own, so the prompt
    // succeeds and the refusal comes as a 401.
    deviceKeysOf(app.world).clear();
    await expect(app.request(actions.biometricLoginRequest())).rejects.toMatchObject({
      status: 401,
    });

    await app.request(signInWithEmailRequest({ login: email, password }));
    // The key exchange is spawned by the sign-in and may finish later, so signing out before the
    // key is saved could spoil the next biometric login.
    await app.until(selectIsPublicRSASaved);
    await signOut(app);
    await app.request(actions.biometricLoginRequest());
    expect(app.select(selectIsUserAuthorized)).toBe(true);
  });

  it('stays on for the same customer, whatever case the gateway gives her address in', async () => {
    const app = await startWithKey();
    // Stores the address in capitals before the logout. The sign-in then uses the usual spelling,
    // and a case-sensitive comparison would take her for a different customer and switch
    // biometrics off.
    await injectSecureUserStorageService().setData({ email: email.toUpperCase() });
    await signOut(app);

    await app.request(signInWithEmailRequest({ login: email, password }));
    expect(app.select(selectIsBiometricEnabled)).toBe(true);
  });

  it('does not count a replaced key as known while the back end lacks it', async () => {
    const app = await startWithKey();
    await signOut(app);
    app.world.fail('POST /auth/key');

    await app.request(signInWithEmailRequest({ login: demoSignIns.newcomer.email, password }));
    // The sign-in does not wait for the key exchange, so the test waits until the second key
    // request has been made before it looks at the saved flag.
    await app.until(() => app.world.requests('POST /auth/key').length === 2);
    expect(app.select(selectIsPublicRSASaved)).toBe(false);
  });
});

it('leaves nothing of a signed-in customer after a password reset', async () => {
  const app = await startApp({ customer: email });
  await app.request(actions.forgotPasswordRequest({ email }));
  // Cuts the link at its slashes and skips the first five pieces; the next three are the user id,
  // the timestamp and the reset token, in that order.
  const [user_id = '', timestamp = '', reset_token = ''] =
    app.world.lastSentTo(email)?.link?.split('/').slice(5) ?? [];

  await app.request(
    actions.resetPasswordRequest({ user_id, timestamp, reset_token, new_password: 'Another#2027' }),
  );
  // The reset ends the customer's session, so both the guest state and the emptied details are
  // checked.
  expect(app.select(selectIsGuestAuthorized)).toBe(true);
  expect(app.select(selectUserDetails).firstName).toBe('');
});

it('signs her in without waiting for a slow home page', async () => {
  const app = await startApp();
  // With a minute of patience no step is given up in time. If the sign-in waited for the held
  // categories, the request below would hang instead of finishing.
  patience.ms = 60_000;
  const answer = app.world.hold('GET /categories');
  await app.request(signInWithEmailRequest({ login: email, password }));
  // Shows that loading the home page had begun, so the sign-in did not finish early merely because
  // that step was skipped.
  expect(app.world.requests('GET /categories')).not.toEqual([]);
  answer();
});

it.each([
  ['leads on as before', { successSigningRouteName: 'secureCheckoutDeliveryMethod' }],
  ['opens the sign-in in place of the form', undefined],
] as const)('%s once a password has been reset, and lets a link past that', async (_, entry) => {
  const app = await renderApp();
  await app.until(rootRoutes);
  // The first row opens the sign-in beforehand with a destination for later; the second comes to
  // the reset link without any sign-in open.
  if (entry)
    await act(() => navigationService.navigate('startSignIn', { ...entry, screen: 'signIn' }));
  await app.request(actions.forgotPasswordRequest({ email }));
  const { link } = app.world.lastSentTo(email) ?? {};
  await act(() => injectLinkingService().handleUrl({ url: link }));
  for (const label of ['New Password', 'Confirm New Password']) {
    const field = await screen.findByLabelText(label);
    await fireEvent.changeText(field, 'Another#2027');
    // The blur follows the change so that the form treats the field as left, as it would be after
    // real typing.
    await fireEvent(field, 'blur');
  }
  await fireEvent.press(screen.getByRole('button', { name: 'Submit' }));
  await app.until(() => navigationService.getCurrentRouteData().currentRouteKey === 'signIn');
  // The finished form must be gone from the stack, or going back would lead to a reset link that
  // has been used.
  expect(rootRoutes()).not.toContain('resetPassword');
  // Spreading an undefined entry gives an empty object, so the second row only asks that
  // parameters exist. The first row checks that the destination has survived the reset.
  expect(navigationService.getCurrentStateData()?.routes.at(-1)?.params).toMatchObject({
    ...entry,
  });

  // A later link must still open without an alert, even though the reset has just changed the
  // navigation.
  await act(() => injectLinkingService().handleUrl({ url: 'halvenor://cart' }));
  expect(phone.alerts).toEqual([]);
});

it.each(['POST /customer/:brand/:market/:language', 'POST /auth/token'] as const)(
  'registers her although the answer to %s was lost at the first try',
  async (route) => {
    const app = await startApp();
    const values = { ...NEW_CUSTOMER, password };
    const register = actions.registerRequest(
      prepareRegisterRequestData('noor@new.example', values, '965'),
    );
    // The answer is lost once, for one of the two requests a registration makes. The first try may
    // therefore have taken effect on the back end while the app sees an error.
    app.world.loseAnswer(route, { once: true });
    // The repeat sends the very same action, so it must cope with a customer who may already
    // exist.
    await app.request(register).catch(() => app.request(register));
    expect(app.select(selectIsUserAuthorized)).toBe(true);
  },
);

// The hook is rendered for the local number 50099999, while the requests carry it with its calling
// code 965 as 96550099999. Only a verification of that number, started from 'register', may count.
it('counts a number as verified by its own code only, and only while it is unchanged', async () => {
  const app = await startApp();
  const { result } = await app
    .onRoute('register')
    .renderHook('useMemberPhoneVerification', '50099999');
  async function verifyFrom(
    fromRouteName: string,
    code = ONE_TIME_CODE,
    phoneNumber = '96550099999',
  ) {
    await app.request(actions.phoneVerificationRequest({ phoneNumber }));
    await app.request(actions.verifyPhoneWithCodeRequest({ phoneNumber, code, fromRouteName }));
  }

  // A code that looks like a path must be refused as a wrong code and must not reach another route
  // of the back end.
  await expect(verifyFrom('register', '../../../../customer?')).rejects.toMatchObject({
    status: 412,
  });
  // The same number with a good code does not count here, because it was verified from another
  // route.
  await verifyFrom('myDetails');
  expect(result.current.shouldVerifyPhone).toBe(true);
  // The right route with a different number does not count either.
  await verifyFrom('register', ONE_TIME_CODE, '96550088888');
  expect(result.current.shouldVerifyPhone).toBe(true);
  await verifyFrom('register');
  expect(result.current).toMatchObject({ shouldVerifyPhone: false, phoneVerified: true });
});

// The card search takes 500 ms. With 3000 ms of patience it ends in time and the invitation
// appears; with 20 ms the search is given up and the sign-in goes on without it.
it.each([
  ['past an invitation to Ilvo', 'farah@example.com', 3000],
  ['and invites nobody whose card takes long to be found', 'huda@example.com', 20],
])('leads a new customer back to where she was, %s', async (_, address, patienceMs) => {
  const app = await renderApp();
  app.world.delay('GET /customer/search/email/*', 500);
  patience.ms = patienceMs;
  await app.until(rootRoutes);
  // Opens a page beneath the registration, so that there is a definite place to come back to.
  await act(() => navigationService.navigate('memberShipInfo'));
  const entry = { backToThisScreenOnSuccess: true, screen: 'register' };
  const params = { email: address };
  await act(() =>
    navigationService.dispatch(CommonActions.navigate('startSignIn', { ...entry, params })),
  );
  await fireEvent.changeText(await screen.findByLabelText('First Name'), 'Farah');
  await fireEvent.changeText(screen.getByLabelText('Last Name'), 'Aziz');
  await fireEvent.changeText(screen.getByLabelText('Password'), password);
  // Validation runs asynchronously, and a press on a button that is still disabled would do
  // nothing.
  await waitFor(() => expect(screen.getByTestId('register')).toBeEnabled());
  await fireEvent.press(screen.getByTestId('register'));

  // The invitation appears only in the row whose patience exceeds the delay, so only that row has
  // something to skip.
  if (patienceMs > 500) await fireEvent.press(await screen.findByText('Skip for Now'));
  await waitFor(() => expect(rootRoutes()).toEqual(['bottomTab', 'memberShipInfo']));
});

describe('the password screen', () => {
  // Puts changePassword under the sign-in, so the final routes tell whether that screen was
  // returned to, replaced or kept.
  async function open(entry: SignInEntryParams = {}) {
    const app = await renderApp();
    await app.until(rootRoutes);
    await act(() => navigationService.navigate('changePassword'));
    await act(() =>
      navigationService.navigate('startSignIn', {
        ...entry,
        screen: 'signInWithEmail',
        params: { email },
      }),
    );
    return app;
  }

  // Submits from the keyboard rather than with the button.
  async function submit(text: string) {
    await fireEvent.changeText(await screen.findByLabelText('Password'), text);
    await fireEvent(screen.getByLabelText('Password'), 'submitEditing');
  }

  it('blames the password only when the back end refused it', async () => {
    const app = await open();
    await submit('wrong');
    await screen.findByText(/^Wrong password/);

    // A dropped connection says nothing about the password, so the correct one must bring the
    // general message and not the blame.
    app.world.drop('POST /auth/token');
    await submit(password);
    await screen.findByText('Something went wrong');
  });

  const next = {
    successSigningRouteName: 'completeRegistration',
    successSignInParams: { email },
  } as const;
  // All rows name a destination. Returning to the screen beneath wins over it; by default the
  // destination takes that screen's place; with shouldReplaceThisScreenOnSuccess set to false it
  // is added on top.
  it.each<[SignInEntryParams, string[]]>([
    [{ ...next, backToThisScreenOnSuccess: true }, ['bottomTab', 'changePassword']],
    [next, ['bottomTab', 'completeRegistration']],
    [
      { ...next, shouldReplaceThisScreenOnSuccess: false },
      ['bottomTab', 'changePassword', 'completeRegistration'],
    ],
  ])('opened with %j ends on %j', async (entry, routes) => {
    const app = await open(entry);
    await submit(password);
    // The store can know the customer before navigation has moved, so the test waits until the
    // sign-in has left the root routes.
    await app.until(() => !rootRoutes()?.includes('startSignIn'));
    expect(rootRoutes()).toEqual(routes);
  });

  it('opens her linked eGift card though that comes later than the sign-in', async () => {
    const app = await open({ successSigningRouteName: 'eGift' });
    giftCardsOf(app.world).small.linkedTo = 1;
    const answer = app.world.hold('GET /customer/egift');
    // With 20 ms of patience the held gift card request is given up, and the sign-in itself can
    // end before the card is known.
    patience.ms = 20;
    await submit(password);
    await app.until(selectIsUserAuthorized);
    await app.until((state) => !selectIsRequestLoading(signInWithEmailRequest)(state));
    // The request is over, yet the button stays busy because the destination still depends on the
    // card.
    expect(screen.getByTestId('signInWithEmailButton')).toBeBusy();
    // Raised before the answer is released, so that later waiting is not cut off after 20 ms.
    patience.ms = 3000;
    answer();
    await waitFor(() => expect(rootRoutes()).toEqual(['bottomTab']));
  });
});
