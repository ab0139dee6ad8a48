/*
 * Walks an order from a product list to the thank-you text by clicking only controls that can take
 * focus. Each step goes through `press`, which waits for an enabled control by role and name,
 * checks the whole tree for focusable controls without a role or name, and then sends the click.
 * The steps build on one another, since each starts from the screen that the one before it left.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { navigationService } from '@framework/core/navigation/navigationService';
import { EXAMPLE } from '@sandbox/data/catalogue/examples.ts';
import { findProduct } from '@sandbox/data/catalogue/products.ts';
import { demoSignIns } from '@sandbox/data/demo.ts';

import { renderApp } from '../app';

const NAME = findProduct(EXAMPLE.sized)?.name.en ?? '';
/**
 * Anchored at both ends, so `tab` matches and `tablist` does not.
 */
const ROLES = /^(button|checkbox|link|radio|switch|tab)$/;

/** What Android gives a keyboard or a switch to press. A text is not among it. */
const findControls = () =>
  screen.container.queryAll(({ props }) => props.onClick && props.focusable && !props.tabIndex);

async function press(role: string, name: string | RegExp) {
  const control = await waitFor(() => {
    // `getAllByRole` throws while nothing matches, and `waitFor` takes that as a reason to try
    // again, just like the throw below.
    const named = new Set(screen.getAllByRole(role, { name, disabled: false }));
    const found = findControls().find((each) => named.has(each));
    if (!found) throw new Error(`No ${role} called ${name} can be pressed`);
    return found;
  });

  // `findControls` walks the whole container, hidden parts too. Without `includeHiddenElements` a
  // properly named control on a covered screen would count as untold.
  const told = new Set(screen.getAllByRole(ROLES, { name: /\S/, includeHiddenElements: true }));
  const untold = findControls().filter((each) => !told.has(each));
  // Comparing IDs makes a failure name the controls at fault. One without a `testID` still fails,
  // as `[undefined]` is longer than `[]`.
  expect(untold.map(({ props }) => props.testID)).toEqual([]);
  // No `press`, which is a finger's and reaches what lies around the control too.
  await fireEvent(control, 'click', { nativeEvent: {} });
}

test('a shopper who cannot touch the screen buys what she finds in a list', async () => {
  await renderApp({ customer: demoSignIns.member.email });
  const list = { categoryId: 'search', searchQuery: NAME };
  await act(() => navigationService.navigate('productList', list));

  await press('button', `Favourites, ${NAME}`);
  await press('link', new RegExp(NAME));
  await press('button', 'Add to bag');
  await press('button', 'M');
  await press('button', 'Add to bag');
  // The tab's name carries the count, so this step also waits for the bag to hold one item.
  await press('tab', '1 My Bag');
  await press('button', 'Checkout');
  await press('radio', 'Standard Delivery');
  await press('button', 'Save');
  await press('button', 'Select your payment method');
  await press('radio', 'Cash on Delivery');
  await press('button', 'Save');
  await press('button', 'Pay now');
  expect(await screen.findByText('Thank You for Your Order!')).toBeOnTheScreen();
}, 120_000);
