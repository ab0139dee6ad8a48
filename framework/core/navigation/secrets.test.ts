/*
 * Checks that secrets are dropped by field name or masked inside links, both in a whole navigation
 * state and in the record for analytics.
 */
import { getRouteData } from './getRouteData';
import { withoutSecrets } from './secrets';

it('keeps secrets out of a stored state, however deep they lie', () => {
  // `creditCardRequestData` goes as a whole because its own name matches. `deeplinkURL` stays,
  // with only its token segment masked.
  const params = {
    context: 'checkout',
    creditCardRequestData: { number: '4242424242424242', cvv: '100' },
    params: { cardNumber: '6001', reset_token: 'abc', cartToken: 'def', sku: 'A1' },
    deeplinkURL: 'https://shop.example/en/user/reset/7/1700/abc/new/login',
  };

  expect(withoutSecrets({ routes: [{ name: 'eGift', params }] }).routes[0]?.params).toEqual({
    context: 'checkout',
    params: { sku: 'A1' },
    deeplinkURL: 'https://shop.example/en/user/reset/7/1700/***/new/login',
  });
});

it('describes the current route for analytics without its secrets', () => {
  const routes = ['bottomTab', 'eGift', 'resetPassword'].map((name) => ({
    name,
    key: `${name}-x-1`,
  }));

  // The history leaves out the current route and runs backwards from it.
  expect(
    getRouteData(
      { index: 2, routes },
      { key: 'resetPassword-x-1', params: { user_id: '7', reset_token: 'abc' } },
    ),
  ).toEqual({
    params: { user_id: '7' },
    currentRouteKey: 'resetPassword',
    routeHistory: ['eGift', 'bottomTab'],
  });
});
