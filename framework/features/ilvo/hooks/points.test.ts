/*
 * Runs the loyalty hooks and requests against a simulated shop whose answers can be made to fail,
 * get lost, be held back or be replaced. A test starts the app or an open checkout, sends requests
 * or renders a hook by its name, and checks what the hook returns or the store holds. The cases
 * cover paying with points, reading a membership and linking a card, with an eye to what must
 * survive a bad answer. A fault marked `once` hits a single request, so the next one meets a
 * working route.
 */
import { act, waitFor } from '@testing-library/react-native';

import { LoyaltyPrograms } from '@framework/core/constants/loyalty';
import { selectIsRequestLoading } from '@framework/core/requests/selectors';
import { fetchUserDetailsRequest, resetUserDetails } from '@framework/core/user/actions';
import {
  phoneVerificationRequest,
  verifyPhoneWithCodeRequest,
} from '@framework/features/auth/model/actions';
import { selectSecureCheckoutIlvoCardTotals } from '@framework/features/checkout/model/selectors/loyalty';
import {
  selectGrandTotal,
  selectSecureCheckoutTransformedTotals,
} from '@framework/features/checkout/model/selectors/totals';
import { eGiftUpdateSpendingAmountRequest } from '@framework/features/egift/model/actions';
import { currentBag } from '@sandbox/data/cart/carts.ts';
import { GIFT_CARD_NUMBERS, giftCardsOf } from '@sandbox/data/giftCards.ts';
import { cardNumberOf, ilvoMembersOf, linkMember } from '@sandbox/data/ilvo.ts';
import { demoSignIns, ONE_TIME_CODE } from '@sandbox/data/demo.ts';
import { startApp } from '@test/app';
import { openCheckout } from '@test/checkout';

import * as actions from '../model/actions';
import {
  selectIlvoPointsPerCurrencyUnit,
  selectOstrelleInfo,
  selectOstrellePoints,
  selectRedeemedInfo,
} from '../model/selectors';

/**
 * The card that a search by the demo member's e-mail ends at, as the test of a refused linked card
 * shows.
 */
const CARD = cardNumberOf(1);
const BY_NUMBER = { searchType: 'ostrelleNumber', searchText: CARD } as const;
const REDEEM = `POST /customer/loyalty/ilvo/${CARD}/redeem-points` as const;

/**
 * Leaves a redemption form ready to confirm. The member record and then the balance are read
 * before the hook is rendered, so the form starts from known points.
 */
async function openRedemption(options?: Parameters<typeof openCheckout>[0]) {
  const app = await openCheckout(options);
  await app.request(actions.fetchOstrelleInfoRequest(BY_NUMBER));
  await app.request(actions.fetchIlvoCartPointsRequest(CARD));
  const { result, unmount } = await app.renderHook('useIlvoRedemption');
  // The suggested number of points arrives with the ratio.
  await waitFor(() => expect(result.current.formik?.values.pointsToRedeem).not.toBe('0'));

  // Two separate acts, because result.current is replaced by a render: the press has to use the
  // handler made after the text was set.
  async function redeem(text: string) {
    await act(() => result.current.setPointsToRedeem(text));
    await act(() => result.current.onConfirmPress());
  }
  return { app, result, redeem, unmount };
}

test('the checkout says nothing of her points until it knows them', async () => {
  const app = await openCheckout({ customer: demoSignIns.member.email });
  const page = await app.renderHook('useSecureCheckoutIlvoLoyaltyInfo');
  // A function and not a value, so that each assertion reads the latest render.
  const title = () => page.result.current.ilvoPointsBlockData.ilvoPointsTitle;
  // Only the first request fails. It must leave the title empty, and the second one fills it.
  app.world.fail('GET /member/point*', { once: true });
  await expect(app.request(actions.fetchIlvoCartPointsRequest(CARD))).rejects.toBeDefined();
  expect(title()).toBe('');

  await app.request(actions.fetchIlvoCartPointsRequest(CARD));
  // The first character must be 1 to 9, so a title that counts 0 points would not pass.
  expect(title()).toMatch(/^[1-9]/);
});

test('the card in use is the one that a customer has linked, not the one on her e-mail', async () => {
  const { email } = demoSignIns.member;
  const app = await openCheckout({
    customer: email,
    prepare(world) {
      // Links the card at index 2 to the customer. Its 48,200 points tell it apart from the card
      // on her own e-mail, which has 12,500.
      const huda = ilvoMembersOf(world)[2];
      if (huda) linkMember(world, huda, world.findCustomer(email));
    },
  });
  await app.until(selectOstrelleInfo);
  expect(app.select(selectOstrelleInfo)).toMatchObject({ ostrelle_points: 48_200 });
});

test('a refusal of her linked card means that she has none, and a fault does not', async () => {
  const { email } = demoSignIns.member;
  const app = await startApp({ customer: email });
  const findCard = () =>
    app.request(actions.fetchOstrelleInfoRequest({ searchType: 'email', searchText: email }));
  // A 503 says nothing about whether she has a linked card, so the search has to reject and not
  // carry on with her e-mail.
  app.world.fail('GET /customer/loyalty/ilvo/card-info', { status: 503, once: true });
  await expect(findCard()).rejects.toMatchObject({ status: 503 });
  // A 400 is taken to mean that no card is linked, and the search by e-mail then yields CARD.
  app.world.fail('GET /customer/loyalty/ilvo/card-info', { status: 400, once: true });
  expect(await findCard()).toMatchObject({ ostrelle_identifier_number: CARD });
});

test('points on the cart are listed, and taken off, though the market has switched Ilvo off', async () => {
  const app = await openCheckout({
    customer: demoSignIns.member.email,
    prepare: (world) => world.setToggles({ isFeatureIlvoEnabled: false }),
  });
  // Puts a points payment of 5 straight into the simulated cart, without a redemption through the
  // app.
  currentBag(app.world).credits.ilvo_payment = 5;
  // Taking points off uses this route too. While it fails the 5 stays on the cart, which gives the
  // test time to see it listed; the returned function ends the fault.
  const recover = app.world.fail(REDEEM);
  const page = await app.renderHook('useAggregatedInformation');
  const listed = () => page.result.current.ilvoCardTotals.ilvoPaymentTotal;
  await waitFor(() => expect(listed()).toBe(5));

  recover();
  // Once the route works again, another load is enough to bring the listed payment from 5 to 0.
  await act(() => app.load());
  expect(listed()).toBe(0);
});

// Each pair is a route and the request that reads it. Both go through the same steps: a good
// answer first, then an empty one.
test.each([
  ['GET /customer/loyalty/cashback/ratio', actions.fetchRedemptionRatioRequest()],
  [
    'POST /member/point/:card/sales',
    actions.fetchOstrellePointsRequest({ programCode: LoyaltyPrograms.Ilvo }),
  ],
] as const)('an empty answer to %s takes nothing that was known', async (route, request) => {
  const app = await openCheckout({ customer: demoSignIns.member.email });
  await app.request(request);
  // Ratio and points are both compared in either run, so an empty answer to one may not disturb
  // the other.
  const known = () => [
    app.select(selectIlvoPointsPerCurrencyUnit),
    app.select(selectOstrellePoints),
  ];
  // Taken after a successful request, so that there is something to lose.
  const before = known();
  app.world.answer(route, '');
  await expect(app.request(request)).rejects.toBeDefined();
  expect(known()).toEqual(before);
});

test('points are ruled out for a way to pay only once she has chosen it', async () => {
  const app = await openCheckout({ customer: demoSignIns.member.email });
  await app.request(actions.fetchIlvoCartPointsRequest(CARD));
  const page = await app.renderHook('useSecureCheckoutIlvoLoyaltyInfo');
  const block = () => page.result.current.ilvoPointsBlockData;
  // No payment method is chosen yet: the subtitle still holds the expiry notice and gives no
  // reason, though redemption is not available.
  expect(block()).toMatchObject({
    ilvoPointsSubtitle: expect.stringContaining('will expire'),
    isIlvoRedemptionAvailable: false,
  });

  // After delivery she chooses cash on delivery, which does not go with points, and the reason
  // takes the place of the expiry notice.
  await app.deliver();
  await act(() => app.choose({ code: 'cashondelivery' }));
  expect(block().ilvoPointsSubtitle).toMatch(/cannot be redeemed/);
});

test('points are worth what the market says, and their removal shows in the totals', async () => {
  const { app, result, redeem, unmount } = await openRedemption({ market: 'are' });
  // The bare test screen has nowhere to go back to.
  jest.spyOn(console, 'error').mockImplementation(() => {});
  // The text has a thousands separator and decimals. The expected figures fit 16 points to the
  // dirham: 1,607.04 / 16 = 100.44, and the total in points is expected as the whole number 1607.
  await redeem('1,607.04');
  await app.until(selectRedeemedInfo);
  expect(result.current.convertedPoints).toBe('AED 100.44');
  expect(app.select(selectSecureCheckoutIlvoCardTotals)).toEqual({
    ilvoPaymentTotal: 100.44,
    convertedIlvoPaymentTotal: 1607,
  });

  // The points are taken off through another hook than the one that redeemed them, so it can know
  // of the payment only from the store.
  await unmount();
  const page = await app.renderHook('useSecureCheckoutIlvoLoyaltyInfo');
  await act(() => page.result.current.removeAppliedIlvoPoints());
  // The totals are checked only after the redeemed info has gone, since the press does not wait
  // for the request.
  await app.until((state) => !selectRedeemedInfo(state));
  expect(app.select(selectSecureCheckoutIlvoCardTotals).ilvoPaymentTotal).toBe(0);
});

test('an order takes no more points than it costs, and shows them though an answer is lost', async () => {
  const { app, result, redeem } = await openRedemption();
  const inPoints = () => app.select(selectSecureCheckoutIlvoCardTotals).ilvoPaymentTotal;
  // Read before points are redeemed, as the limit that the payment has to meet.
  const total = app.select(selectGrandTotal);
  // The shop carries out the redemption but its answer never arrives. The payment must still show,
  // and without an error message.
  app.world.loseAnswer(REDEEM, { once: true });
  await redeem('12,000');
  await app.until(inPoints);
  // 12,000 points are worth more than the order, so the payment stops at the order's total.
  expect(inPoints()).toBe(total);
  expect(result.current.errorSnackBarProps?.title).toBeUndefined();

  // This time the next cart read fails as well as the removal's answer. The request must still
  // resolve and the payment must come to 0.
  app.world.loseAnswer(REDEEM, { once: true });
  app.world.fail('GET /cart', { once: true });
  await app.request(
    actions.removeAppliedIlvoPointsRequest({
      ostrelleIdentifierNumber: CARD,
      shouldUpdateCartTotals: true,
    }),
  );
  expect(inPoints()).toBe(0);
});

test('the points on offer are those that an eGift card leaves to pay', async () => {
  const { email } = demoSignIns.member;
  const { app, result, redeem } = await openRedemption({
    customer: email,
    prepare(world) {
      const linkedTo = world.findCustomer(email)?.id;
      // A gift card with a balance of 100, already linked to the customer, which is why the
      // spending below does not ask to link it.
      Object.assign(giftCardsOf(world).small, { linkedTo, balance: 100 });
    },
  });
  const spending = { cardNumber: GIFT_CARD_NUMBERS.small, amount: 100, shouldLinkCard: false };
  // Spending 100 covers the whole order. That leaves 0.000 for points, so even 500 of them are
  // refused with that amount in the message.
  await app.request(eGiftUpdateSpendingAmountRequest(spending));
  await redeem('500');
  await waitFor(() => expect(result.current.errorSnackBarProps?.title).toMatch(/KWD 0\.000/));

  // With only 5 from the gift card there is a remainder, and 12,000 points are enough for it, so
  // payable ends at 0.
  await app.request(eGiftUpdateSpendingAmountRequest({ ...spending, amount: 5 }));
  await redeem('12,000');
  await app.until(selectRedeemedInfo);
  expect(app.select(selectSecureCheckoutTransformedTotals).payable).toBe(0);
});

test('a refusal keeps its amount as written, and a failed request takes our own words', async () => {
  const { app, result, redeem } = await openRedemption();
  const expectMessage = (text: RegExp) =>
    waitFor(() => expect(result.current.errorSnackBarProps?.title).toMatch(text));

  // The refusal arrives in an ordinary answer with an error flag. Its 12.500 has to reach the
  // app's own sentence with all three decimals, as KWD 12.500.
  app.world.answer(REDEEM, { error: true, message: 'At most 12.500 KWD' }, { once: true });
  await redeem('100');
  await expectMessage(/balance of KWD 12\.500 to/);

  // Here the request itself fails. The message follows the error code, and the answer's own text,
  // Step 2, is not what she sees.
  app.world.fail(REDEEM, { status: 400, error_code: 'COMPLETE_YOUR_ENROLMENT', message: 'Step 2' });
  await redeem('100');
  await expectMessage(/complete your enrolment/);
  // Neither refusal may leave redeemed points behind in the store.
  expect(app.select(selectRedeemedInfo)).toBeNull();
});

test('a member whose membership cannot be read is asked to join nowhere, and can try again', async () => {
  // Assigned in prepare while the app starts; the empty function gives it a value until then.
  let recover = () => {};
  const app = await startApp({
    customer: demoSignIns.member.email,
    // This fault has no `once`, so each read of the widget info fails until recover is called.
    prepare: (world) => (recover = world.fail('GET /customer/loyalty/ilvo-widget-info')),
  });
  const { result } = await app.renderHook('useMyIlvo');
  await waitFor(() => expect(result.current.errorTexts).not.toBeNull());
  const widget = await app.renderHook('useIlvoWidget', 'M');
  const order = await app.renderHook('useIlvoEnrollData', { ilvoEarnedPoints: 0 });
  // The widget and the order confirmation must both fall back to the neutral title, not to an
  // invitation to join.
  for (const place of [widget, order]) expect(place.result.current.title).toBe('My Ilvo');
  recover();
  await act(() => result.current.onTryAgainPress());
  await waitFor(() =>
    expect(result.current).toMatchObject({
      isEnrolled: true,
      points: 12_500,
      pointsToNextTier: '7500',
    }),
  );
});

// A guest's card is first loaded by its number and a customer's through the widget info. Both lead
// to the same 12,500 points.
test.each([
  ['guest', undefined, actions.fetchOstrelleInfoRequest(BY_NUMBER)],
  ['customer', demoSignIns.member.email, actions.fetchIlvoWidgetInfoRequest()],
])('a %s’s card stays in view while it is read again', async (_, customer, firstLoad) => {
  const app = await startApp({ customer });
  await app.request(firstLoad);
  const { result } = await app.renderHook('useIlvoWidget', 'M');
  // Holding each GET keeps the second read under way during the checks: the known card must stay
  // and loading must remain false.
  const release = app.world.hold('GET *');
  await act(() => result.current.loadIlvoWidgetData());
  expect(result.current).toMatchObject({
    loading: false,
    widgetType: 'fullyEnrolled',
    points: 12_500,
  });
  // Lets the held requests go once the checks are done.
  release();
});

test('the widget links without a code where none is asked for, and tells of a failure', async () => {
  const app = await startApp({
    customer: demoSignIns.newcomer.email,
    // With the toggle off no code is asked for, so a press on the widget links the card directly.
    prepare: (world) => world.setToggles({ isFeatureIlvoLinkOtpEnabled: false }),
  });
  // The member record and the widget info are both read before the hook is rendered, so the press
  // finds a card to link.
  await app.request(
    actions.fetchOstrelleInfoRequest({
      searchType: 'email',
      searchText: demoSignIns.newcomer.email,
    }),
  );
  await app.request(actions.fetchIlvoWidgetInfoRequest());
  const { result } = await app.renderHook('useIlvoWidget', 'M');

  // The first attempt fails outright: loading has to end and a negative snackbar has to appear,
  // after which she can press again.
  app.world.fail('POST /customer/loyalty/ilvo-status-update', { status: 500, once: true });
  await act(() => result.current.onWidgetPress());
  await waitFor(() =>
    expect(result.current).toMatchObject({ loading: false, snackbarProps: { type: 'negative' } }),
  );

  // Holds back the answer to one widget read while the link is made, so that it arrives late. It
  // is released only when the store already shows the link.
  const readBefore = app.world.hold('GET /customer/loyalty/ilvo-widget-info', {
    once: true,
    isCarriedOut: true,
  });
  app.world.loseAnswer('POST /customer/loyalty/ilvo-status-update', { once: true });
  await act(() => result.current.onWidgetPress());
  await app.until((state) => selectOstrelleInfo(state)?.ostrelle_link === '2');
  readBefore();
  // Waits until no widget read is running, so the check below sees the final state and not one
  // that a late answer could still change.
  await app.until((state) => !selectIsRequestLoading(actions.fetchIlvoWidgetInfoRequest)(state));
  expect(result.current).toMatchObject({ widgetType: 'fullyEnrolled', points: 640 });
});

test('a card is linked by its code though the answer was lost', async () => {
  const app = await startApp({ customer: demoSignIns.newcomer.email });
  const target = { phoneNumber: '96550020002', verificationType: LoyaltyPrograms.Ilvo };
  await app.request(phoneVerificationRequest(target));
  app.world.loseAnswer('POST /customer/loyalty/ilvo-status-update', { once: true });
  // There is no assertion: the test passes if this request resolves, and would fail if the lost
  // answer came out as an error.
  await app.request(
    verifyPhoneWithCodeRequest({
      ...target,
      code: ONE_TIME_CODE,
      fromRouteName: 'signInWithIlvo',
      ostrelleIdentifierId: cardNumberOf(2),
    }),
  );
});

test('a card that she signs in with counts as linked at once', async () => {
  const app = await startApp({ customer: demoSignIns.newcomer.email });
  // The search takes the number in one piece, while the route below splits it: 965 and 50020002
  // together make 96550020002.
  const search = { searchType: 'phone', searchText: '96550020002' } as const;
  await app.request(
    actions.fetchOstrelleInfoRequest({ ...search, checkIlvoLinkOTPFeatureToggle: true }),
  );
  // The bare test screen has nowhere to go on to.
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const { result } = await app
    .onRoute('phoneVerification', {
      telephone: '50020002',
      countryCallingCode: '965',
      fromRouteName: 'signInWithIlvo',
      ostrelleIdentifierId: cardNumberOf(2),
    })
    .renderHook('usePhoneVerification');
  // The form is filled only after the hook's opening work has ended.
  await waitFor(() => expect(result.current.loading).toBe(false));
  // Setting the field is asynchronous, so it is awaited in its own act and the submit that follows
  // reads the new value.
  await act(async () => {
    await result.current.formState.setFieldValue('otp', ONE_TIME_CODE);
  });
  await act(() => result.current.formState.submitForm());
  // The link must show in the store after the code alone; the test itself does not read the card
  // again.
  await app.until((state) => selectOstrelleInfo(state)?.ostrelle_link === '2');
});

test('details that come later than the form fill it, but not over what she has typed', async () => {
  const app = await startApp({ customer: demoSignIns.member.email });
  // Empties the details so that the form is first rendered without them.
  await app.dispatch(resetUserDetails());
  const { result } = await app.renderHook('useJoinIlvoData');
  // She types a first name before the details arrive. When they do, that name has to stay while
  // the untouched mobile number is filled in, and the form has to become valid.
  await act(async () => {
    await result.current.form?.setFieldValue('firstname', 'Lulu');
  });
  await app.request(fetchUserDetailsRequest());
  await waitFor(() =>
    expect(result.current.form).toMatchObject({
      values: { firstname: 'Lulu', mobile: '50012345' },
      isValid: true,
    }),
  );
});
