/*
 * Runs the account features against a simulated back end: the rules of the details form, the
 * saving of details and consents, and the account home with its menu, loyalty data and messages.
 * Most tests start an app for the demo member, tell its world to fail, hold or answer a route, and
 * then check selectors, a rendered hook or the requests that the world has recorded. Order matters
 * throughout: a route is held or failed before the request that should meet it, and a held answer
 * is let go after the step that had to happen meanwhile.
 */
import { act, screen, waitFor } from '@testing-library/react-native';

import { patience } from '@framework/core/constants/patience';
import { navigationService } from '@framework/core/navigation/navigationService';
import { injectSagas } from '@framework/core/registry';
import { selectIsRequestLoading } from '@framework/core/requests/selectors';
import {
  fetchUserDetailsRequest,
  logoutRequest,
  resetUserDetails,
  updateUserConsentsRequest,
  updateUserDetailsRequest,
} from '@framework/core/user/actions';
import {
  selectIsEmailConsentGiven,
  selectIsMobileConsentGiven,
  selectUserDetails,
} from '@framework/core/user/selectors';
import {
  phoneVerificationRequest,
  verifyPhoneWithCodeRequest,
} from '@framework/features/auth/model/actions';
import { selectSortedBenefitsList } from '@framework/features/plendor/model/selectors';
import { Paths } from '@framework/services/api/Paths';
import { demoSignIns, ONE_TIME_CODE } from '@sandbox/data/demo.ts';
import { renderApp, startApp } from '@test/app';
import { device } from '@test/kits';

import { fetchMyAccountDataPageRequest } from './model/actions';
import { deliveryAddressFlowValidationSchema, validationSchema } from './model/myDetailsForm';

/**
 * Reads her details before the test begins, so that the store holds a profile to change.
 * lastUpdate looks at the recorded requests anew at every call and gives undefined while no update
 * has been sent.
 */
async function startAsMember() {
  const app = await startApp({ customer: demoSignIns.member.email });
  await app.request(fetchUserDetailsRequest());
  return { ...app, lastUpdate: () => app.world.requests('PUT /customer').at(-1)?.body };
}

// The two messages stand in the order of the two schemas below. Without a number the details pass
// but an address fails, and 31/02/2000 has the right shape yet names no real day.
it.each([
  [{}, undefined, 'validation.invalidNumber'],
  [{ telephone: '50012345' }, undefined, undefined],
  [
    { telephone: '50012345', dateOfBirth: '31/02/2000' },
    'validation.invalidDob',
    'validation.invalidDob',
  ],
  [
    { telephone: '50012345', dateOfBirth: '01/01/2020' },
    'validation.notAdult',
    'validation.notAdult',
  ],
])('details with %j fail with %s, and for an address with %s', async (values, ...messages) => {
  const form = { firstName: 'Noor', lastName: 'Ali', countryCallingCode: '965', ...values };
  // A pass becomes undefined and a failure its message, so Promise.all does not reject and the
  // outcomes keep the order of the schemas.
  const outcomes = [validationSchema, deliveryAddressFlowValidationSchema].map((createSchema) =>
    createSchema('')
      .validate(form)
      .then(
        () => undefined,
        (error: Error) => error.message,
      ),
  );
  expect(await Promise.all(outcomes)).toEqual(messages);
});

it('stores a consent once it is accepted, and "none" as a blank that leaves no trace', async () => {
  const app = await startAsMember();
  const preference = (value: string) => ({
    attributes: [{ code: 'communication_preference', value }],
  });

  // The refused update must leave the stored consent as it was, so the selector still says true
  // although false was asked for.
  app.world.fail('PUT /customer', { once: true });
  await expect(app.request(updateUserConsentsRequest({ email: false }))).rejects.toBeDefined();
  expect(app.select(selectIsEmailConsentGiven)).toBe(true);

  // With both consents off the preference goes out as a single space, and the newsletter
  // subscription is switched off beside it.
  await app.request(updateUserConsentsRequest({ email: false, mobile: false }));
  expect(app.lastUpdate()).toMatchObject({
    ...preference(' '),
    extension_attributes: { is_subscribed: false },
  });

  // A change of the mobile consent alone must not touch the newsletter, so the body has no
  // extension_attributes at all.
  await app.request(updateUserConsentsRequest({ mobile: true }));
  expect(app.lastUpdate()).toMatchObject(preference('mobile'));
  expect(app.lastUpdate()).not.toHaveProperty('extension_attributes');
  expect(app.select(selectIsMobileConsentGiven)).toBe(true);
  // The failed attempt at the top leaves no event. Otherwise the newsletter would be rejected
  // twice in this list.
  expect(
    device.sent.exponea.events
      .filter(({ name, params }) => name === 'consent' && params.category !== 'mobile_push')
      .map(({ params }) => [params.action, params.category]),
  ).toEqual([
    ['reject', 'newsletter'],
    ['reject', 'sms'],
    ['accept', 'sms'],
  ]);
});

it('keeps her profile when an empty page comes in its place', async () => {
  const app = await startAsMember();
  const profile = app.select(selectUserDetails);
  // The answer arrives, but with an empty body. The request has to reject it, as storing it would
  // wipe the profile compared below.
  app.world.answer('GET /customer', '');
  await expect(app.request(fetchUserDetailsRequest())).rejects.toBeDefined();
  expect(app.select(selectUserDetails)).toEqual(profile);
});

it('gives the push service a new number only when it is saved', async () => {
  const app = await startAsMember();
  const telephone = '+96550099999';
  // The same action is sent twice, first to a failing route and then to a working one, so the
  // outcome of the save is all that differs between the two attempts.
  const change = updateUserDetailsRequest({
    ...app.select(selectUserDetails),
    telephone,
    isPhoneNumberUpdate: true,
  });
  const pushNumber = () => device.sent.exponea.customer?.ids.phone;

  app.world.fail('PUT /customer', { once: true });
  await expect(app.request(change)).rejects.toBeDefined();
  expect(pushNumber()).not.toBe(telephone);

  await app.request(change);
  // Waiting here allows for a push service that hears of the number after the request itself has
  // settled.
  await app.until(() => pushNumber() === telephone);
});

it('saves nothing as empty that it has not read, nor a number over the one that she has', async () => {
  const app = await startAsMember();
  // After the reset the saga cannot tell from the store that she has a number. No update may
  // follow, as her saved number would be overwritten by the one passed in.
  await app.dispatch(resetUserDetails());
  await app.run(() => injectSagas().updateUserPhoneNumberSaga('+96550099999'));
  expect(app.lastUpdate()).toBeUndefined();

  // The store is emptied again, so a consent update built from it alone would send blank details.
  // The first name in the body shows that her profile was read on the way.
  await app.dispatch(resetUserDetails());
  await app.request(updateUserConsentsRequest({ email: false }));
  expect(app.lastUpdate()).toMatchObject({ first_name: 'Layla' });
});

it('wants a new number proved, but lets a member take hers away', async () => {
  const app = await startAsMember();
  const { result } = await app.onRoute('myDetails').renderHook('useUserDetails');
  await app.until(() => !result.current.fetchLoading);
  // Awaiting the field inside act lets the form and the hook settle, so that the checks after each
  // call see the flags for the new number.
  const type = (number: string) =>
    act(async () => {
      await result.current.form.setFieldValue('telephone', number);
    });

  await type('50099999');
  expect(result.current.shouldVerifyPhone).toBe(true);
  // The form holds the national number alone, while the proof carries the calling code too: 965
  // and 50099999 make 96550099999.
  const proof = { phoneNumber: '96550099999', fromRouteName: 'myDetails' };
  await app.request(phoneVerificationRequest(proof));
  await app.request(verifyPhoneWithCodeRequest({ ...proof, code: ONE_TIME_CODE }));
  expect(result.current).toMatchObject({ shouldVerifyPhone: false, phoneVerified: true });
  // A proof counts for one number. Typing another brings the demand back and clears phoneVerified.
  await type('50088888');
  expect(result.current).toMatchObject({ shouldVerifyPhone: true, phoneVerified: false });
  await type('');
  expect(result.current.shouldVerifyPhone).toBe(false);
});

it('shows the details at hand while they are read, and when they cannot be', async () => {
  const app = await startAsMember();
  const answer = app.world.hold('GET /customer');
  // With 20 ms of patience the hook stops waiting while the answer is still held, which is how
  // fetchLoading can turn false here. The object is shared, so the longer time is set again before
  // the answer is let go.
  patience.ms = 20;
  const { result } = await app.onRoute('myDetails').renderHook('useUserDetails');
  await app.until(() => !result.current.fetchLoading);
  patience.ms = 3000;
  answer();
  await app.until((state) => !selectIsRequestLoading(fetchUserDetailsRequest)(state));

  app.world.fail('GET /customer', { once: true });
  await expect(app.request(fetchUserDetailsRequest())).rejects.toBeDefined();
  // The failed read is not reported by the hook, as there are details to show.
  expect(result.current.fetchError).toBeNull();

  app.world.hold('GET /customer');
  // Dispatched without waiting for the outcome, since the held route would keep the request from
  // settling.
  await app.dispatch(fetchUserDetailsRequest());
  expect(result.current.fetchLoading).toBe(false);
});

it('does not take back a new name with a consent that she changes meanwhile', async () => {
  const app = await startAsMember();
  const answer = app.world.hold('PUT /customer', { once: true, isCarriedOut: true });
  const details = { ...app.select(selectUserDetails), firstName: 'Mona' };
  // Both updates are dispatched rather than awaited, so that the consent is changed while the save
  // of the name is still under way.
  await app.dispatch(updateUserDetailsRequest(details));
  await app.dispatch(updateUserConsentsRequest({ email: false }));
  answer();

  await waitFor(() => expect(app.world.requests('PUT /customer')).toHaveLength(2));
  // The second body carries the whole profile. Built from the details as they were before the
  // first save, it would put the old name back.
  expect(app.lastUpdate()).toMatchObject({ first_name: 'Mona' });
});

it('keeps the name that she types while an earlier one is still being saved', async () => {
  const app = await startAsMember();
  const answer = app.world.hold('PUT /customer', { once: true, isCarriedOut: true });
  const details = { ...app.select(selectUserDetails), firstName: 'Nora', lastName: 'Salem' };
  await app.dispatch(updateUserDetailsRequest(details));

  // The form opens while the save of Nora Salem is held, and the first name is then typed over in
  // it.
  const { result } = await app.onRoute('myDetails').renderHook('useUserDetails');
  await app.until(() => !result.current.fetchLoading);
  await act(async () => {
    await result.current.form.setFieldValue('firstName', 'Noura');
  });
  answer();
  // The new last name shows that the saved answer has reached the form. Checking the first name
  // any earlier would prove nothing about what that answer overwrites.
  await waitFor(() => expect(result.current.form.values.lastName).toBe('Salem'));
  expect(result.current.form.values.firstName).toBe('Noura');
});

it("saves a name beside another market's number, which stays as it is", async () => {
  // Her number has the calling code 965, while the app runs in another market. The hook must keep
  // 965 and ask for no proof, as the number itself has not changed.
  const app = await startApp({ customer: demoSignIns.member.email, market: 'are' });
  const { result } = await app.onRoute('myDetails').renderHook('useUserDetails');
  await app.until(() => !result.current.fetchLoading);

  await act(async () => {
    await result.current.form.setFieldValue('firstName', 'Noor');
  });
  expect(result.current).toMatchObject({ shouldVerifyPhone: false, countryCallingCode: '965' });
  // The answer would take her on to a screen that is not mounted here.
  app.world.hold('PUT /customer');
  await act(() => result.current.form.submitForm());
  await waitFor(() => expect(app.world.requests('PUT /customer')).toHaveLength(1));
});

it('saves a name beside a date of birth that the form would refuse, as that cannot be changed', async () => {
  const app = await startApp({
    customer: demoSignIns.member.email,
    // Every customer gets a birth date that is too recent for the form's adult rule, and it must
    // be there before her details are read.
    prepare(world) {
      for (const customer of world.customers) customer.dob = '2015-01-01';
    },
  });
  await app.request(fetchUserDetailsRequest());
  const { result } = await app.onRoute('myDetails').renderHook('useUserDetails');
  await act(async () => {
    await result.current.form.setFieldValue('firstName', 'Noor');
  });
  // The stored 2015-01-01 appears in the form as 01/01/2015, day first, and does not make the form
  // invalid.
  expect(result.current.form).toMatchObject({
    isValid: true,
    values: { dateOfBirth: '01/01/2015' },
  });
});

it('drops the rows, and the section, that the market has switched off', async () => {
  const app = await startApp({
    customer: demoSignIns.member.email,
    prepare: (world) =>
      world.setToggles({
        isFeatureOnlineReturnEnabled: false,
        isFeatureProductReviewEnabled: false,
        isFeatureLinkingEGiftCardEnabled: false,
      }),
  });
  const { items } = (await app.onRoute('myAccountHome').renderHook('useMyAccount')).result.current;

  // The rows for returns, reviews and gift cards are gone. Id 1 is missing while 2 and 3 stay, so
  // the ids are not renumbered when a section drops out.
  expect(items.map(({ id, rows }) => [id, rows.map(({ route }) => route)])).toEqual([
    [0, ['myOrders', 'myDetails', 'changePassword', 'addressBook', 'paymentMethods']],
    [2, ['helpSupport', 'storeLocator', 'about', 'settings']],
    [3, ['signOut']],
  ]);
});

// A 500 from the benefits counts as downtime and a 503 does not. She remains a participant in both
// cases.
it.each([
  [500, true],
  [503, false],
])('takes a benefits answer of %i for loyalty downtime: %s', async (status, isLoyaltyDowntime) => {
  const app = await startAsMember();
  app.world.fail(`GET ${Paths.benefits}`, { status });
  const { result } = await app.onRoute('myAccountHome').renderHook('useMyAccount');
  await app.until((state) => !selectIsRequestLoading(fetchMyAccountDataPageRequest)(state));

  expect(result.current).toMatchObject({ isLoyaltyDowntime, isLoyaltyParticipant: true });
});

// An empty profile with 404 or 200 means that she is no member, which is no reason for a message.
// A 500 is a real failure and is shown.
it.each([
  [404, undefined],
  [200, undefined],
  [500, 'Something went wrong'],
])('says of an empty member profile that came with %i: %s', async (status, message) => {
  const app = await startAsMember();
  app.world.answer('GET /customer/loyalty/profile', '', { status });
  const { result } = await app.onRoute('myAccountHome').renderHook('useMyAccount');
  await app.until((state) => !selectIsRequestLoading(fetchMyAccountDataPageRequest)(state));

  expect(result.current.snackbarProps.title).toBe(message);
});

it('shows her benefits though her progress cannot be read', async () => {
  const app = await startAsMember();
  const progress = 'GET /customer/loyalty/profile/progress';
  app.world.fail(progress);
  // The benefits are held until the progress request has failed with 500, so the failure surely
  // comes first and the benefits have to get through after it.
  const answer = app.world.hold(`GET ${Paths.benefits}`);
  await app.onRoute('myAccountHome').renderHook('useMyAccount');
  await app.until(() => app.world.requests(progress).at(-1)?.status === 500);
  answer();
  await app.until((state) => selectSortedBenefitsList(state).length > 0);
});

it('stays in view when she comes back to it while the loyalty service fails', async () => {
  const app = await renderApp({
    customer: demoSignIns.member.email,
    prepare: (world) => void world.fail('GET /customer/loyalty/profile/progress'),
  });
  // There is nothing to navigate until the navigation service has a state.
  await app.until(navigationService.getCurrentStateData);
  const open = (tab: 'home' | 'myAccount') => act(() => navigationService.navigate(tab));
  await open('myAccount');
  await screen.findByText('My Details');
  await waitFor(() => expect(screen.queryByTestId('loadingViewLoader')).toBeNull());

  // Holding the benefits keeps the second load of the page running, so the check for a missing
  // loader is made while a request is really under way.
  const release = app.world.hold('GET /customer/loyalty/benefits');
  await open('home');
  await open('myAccount');
  expect(app.select(selectIsRequestLoading(fetchMyAccountDataPageRequest))).toBe(true);
  expect(screen.queryByTestId('loadingViewLoader')).toBeNull();
  release();
});

it('covers the menu until her Ilvo card is known, as it would move it', async () => {
  const widget = 'GET /customer/loyalty/ilvo-widget-info';
  const app = await startApp({
    customer: demoSignIns.member.email,
    prepare: (world) => void world.fail(widget, { once: true }),
  });
  const release = app.world.hold(widget);
  const { result } = await app.onRoute('myAccountHome').renderHook('useMyAccount');
  await app.until((state) => !selectIsRequestLoading(fetchMyAccountDataPageRequest)(state));
  // The page's own request is over by now, yet the menu stays covered because the answer about the
  // card is still held.
  expect(result.current.loading).toBe(true);

  release();
  await waitFor(() => expect(result.current.loading).toBe(false));
  expect(result.current.ilvoWidgetProps.widgetType).toBe('fullyEnrolled');
});

it('covers the menu from a sign-out on, as the banner of the guest that she is now would move it', async () => {
  const app = await startAsMember();
  const { result } = await app.onRoute('myAccountHome').renderHook('useMyAccount');
  await app.until((state) => !selectIsRequestLoading(fetchMyAccountDataPageRequest)(state));

  // Held before the sign-out, this request freezes the moment in which she is already a guest but
  // the guest's data cannot be loaded yet.
  const release = app.world.hold('POST /auth/token');
  await app.request(logoutRequest());
  expect(result.current).toMatchObject({ isAuthorized: false, loading: true });
  release();
});
