/*
 * Renders the whole app on the sandbox's data and uses it as a shopper would. The first test goes
 * from search through the choice of a size to the bag, and compares the screen with the bag that
 * the sandbox holds. The second opens a page directly to look at its heading. Each step waits for
 * its element, as screens and data arrive late.
 */
import { act, fireEvent, screen, within } from '@testing-library/react-native';

import { navigationService } from '@framework/core/navigation/navigationService';
import { currentBag } from '@sandbox/data/cart/carts.ts';
import { EXAMPLE } from '@sandbox/data/catalogue/examples.ts';
import { findProduct } from '@sandbox/data/catalogue/products.ts';
import { renderApp } from '@test/app';

/**
 * Limits a single wait; the first test as a whole has 120 seconds.
 */
const WAIT = { timeout: 20_000 };
const NAME = findProduct(EXAMPLE.sized)?.name.en ?? '';

const find = (testID: string) => screen.findByTestId(testID, {}, WAIT);
/**
 * Looks only within one container, because both the bottom bar and the size sheet have an "Add to
 * bag" button.
 */
const pressIn = async (testID: string, text: string) =>
  fireEvent.press(await within(await find(testID)).findByRole('button', { name: text }, WAIT));

it('starts as on a phone, and a product that she searches for goes into her bag', async () => {
  const { world } = await renderApp();

  await fireEvent.press(await find('Touchable_Search_Tab'));
  await fireEvent.press(await find('searchBarButton'));
  const field = await screen.findByPlaceholderText(/search|looking/i, {}, WAIT);
  await fireEvent.changeText(field, NAME);
  await fireEvent(field, 'submitEditing', { nativeEvent: { text: NAME } });
  await screen.findByText(/^\d+ Items$/, {}, WAIT);
  // The name can be on the screen more than once, so this keeps the last match. getAllByText
  // throws if there is none, so `reduce` never meets an empty list.
  const lastResult = screen.getAllByText(NAME).reduce((_, later) => later);
  await fireEvent.press(lastResult);

  await find('homeDelivery');
  await pressIn('bottomBar', 'Add to bag');
  await pressIn('sizeSheet', 'M');
  await pressIn('sizeSheet', 'Add to bag');
  await screen.findByText('Item added to the shopping bag.', {}, WAIT);

  await fireEvent.press(await find('Touchable_ShoppingCartNavigator_Tab'));
  const bag = within(await find('filledShoppingCart'));
  expect(bag.getByTestId(/RightContentName$/)).toHaveTextContent(NAME);
  expect(screen.getByRole('button', { name: 'Checkout' })).toBeEnabled();
  // toMatchObject also compares the length of an array, so a second line in the bag would fail
  // here.
  expect(currentBag(world).lines).toMatchObject([
    { sku: expect.stringMatching(/-M$/), quantity: 1 },
  ]);
}, 120_000);

it('heads a page that has no title of its own with nothing', async () => {
  await renderApp();
  await act(async () =>
    navigationService.navigate('appSliderCtaList', { appSliderData: { text: 'New colours' } }),
  );
  await screen.findByText('New colours', {}, WAIT);
  // React Navigation falls back on the route's name as a title. The wait above makes sure that the
  // page is there, or this would pass too early.
  expect(screen.queryByText('appSliderCtaList')).toBeNull();
});
