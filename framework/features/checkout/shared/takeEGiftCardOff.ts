/*
 * Removes the eGift card from the cart and then from the checkout state.
 */
import { call, put, select } from 'typed-redux-saga';

import type { Saga } from '@framework/core/sagas/types';
import { selectCartTokens } from '@framework/features/bag/model/selectors';
import { injectNetworkService } from '@framework/services/inject';

import { removeCheckoutEGiftCardInfo } from '../model/actions';
import { withFreshTotals } from './withFreshTotals';

export function* takeEGiftCardOff(): Saga {
  const tokens = yield* select(selectCartTokens);
  // Totals are read again even if the removal fails; the error then passes on, and the card's info
  // stays in the state.
  yield* withFreshTotals(() => call(injectNetworkService().removeEGiftCard, tokens));
  yield* put(removeCheckoutEGiftCardInfo());
}
