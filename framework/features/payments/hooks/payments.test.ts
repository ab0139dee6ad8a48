/*
 * Checks the payment screens against a simulated server, some tests through the screens' hooks and
 * others through the rendered app. Tests change app.world to make calls fail, lose an answer or
 * wait, then compare the requests it recorded with what the screen shows. Held answers make the
 * order of events definite: a call is held, the shopper acts meanwhile, and the release lets the
 * late answer arrive. Data has to be loaded before a test acts on it, hence the app.until and
 * app.request calls.
 */
import { CommonActions } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { navigationService } from '@framework/core/navigation/navigationService';
import {
  deletePaymentMethodRequest,
  fetchSavedPaymentMethodsRequest,
  saveLocallyLastUsedPaymentMethod,
} from '@framework/core/user/actions';
import { selectIsRequestLoading } from '@framework/core/requests/selectors';
import {
  selectUserPaymentMethodsDataIsLoaded,
  selectUserSavedPaymentMethods,
} from '@framework/core/user/selectors';
import { fetchShoppingCartRequest } from '@framework/features/bag/model/actions';
import { selectShoppingCartId } from '@framework/features/bag/model/selectors';
import {
  fetchAggregatedInformationRequest,
  savePaymentMethodInformationRequest,
  saveShippingInformationRequest,
} from '@framework/features/checkout/model/actions';
import { currentBag } from '@sandbox/data/cart/carts.ts';
import { putInCart } from '@sandbox/data/cart/lines.ts';
import { demoSignIns } from '@sandbox/data/demo.ts';
import { renderApp, startApp } from '@test/app';
import { ADDRESS, newCard, openCheckout, PYJAMAS } from '@test/checkout';
import { device } from '@test/kits';

import { toSavedCardSelection } from '../model/prefill';

const customer = demoSignIns.member.email;
/**
 * The key of the request that saves a payment method. The same string serves to hold or fail the
 * call and to look up its recorded bodies.
 */
const SAVE = 'PUT /cart/payment/method';

test('the card selection starts on the last card used, keeps to the one she presses, and never rests on a deleted or expired one', async () => {
  const app = await startApp({ customer });
  await app.until(selectUserPaymentMethodsDataIsLoaded);
  // The digits are stored as the number 456, which has lost its leading zero. The card can be
  // found only if they are padded to four places, 0456.
  await app.dispatch(
    saveLocallyLastUsedPaymentMethod({
      code: 'checkout_com_upapi',
      icon: 'Mada',
      data: { last_4_numbers: 456 },
    }),
  );
  const { result } = await app.renderHook('useSecureCheckoutPaymentCardsScreenLogic');
  expect(result.current.selectedCard?.maskedCC).toBe('0456');

  // For each card the list is fetched again after the press, to show that a renewal does not reset
  // her choice. Then the card is deleted and the selection has to move off it. Starting with 4444
  // also proves that a press overrides the remembered 0456.
  for (const digits of ['4444', '0456', '4242']) {
    const card = result.current.cardsList.find(({ maskedCC }) => maskedCC === digits);
    if (!card) throw new Error(`No card ends in ${digits}`);
    await act(() => result.current.onCardPress(card));
    await app.request(fetchSavedPaymentMethodsRequest());
    expect(result.current.selectedCard?.maskedCC).toBe(digits);
    await app.request(deletePaymentMethodRequest(card));
    await waitFor(() => expect(result.current.selectedCard?.maskedCC).not.toBe(digits));
  }
  // One card is left, yet saving stays disabled, so the selection has not fallen back on that
  // expired card.
  expect(result.current.cardsList).toHaveLength(1);
  expect(result.current.isSaveButtonDisabled).toBe(true);
});

test('a refused deletion closes its question, which would hide the message', async () => {
  const app = await startApp({ customer });
  await app.until(selectUserPaymentMethodsDataIsLoaded);
  const { result } = await app.renderHook('useUserPaymentMethodsScreenLogic');
  const [card] = result.current.data;
  if (!card) throw new Error('She has no saved card');

  // Set after the cards have loaded; the wildcard covers whichever card is deleted.
  app.world.fail('DELETE /customer/payment/method/*');
  // The question is opened first, since otherwise the closing check at the end would hold without
  // proving anything.
  await act(() => result.current.onDeleteMethodPress());
  await act(() => result.current.deleteMethod(card));
  await waitFor(() => expect(result.current.snackbarProps.title).toBe('Something went wrong'));
  expect(result.current.isDeleteMethodModalOpen).toBe(false);
});

test('a deletion whose answer was lost counts as done, and not as refused', async () => {
  const app = await startApp({ customer });
  await app.until(selectUserPaymentMethodsDataIsLoaded);
  const [card] = app.select(selectUserSavedPaymentMethods);
  if (!card) throw new Error('She has no saved card');
  // Just one answer is lost, so a further call to delete the card would get a reply.
  app.world.loseAnswer('DELETE /customer/payment/method/*', { once: true });
  await app.request(deletePaymentMethodRequest(card));
  expect(app.select(selectUserSavedPaymentMethods)).not.toContainEqual(card);
});

test('the payment step and the lists of cards open on those at hand, and keep them when renewing them fails', async () => {
  const app = await startApp({ customer });
  await app.until(selectUserPaymentMethodsDataIsLoaded);
  // A selector for the state of the renewal request, used below to tell a running renewal from one
  // that has not begun.
  const isRenewing = selectIsRequestLoading(fetchSavedPaymentMethodsRequest);
  // The call is set both to fail and to wait, so the test can look at the screen during the
  // renewal and again after its failure.
  app.world.fail('GET /customer/payment/method');
  const answer = app.world.hold('GET /customer/payment/method');

  const { result } = await app.renderHook('usePaymentMethodScreenLogic');
  // The two values are checked as a pair: isLoading being false means something only while the
  // renewal is really running.
  expect([app.select(isRenewing), result.current.isLoading]).toEqual([true, false]);
  answer();
  await app.until((state) => !isRenewing(state));
  // An empty act lets pending React updates finish, so the next check sees the state after the
  // failure.
  await act(async () => {});
  expect(result.current).toMatchObject({ isLoading: false, savedCardsError: null });

  const cards = await app.renderHook('useSecureCheckoutPaymentCardsScreenLogic');
  expect(cards.result.current).toMatchObject({ isLoading: false, errorTexts: null });

  // The earlier hold has been released, so the account screen needs a new one to be caught in
  // mid-renewal.
  const release = app.world.hold('GET /customer/payment/method');
  const account = await app.renderHook('useUserPaymentMethodsScreenLogic');
  expect([app.select(isRenewing), account.result.current.isLoading]).toEqual([true, false]);
  release();
});

test('Fawry’s form shows a remembered number without its calling code, and sends it so', async () => {
  const app = await openCheckout({
    market: 'egy',
    // Turns off Fawry's verification for this market before the app starts, so pressing save leads
    // to the save request.
    prepare: (world) => world.setToggles({ isFeatureFawryVerificationEnabled: false }, 'egy'),
  });
  const code = 'checkout_com_upapi_fawry';
  const data = { email: 'mona@example.com', mobile: '+201001234567' };
  await app.dispatch(saveLocallyLastUsedPaymentMethod({ code, icon: 'Fawry', data }));
  const { result } = await app.renderHook('usePaymentMethodScreenLogic');

  await act(() =>
    result.current.onPaymentMethodSelection({ code, title: 'Fawry', iconName: 'Fawry' }),
  );
  await act(() => result.current.onFormFieldFocus('email'));
  // The failure keeps the step open after the press. The body is recorded even so, and her
  // selection can be checked as well.
  app.world.fail(SAVE, { status: 500 });
  await act(() => result.current.onSavePress());

  await waitFor(() => expect(result.current.snackBarProps.type).toBe('negative'));
  // From +201001234567 the request carries 1001234567, without +20, while the email stays as
  // remembered.
  expect(app.world.requests(SAVE).at(-1)?.body).toMatchObject({
    payload: { ...data, mobile: '1001234567' },
  });
  expect(result.current.selectedMethodCode).toBe(code);
  // Fawry's tap event is not in the fixed table, so its name shows that the dynamic naming works.
  // arrayContaining ignores order and further events.
  expect(device.sent.firebase.events.map(({ name }) => name)).toEqual(
    expect.arrayContaining([
      'e_c_paymentmethod_tap_fawry',
      'e_c_paymentmethod_field_entry_presave',
      'e_c_paymentmethod_save',
    ]),
  );
});

test('an instalment method shows its offer once it is chosen, and is saved for the order', async () => {
  const app = await renderApp({ market: 'are' });
  await app.until(selectShoppingCartId);
  // This changes the cart on the simulated server; the request that follows brings the change into
  // the app's state.
  putInCart(app.world, currentBag(app.world), PYJAMAS);
  await app.request(fetchAggregatedInformationRequest({}));
  await act(() => navigationService.navigate('secureCheckoutPaymentMethod'));

  // Both methods are chosen in turn without saving, and each has to show its own widget.
  for (const provider of ['Tabby', 'Tamara']) {
    await fireEvent.press(await screen.findByText(new RegExp(`with ${provider}$`)));
    await screen.findByTestId(new RegExp(`${provider}Widget`, 'i'));
  }
  await fireEvent.press(screen.getByRole('button', { name: 'Save' }));
  // toMatchObject also compares the array's length, so exactly one save is expected: choosing
  // Tabby on the way sent none.
  await waitFor(() =>
    expect(app.world.requests(SAVE)).toMatchObject([
      { body: { payment_method: { code: 'tamara' } } },
    ]),
  );
});

test('a method that the checkout fills in leaves the step open that she has opened meanwhile, and her choice in it', async () => {
  const app = await renderApp({
    customer,
    // With both one-tap features off, the test goes through the separate delivery and payment
    // steps.
    prepare: (world) =>
      world.setToggles({
        isFeatureOneTapCheckoutEnabled: false,
        isFeatureOneTapDeliveryEnabled: false,
      }),
  });
  await app.until(selectShoppingCartId);
  putInCart(app.world, currentBag(app.world), PYJAMAS);
  await app.request(fetchShoppingCartRequest());
  await act(() => navigationService.navigate('secureCheckoutDeliveryMethod'));
  await screen.findByText('Home Delivery');
  // Held before the delivery step is saved, because that save leads to a payment method request,
  // which has to be still open when she reaches the payment step.
  const release = app.world.hold(SAVE);
  const method = { carrier_code: 'tervalodelivery', method_code: 'armx_s01' };
  await app.dispatch(saveShippingInformationRequest({ addressData: ADDRESS, method }));
  // Waits until the filled-in method has been sent. Navigating earlier would not produce the
  // overlap under test.
  await app.until(() => app.world.requests(SAVE).length > 0);
  await act(() => navigationService.navigate('secureCheckoutPaymentMethod'));
  // The delivery step fills in a method too, which would replace one that the shopper saves now.
  await fireEvent.press(await screen.findByText('KNET'));
  // Her choice is accepted, but it cannot be saved while the other save is running.
  expect(screen.getByRole('button', { name: 'Save' })).toBeDisabled();
  release();

  // Waits for the whole delivery save, not just the held call, before pressing the button.
  await app.until((state) => !selectIsRequestLoading(saveShippingInformationRequest)(state));
  await fireEvent.press(screen.getByRole('button', { name: 'Save' }));
  // The last request is the one to check, as the filled-in method was recorded before it.
  await waitFor(() =>
    expect(app.world.requests(SAVE).at(-1)?.body).toMatchObject({
      payment_method: { code: 'checkout_com_upapi_knet' },
    }),
  );
});

test('a method that she saved before she went back leaves the step open again, with her new choice', async () => {
  const app = await renderApp({ market: 'are' });
  await app.until(selectShoppingCartId);
  putInCart(app.world, currentBag(app.world), PYJAMAS);
  await app.request(fetchAggregatedInformationRequest({}));
  await act(() => navigationService.navigate('secureCheckoutDeliveryMethod'));
  // Opens the step, chooses a provider and presses Save, whether or not that press can take
  // effect.
  const chooseAndSave = async (provider: string) => {
    await act(() => navigationService.navigate('secureCheckoutPaymentMethod'));
    await fireEvent.press(await screen.findByText(new RegExp(`with ${provider}$`)));
    await fireEvent.press(screen.getByRole('button', { name: 'Save' }));
  };

  const release = app.world.hold(SAVE);
  await chooseAndSave('Tabby');
  // Going back ends this opening of the step. The next one has a new route key, by which
  // useMethodChoice tells its own save from an earlier one.
  await act(() => navigationService.dispatch(CommonActions.goBack()));
  await chooseAndSave('Tamara');
  release();
  // The button becoming enabled shows that the late Tabby answer has neither closed the step nor
  // left it blocked.
  await waitFor(() => expect(screen.getByRole('button', { name: 'Save' })).toBeEnabled());
  await fireEvent.press(screen.getByRole('button', { name: 'Save' }));
  // Two bodies are expected although Save was pressed three times: the press made while Tabby's
  // save was held sends nothing.
  await waitFor(() =>
    expect(app.world.requests(SAVE).map(({ body }) => body)).toMatchObject([
      { payment_method: { code: 'tabby' } },
      { payment_method: { code: 'tamara' } },
    ]),
  );
});

test('a new card that is saved after she went back does not replace the one that she has picked since', async () => {
  const app = await renderApp({ customer });
  await app.until(selectUserPaymentMethodsDataIsLoaded);
  const picked = app
    .select(selectUserSavedPaymentMethods)
    .find(({ maskedCC }) => maskedCC === '4444');
  if (!picked) throw new Error('No card ends in 4444');
  await app.request(fetchAggregatedInformationRequest({}));
  // Dispatches a navigation action directly, which allows any screen name and params to be given.
  const open = (name: string, params?: object) =>
    act(() => navigationService.dispatch(CommonActions.navigate(name, params)));
  await open('secureCheckoutPaymentMethod');
  await open('secureCheckoutAddPaymentCard', {
    shouldReturnToCheckout: true,
    formInitialValues: newCard().data,
  });
  const release = app.world.hold(SAVE);
  await fireEvent.press(await screen.findByTestId('add_payment_card_submit'));
  // The new card's save has to be on its way before she goes back, or its answer could not arrive
  // late.
  await app.until(() => app.world.requests(SAVE).length > 0);
  await act(() => navigationService.dispatch(CommonActions.goBack()));
  // Passes the picked card as route params, the way the payment step gets a choice made on another
  // screen.
  await open('secureCheckoutPaymentMethod', {
    creditCardRequestData: toSavedCardSelection(picked),
  });
  release();

  // The check has to wait for the late save to finish, since before that the picked card would be
  // showing anyway.
  await app.until((state) => !selectIsRequestLoading(savePaymentMethodInformationRequest)(state));
  expect(await screen.findByText('**** 4444')).toBeTruthy();
});
