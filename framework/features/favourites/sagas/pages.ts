/*
 * Loads the favourites one page at a time and turns them into models for the list. Both page
 * requests enter through fetchFavoriteProductsSaga, which picks the matching result actions and
 * leaves the work to loadPage. That takes entries from the store, fetches their catalogue records,
 * tidies away missing products, then builds and labels the models. The first page also reads the
 * wishlist and divides the list into pages, and further pages rely on that division, which is kept
 * in the store.
 */
import { isAnyOf } from '@reduxjs/toolkit';
import { call, fork, join, put, select } from 'typed-redux-saga';

import { selectProductConfiguration } from '@framework/core/app/selectors';
import { FAVORITE_PRODUCTS_BY_PAGE } from '@framework/core/constants/shopping';
import { injectSagas } from '@framework/core/registry';
import type { RequestRef } from '@framework/core/requests/requestKey';
import { abandonOn } from '@framework/core/sagas/abandonOn';
import { awaitBriefly } from '@framework/core/sagas/awaitBriefly';
import type { Saga } from '@framework/core/sagas/types';
import { waitForLoadingCompleted } from '@framework/core/sagas/waitFor';
import {
  selectIsUserAuthorized,
  selectUserCurrency,
  selectPlendorUserType,
} from '@framework/core/user/selectors';
import {
  cancelMeasureFlowPerformance,
  markFlowPerformanceMetricAsCompleted,
  startMeasureFlowPerformance,
} from '@framework/features/analytics/model/actions';
import { moveShoppingCartItemToFavoritesRequest } from '@framework/features/bag/model/actions';
import { preparePreviewPreAccessChips } from '@framework/features/catalogue/model/chips';
import { getPreviewPreaccessType } from '@framework/features/catalogue/model/earlyAccess';
import { prepareProductCodesForRequest } from '@framework/features/catalogue/model/requests';
import type { ProductRecord } from '@framework/services/api/catalogue.types';
import { injectNetworkService } from '@framework/services/inject';

import * as actions from '../model/actions';
import { supplementFavoriteProductsWithVariantCode } from '../model/entries';
import { prepareFavoritesProductsData } from '../model/products';
import {
  selectFavoritesPagination,
  selectUnlistedFavorites,
  selectUsersFavoriteProductsCodes,
} from '../model/selectors';
import type { FavoriteItem, FavoriteProductModel } from '../model/types';
import { getInvalidFavoritesProductItemsIds, getUnknownFavorites } from '../model/wishlist';
import { isDiscontinued } from './isDiscontinued';

const codesOf = (entries: FavoriteItem[]) => entries.map(({ productCode }) => productCode);

/**
 * Errors are not caught here, so a failed request ends the page load before the tidying step. Only
 * a real answer can start the count towards deletion.
 */
function* fetchRecords(entries: FavoriteItem[]): Saga<ProductRecord[]> {
  const products = prepareProductCodesForRequest(codesOf(entries));
  return yield* call(injectNetworkService().getFavoritesProductsDetailsList, products);
}

/** Hides the favourites that the catalogue did not give, and deletes those that are discontinued. */
function* sanitizeIvalidFavoriteProductItems(
  records: ProductRecord[],
  entries: FavoriteItem[],
): Saga {
  const unknown = getUnknownFavorites(records, entries);
  yield* put(actions.hideFavorites(codesOf(unknown)));
  // Every entry is passed on, not just the missing ones, because a product that is present must
  // clear its earlier mark. Missing at 0 s and again at 60 s means deletion, but if an answer at
  // 30 s contains it, the next absence starts from zero.
  const discontinued = entries.filter((entry) =>
    isDiscontinued(entry.productCode, !unknown.includes(entry)),
  );
  if (discontinued.length === 0) return;

  const itemIds = getInvalidFavoritesProductItemsIds(records, discontinued);
  // Guests skip the wishlist call, yet their discontinued entries are still removed from the store
  // below.
  if (itemIds.length > 0 && (yield* select(selectIsUserAuthorized))) {
    // The other favourites are shown even if the wishlist cannot delete these.
    yield* awaitBriefly(function* tidyWishlist() {
      yield* call(injectNetworkService().removeProductsFromWishlist, itemIds);
    });
  }
  yield* put(actions.removeFavoriteItemsByIds(codesOf(discontinued)));
  yield* put(actions.markThatInvalidFavoriteItemsWasDeleted(true));
}

/** Labels the products that are in preview or early access. The page does without if that fails. */
export function* fetchFavoriteProductChipTagSaga(
  models: FavoriteProductModel[],
): Saga<FavoriteProductModel[]> {
  const kindOf = (model: FavoriteProductModel) =>
    getPreviewPreaccessType(model.previewPreaccessMode ?? undefined);
  // The kind serves as the filter too: a model without one needs no label and is not requested.
  const codes = models.filter(kindOf).map(({ currentProductCode }) => currentProductCode);
  if (codes.length === 0) return models;

  try {
    const products = prepareProductCodesForRequest(codes);
    const records = yield* call(injectSagas().fetchProductChipsSaga, products);
    // Maps over all models, so length and order stay the same. One without a record or a kind
    // passes through unchanged.
    return models.map((model) => {
      const record = records.find(({ product_code }) => product_code === model.currentProductCode);
      const kind = kindOf(model);
      return record && kind
        ? { ...model, chipsTags: preparePreviewPreAccessChips(record, kind) }
        : model;
    });
  } catch {
    return models;
  }
}

/** The member's tier decides which early-access products she may buy. */
function* readTier(): Saga {
  if (yield* select(selectIsUserAuthorized))
    yield* awaitBriefly(injectSagas().fetchPlendorProgressSaga);
}

function* loadPage(isFirstPage: boolean): Saga<actions.FavoritesPage> {
  const sagas = injectSagas();
  if (isFirstPage) yield* put(startMeasureFlowPerformance('FavoritePage'));
  // Forked so that the tier loads alongside the wishlist and the catalogue. It is joined before
  // the user type is selected for the models.
  const tier = yield* fork(readTier);
  yield* waitForLoadingCompleted(actions.fetchWishlistRequest);
  yield* awaitBriefly(() => waitForLoadingCompleted(moveShoppingCartItemToFavoritesRequest));

  if (isFirstPage) {
    // Called directly rather than by dispatching a request, so that a failed wishlist read throws
    // and fails this page.
    if (yield* select(selectIsUserAuthorized)) yield* call(sagas.getWishlistSaga);
    // Must follow the wishlist read, so that the pages are cut from the updated list.
    yield* put(actions.setFavoritesPagination());
  }

  // The page number counts from 1 and names the page to load now. With three pages, 1 reads
  // data[0] and 3 reads data[2], while 4 finds nothing and falls back to the unlisted favourites.
  const { data, page } = yield* select(selectFavoritesPagination);
  // Favourites that were added since the list was divided into pages are on none of them, and come last.
  const entries =
    data[page - 1] ?? (yield* select(selectUnlistedFavorites)).slice(0, FAVORITE_PRODUCTS_BY_PAGE);
  const records = yield* fetchRecords(entries);
  yield* sanitizeIvalidFavoriteProductItems(records, entries);
  // Reported before the tier and the labels are awaited, so the measured time does not include
  // those waits.
  if (isFirstPage) yield* put(markFlowPerformanceMetricAsCompleted('favorites_page_loaded'));

  yield* join(tier);
  const models = prepareFavoritesProductsData({
    productsList: records,
    favoritesList: supplementFavoriteProductsWithVariantCode(records, entries),
    currency: yield* select(selectUserCurrency),
    userType: yield* select(selectPlendorUserType),
    productConfiguration: yield* select(selectProductConfiguration),
  });
  // Gives nothing if the labels are not ready in time. The page then shows the plain models, and
  // labelLate adds the labels through the store.
  const labelled = yield* awaitBriefly(
    () => sagas.fetchFavoriteProductChipTagSaga(models),
    function* labelLate(late) {
      yield* put(actions.labelFavoriteProducts(late));
    },
  );
  // The shopper may have removed some of these favourites while they were loading.
  const codes = yield* select(selectUsersFavoriteProductsCodes);
  // The codes are selected after the last wait, so entries deleted as discontinued drop out here
  // as well.
  const productsList = (labelled ?? models).filter(({ currentProductCode }) =>
    codes.includes(currentProductCode),
  );
  return { productsData: records, productsList, page: page + 1 };
}

export function* fetchFavoriteProductsSaga(request: RequestRef): Saga {
  const isFirstPage = request.type === actions.fetchFavoriteProductsRequest.type;
  // A further page reports its failure through its own action, apart from the one for the first
  // page.
  const [success, failure] = isFirstPage
    ? [actions.fetchFavoriteProductsSuccess, actions.fetchFavoriteProductsFailure]
    : [actions.fetchMoreFavoriteProductsSuccess, actions.fetchMoreFavoriteProductsFailure];

  function* load(): Saga {
    try {
      // The success action is created only after loadPage has returned, so an error in any of its
      // steps goes to the catch below.
      yield* put(success(yield* loadPage(isFirstPage)));
    } catch (error) {
      if (isFirstPage) yield* put(cancelMeasureFlowPerformance('FavoritePage'));
      yield* put(failure(error));
    }
  }

  // The first page must leave here, because the wait below is for its own kind of request.
  if (isFirstPage) return yield* load();
  // A reload divides the list anew. So the next page waits for it, and one that is loading is dropped.
  yield* waitForLoadingCompleted(actions.fetchFavoriteProductsRequest);
  yield* abandonOn(isAnyOf(actions.fetchFavoriteProductsRequest), request, load);
}
