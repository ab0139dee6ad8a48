/*
 * Builds the saga that starts the app's root sagas in a fixed order. The clearing of session
 * memories is forked first, then the listed names, then other keys that end in `RootSaga`, and
 * last the extra saga. Each root saga runs inside `reported`, so an error that escapes one is
 * reported and leaves the others running.
 */
import { fork, take } from 'typed-redux-saga';

import type { Sagas } from '../registry';
import { forgetSession, sessionEnded } from './session';
import type { Saga } from './types';
import { reported } from './watchers';

// Watchers of one action run in the order in which they were registered. Root sagas that are not
// listed start last.
const ROOT_SAGA_ORDER: readonly (keyof Sagas)[] = [
  'analyticsRootSaga',
  'appRootSaga',
  'appStepperRootSaga',
  'ilvoRootSaga',
  'authRootSaga',
  'benefitsRootSaga',
  'biometricsRootSaga',
  'configurablePageRootSaga',
  'contactUsRootSaga',
  'countriesRootSaga',
  'crashlyticsRootSaga',
  'deliveryAddressesRootSaga',
  'eGiftRootSaga',
  'favoritesRootSaga',
  'plendorRootSaga',
  'inAppReviewRootSaga',
  'languagesRootSaga',
  'mapClickAndCollectRootSaga',
  'mapDeliveryRootSaga',
  'membershipRootSaga',
  'myAccountRootSaga',
  'myFitRootSaga',
  'notificationInboxRootSaga',
  'olapicRootSaga',
  'ordersRootSaga',
  'performanceRootSaga',
  'phoneVerifyRootSaga',
  'productPreviewRootSaga',
  'productReviewRootSaga',
  'productsRootSaga',
  'rateAppNavigationRootSaga',
  'recommendationsBottomSheetRootSaga',
  'searchRootSaga',
  'searchAddressRootSaga',
  'secureCheckoutRootSaga',
  'shopCategoriesRootSaga',
  'shoppingCartRootSaga',
  'userDetailsRootSaga',
  'localizationRootSaga',
  'savedCardsRootSaga',
  'productDeliveryRootSaga',
  'productDetailsRootSaga',
];

function* forgetEndedSessions(): Saga {
  for (;;) {
    yield* take(sessionEnded);
    forgetSession();
  }
}

export function createRootSaga(sagas: Sagas, extraRootSaga?: () => Saga) {
  const byName = new Map<string, () => Saga>(Object.entries(sagas));
  const unlisted = [...byName.keys()].filter((name) => name.endsWith('RootSaga'));
  // The set keeps a name's first place, so a listed saga is not started twice: listed [a, b] and
  // found [c, a] give a, b, c.
  const names = [...new Set([...ROOT_SAGA_ORDER, ...unlisted])];

  return function* rootSaga(): Saga {
    // Forked first, so that its `take` is registered before those of the root sagas.
    yield* fork(forgetEndedSessions);
    // A listed name that `sagas` lacks gives undefined and is skipped.
    for (const saga of [...names.map((name) => byName.get(name)), extraRootSaga]) {
      if (saga) yield* fork(reported(saga));
    }
  };
}
