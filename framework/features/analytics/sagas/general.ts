/*
 * Handles account, search, coupon and wishlist-removal events, which go to Firebase and, depending
 * on the event, also to Dynamic Yield or Exponea. generalEventsSaga picks the handler by name.
 * Login and sign-up follow the same path: Firebase first, then identification in Dynamic Yield,
 * then Exponea with the common data. Calls within a handler run in sequence, so a failure stops
 * the later ones.
 */
import { all, call } from 'typed-redux-saga';

import { injectSagas } from '@framework/core/registry';
import type { Saga } from '@framework/core/sagas/types';
import { getJWTPayload } from '@framework/services/getJWTPayload';
import { injectSecureUserStorageService } from '@framework/services/inject';

import type { EventOf, NamedEvent } from '../model/events';
import { withoutBrand } from '../model/payloads/exponea';
import { logToFirebase, trackInExponea } from './sinks';

export function* generalEventsSaga(event: NamedEvent): Saga {
  const sagas = injectSagas();
  switch (event.name) {
    case 'search':
      return yield* call(sagas.searchEventHandlerSaga, event);
    case 'e_view_search_results':
    case 'snap_purchase':
      return yield* call(sagas.commonSnapGeneralEventHandlerSaga, event);
    case 'login':
      return yield* call(sagas.loginEventHandlerSaga, event);
    case 'sign_up':
      return yield* call(sagas.signUpEventHandlerSaga, event);
    case 'e_coupon_added':
      return yield* call(sagas.couponAddedEventHandlerSaga, event);
    case 'e_remove_from_wishlist':
      return yield* call(sagas.removeFromWishlistEventHandlerSaga, event);
    // Names without their own case are not lost: the generic handler logs them to Firebase with
    // their data unchanged.
    default:
      return yield* call(sagas.genericGeneralEventHandlerSaga, event);
  }
}

export function* searchEventHandlerSaga({ name, data }: EventOf<'search'>): Saga {
  // Sent before the Firebase log, so an error here also prevents the log entry. The coupon handler
  // uses the same order.
  yield* call(injectSagas().sendDyEventSaga, 'Keyword Search', {
    dyType: 'keyword-search-v1',
    keywords: data.search_term,
  });
  yield* logToFirebase(name, data);
}

export function* couponAddedEventHandlerSaga({ name, data }: EventOf<'e_coupon_added'>): Saga {
  yield* call(injectSagas().sendDyEventSaga, 'Promo Code Entered', {
    dyType: 'enter-promo-code-v1',
    code: data.coupon,
  });
  yield* logToFirebase(name, data);
}

function* identifyInDy(name: string, dyType: string): Saga {
  const { accessToken } = injectSecureUserStorageService();
  // The token must already be in secure storage when the event is handled. Without one only this
  // step is skipped, and the login or sign-up handler goes on to Exponea.
  if (!accessToken) return;
  // The customer id is the subject claim of the access token, or undefined when the token yields
  // no payload.
  yield* call(injectSagas().sendDyEventSaga, name, {
    dyType,
    cuid: getJWTPayload(accessToken)?.sub,
    cuidType: 'id',
  });
}

export function* loginEventHandlerSaga({ name, data }: EventOf<'login'>): Saga {
  yield* logToFirebase(name, data);
  yield* identifyInDy('Login', 'login-v1');
  // Called without a screen name, so the location is taken from the current screen's tracking
  // data.
  const common = yield* call(injectSagas().getExponeaAnalyticsCommonData);
  yield* trackInExponea('login', {
    ...withoutBrand(common),
    category: 'Login',
    platform: 'App',
    login_type: data.method,
  });
}

export function* signUpEventHandlerSaga({
  name,
  data: { method, emailOptIn },
}: EventOf<'sign_up'>): Saga {
  // Only the method goes to Firebase. The e-mail opt-in is held back here and sent to Exponea
  // below.
  yield* logToFirebase(name, { method });
  yield* identifyInDy('Signup', 'signup-v1');
  const common = yield* call(injectSagas().getExponeaAnalyticsCommonData);
  // Unlike the login event, this one keeps the brand in its common fields.
  yield* trackInExponea('register', {
    ...common,
    category: 'Registration',
    platform: 'App',
    signup_type: method,
    email_opt_in: emailOptIn,
  });
}

export function* removeFromWishlistEventHandlerSaga({
  name,
  data: { ecommerceData, ...data },
}: EventOf<'e_remove_from_wishlist'>): Saga {
  // ecommerceData was split off in the parameters, so Firebase gets the remaining fields only.
  yield* logToFirebase(name, data);
  // Without product data the removal is still logged, but Exponea gets no event.
  if (!ecommerceData) return;
  const screenName = ecommerceData.pageData?.trackingScreenName;
  // Sends one removal per item in parallel, all with the screen name of the original event.
  yield* all(
    ecommerceData.items.map((productItem) =>
      call(injectSagas().sendExponeaWishlistToggleEvent, {
        action: 'remove' as const,
        productItem,
        screenName,
      }),
    ),
  );
}
