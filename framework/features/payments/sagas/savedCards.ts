/*
 * Reads, changes and removes the user's saved cards over the network and reports the results as
 * actions. The three request handlers catch their own errors, so a failure does not escape into
 * the watcher that started them. getUserSavedPaymentMethodsSaga is meant to be called by other
 * sagas: it returns the cards and loads them first when needed.
 */
import { call, put, select } from 'typed-redux-saga';

import { injectSagas } from '@framework/core/registry';
import { awaitBriefly } from '@framework/core/sagas/awaitBriefly';
import { doOnce } from '@framework/core/sagas/sendOnce';
import type { Saga } from '@framework/core/sagas/types';
import {
  deletePaymentMethodFailure,
  deletePaymentMethodRequest,
  deletePaymentMethodSuccess,
  fetchSavedPaymentMethodsFailure,
  fetchSavedPaymentMethodsSuccess,
  setDefaultPaymentMethodFailure,
  setDefaultPaymentMethodRequest,
  setDefaultPaymentMethodSuccess,
} from '@framework/core/user/actions';
import {
  selectIsUserAuthorized,
  selectUserPaymentMethodsDataIsLoaded,
  selectUserSavedPaymentMethods,
} from '@framework/core/user/selectors';
import type { SavedPaymentCard } from '@framework/core/user/types';
import { injectNetworkService } from '@framework/services/inject';

/**
 * Returns nothing; the cards travel in the success action, and a caller has to read them from the
 * store.
 */
export function* fetchSavedPaymentMethodsSaga(): Saga {
  try {
    const cards = yield* call(injectNetworkService().getUserPaymentMethods);
    yield* put(fetchSavedPaymentMethodsSuccess(cards));
  } catch (error) {
    yield* put(fetchSavedPaymentMethodsFailure(error));
  }
}

/**
 * Gives the cards that the store holds at the end, whether or not the load succeeded, because the
 * fetching saga does not throw when its request fails.
 */
export function* getUserSavedPaymentMethodsSaga(): Saga<SavedPaymentCard[]> {
  const isLoaded = yield* select(selectUserPaymentMethodsDataIsLoaded);
  // Loaded cards are not fetched again, and for a user who is not authorized no request is made.
  if (!isLoaded && (yield* select(selectIsUserAuthorized)))
    yield* awaitBriefly(injectSagas().fetchSavedPaymentMethodsSaga);
  return yield* select(selectUserSavedPaymentMethods);
}

/**
 * The success action carries the card from the request, not an answer from the server.
 */
export function* setDefaultPaymentMethodSaga({
  payload: card,
}: ReturnType<typeof setDefaultPaymentMethodRequest>): Saga {
  try {
    yield* call(injectNetworkService().setDefaultPaymentMethod, card);
    yield* put(setDefaultPaymentMethodSuccess(card));
  } catch (error) {
    yield* put(setDefaultPaymentMethodFailure(error));
  }
}

export function* deletePaymentMethodSaga({
  payload: card,
}: ReturnType<typeof deletePaymentMethodRequest>): Saga {
  try {
    // Taken off the service and called without it, so neither function can rely on `this`.
    const { deletePaymentMethod, getUserPaymentMethods } = injectNetworkService();
    // doOnce receives a label with the token, the removal itself, and a check that fetches the
    // list anew and is true when the token is gone. After removing b from a and b, the list holds
    // just a and the check gives true; an empty list does as well.
    yield* doOnce(
      `removal of card ${card.token}`,
      () => deletePaymentMethod(card.token),
      async () => !(await getUserPaymentMethods()).some(({ token }) => token === card.token),
    );
    yield* put(deletePaymentMethodSuccess(card));
  } catch (error) {
    yield* put(deletePaymentMethodFailure(error));
  }
}
