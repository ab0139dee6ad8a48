/*
 * Loads the eGift products and sends purchases to the cart service. `readProducts` serves both the
 * product list and the top-up, which differ in `kind`. A new card goes through `addOnce` and
 * brings back totals, while a top-up is sent directly and brings back a cart. Each exported saga
 * ends in a success or a failure action.
 */
import { call, put, select } from 'typed-redux-saga';

import type { Saga } from '@framework/core/sagas/types';
import { selectIsUserAuthorized, selectUserEmail } from '@framework/core/user/selectors';
import { addOnce } from '@framework/features/bag/shared/addOnce';
import { injectNetworkService } from '@framework/services/inject';

import * as actions from '../model/actions';
import { prepareEGiftCardDetailsList } from '../model/products';
import type { EGiftCardStyle } from '../model/types';

function* readProducts(kind?: 'TOP_UP'): Saga<EGiftCardStyle[]> {
  const answer = yield* call(injectNetworkService().getEGiftDetails, kind);
  return prepareEGiftCardDetailsList(answer);
}

export function* eGiftCardDetailsSaga(): Saga {
  try {
    yield* put(actions.eGiftDetailsSuccess(yield* readProducts()));
  } catch (error) {
    yield* put(actions.eGiftDetailsFailure(error));
  }
}

export function* eGiftAddToCardSaga({
  payload,
}: ReturnType<typeof actions.addGiftCardToShoppingCartRequest>): Saga {
  try {
    const line = payload.requestData;
    // The request is passed as a function, so `addOnce` decides when it is sent.
    const { totals } = yield* addOnce(line.productCode, () =>
      injectNetworkService().addGiftCardToShoppingCart(line),
    );
    // Cleared only once the cart has taken the card, so a failed attempt keeps what the shopper
    // filled in.
    yield* put(actions.setGiftCardPersonalisationOption(null));
    yield* put(actions.addGiftCardToShoppingCartSuccess(totals));
  } catch (error) {
    yield* put(actions.addGiftCardToShoppingCartFailure(error));
  }
}

export function* fetchEGiftCardTopUpDataSaga(): Saga {
  try {
    // Only the first product counts. An empty list leaves `product` undefined, and the throw turns
    // that into the failure action.
    const [product] = yield* readProducts('TOP_UP');
    if (!product) throw new Error('The market has no top-up product');
    yield* put(actions.getGiftCardTopUpDataSuccess(product));
  } catch (error) {
    yield* put(actions.getGiftCardTopUpDataFailure(error));
  }
}

/** A top-up gets a cart of its own. */
export function* sendEGiftTopUpRequestSaga({
  payload,
}: ReturnType<typeof actions.addGiftCardTopUpRequest>): Saga {
  try {
    // A guest gets `undefined`. Placed after the spread below, `email` is settled here whatever
    // the payload has.
    const email = (yield* select(selectIsUserAuthorized))
      ? yield* select(selectUserEmail)
      : undefined;
    const cart = yield* call(injectNetworkService().sendEGiftTopUp, { ...payload, email });
    yield* put(actions.addGiftCardTopUpSuccess(cart));
  } catch (error) {
    yield* put(actions.addGiftCardTopUpFailure(error));
  }
}
