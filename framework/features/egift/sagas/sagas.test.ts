/*
 * Runs the eGift sagas against a simulated server and checks what the store and the server's cart
 * hold afterwards. Tests that need a linked card and a verified one share one setup, then spend,
 * change or unlink through request actions. Faults are set on a named endpoint just before the
 * step they concern: fail makes the server refuse, loseAnswer lets it act but hides the reply, and
 * hold keeps the call open until released.
 */
import { act, waitFor } from '@testing-library/react-native';

import { selectIsRequestLoading } from '@framework/core/requests/selectors';
import { setShoppingCartToken } from '@framework/features/bag/model/actions';
import { selectShoppingCartToken } from '@framework/features/bag/model/selectors';
import {
  fetchSetBillingAddressRequest,
  removeEGiftCardRequest,
} from '@framework/features/checkout/model/actions';
import {
  selectEGiftPaymentMethodData,
  selectLinkedEGiftCard,
} from '@framework/features/checkout/model/selectors/eGift';
import { selectIsPaymentMethodFulfilled } from '@framework/features/checkout/model/selectors/paymentMethods';
import { closedBottomMenu, idleSnackbar } from '@framework/ui/hooks/idle';
import { currentBag } from '@sandbox/data/cart/carts.ts';
import { demoSignIns, ONE_TIME_CODE as otp } from '@sandbox/data/demo.ts';
import { GIFT_CARD_NUMBERS, giftCardsOf } from '@sandbox/data/giftCards.ts';
import { ADDRESS, newCard, openCheckout } from '@test/checkout';

import * as actions from '../model/actions';

const { small, large } = GIFT_CARD_NUMBERS;

/** A customer in checkout who has linked the small card and verified the large one. */
async function withCards() {
  const app = await openCheckout({ customer: demoSignIns.member.email });
  // Linking takes two requests: the first asks for a code, the second sends it with the card
  // number. The large card goes through the balance requests instead, so it is verified but stays
  // unlinked.
  await app.request(actions.eGiftLinkToAccountRequest({ cardNumber: small }));
  await app.request(actions.eGiftSendLinkedCardOTPRequest({ cardNumber: small, otp }));
  await app.request(actions.eGiftGetBalanceOTPRequest({ cardNumber: large }));
  await app.request(actions.eGiftGetBalanceRequest({ cardNumber: large, otp }));
  return {
    ...app,
    shown: () => app.select(selectEGiftPaymentMethodData),
    // Puts a card on the cart through PUT /egiftcard/amount, whereas change alters an amount
    // already there through PUT /egiftcard/redemption/update. A test that breaks one endpoint must
    // use the matching helper.
    spend: (cardNumber: string, amount: number, shouldLinkCard = false) =>
      app.request(actions.eGiftUpdateSpendingAmountRequest({ cardNumber, amount, shouldLinkCard })),
    change: (cardNumber: string, amount: number, shouldLinkCard = false) =>
      app.request(actions.eGiftUpdateRedeemedAmountRequest({ cardNumber, amount, shouldLinkCard })),
    unlink: () => app.request(actions.eGiftUnlinkCardRequest()),
  };
}

it('keeps a card that could not be unlinked, and takes an unlinked one out of the cart', async () => {
  const app = await withCards();
  await app.spend(small, 5);
  // The link is deleted before the redemption, so when this first step fails, both the link and
  // the 5 stay in place.
  app.world.fail('DELETE /egiftcard/link', { status: 500, once: true });
  await expect(app.unlink()).rejects.toMatchObject({ status: 500 });
  expect(app.shown()).toMatchObject({ isLinked: true, willBePaid: 5 });

  await app.unlink();
  expect(app.shown()).toBeNull();
});

it('does not report an unlinked card as gone while it still pays', async () => {
  const app = await withCards();
  await app.spend(small, 5);
  // Here the link is already gone when the redemption cannot be removed. The 5 still counts
  // towards the payment, so the card stays visible with isLinked false.
  app.world.fail('DELETE /egiftcard/redemption/remove', { status: 500, once: true });
  await expect(app.unlink()).rejects.toMatchObject({ status: 500 });
  expect(app.shown()).toMatchObject({ isLinked: false, willBePaid: 5 });
});

it('shows on its own page what the checkout has made of the linked card', async () => {
  const app = await withCards();
  const preloadedCardData = app.select(selectLinkedEGiftCard);
  const { result } = await app
    .onRoute('myEGift', { preloadedCardData })
    .renderHook('useLinkedEGiftCardDetailsLogic', {
      menuProps: closedBottomMenu,
      snackBarProps: idleSnackbar,
    });
  expect(result.current.linkedEGiftCard?.balance).toBe(5);

  await app.topUp(small);
  await app.giveContact();
  await app.request(fetchSetBillingAddressRequest({ addressData: ADDRESS }));
  await app.choose(newCard());
  await app.pay();
  // The balance goes from 5 to 15, so the top-up adds 10 once it is paid, and the mounted hook has
  // to follow without being opened again.
  await waitFor(() => expect(result.current.linkedEGiftCard?.balance).toBe(15));

  await app.dispatch(setShoppingCartToken(null));
  await app.request(removeEGiftCardRequest({ shouldUnlinkCard: true }));
  await waitFor(() => expect(result.current.linkedEGiftCard).toBeNull());
});

it('links a card whose answer was lost, and leaves no top-up in the way of her bag', async () => {
  const app = await openCheckout({ customer: demoSignIns.member.email });
  await app.request(actions.eGiftLinkToAccountRequest({ cardNumber: small }));
  // The server makes the link but the reply is lost, so the saga has to find out the outcome
  // instead of reporting an error.
  app.world.loseAnswer('POST /egiftcard/link', { once: true });
  await app.request(actions.eGiftSendLinkedCardOTPRequest({ cardNumber: small, otp }));
  expect(app.select(selectLinkedEGiftCard)?.cardNumber).toBe(small);

  const { result, unmount } = await app.onRoute('myEGift').renderHook('useGiftCartTopUp', small);
  await waitFor(() => expect(result.current.topUpValues).not.toEqual([]));
  // Holding the call lets the page unmount while the top-up is still on its way; the late answer
  // must then leave no cart token in the store.
  const release = app.world.hold('POST /egiftcard/topup');
  await act(() => result.current.amountForm.submitForm());
  await unmount();
  release();
  await app.until((state) => !selectIsRequestLoading(actions.addGiftCardTopUpRequest)(state));
  expect(app.select(selectShoppingCartToken)).toBeNull();
});

it('does not name the card of a top-up as the one that pays for the bag', async () => {
  const app = await openCheckout({ customer: demoSignIns.newcomer.email });
  await app.deliver();
  await app.giveContact();
  await app.choose(newCard());
  expect(app.select(selectIsPaymentMethodFulfilled)).toBe(true);

  await app.topUp(small);
  await app.choose(newCard('challenged'));
  // Dropping the token and loading again returns to the bag. The card chosen for the top-up
  // belongs to that other cart and must not count as the bag's payment method.
  await app.dispatch(setShoppingCartToken(null));
  await app.load();
  expect(app.select(selectIsPaymentMethodFulfilled)).toBe(false);
});

it('leaves another card in the cart when unlinking', async () => {
  const app = await withCards();
  await app.spend(large, 3);
  // The small card is linked while the large one pays. A lost reply must not lead to a second
  // DELETE, nor may the 3 of the large card go.
  app.world.loseAnswer('DELETE /egiftcard/link', { once: true });
  await app.unlink();
  expect(app.world.requests('DELETE /egiftcard/link')).toHaveLength(1);
  expect(app.select(selectLinkedEGiftCard)).toBeNull();
  expect(app.shown()).toMatchObject({ cardNumber: large, willBePaid: 3 });
});

// Switching off takes the card out of the cart and keeps its link; removing also unlinks, but just
// the linked card. The last column is about the small card in all three rows, so removing the
// large one leaves it true.
it.each([
  ['switched off', small, true],
  ['removed', small, false],
  ['removed', large, true],
])('a card that is %s leaves the cart (%s, still linked: %s)', async (how, card, isStillLinked) => {
  const app = await withCards();
  await app.spend(card, 3);
  const { result } = await app.renderHook('useEGiftPaymentMethodLogic', { show: jest.fn() });
  const { onToggleEGift, onConfirmEGiftCardRemovePress } = result.current;
  if (how === 'removed') onConfirmEGiftCardRemovePress();
  else onToggleEGift(false);
  await app.until(() => !app.shown()?.willBePaid);

  expect(currentBag(app.world).credits.hps_payment).toBeUndefined();
  expect(giftCardsOf(app.world).small.linkedTo !== undefined).toBe(isStillLinked);
});

it('pays at one tap with the linked card again when it covers the order', async () => {
  const { email } = demoSignIns.newcomer;
  const app = await openCheckout({ customer: email });
  const linkedTo = app.world.findCustomer(email)?.id;
  // Writes the link and the balance of 500 straight into the simulated server, without any link
  // request, so the app learns of them from the load that follows.
  Object.assign(giftCardsOf(app.world).small, { linkedTo, balance: 500 });
  await app.load();
  await app.deliver('ex1_ex001');
  await app.giveContact();
  const spending = { cardNumber: small, amount: 500, shouldLinkCard: false };
  await app.request(actions.eGiftUpdateSpendingAmountRequest(spending));
  await app.pay();

  await app.shop();
  await app.giveContact();
  expect(app.select(selectEGiftPaymentMethodData)).toMatchObject({ isLinked: true, canBePaid: 0 });
});

it('skips an expired redeemed card, but lets another replace it', async () => {
  const app = await withCards();
  await app.spend(small, 5);
  giftCardsOf(app.world).small.expiresAt = Date.now() - 1;
  await app.request(actions.eGiftFetchLinkedRequest());
  await app.spend(small, 4);
  await app.spend(large, 3);
  // Three spends give two calls: 5 on the small card, none for the 4 because that card has expired
  // by then, and 3 on the large card, which takes its place.
  expect(app.world.requests('PUT /egiftcard/amount')).toHaveLength(2);
  expect(app.shown()).toMatchObject({ cardNumber: large, willBePaid: 3 });
});

it('links only after the amount is accepted, and shows the amount when linking fails', async () => {
  const app = await withCards();
  await app.spend(large, 3);
  // The refused amount stops the saga before it touches any link, so the small card keeps its own.
  app.world.fail('PUT /egiftcard/redemption/update', { status: 400, once: true });
  await expect(app.change(large, 4, true)).rejects.toMatchObject({ status: 400 });
  expect(giftCardsOf(app.world).small.linkedTo).toBeDefined();

  // This time the amount of 4 is accepted and the link fails after it: the request rejects, yet
  // the store must show the 4 that the cart holds.
  app.world.fail('POST /egiftcard/link', { status: 500, once: true });
  await expect(app.change(large, 4, true)).rejects.toMatchObject({ status: 500 });
  expect(app.shown()).toMatchObject({ willBePaid: 4 });
});

it('counts an amount that the cart has taken though the answer was lost', async () => {
  const app = await withCards();
  // The cart takes the amount although no reply arrives, so linking, which waits for an accepted
  // amount, must still follow.
  app.world.loseAnswer('PUT /egiftcard/amount', { once: true });
  await app.spend(large, 500, true);
  expect(app.select(selectIsPaymentMethodFulfilled)).toBe(true);
  expect(giftCardsOf(app.world).large.linkedTo).toBeDefined();

  app.world.loseAnswer('PUT /egiftcard/redemption/update', { once: true });
  await app.change(large, 3);
  expect(app.shown()).toMatchObject({ willBePaid: 3 });
});

it('takes no empty answer for a card without money', async () => {
  const app = await openCheckout();
  await app.request(actions.eGiftGetBalanceOTPRequest({ cardNumber: large }));
  // An answer without content is rejected with status 0 rather than read as a balance of zero. The
  // next read gets the real 500, as the fault applies once.
  app.world.answer('POST /egiftcard/balance', '', { once: true });
  const read = () => app.request(actions.eGiftGetBalanceRequest({ cardNumber: large, otp }));
  await expect(read()).rejects.toMatchObject({ status: 0 });
  expect(await read()).toMatchObject({ amount: 500 });
});

it('takes a guest’s amount once, as her code can’t be sent again', async () => {
  const app = await openCheckout();
  await app.request(actions.eGiftGetBalanceOTPRequest({ cardNumber: large }));
  const spend = () =>
    app.request(
      actions.eGiftUpdateSpendingAmountGuestRequest({
        cardNumber: large,
        otp,
        amount: 3,
        email: 'g@example.com',
      }),
    );
  app.world.loseAnswer('PUT /egiftcard/amount', { once: true });
  // With the cart unreadable too, the app cannot tell whether the amount was taken, hence status
  // -1. This fault has no once and lasts until restore(); the retry then resolves with the 3
  // already taken, not with 6.
  app.world.fail('GET /cart', { status: 500 });
  await expect(spend()).rejects.toMatchObject({ status: -1 });
  app.world.restore();
  expect(await spend()).toMatchObject({ redeemed_amount: 3 });
});

it('does not unlink the linked card in order to link it', async () => {
  const app = await withCards();
  // Linking a card in place of another means removing the old link, and here the old link is that
  // of the card itself, so no DELETE may go out.
  await app.spend(small, 5, true);
  expect(app.world.requests('DELETE /egiftcard/link')).toHaveLength(0);
});

it('keeps a lowered amount when a method is chosen for the rest', async () => {
  const app = await withCards();
  await app.spend(large, 500);
  await app.change(large, 3);
  await app.choose(newCard());
  // Read from the server's cart: choosing another method must not raise the amount back to the 500
  // asked for at first.
  expect(currentBag(app.world).credits.hps_payment).toBe(3);
});
