/*
 * Answers the store's points requests. The sagas that only read hand a prepared call to settle,
 * which puts the matching success or failure action. A quote for the whole bag goes through
 * quoteBag, which takes the card and the products from the store when it runs, not from the
 * request. Applying points changes the cart, so it goes through changePoints and has its own
 * catch, because a refusal can also come inside an ordinary answer.
 */
import { call, put, select } from 'typed-redux-saga';

import type { Saga } from '@framework/core/sagas/types';
import { selectUserCurrencyEn } from '@framework/core/user/selectors';
import {
  fetchIlvoPointsInfoPDPFailure,
  fetchIlvoPointsInfoPDPRequest,
  fetchIlvoPointsInfoPDPSuccess,
} from '@framework/features/product-details/model/actions';
import { injectNetworkService } from '@framework/services/inject';

import * as actions from '../model/actions';
import { PointsRefusal } from '../model/points';
import { selectQuotedProducts } from '../model/quote';
import { selectIlvoOstrelleIdentifier } from '../model/selectors';
import { changePoints } from './changePoints';
import { settle } from './settle';

export function* fetchIlvoCartPointsSaga({
  payload,
}: ReturnType<typeof actions.fetchIlvoCartPointsRequest>): Saga {
  yield* settle(
    call(injectNetworkService().getOstrelleCartPoints, payload),
    actions.fetchIlvoCartPointsSuccess,
    actions.fetchIlvoCartPointsFailure,
  );
}

export function* fetchRedemptionRatioSaga(): Saga {
  yield* settle(
    call(injectNetworkService().getRedemptionRatio),
    actions.fetchRedemptionRatioSuccess,
    actions.fetchRedemptionRatioFailure,
  );
}

/** What the bag earns on the card in use. */
function* quoteBag(
  currencyCode: string,
  programCode?: string,
): Saga<{ ostrelle_points: number | null }> {
  // Both selects run inside the work given to settle, so an error here becomes the caller's
  // failure action.
  const ostrelleIdentifier = yield* select(selectIlvoOstrelleIdentifier);
  // Without a card no request is sent, and the null points count as a successful result, not as an
  // error.
  if (!ostrelleIdentifier) return { ostrelle_points: null };
  const products = yield* select(selectQuotedProducts);
  return yield* call(injectNetworkService().getOstrellePoints, {
    ostrelleIdentifier,
    currencyCode,
    products,
    programCode,
  });
}

export function* fetchOstrellePointsSaga({
  payload,
}: ReturnType<typeof actions.fetchOstrellePointsRequest>): Saga {
  // The currency is read while the arguments are built, so quoteBag receives a plain value,
  // whereas the card and products are read later, inside quoteBag.
  yield* settle(
    call(quoteBag, yield* select(selectUserCurrencyEn), payload.programCode),
    actions.fetchOstrellePointsSuccess,
    actions.fetchOstrellePointsFailure,
  );
}

export function* fetchIlvoPointsInfoSaga({
  payload: { inputPoints, currencyCode, programCode },
}: ReturnType<typeof actions.fetchIlvoPointsInfoRequest>): Saga {
  const { fetchIlvoPointsInfoSuccess: success, fetchIlvoPointsInfoFailure: failure } = actions;
  // With a card the bag itself is quoted and inputPoints plays no part. Without one, inputPoints
  // is what gets converted.
  if (yield* select(selectIlvoOstrelleIdentifier)) {
    // The success action carries the amount as text, so the quote is reshaped: 120 becomes "120",
    // 0 stays "0" and null becomes an empty string.
    yield* settle(
      call(quoteBag, currencyCode, programCode),
      ({ ostrelle_points }) => success({ money_amount: String(ostrelle_points ?? '') }),
      failure,
    );
  } else {
    yield* settle(
      call(injectNetworkService().getIlvoPointsInfo, inputPoints, currencyCode),
      success,
      failure,
    );
  }
}

export function* fetchProductDetailsIlvoPointsInfoSaga({
  payload: { inputPoints, currencyCode },
  meta,
}: ReturnType<typeof fetchIlvoPointsInfoPDPRequest>): Saga {
  // Both outcomes carry the meta of the request, so that an answer stays tied to the product page
  // request it belongs to.
  yield* settle(
    call(injectNetworkService().getIlvoPointsInfo, inputPoints, currencyCode),
    (points) => fetchIlvoPointsInfoPDPSuccess(points, meta),
    (error) => fetchIlvoPointsInfoPDPFailure(error, meta),
  );
}

export function* applyIlvoPointsSaga({
  payload,
}: ReturnType<typeof actions.applyIlvoPointsRequest>): Saga {
  try {
    // The second function tells whether a cart already has the requested points. For a request of
    // 500, a cart at 499.6 matches, since it is 0.4 off, while one at 499.5 does not, since the
    // limit itself is excluded.
    const responsePayload = yield* changePoints(
      () => call(injectNetworkService().applyIlvoPoints, payload),
      // The cart's points are worked out from their rounded worth, so they may be off by a fraction.
      ({ convertedIlvoPaymentTotal: points }) => Math.abs(points - payload.redeemPoints) < 0.5,
    );
    // An answer can arrive normally and still hold an error. Throwing moves it to the catch below,
    // so the success action is not put and the message travels with the failure.
    if (responsePayload.error) throw new PointsRefusal(responsePayload.message);
    yield* put(actions.applyIlvoPointsSuccess({ responsePayload }));
  } catch (error) {
    yield* put(actions.applyIlvoPointsFailure(error));
  }
}
