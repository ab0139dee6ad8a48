/*
 * Turns a matched link into a navigation action and hands it to the dispatchNavigationAction that
 * came with the input. Handlers made with opens just build the action; orderDetailsHandle is
 * written out because it may dispatch to the store instead. The helpers from navigate decide how
 * the screen is stacked: to and within navigate, while toPage may push another page of the same
 * kind. contentPages calls two of these handlers itself, with a route and a query of its own.
 */
import { CommonActions, StackActions, type NavigationAction } from '@react-navigation/native';

import { navigationService } from '@framework/core/navigation/navigationService';
import { dangerouslyGetStoreInstance } from '@framework/core/store/instance';
import { refreshOrder } from '@framework/features/orders/model/actions';
import type { OrderDetailsParams } from '@framework/features/orders/model/routes';
import { selectOrderData } from '@framework/features/orders/model/selectors';

import type { HandlerInput, LinkHandler } from '../model/types';
import { isSignedIn, to, toPage, within, withinAnew } from './navigate';

/**
 * The action is built when the link is handled, not when the handler is defined, so builders such
 * as signInHandle can read the sign-in state and the open route of that moment.
 */
const opens =
  (actionFor: (input: HandlerInput) => NavigationAction) =>
  (input: HandlerInput): void =>
    input.dispatchNavigationAction(actionFor(input));

export const genericRoutHandle = opens(({ route, query }) =>
  CommonActions.navigate(route.routeName, { ...query }),
);

/** Above the page with the link, whichever tab that is in, so that Back returns there. */
export const errorRouteHandle = opens(({ error, deeplinkURL, location, title }) =>
  StackActions.push('deeplinkErrorScreen', { error, deeplinkURL, location, title }),
);

export const resetPasswordHandle = opens(
  ({ query: { lng, user_id = '', timestamp = '', reset_token = '' } }) =>
    to('resetPassword', { lng, user_id, timestamp, reset_token }),
);
export const forgotPasswordHandle = opens(({ query }) =>
  within('startSignIn', 'forgotPassword', query),
);
export const signInHandle = opens(() => {
  if (isSignedIn()) return within('myAccount', 'myAccountHome');
  // The shopper may be at a later step of the sign-in.
  return navigationService.getIsScreenPresentInNavigation('startSignIn')
    ? CommonActions.navigate('startSignIn', undefined, { merge: true })
    : within('startSignIn', 'signIn');
});

/** The order in front is only read again: a message may tell that it has changed. */
export const orderDetailsHandle: LinkHandler = ({ query, dispatchNavigationAction }) => {
  const store = dangerouslyGetStoreInstance();
  const front: { currentRouteKey?: string; params?: OrderDetailsParams } =
    navigationService.getCurrentRouteData();
  // This is false or undefined unless an order page with an order number is in front, and then the
  // linked order is opened as a page.
  const id = front.currentRouteKey === 'orderDetails' && front.params?.orderNumber;
  // The route's own orderNumber finds the order in the store, and that order's number is compared
  // with the link, whose pattern calls it productCode.
  if (store && id && selectOrderData(store.getState(), id).number === query.productCode)
    store.dispatch(refreshOrder(id));
  else dispatchNavigationAction(withinAnew('myAccount', 'orderDetails', { ...query }));
};
export const myOrdersHandle = opens(() => within('myAccount', 'myOrders'));
export const wishlistHandle = opens(() => within('myAccount', 'favourites'));
export const aboutHandle = opens(() => within('myAccount', 'about'));

export const productCategoriesHandle = opens(({ query }) =>
  within('search', 'productCategories', { rootCategoryId: query.category }),
);
/**
 * The query is spread last, so a clearInput in the link would win over true.
 */
export const searchHandle = opens(({ query }) =>
  toPage('productSearch', { clearInput: true, ...query }, 'search'),
);
export const magazineListHandler = opens(({ query }) =>
  toPage('magazineList', { page: query.page }),
);
/** All stores, also when those of a product are open. */
export const storeFinderHandler = opens(() =>
  toPage('storeLocator', { isStoreLocator: true, productCode: undefined }),
);
export const myFitHandle = opens(() => to('myFit'));

export const eGiftCategoryHandle = opens(({ query }) => to('eGiftCategory', { ...query }));
export const egiftCardBalanceHandler = opens(() =>
  within('eGift', 'eGiftAdd', { getBalanceSuccessRedirect: 'eGiftBalance' }),
);

export const shoppingCartHandle = opens(() => within('shoppingCartNavigator', 'shoppingCart'));
/**
 * With the cart in front, the params of the open screen are changed in place and shouldReloadData
 * is set; from elsewhere the cart is opened with the shared data alone.
 */
export const shareCartHandle: LinkHandler = opens(({ query }) =>
  navigationService.getCurrentRouteData().currentRouteKey === 'shoppingCart'
    ? CommonActions.setParams({ sharedCartData: query.data, shouldReloadData: true })
    : within('shoppingCartNavigator', 'shoppingCart', { sharedCartData: query.data }),
);
