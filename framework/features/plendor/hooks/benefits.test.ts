/*
 * Runs the benefit hooks against a sandbox world that plays the server, covering the details page,
 * the birthday popup and the discounts screen. A test usually signs in a demo customer, prepares
 * the bag, acts through a hook, and then checks both what the hook shows and what the world's bag
 * holds. World methods such as fail, hold and answer shape single endpoints, and some return a
 * function that lifts the effect. Most waits are needed because requests settle after the press
 * that starts them.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { patience } from '@framework/core/constants/patience';
import { navigationService } from '@framework/core/navigation/navigationService';
import {
  applyBenefitsRequest,
  fetchShoppingCartInfoRequest,
  fetchShoppingCartRequest,
  removeShoppingCart,
} from '@framework/features/bag/model/actions';
import {
  selectShoppingCartAppliedBenefits,
  selectShoppingCartItems,
  selectShoppingCartPromoCode,
} from '@framework/features/bag/model/selectors';
import { idleSnackbar } from '@framework/ui/hooks/idle';
import { currentBag } from '@sandbox/data/cart/carts.ts';
import { putInCart } from '@sandbox/data/cart/lines.ts';
import { EXAMPLE } from '@sandbox/data/catalogue/examples.ts';
import { demoSignIns } from '@sandbox/data/demo.ts';
import { renderApp, startApp, type TestApp } from '@test/app';
import { device } from '@test/kits';

import { fetchBenefitsRequest, resetBenefitsData } from '../model/actions';
import type { BenefitDetailsParams } from '../model/routes';

/**
 * Applied directly in setups, so that tests can start with an offer already in the bag.
 */
const MEMBER_OFFER = { offerCode: 'PO-MEMBER10', offerType: 'PDR_OFFER' };
/**
 * The route parameters for a benefit that is applied as a voucher; in the bag it appears as
 * 'PV-REWARD'.
 */
const REWARD = { benefitId: 101, isCoupon: true, shouldApplyAsVoucher: true };

async function startWithBag(customer = demoSignIns.member.email) {
  const app = await startApp({ customer });
  await app.request(fetchShoppingCartRequest());
  // The line is put straight into the world's bag, behind the store's back, so the fetch that
  // follows is what makes it known to the app.
  putInCart(app.world, currentBag(app.world), `${EXAMPLE.sized}-M`, 1);
  await app.request(fetchShoppingCartRequest());
  await app.request(fetchBenefitsRequest());
  return app;
}

// One test cuts the patience to 20 ms; putting it back here keeps that from reaching the tests
// after it.
afterEach(() => {
  patience.ms = 3000;
});

/**
 * A function and not a list, so that each call reads the events sent up to that moment.
 */
const eventNames = () => device.sent.firebase.events.map(({ name }) => name);

describe('benefit details', () => {
  // Opens the details page, presses "Add to Bag" and waits for the requests to end. It returns the
  // live result, so a test can go on reading current after later changes or press again.
  async function pressAdd(app: TestApp, params: BenefitDetailsParams) {
    const { result } = await app.onRoute('benefitDetails', params).renderHook('useBenefitDetails');
    await waitFor(() => expect(result.current.loading).toBe(false));
    await act(() => result.current.onApplyBenefit());
    // Covers the bag request as well as the apply request, since the hook's flag joins both.
    await waitFor(() => expect(result.current.applyBenefitLoading).toBe(false));
    return result;
  }

  test('its conditions need no loader, and their links open', async () => {
    const app = await renderApp({ customer: demoSignIns.member.email });
    await app.until(navigationService.getCurrentStateData);
    await act(() => navigationService.navigate('benefitDetails', REWARD));
    await screen.findByText('Redeem in store');
    expect(screen.queryByTestId('loadingViewLoader')).toBeNull();

    // The conditions are found by their HTML source, because text handed over in a source prop is
    // not rendered as text nodes that findByText could match.
    const [conditions] = screen.container.queryAll(({ props }) =>
      JSON.stringify(props.source ?? '').includes('<h4>Conditions'),
    );
    if (!conditions) throw new Error('There are no conditions');
    // The link arrives as JSON text inside a message event, and the page must read the url from it
    // and open it.
    const data = '{"url":"tel:+9651800000"}';
    await fireEvent(conditions, 'message', { nativeEvent: { data } });
    expect(device.sent.openedUrls).toEqual(['tel:+9651800000']);
  });

  test.each([
    ['a voucher', REWARD],
    ['an offer', { benefitId: 'PO-PLUS15' }],
  ])('an empty answer about %s is a failure, not a blank page', async (_, params) => {
    const app = await startApp({ customer: demoSignIns.member.email });
    // The two wildcards let one pattern answer for the voucher and the offer alike.
    app.world.answer('GET /customer/loyalty/*/*/details', '');
    const { result } = await app.onRoute('benefitDetails', params).renderHook('useBenefitDetails');
    await waitFor(() => expect(result.current.errorTexts).not.toBeNull());
  });

  test('a voucher joins the vouchers and the offer that the bag holds', async () => {
    const app = await startWithBag();
    // The setup applies a voucher and an offer first, so that the added voucher has something it
    // could wrongly replace.
    await app.request(applyBenefitsRequest({ vouchers: ['PV-WELCOME'], offer: MEMBER_OFFER }));
    const details = await pressAdd(app, REWARD);

    await waitFor(() => expect(details.current.isBenefitApplied).toBe(true));
    // The exact list shows that the request repeated 'PV-WELCOME' and put the new voucher after
    // it.
    expect(currentBag(app.world).vouchers.map(({ code }) => code)).toEqual([
      'PV-WELCOME',
      'PV-REWARD',
    ]);
    expect(eventNames()).toContain('e_pdr_mybenefits_addtobag');
    const { memberIdentifier } = details.current.benefitDetails ?? {};
    // Proves first that there is an identifier to look for; without one, the check on what the
    // device sent would prove nothing.
    expect(memberIdentifier).toBeTruthy();
    expect(JSON.stringify(device.sent)).not.toContain(memberIdentifier);
  });

  test.each([
    ['a voucher that fails', REWARD, { isBenefitBlocked: false, notificationMessage: null }],
    [
      'a second offer',
      { benefitId: 'PO-PLUS15' },
      { isBenefitBlocked: true, notificationMessage: 'Only one offer can be added to the bag' },
    ],
  ])('beside an applied offer, %s is not called added', async (_, params, outcome) => {
    const app = await startWithBag();
    await app.request(applyBenefitsRequest({ offer: MEMBER_OFFER }));
    // Set after the setup's own request. The first case runs into this failure, while the second
    // is stopped by the hook before anything is sent.
    app.world.fail('POST /cart/loyalty/coupons/apply', { status: 500 });
    const details = await pressAdd(app, params);

    expect(details.current).toMatchObject({ isBenefitApplied: false, ...outcome });
    // The one request is the setup's. A second would mean that the blocked offer was sent, or that
    // the failed voucher sent the offer again.
    expect(app.world.requests('POST /cart/loyalty/offers/apply')).toHaveLength(1);
  });

  test('a benefit can be added once the bag is in, though its page waits only briefly', async () => {
    const app = await startWithBag();
    // Lowered only after the bag is set up, so that just the page's wait is short and not the
    // setup's.
    patience.ms = 20;
    const release = app.world.hold('GET /cart/details');
    const { result } = await app.onRoute('benefitDetails', REWARD).renderHook('useBenefitDetails');
    await waitFor(() => expect(result.current.loading).toBe(false));
    // The page has stopped waiting while the bag request is still held, so the button must go on
    // showing that it is busy.
    expect(result.current).toMatchObject({ applyBenefitLoading: true, isBenefitApplied: false });
    release();
    await waitFor(() => expect(result.current.applyBenefitLoading).toBe(false));
  });

  test('a bag that could not be read is not called empty, but read again', async () => {
    // A placeholder until prepare, which receives the world during startApp, stores the real
    // function here.
    let recover = () => {};
    const app = await startApp({
      customer: demoSignIns.member.email,
      prepare(world) {
        recover = world.fail('GET /cart/details');
      },
    });
    const details = await pressAdd(app, REWARD);
    // The bag is unread and no longer loading, which is the first obstacle in the hook's list and
    // comes before the one for an empty bag.
    expect(details.current.notificationMessage).toBe('Something went wrong');

    recover();
    await act(() => details.current.onApplyBenefit());
    // An empty list is truthy, so this waits for a bag that has been read, even one without lines.
    await app.until(selectShoppingCartItems);
    expect(details.current.notificationMessage).toMatch(/^Please add something/);
  });

  test('a bag without a list of lines is empty', async () => {
    const app = await startApp({
      customer: demoSignIns.member.email,
      // With items null the bag counts as read and empty, so the message asks for a product and
      // does not report an error.
      prepare: (world) =>
        world.answer('GET /cart/details', { cart: { id: 1, items: null }, totals: {} }),
    });
    const details = await pressAdd(app, REWARD);
    expect(details.current.notificationMessage).toMatch(/^Please add something/);
  });

  test('a press that finds the bag unread adds the benefit once the bag is in', async () => {
    const app = await startWithBag();
    // Clears the bag from the store only; the world keeps its line, so a later fetch finds a bag
    // that can take the benefit.
    await app.dispatch(removeShoppingCart());
    const recover = app.world.fail('GET /cart/details');
    const details = await pressAdd(app, REWARD);

    recover();
    // One press is enough here: it fetches the bag, and the success of that fetch goes on to add
    // the benefit.
    await act(() => details.current.onApplyBenefit());
    await waitFor(() => expect(details.current.isBenefitApplied).toBe(true));
  });

  test('an offer that does not apply cannot be tried again', async () => {
    // The world refuses this offer with an error code that the hook tells apart from other
    // failures, which is why isBenefitInvalid is set along with the message.
    const details = await pressAdd(await startWithBag(), { benefitId: 'PO-FITTING' });
    expect(details.current).toMatchObject({
      isBenefitInvalid: true,
      errorSnackbarProps: { title: 'This offer can’t be used with your bag.' },
    });
  });
});

test('a birthday gift joins the vouchers of a bag of which only the totals are known', async () => {
  const app = await startWithBag(demoSignIns.newMember.email);
  await app.request(applyBenefitsRequest({ vouchers: ['PV-WELCOME'] }));
  // Leaves the store without lines or vouchers, and the next request brings back only the totals.
  // Adding the gift from that state alone would lose 'PV-WELCOME'.
  await app.dispatch(removeShoppingCart());
  await app.request(fetchShoppingCartInfoRequest());

  const { result } = await app.renderHook('useBirthdayBenefitPopup');
  await waitFor(() => expect(result.current.openedBenefitPopup).toBe(true));
  // The test asked for no lines after clearing them, so this waits for a fetch started elsewhere
  // before the gift is applied.
  await app.until(selectShoppingCartItems);
  await act(() => result.current.applyBenefitPopup());
  await waitFor(() =>
    expect(currentBag(app.world).vouchers).toMatchObject([
      { code: 'PV-WELCOME' },
      { code: 'PV-BIRTHDAY' },
    ]),
  );
});

describe('discounts', () => {
  async function openBag(app: TestApp) {
    const { result } = await app.onRoute('shoppingCart').renderHook('useShoppingCartData', {
      snackBarProps: idleSnackbar,
      promoCodeSnackBarProps: idleSnackbar,
    });
    return result;
  }

  async function openDiscounts(app: TestApp) {
    // Under the bag's name, so that the way back after "Apply" leads somewhere.
    const { result } = await app.onRoute('shoppingCart').renderHook('useShoppingCartBenefitsLogic');
    // The options and the preselected benefits depend on the list, so no test acts before it has
    // loaded or failed.
    await waitFor(() => expect(result.current.benefitsLoading).toBe(false));
    return result;
  }

  test('unticking the applied offer removes it', async () => {
    const app = await startWithBag();
    await app.request(applyBenefitsRequest({ offer: MEMBER_OFFER }));
    // Brings the applied offer into the store before the screen opens, so that it starts out
    // ticked.
    await app.request(fetchShoppingCartRequest());
    const screen = await openDiscounts(app);

    // Tab 0 holds the vouchers and tab 1 the offers.
    await act(() => screen.current.setBenefitsTabIndex(1));
    expect(screen.current.benefitInfoString).toBe('1 offer selected');
    // onSelect takes the whole new selection of the open tab, so an empty list unticks everything
    // in it.
    await act(() => screen.current.onSelect([]));
    await act(() => screen.current.onApplyBenefits());
    await waitFor(() => expect(currentBag(app.world).offer).toBeUndefined());
  });

  test('a code is added and removed at once', async () => {
    const app = await startWithBag();
    const discounts = await openDiscounts(app);
    // The setter is awaited inside act, so that the form has settled before the button is pressed.
    await act(async () => {
      await discounts.current.form.setFieldValue('coupon', 'WELCOME10');
    });
    await act(() => discounts.current.addDiscount());
    await app.until(selectShoppingCartPromoCode);
    expect(currentBag(app.world).coupon?.code).toBe('WELCOME10');

    await act(() => discounts.current.onRemoveDiscountCart());
    await act(async () => {
      await discounts.current.form.setFieldValue('coupon', 'ONLYYOU25 ');
    });
    // The new code is typed while the removal may still be running; this waits until the old one
    // has left the store.
    await app.until((state) => !selectShoppingCartPromoCode(state));
    expect(currentBag(app.world).coupon).toBeUndefined();

    // The typed code ends in a space, yet the expected path has none, so it must be trimmed before
    // it is sent. A count of one also rules out a repeated request.
    await act(() => discounts.current.onApplyBenefits());
    await waitFor(() => expect(app.world.requests('PUT /cart/coupon/ONLYYOU25')).toHaveLength(1));
  });

  test('a mistyped code beside an offer is corrected, and both are applied', async () => {
    const app = await startWithBag();
    const discounts = await openDiscounts(app);
    const apply = async (code: string) => {
      await act(async () => {
        await discounts.current.form.setFieldValue('coupon', code);
      });
      // Checked on both rounds, so it also proves that a refused code does not leave the button
      // blocked.
      expect(discounts.current.isApplyBtnDisabled).toBe(false);
      await act(() => discounts.current.onApplyBenefits());
    };
    await act(() => discounts.current.setBenefitsTabIndex(1));
    const [offer] = discounts.current.selectedTab?.options ?? [];
    await act(() => discounts.current.onSelect(offer ? [offer] : []));

    // 'WELCOM10' lacks an E. The offer chosen before it is not ticked again, so it has to survive
    // the refusal to arrive with the corrected code.
    await apply('WELCOM10');
    await waitFor(() => expect(discounts.current.snackbarProps.title).toMatch(/not valid/));
    await apply('WELCOME10');
    await waitFor(() =>
      expect(currentBag(app.world)).toMatchObject({
        coupon: { code: 'WELCOME10' },
        offer: { code: offer?.code },
      }),
    );
  });

  test('a second code that is refused, or undone, leaves her the first', async () => {
    const app = await startWithBag();
    const discounts = await openDiscounts(app);
    // Reads the world's bag on each call, so it shows what the server holds whatever the form
    // displays.
    const applied = () => currentBag(app.world).coupon?.code;
    async function add(code: string) {
      await act(async () => {
        await discounts.current.form.setFieldValue('coupon', code);
      });
      await act(() => discounts.current.addDiscount());
    }
    await add('WELCOME10');
    await app.until(selectShoppingCartPromoCode);

    await add('SUMMER20');
    await waitFor(() => expect(discounts.current.form.errors.coupon).toBeDefined());
    // With a refused code in the field, removing clears the error and puts back the applied code;
    // the bag keeps 'WELCOME10'.
    await act(() => discounts.current.onRemoveDiscountCart());
    await waitFor(() => expect(discounts.current.form.errors).toEqual({}));
    expect([discounts.current.form.values.coupon, applied()]).toEqual(['WELCOME10', 'WELCOME10']);

    await add('ONLYYOU25');
    await app.until((state) => selectShoppingCartPromoCode(state)?.code === 'ONLYYOU25');
    // The replacement must be finished before the snackbar's action is pressed, since that action
    // is the undo for it.
    await waitFor(() => expect(discounts.current.discountLoading).toBe(false));
    await act(() => discounts.current.snackbarProps.onActionPress?.(''));
    await waitFor(() => expect(applied()).toBe('WELCOME10'));
    expect(discounts.current.form.values.coupon).toBe('WELCOME10');
  });

  test('a code takes nothing off the bag while her benefits are unknown', async () => {
    const app = await startWithBag();
    // This accounts for the single voucher request counted at the end; applying the code must not
    // add another.
    await app.request(applyBenefitsRequest({ vouchers: ['PV-WELCOME'], offer: MEMBER_OFFER }));
    await app.request(fetchShoppingCartRequest());
    // Dropping the list and failing its endpoint leaves the screen with no benefits to show as
    // ticked. That must not be taken for the customer having unticked them.
    await app.dispatch(resetBenefitsData());
    app.world.fail('GET /customer/loyalty/benefits', { status: 500 });
    const discounts = await openDiscounts(app);
    await act(async () => {
      await discounts.current.form.setFieldValue('coupon', 'WELCOME10');
    });
    await act(() => discounts.current.onApplyBenefits());

    await waitFor(() => expect(currentBag(app.world).coupon?.code).toBe('WELCOME10'));
    expect(currentBag(app.world)).toMatchObject({ offer: {}, vouchers: [{ code: 'PV-WELCOME' }] });
    // With the programme down, applying them again would fail.
    expect(app.world.requests('POST /cart/loyalty/coupons/apply')).toHaveLength(1);
  });

  test('a voucher that her list lacks stays in the bag beside what she chooses', async () => {
    const app = await startWithBag();
    await app.request(applyBenefitsRequest({ vouchers: ['PV-BIRTHDAY'] }));
    await app.request(fetchShoppingCartRequest());
    const discounts = await openDiscounts(app);
    await act(async () => {
      await discounts.current.form.setFieldValue('coupon', 'WELCOME10');
    });
    await act(() => discounts.current.onApplyBenefits());
    // Held once and read again below, which works because the world changes this bag in place.
    const cart = currentBag(app.world);
    await waitFor(() => expect(cart.coupon).toBeDefined());
    expect(cart.vouchers).toMatchObject([{ code: 'PV-BIRTHDAY' }]);

    const [first] = discounts.current.selectedTab?.options ?? [];
    await act(() => discounts.current.onSelect(first ? [first] : []));
    await act(() => discounts.current.onApplyBenefits());
    // The two are 'PV-BIRTHDAY', which the screen could not show, and the option just ticked.
    await waitFor(() => expect(cart.vouchers).toHaveLength(2));

    await app.request(fetchShoppingCartRequest());
    const bag = await openBag(app);
    expect(bag.current.promoCodeSectionData.promoBenefitInfo).toBe(
      '1 discount code & 2 vouchers applied',
    );
  });

  test('benefits are applied together, and the bag removes them together', async () => {
    const app = await startWithBag();
    const discounts = await openDiscounts(app);
    // Ticks the first voucher and then the first offer; the choice in one tab must outlast the
    // switch to the other.
    for (const tab of [0, 1]) {
      await act(() => discounts.current.setBenefitsTabIndex(tab));
      const [first] = discounts.current.selectedTab?.options ?? [];
      await act(() => discounts.current.onSelect(first ? [first] : []));
    }
    await act(() => discounts.current.onApplyBenefits());
    const cart = currentBag(app.world);
    // Both values are compared in one array, so the wait ends only when voucher and offer are in
    // the bag together.
    await waitFor(() => expect([cart.vouchers.length, cart.offer]).toEqual([1, expect.anything()]));

    // The bag names them without her list of benefits, which may fail.
    app.world.fail('GET /customer/loyalty/benefits');
    await app.dispatch(resetBenefitsData());
    await app.request(fetchShoppingCartRequest());
    const bag = await openBag(app);
    expect(bag.current.promoCodeSectionData.promoBenefitInfo).toBe('1 voucher & 1 offer applied');
    await act(() => bag.current.onRemovePromoCodePress());
    await waitFor(() => expect([cart.vouchers, cart.offer]).toEqual([[], undefined]));
  });

  test('a refused offer blocks "Apply" until another is chosen, and the voucher beside it can be unticked', async () => {
    const app = await startWithBag();
    const screen = await openDiscounts(app);
    // Called without a code it matches no option and so unticks the whole tab.
    const choose = (wanted?: string) =>
      act(() =>
        screen.current.onSelect(
          screen.current.selectedTab?.options.filter(({ code }) => code === wanted) ?? [],
        ),
      );
    // Nothing is ticked or typed yet, so there is nothing to apply.
    expect(screen.current.isApplyBtnDisabled).toBe(true);

    await choose('PV-WELCOME');
    await act(() => screen.current.setBenefitsTabIndex(1));
    // The voucher ticked in the other tab goes out with this offer. The offer is refused, but the
    // voucher still reaches the bag, as the later steps rely on.
    await choose('PO-FITTING');
    await act(() => screen.current.onApplyBenefits());
    await waitFor(() => expect(screen.current.isApplyBtnDisabled).toBe(true));
    expect(screen.current.snackbarProps.title).toBe('This offer can’t be used with your bag.');
    await choose('PO-MEMBER10');
    expect(screen.current.isApplyBtnDisabled).toBe(false);

    // The store must know the bag's vouchers before the tick is taken away, or there would be
    // nothing to remove.
    await app.until((state) => selectShoppingCartAppliedBenefits(state).vouchers);
    await act(() => screen.current.setBenefitsTabIndex(0));
    await choose();
    await act(() => screen.current.onApplyBenefits());
    await waitFor(() =>
      expect(currentBag(app.world)).toMatchObject({ vouchers: [], offer: { code: 'PO-MEMBER10' } }),
    );
    // Other events and their order do not matter here; only these two must be among those sent.
    expect(eventNames()).toEqual(
      expect.arrayContaining(['e_pdr_discounts_memberoffer', 'e_pdr_discount_apply']),
    );
  });

  test('while the programme is down the screen says so', async () => {
    const app = await startWithBag();
    // Set after the bag and benefits are in, so the setup itself succeeds and only later requests
    // for the profile fail.
    app.world.fail('GET /customer/loyalty/profile', { status: 500 });
    const screen = await openDiscounts(app);
    expect(screen.current).toMatchObject({ isLoyaltyDowntime: true, isLoyaltyParticipant: false });
  });
});
