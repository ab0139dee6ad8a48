/*
 * Exercises the favourites screen inside the whole rendered app, from presses on the cards to the
 * messages and counts that follow. Each test opens the screen through openFavourites and finds a
 * product again by its code before touching it. The world of the app decides how requests end: it
 * can make one fail, hold it until released, or list those sent. Holding a request is what lets a
 * test act while an earlier action is still under way.
 */
import { StackActions } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';

import { navigationService } from '@framework/core/navigation/navigationService';
import { signInWithEmailRequest } from '@framework/core/user/actions';
import { EXAMPLE } from '@sandbox/data/catalogue/examples.ts';
import { demoSignIns } from '@sandbox/data/demo.ts';
import { renderApp } from '@test/app';
import type { Shopper } from '@test/shopper';
import { touch } from '@test/touch';

import { selectFavoriteProductsQuantity } from './model/selectors';

const ADD = 'POST /cart/items';
const FAILED = 'Something went wrong';
/**
 * Replaces the library's much shorter default wait where a result depends on requests.
 */
const WAIT = { timeout: 15_000 };

/**
 * Queries are bound to one card, because labels such as "Remove" occur on several. The card is
 * looked up anew at each call, so a test also waits here for a removed card to return.
 */
const cardOf = async (code: string) =>
  within(await screen.findByTestId(`productCardFavourites_${code}`, {}, WAIT));

/**
 * The vertical position matters: presses close together in place and time count as one, as the
 * last test shows.
 */
const pressTrash = async (code: string, pageY: number) =>
  touch((await cardOf(code)).getByLabelText('Remove'), pageY);

const pressMove = async (code: string) =>
  fireEvent.press((await cardOf(code)).getByText('Move to bag'));

/**
 * A shopper passed in replaces the default as a whole, so a call with only stored favourites has
 * no customer signed in.
 */
async function openFavourites(shopper: Shopper = { customer: demoSignIns.member.email }) {
  const app = await renderApp(shopper);
  await app.until(navigationService.getCurrentStateData);
  await act(() => navigationService.navigate('favourites'));
  return app;
}

it('moves a favourite to the bag once, and leaves the sizes of another open when that fails', async () => {
  const { world } = await openFavourites();
  world.fail(ADD);
  // The failure is set up first and then held back, so the error arrives only at release(), when
  // the sizes of the other product are open.
  const release = world.hold(ADD);
  const openOtherSizes = async () => {
    await pressMove(EXAMPLE.sized);
    await screen.findByText('Select Size');
  };
  await pressMove(EXAMPLE.bra);
  await openOtherSizes();
  await fireEvent.press(screen.getByLabelText('Close'));
  // Second press on the same product while its first request is still held; it must not lead to
  // another request.
  await pressMove(EXAMPLE.bra);
  await openOtherSizes();

  release();
  await screen.findByText(/^Something went wrong while adding/, {}, WAIT);
  expect(screen.getByText('Select Size')).toBeOnTheScreen();
  // Two presses on the first product, one request.
  expect(world.requests(ADD)).toHaveLength(1);
});

it('asks for no size of a product that has none', async () => {
  await openFavourites({ stored: { favorites: { items: [{ productCode: EXAMPLE.noSize }] } } });
  expect((await cardOf(EXAMPLE.noSize)).queryByText('Size')).toBeNull();
  await pressMove(EXAMPLE.noSize);
  await screen.findByText('Item added to the shopping bag.', {}, WAIT);
});

it('unlocks what her tier may buy once she has signed in from one of the products', async () => {
  const productCode = EXAMPLE.topTierPreAccess;
  const app = await openFavourites({ stored: { favorites: { items: [{ productCode }] } } });
  // A function and not a stored element, so that each check looks at the button as rendered at
  // that time.
  const moveToBag = async () =>
    (await cardOf(productCode)).getByRole('button', { name: 'Move to bag' });
  expect(await moveToBag()).toBeDisabled();

  await act(() => navigationService.navigate('productDetail', { sku: productCode }));
  const { email: login, password } = demoSignIns.plusMember;
  await app.request(signInWithEmailRequest({ login, password }));
  // Going back gives the list focus again after the sign-in, the case in which openList in
  // useFavouritesPages reloads.
  await act(() => navigationService.dispatch(StackActions.pop()));
  await waitFor(async () => expect(await moveToBag()).toBeEnabled(), WAIT);
});

it('says why a removed favourite comes back, also when she has left, and lets her undo the next', async () => {
  const app = await openFavourites();
  app.world.fail('DELETE /customer/wishlist/item/*');
  await pressTrash(EXAMPLE.bra, 100);
  // This second removal settles the first, whose failure then brings its card back, while "Undo"
  // now concerns this one.
  await pressTrash(EXAMPLE.sized, 400);
  await screen.findByText(FAILED, {}, WAIT);
  await cardOf(EXAMPLE.bra);
  await fireEvent.press(screen.getByText('Undo'));
  await cardOf(EXAMPLE.sized);

  await pressTrash(EXAMPLE.sized, 700);
  // The screen is left before the removal has failed, so the message has to appear in the snackbar
  // of the app.
  await act(() => navigationService.dispatch(StackActions.pop()));
  await screen.findByTestId('appSnackbar_snackbarContentTitle', {}, WAIT);
});

it('can still undo a removal when another favourite has reached the bag meanwhile', async () => {
  const { world } = await openFavourites();
  const release = world.hold(ADD);
  await pressMove(EXAMPLE.bra);
  // The removal starts while the other product is still on its way to the bag, so the success
  // message comes with an undo pending.
  await pressTrash(EXAMPLE.sized, 400);
  release();
  await screen.findByText('Item added to the shopping bag.', {}, WAIT);
  // The recommendations, which have a "Close" button, must not cover the "Undo".
  expect(screen.queryByLabelText('Close')).toBeNull();
  await fireEvent.press(screen.getByText('Undo'));
  await cardOf(EXAMPLE.sized);
});

it('removes one favourite with a double press, and two with a press on each', async () => {
  const app = await openFavourites();
  await cardOf(EXAMPLE.bra);
  const count = app.select(selectFavoriteProductsQuantity);

  // The argument is evaluated while the spy still calls through, so time stands still at the real
  // current moment and only the position tells the presses apart.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now());
  await pressTrash(EXAMPLE.bra, 100);
  // The next favourite has moved up under the shopper's finger.
  await pressTrash(EXAMPLE.sized, 110);
  expect(app.select(selectFavoriteProductsQuantity)).toBe(count - 1);
  // 100 and 110 lie 10 apart and counted as one press; 400 is far from both, so it counts although
  // no time has passed.
  await pressTrash(EXAMPLE.sized, 400);
  expect(app.select(selectFavoriteProductsQuantity)).toBe(count - 2);
  clock.mockRestore();
});
