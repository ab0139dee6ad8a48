/*
 * Drives the whole app from navigation to button presses, with the store and a simulated server
 * behind it, and checks what the shopper sees, where she ends up and which requests went out.
 * Tests open a page directly with route params, then type and press by accessible name. Where
 * timing matters, they hold a call open, leave the page and release the answer afterwards.
 */
import { CommonActions } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { navigationService } from '@framework/core/navigation/navigationService';
import type { RootState } from '@framework/core/registry';
import { selectIsRequestLoading } from '@framework/core/requests/selectors';
import {
  selectShoppingCartId,
  selectShoppingCartToken,
} from '@framework/features/bag/model/selectors';
import { fetchAggregatedInformationRequest } from '@framework/features/checkout/model/actions';
import { selectAggregatedInformationId } from '@framework/features/checkout/model/selectors/cart';
import { selectToppedUpCardNumber } from '@framework/features/checkout/model/selectors/eGift';
import { injectLinkingService } from '@framework/services/inject';
import { currentBag } from '@sandbox/data/cart/carts.ts';
import { putInCart } from '@sandbox/data/cart/lines.ts';
import { demoSignIns, ONE_TIME_CODE } from '@sandbox/data/demo.ts';
import { GIFT_CARD_NUMBERS } from '@sandbox/data/giftCards.ts';
import { renderApp, type TestApp } from '@test/app';
import { PYJAMAS } from '@test/checkout';

import {
  addGiftCardTopUpRequest,
  setGiftCardPersonalisationForMeEmail,
  setGiftCardPersonalisationOption,
} from '../model/actions';
import { cardEntryFor } from '../model/routes';

// As on a phone, a press here leaves the focus in the field.
const press = async (name: string) => fireEvent.press(await screen.findByRole('button', { name }));
const type = async (label: RegExp, text: string) =>
  fireEvent.changeText(await screen.findByLabelText(label), text);
const goBack = () => act(() => navigationService.dispatch(CommonActions.goBack()));

/**
 * Leaves the new card's page open, ready for Add or Checkout. The personalisation goes straight
 * into the store, so a caller need not walk through its pages.
 */
async function chooseNewCard(app: TestApp) {
  await act(() => navigationService.navigate('giftCardDetails'));
  await fireEvent.press(await screen.findByTestId('giftCardAmounts_item1'));
  await app.dispatch(setGiftCardPersonalisationOption('forMe'));
  await app.dispatch(
    setGiftCardPersonalisationForMeEmail({ name: 'Mona', email: 'm@example.com' }),
  );
}

it('spends the typed amount, and does not blame the card for an outage', async () => {
  const app = await renderApp({ customer: demoSignIns.member.email });
  await waitFor(() => currentBag(app.world));
  // This changes the server's bag; the app learns of the item from the request below.
  putInCart(app.world, currentBag(app.world), PYJAMAS);
  await app.request(fetchAggregatedInformationRequest({}));
  await act(() => navigationService.navigate('eGift', cardEntryFor('eGiftAmount')));

  await type(/eGift Card Number/, GIFT_CARD_NUMBERS.large);
  await press('Continue');
  await type(/Verification code/, ONE_TIME_CODE);
  // A server error while checking the code is an outage, so the message must be the general one
  // and not the one for a wrong code.
  app.world.fail('POST /egiftcard/balance', { status: 500, once: true });
  await press('Verify');
  await screen.findByText('Something went wrong');
  expect(screen.queryByText(/Invalid verification code/)).toBeNull();

  const card = { cardNumber: GIFT_CARD_NUMBERS.large, amount: 500, expire: '01/01/2035' };
  app.world.answer('PUT /egiftcard/amount', { balance_payable: 1 });
  // The card comes in as a route param, so the amount page opens without the code step that failed
  // above.
  await act(() => navigationService.navigate('eGiftAmount', { card }));
  // Zero with decimals is still zero, so Confirm stays disabled. The text 5 then goes out as the
  // number 5.
  await type(/Amount you want to spend/, '0.00');
  expect(screen.getByRole('button', { name: 'Confirm' })).toBeDisabled();
  await type(/Amount you want to spend/, '5');
  await press('Confirm');
  await waitFor(() =>
    expect(app.world.requests('PUT /egiftcard/amount')).toMatchObject([{ body: { amount: 5 } }]),
  );
});

it('takes the same card number again when she comes back from its code', async () => {
  await renderApp();
  await act(() => navigationService.navigate('eGift', cardEntryFor('eGiftBalance')));
  await type(/eGift Card Number/, GIFT_CARD_NUMBERS.large);
  await press('Continue');
  await screen.findByLabelText(/Verification code/);
  await goBack();
  // Nothing is typed again after going back: the number is still in the field, and Continue must
  // accept it a second time.
  expect(screen.getByRole('button', { name: 'Continue' })).toBeEnabled();
});

it('tells a guest why her card was not taken, also when she has gone back', async () => {
  const app = await renderApp();
  await app.until(selectShoppingCartId);
  putInCart(app.world, currentBag(app.world), PYJAMAS);
  await app.request(fetchAggregatedInformationRequest({}));
  await act(() => navigationService.navigate('eGift', cardEntryFor('eGiftAmount')));
  await type(/eGift Card Number/, GIFT_CARD_NUMBERS.large);
  await press('Continue');
  await type(/Verification code/, ONE_TIME_CODE);
  // The code is right but the bag is locked, so the message has to name the lock; blaming the code
  // would have her retype it in vain.
  currentBag(app.world).isLocked = true;
  await press('Verify');
  await screen.findByText(/temporarily locked/);
  expect(screen.queryByText(/Invalid verification code/)).toBeNull();

  // hold and fail work together: the call waits until answer() runs and then fails, which leaves
  // time to go to the home page first.
  const answer = app.world.hold('PUT /egiftcard/amount');
  app.world.fail('PUT /egiftcard/amount');
  await press('Verify');
  // Two calls: the one refused by the lock and the one now held. The test leaves the page once the
  // second is known to be out.
  await waitFor(() => expect(app.world.requests('PUT /egiftcard/amount')).toHaveLength(2));

  await act(() => navigationService.navigate('home', { screen: 'mainHome' }));
  answer();
  await screen.findByText('Something went wrong');
});

it('says that there is nothing to see where its page has no blocks', async () => {
  const app = await renderApp();
  app.world.answer('GET /content/page/advanced', { name: 'eGift cards', blocks: [] });
  await act(() => navigationService.navigate('eGiftCategory', { url: 'egift' }));
  await screen.findByText('Nothing here yet');
});

it('shows a card that she has linked though its first read fails', async () => {
  const app = await renderApp({ customer: demoSignIns.editor.email });
  await act(() => navigationService.navigate('myAccount', { screen: 'myEGift' }));
  await press('Link eGift card');
  await type(/eGift Card Number/, GIFT_CARD_NUMBERS.large);
  await press('Continue');
  await type(/Verification code/, ONE_TIME_CODE);
  // Set just before linking, so that it hits the read that follows the link and not one made on
  // opening the page.
  app.world.fail('GET /customer/egift', { once: true });
  await press('Verify & link');

  await screen.findByText(/Show the QR code/);
  await press('Actions');
  await screen.findByText('Unlink eGift Card');
});

it('asks for another card in place of an expired one', async () => {
  await renderApp();
  const { expired: cardNumber } = GIFT_CARD_NUMBERS;
  const card = { cardNumber, amount: 20, expire: '01/01/2025', isExpired: true };
  await act(() =>
    navigationService.navigate('eGift', { screen: 'eGiftRedeemedAmount', params: { card } }),
  );
  await screen.findByText(/expired/);
  await press('Use another card');
  await screen.findByLabelText(/eGift Card Number/);
});

it('reloads failed top-up amounts, and shows a clamped amount before sending it', async () => {
  const app = await renderApp();
  const card = { cardNumber: GIFT_CARD_NUMBERS.small, amount: 5, expire: '01/01/2035' };
  // The first read of the amounts fails; once lets the read behind Try Again through.
  app.world.fail('GET /egiftcard', { status: 500, once: true });
  await act(() =>
    navigationService.navigate('eGift', { screen: 'eGiftBalance', params: { card } }),
  );
  await press('Top Up');
  await press('Try Again');
  await fireEvent.press(await screen.findByTestId('giftCardAmounts_item5'));
  // 900 is above the limit, so Checkout corrects it to 500 and stops there: no request goes out
  // until she has seen the new amount.
  await type(/Enter your value/, '900');
  await press('Checkout');
  await screen.findByDisplayValue('500');
  expect(app.world.requests('POST /egiftcard/topup')).toHaveLength(0);
});

it('opens a top-up again after its payment has opened the eGift pages once more', async () => {
  await renderApp({ customer: demoSignIns.member.email });
  const card = { cardNumber: GIFT_CARD_NUMBERS.small, amount: 5, expire: '01/01/2035' };
  const { getCurrentRouteData } = navigationService;
  await act(() =>
    navigationService.navigate('eGift', { screen: 'eGiftBalance', params: { card } }),
  );
  await press('Top Up');
  await fireEvent.press(await screen.findByTestId('giftCardAmounts_item1'));
  await press('Checkout');
  await fireEvent.press(await screen.findByText('Add eGift Card'));
  await screen.findByLabelText(/eGift Card Number/);

  // Goes back page by page, as the payment has put others on top, a second card entry page among
  // them. The loop needs eGiftBalance to be still in the history.
  while (getCurrentRouteData().currentRouteKey !== 'eGiftBalance') await goBack();
  await press('Top Up');
  await screen.findByTestId('giftCardAmounts_item1');
});

it('has a way back from the card on sale while that cannot be read', async () => {
  const { world } = await renderApp();
  const answer = world.hold('GET /egiftcard');
  // The call is held first and fails once released, so the test meets both states without a page,
  // loading and error, and finds Back in each.
  world.fail('GET /egiftcard');
  await act(() => navigationService.navigate('giftCardDetails'));
  expect(screen.getByRole('button', { name: 'Back' })).toBeVisible();
  answer();
  await screen.findByText('Try Again');
  await press('Back');
  expect(navigationService.getCurrentRouteData().currentRouteKey).toBe('mainHome');
});

it('clamps the amount of a new card before going on', async () => {
  await renderApp();
  await act(() => navigationService.navigate('giftCardDetails'));
  await fireEvent.press(await screen.findByTestId('giftCardAmounts_item5'));
  // 5 is below the minimum, so Add turns it into 10 and goes no further. The next press finds a
  // valid amount and moves on to personalisation.
  await type(/Enter your value/, '5');
  await press('Add');
  await screen.findByDisplayValue('10');
  await press('Checkout');
  await screen.findByText('Select Personalisation Option');
});

it('leaves the bag’s checkout alone when she closes a top-up before its answer', async () => {
  const app = await renderApp();
  const card = { cardNumber: GIFT_CARD_NUMBERS.small, amount: 5, expire: '01/01/2035' };
  await act(() =>
    navigationService.navigate('eGift', { screen: 'eGiftBalance', params: { card } }),
  );
  await press('Top Up');
  // Keeps the top-up unanswered while she leaves. The late answer must neither leave a cart token,
  // which would turn checkout away from the bag, nor take her to another page.
  const release = app.world.hold('POST /egiftcard/topup');
  await press('Checkout');
  await act(() => navigationService.navigate('home', { screen: 'mainHome' }));
  release();
  // Waits for the request to end, as the checks below could also pass before the answer came.
  await app.until((state) => !selectIsRequestLoading(addGiftCardTopUpRequest)(state));

  expect(app.select(selectShoppingCartToken)).toBeNull();
  expect(navigationService.getCurrentRouteData().currentRouteKey).toBe('mainHome');
});

it('tells of a card that reached the bag after she had gone elsewhere', async () => {
  const app = await renderApp({ customer: demoSignIns.member.email });
  await chooseNewCard(app);
  // The card reaches the bag after she has left, so the message has to appear on the page she is
  // on, without moving her.
  const release = app.world.hold('POST /cart/items');
  await press('Checkout');
  await act(() => navigationService.navigate('helpSupport'));
  release();

  await screen.findByText('Item added to shopping bag');
  expect(navigationService.getCurrentRouteData().currentRouteKey).toBe('helpSupport');
});

it('keeps the personalisation of her second card when a link would close it', async () => {
  const app = await renderApp();
  await chooseNewCard(app);
  await press('Add');
  await screen.findByText('Item added to shopping bag');
  // The first card is in the bag by now. The second has personalisation not yet added, so a link
  // that leads elsewhere must not close the page.
  await chooseNewCard(app);
  await act(() => injectLinkingService().handleUrl({ url: 'halvenor://wishlist' }));
  expect(navigationService.getCurrentRouteData().currentRouteKey).toBe('giftCardDetails');
});

it('gives the open checkout page to a top-up that a link led to, and back to the bag', async () => {
  const app = await renderApp({ customer: demoSignIns.member.email });
  await app.until(selectShoppingCartId);
  putInCart(app.world, currentBag(app.world), PYJAMAS);
  await act(() => navigationService.navigate('secureCheckoutDeliveryMethod'));
  // Compares the ids at the moment of each call, so it tells whether checkout shows the bag or the
  // cart of a top-up.
  const isBagShown = (state: RootState) =>
    selectAggregatedInformationId(state) === currentBag(app.world).id;
  await app.until(isBagShown);

  const card = { cardNumber: GIFT_CARD_NUMBERS.small, amount: 5, expire: '01/01/2035' };
  await act(() =>
    navigationService.navigate('eGift', { screen: 'eGiftBalance', params: { card } }),
  );
  await press('Top Up');
  await fireEvent.press(await screen.findByTestId('giftCardAmounts_item1'));
  await press('Checkout');
  // From here checkout holds the top-up's cart, although its page was opened for the bag. Adding a
  // new card has to give it back: the bag's id returns and the token is null.
  await app.until(selectToppedUpCardNumber);

  await chooseNewCard(app);
  await press('Checkout');
  await app.until(isBagShown);
  expect(app.select(selectShoppingCartToken)).toBeNull();
});
