/*
 * Renders the whole app for a demo customer and steers it with navigation actions instead of
 * presses. The first table opens pages inside a nested stack or straight on the root stack and
 * looks for a text of each. The second opens a step on the root, covers it with another page,
 * dispatches the step's success and expects the step to be gone after Back.
 */
import { CommonActions, StackActions } from '@react-navigation/native';
import { act, screen, waitFor } from '@testing-library/react-native';

import { navigationService } from '@framework/core/navigation/navigationService';
import {
  fetchOrderByIdRequest,
  sendOrderReturnRequestSuccess,
} from '@framework/features/orders/model/actions';
import { submitProductReviewSuccess } from '@framework/features/reviews/model/actions';
import { toFirstReviewStep } from '@framework/features/reviews/model/routes';
import { EXAMPLE } from '@sandbox/data/catalogue/examples.ts';
import { demoSignIns } from '@sandbox/data/demo.ts';
import { PAST_ORDERS } from '@sandbox/data/orders/pastOrderPlans.ts';
import { renderApp } from '@test/app';

/** As a text of the app's, or in a web view's page. */
const isShown = (text: string) =>
  !!screen.queryByText(text) ||
  screen.container.queryAll(({ props }) => JSON.stringify(props.source ?? '').includes(text))
    .length > 0;

// Nothing leads to the last; the journeys open the others in the account tab only.
it.each([
  ['search', 'myIlvo', 'Layla Haddad'],
  ['root', 'myIlvo', 'Layla Haddad'],
  ['root', 'myPoints', '245 Points'],
  ['root', 'pointsDetails', 'Moving up'],
  ['eGift', 'eGiftAmountOTP', 'Confirm spending'],
] as const)('the %s stack opens %s', async (stack, route, text) => {
  const app = await renderApp({ customer: demoSignIns.member.email });
  await app.until(navigationService.getCurrentStateData);
  // The push names the root's key as its target, so the route lands there and not in a tab that
  // holds the same name. In a nested stack, `initial: false` keeps the stack's first route beneath
  // the opened one.
  const action =
    stack === 'root'
      ? { ...StackActions.push(route), target: navigationService.getCurrentStateData()?.key }
      : CommonActions.navigate(stack, { screen: route, initial: false });
  await act(() => navigationService.dispatch(action));

  await waitFor(() => expect(isShown(text)).toBe(true));
  // `myIlvo` pushed on the root counts as present, but the same route inside `search` does not.
  expect(navigationService.getIsScreenPresentInNavigation(route)).toBe(stack === 'root');
});

const order = PAST_ORDERS.returnable.id;
const product = { productCode: EXAMPLE.bra, styleCode: '', productImageUrl: '', productTitle: '' };

it.each([
  [
    'submitReview',
    toFirstReviewStep({ productsToReview: [product] }),
    submitProductReviewSuccess(product),
  ],
  [
    'returnItems',
    { orderNumber: order },
    sendOrderReturnRequestSuccess(undefined, { entityId: order }),
  ],
] as const)(
  'a step of %s that is done while she reads another page closes on her return',
  async (step, params, success) => {
    const app = await renderApp({ customer: demoSignIns.frequent.email });
    await app.until(navigationService.getCurrentStateData);
    await app.request(fetchOrderByIdRequest(order));
    const rootRoutes = () =>
      navigationService.getCurrentStateData()?.routes.map(({ name }) => name);
    const open = (name: string, given?: object) =>
      act(() => navigationService.dispatch(CommonActions.navigate(name, given)));

    await open(step, params);
    await open('faqs');
    await app.dispatch(success);
    // Success alone must not remove a covered step, so all three routes are still there. The step
    // closes only once `faqs` has gone, which leaves the tabs.
    expect(rootRoutes()).toEqual(['bottomTab', step, 'faqs']);
    await act(() => navigationService.dispatch(CommonActions.goBack()));
    await waitFor(() => expect(rootRoutes()).toEqual(['bottomTab']));
  },
);
