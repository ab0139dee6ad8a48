/*
 * Loads the review settings and the lists of reviews, and reports the outcomes as success and
 * failure actions. The first and further pages of a list share one saga, which tells them apart by
 * the action type. A further page starts at the number of results already in the store, so it is
 * given up when a new first page is asked for meanwhile. The customer's own reviews can be looked
 * up for just those products that the catalogue still returns.
 */
import { isAnyOf } from '@reduxjs/toolkit';
import { all, call, put, select } from 'typed-redux-saga';

import {
  fetchProductReviewConfigFailure,
  fetchProductReviewConfigSuccess,
} from '@framework/core/app/actions';
import { PRODUCT_REVIEWS_DEFAULT_SORT_VALUE } from '@framework/core/constants/reviews';
import { hasErrorCode } from '@framework/core/errors/RequestError';
import { injectSagas, type RootState } from '@framework/core/registry';
import type { RequestRef } from '@framework/core/requests/requestKey';
import { abandonOn } from '@framework/core/sagas/abandonOn';
import type { Saga } from '@framework/core/sagas/types';
import { prepareProductCodesForRequest } from '@framework/features/catalogue/model/requests';
import { selectInstagramFeedExploringStyleReflectedProductCodes } from '@framework/features/photo-feed/model/selectors';
import type { ReviewListResponse } from '@framework/services/api/reviews.types';
import { injectNetworkService } from '@framework/services/inject';

import * as actions from '../model/actions';
import { resultsOf } from '../model/reviews';
import { selectDetailedProductReviewsData, selectMyProductReviewsList } from '../model/selectors';
import { getReviewParams } from '../shared/getReviewParams';
import { askForOwnReviews, learnIfReviewed } from './steps';

const MY_REVIEWS_SORT =
  'SubmissionTime:Desc,Helpfulness:Desc,Rating:Desc,Rating:Asc,HasPhotos:Desc';

export function* fetchProductReviewConfigSaga(): Saga {
  try {
    yield* put(
      fetchProductReviewConfigSuccess(yield* call(injectNetworkService().getProductReviewConfig)),
    );
  } catch (error) {
    yield* put(fetchProductReviewConfigFailure(error));
  }
}

export function* fetchProductReviewsSaga(
  request: ReturnType<typeof actions.fetchProductReviewsRequest>,
): Saga {
  const { productCode, sortingOption } = request.payload;
  const sort = sortingOption?.id ?? PRODUCT_REVIEWS_DEFAULT_SORT_VALUE;
  function* load(offset: number): Saga<ReviewListResponse> {
    const { itemsPerPage, limit, ...params } = yield* getReviewParams();
    // A start of 0 takes limit, and a later one takes itemsPerPage. Asking for more while the list
    // is empty therefore uses limit too.
    const page = { offset, limit: offset ? itemsPerPage : limit };
    const query = { ...params, productCode, sort, ...page };
    return yield* call(injectNetworkService().getProductReviewsForProduct, query);
  }

  if (request.type === actions.fetchMoreProductReviewsRequest.type) {
    // A newer first page replaces the list this page was meant for. Without the guard, reviews of
    // the former product or sort order could be appended to the new list.
    return yield* abandonOn(isAnyOf(actions.fetchProductReviewsRequest), request, function* () {
      try {
        const offset = resultsOf(yield* select(selectDetailedProductReviewsData)).length;
        const page = yield* call(load, offset);
        yield* put(actions.fetchMoreProductReviewsSuccess(page));
      } catch (error) {
        yield* put(actions.fetchMoreProductReviewsFailure(error));
      }
    });
  }

  try {
    // Both run side by side, and the page is stored once both are done. The lookup of her own
    // reviews turns its errors into a failure action of its own, so its failure does not cost her
    // the list.
    const { page } = yield* all({
      page: call(load, 0),
      own: call(learnIfReviewed, productCode),
    });
    yield* put(actions.fetchProductReviewsSuccess(page));
  } catch (error) {
    yield* put(actions.fetchProductReviewsFailure(error));
  }
}

export function* fetchMyProductReviewsSaga(request: RequestRef): Saga {
  const isFirstPage = request.type === actions.fetchMyProductReviewsRequest.type;
  const [success, failure] = isFirstPage
    ? [actions.fetchMyProductReviewsSuccess, actions.fetchMyProductReviewsFailure]
    : [actions.fetchMoreMyProductReviewsSuccess, actions.fetchMoreMyProductReviewsFailure];

  function* load(): Saga {
    try {
      const params = yield* getReviewParams();
      const held = yield* select(selectMyProductReviewsList);
      // A further page keeps the page size of the list in the store: with 10 reviews held at a
      // limit of 10, it asks for offset 10 and limit 10. The first page takes its limit from
      // params.
      const page = isFirstPage
        ? { offset: 0 }
        : { offset: resultsOf(held).length, limit: held.limit ?? params.limit };
      const query = { ...params, ...page, sort: MY_REVIEWS_SORT };
      yield* put(success(yield* call(injectNetworkService().getUserProductReviewsList, query)));
    } catch (error) {
      yield* put(failure(error));
    }
  }

  // A first page needs no guard here, because the root saga starts it with takeLatest.
  yield* isFirstPage
    ? load()
    : abandonOn(isAnyOf(actions.fetchMyProductReviewsRequest), request, load);
}

export function* getAvailableProductsCodesSagas(
  productCodes: string[],
  context = 'order-items',
): Saga<string[]> {
  const products = prepareProductCodesForRequest(productCodes);
  const records = yield* call(injectNetworkService().getProductsByProductCodes, {
    products,
    context,
  });
  // The codes come from the records that were returned, so a product the catalogue does not return
  // drops out.
  return records.map(({ product_code }) => product_code);
}

/** An empty answer counts as "no reviews", so that it keeps no product from being reviewed. */
function* findOwnReviews(productCodes: string[]): Saga<ReviewListResponse> {
  try {
    return yield* askForOwnReviews(productCodes);
  } catch (error) {
    // Other errors are rethrown, so that a failed lookup is reported as a failure and not taken
    // for an empty list.
    if (hasErrorCode(error, 'ERROR_UNEXPECTED_ANSWER')) return {};
    throw error;
  }
}

export function* fetchCustomerProductReviews({
  payload,
}: ReturnType<typeof actions.fetchCustomerProductReviewsRequest>): Saga {
  const { checkIfProductsAvailable: shouldSaveAvailableProductCodes } = payload;
  try {
    // With the check on, the codes that remain are used both for the lookup and in the success
    // payload.
    const productCodes = shouldSaveAvailableProductCodes
      ? yield* call(injectSagas().getAvailableProductsCodesSagas, payload.productCodes)
      : payload.productCodes;
    const data = yield* findOwnReviews(productCodes);
    yield* put(
      actions.fetchCustomerProductReviewsSuccess({
        data,
        productCodes,
        shouldSaveAvailableProductCodes,
      }),
    );
  } catch (error) {
    yield* put(actions.fetchCustomerProductReviewsFailure(error));
  }
}

export function* fetchProductReviewsForExploringStyleSaga({
  payload,
}: ReturnType<typeof actions.fetchProductReviewsForExploringStyleRequest>): Saga {
  try {
    const codes = yield* select((state: RootState) =>
      selectInstagramFeedExploringStyleReflectedProductCodes(state, payload),
    );
    // The limit is the number of codes, which leaves room for one result per product in a single
    // page.
    const { results } = yield* call(injectNetworkService().getReviewProducts, {
      ...(yield* getReviewParams()),
      productCodes: codes.join(','),
      limit: codes.length,
      offset: 0,
    });
    yield* put(actions.fetchProductReviewsForExploringStyleSuccess(results ?? null));
  } catch (error) {
    yield* put(actions.fetchProductReviewsForExploringStyleFailure(error));
  }
}
