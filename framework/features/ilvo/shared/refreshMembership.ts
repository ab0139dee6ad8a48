/*
 * Calls the loading sagas directly instead of dispatching their requests, so a caller that
 * delegates to it goes on only after the reload has ended.
 */
import { call, select } from 'typed-redux-saga';

import { injectSagas } from '@framework/core/registry';
import type { Saga } from '@framework/core/sagas/types';
import { selectIsUserAuthorized } from '@framework/core/user/selectors';

import { fetchIlvoCustomerByOstrelleIdentifierRequest } from '../model/actions';
import { selectIlvoOstrelleIdentifier } from '../model/selectors';

/** Reloads the shopper's standing: a customer's from her account, a guest's by her card. */
export function* refreshMembership(): Saga {
  const sagas = injectSagas();
  const cardNumber = yield* select(selectIlvoOstrelleIdentifier);
  // The account takes precedence even when a card number is stored. A guest without a card has
  // nothing to reload.
  if (yield* select(selectIsUserAuthorized)) {
    yield* call(sagas.fetchIlvoWidgetInfoSaga);
  } else if (cardNumber) {
    yield* call(
      sagas.fetchIlvoCustomerByOstrelleIdentifierSaga,
      fetchIlvoCustomerByOstrelleIdentifierRequest(cardNumber),
    );
  }
}
