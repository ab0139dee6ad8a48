import { isAnyOf } from '@reduxjs/toolkit';
import { call, put, select } from 'typed-redux-saga';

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
  selectFavoriteProductsList,
  selectFavoritesPagination,
  selectUnlistedFavorites,
  selectUsersFavoriteProductsCodes,
} from '../model/selectors';
import type { FavoriteItem, FavoriteProductModel } from '../model/types';
import {
  getInvalidFavoritesProductItemsIds,
  getNewCodes,
  getUnknownFavorites,
} from '../model/wishlist';

function* fetchRecords(entries: FavoriteItem[]): Saga<ProductRecord[]> {
  if (entries.length === 0) return [];
  const products = prepareProductCodesForRequest(entries.map(({ productCode }) => productCode));
  return yield* call(injectNetworkService().getFavoritesProductsDetailsList, products);
}

/**
 * One empty answer does not tell: the catalogue gives nothing at all while its index is rebuilt. So
 * they are asked for again, along with a product that it gave a moment ago.
 */
function* areAllDiscontinued(entries: FavoriteItem[]): Saga<boolean> {
  const codes = entries.map(({ productCode }) => productCode);
  const listed = yield* select(selectFavoriteProductsList);
  const given = listed.find(({ currentProductCode }) => !codes.includes(currentProductCode));
  if (!given) return false;
  const productCode = given.currentProductCode;
  const records = yield* fetchRecords([{ productCode }, ...entries]);
  return records.length === 1 && records[0]?.product_code === productCode;
}

/** Drops the favourites whose products the catalogue no longer returns. */
function* sanitizeIvalidFavoriteProductItems(
  records: ProductRecord[],
  entries: FavoriteItem[],
): Saga {
  if (records.length === entries.length) return;
  // What is deleted is lost for good.
  if (records.length === 0 && !(yield* areAllDiscontinued(entries))) return;

  const itemIds = getInvalidFavoritesProductItemsIds(records, entries);
  if (itemIds.length > 0 && (yield* select(selectIsUserAuthorized))) {
    // The others are shown whether or not the wishlist lets these go.
    yield* awaitBriefly(function* tidyWishlist() {
      yield* call(injectNetworkService().removeProductsFromWishlist, itemIds);
    });
  }
  const codes = getUnknownFavorites(records, entries).map(({ productCode }) => productCode);
  yield* put(actions.removeFavoriteItemsByIds(codes));
  yield* put(actions.markThatInvalidFavoriteItemsWasDeleted(true));
}

/** A product whose code has changed is listed, and can be removed, under its new one. */
function* adoptNewCodes(records: ProductRecord[], entries: FavoriteItem[]): Saga<FavoriteItem[]> {
  const newCodes = getNewCodes(records, entries);
  yield* put(actions.renameFavorites(newCodes));
  return entries.map((entry) => ({
    ...entry,
    productCode: newCodes[entry.productCode] ?? entry.productCode,
  }));
}

/** Labels the products that are in preview or early access. The page does without if that fails. */
export function* fetchFavoriteProductChipTagSaga(
  models: FavoriteProductModel[],
): Saga<FavoriteProductModel[]> {
  const kindOf = (model: FavoriteProductModel) =>
    getPreviewPreaccessType(model.previewPreaccessMode ?? undefined);
  const codes = models.filter(kindOf).map(({ currentProductCode }) => currentProductCode);
  if (codes.length === 0) return models;

  try {
    const products = prepareProductCodesForRequest(codes);
    const records = yield* call(injectSagas().fetchProductChipsSaga, products);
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

/** Favourites that are kept without a product would have their page loaded again and again. */
function* hideUnlisted(entries: FavoriteItem[]): Saga {
  const kept = yield* select(selectUsersFavoriteProductsCodes);
  const codes = entries.map(({ productCode }) => productCode).filter((code) => kept.includes(code));
  if (codes.length === 0) return;
  yield* put(actions.hideFavorites(codes));
  yield* put(actions.markThatInvalidFavoriteItemsWasDeleted(true));
}

function* loadPage(isFirstPage: boolean): Saga<actions.FavoritesPage> {
  const sagas = injectSagas();
  if (isFirstPage) yield* put(startMeasureFlowPerformance('FavoritePage'));
  // The member's tier decides which early-access products she may buy.
  if (yield* select(selectIsUserAuthorized)) yield* awaitBriefly(sagas.fetchPlendorProgressSaga);
  yield* waitForLoadingCompleted(actions.fetchWishlistRequest);
  yield* awaitBriefly(() => waitForLoadingCompleted(moveShoppingCartItemToFavoritesRequest));

  if (isFirstPage) {
    if (yield* select(selectIsUserAuthorized)) yield* call(sagas.getWishlistSaga);
    yield* put(actions.setFavoritesPagination());
  }

  const { data, page } = yield* select(selectFavoritesPagination);
  // What she has added since the pages were cut lies in none of them, and comes last.
  const asked =
    data[page - 1] ?? (yield* select(selectUnlistedFavorites)).slice(0, FAVORITE_PRODUCTS_BY_PAGE);
  const records = yield* fetchRecords(asked);
  const entries = yield* adoptNewCodes(records, asked);
  yield* sanitizeIvalidFavoriteProductItems(records, entries);
  if (isFirstPage) yield* put(markFlowPerformanceMetricAsCompleted('favorites_page_loaded'));

  const models = prepareFavoritesProductsData({
    productsList: records,
    favoritesList: supplementFavoriteProductsWithVariantCode(records, entries),
    currency: yield* select(selectUserCurrency),
    userType: yield* select(selectPlendorUserType),
    productConfiguration: yield* select(selectProductConfiguration),
  });
  const labelled = yield* awaitBriefly(
    () => sagas.fetchFavoriteProductChipTagSaga(models),
    function* labelLate(late) {
      yield* put(actions.labelFavoriteProducts(late));
    },
  );
  // She may have taken some hearts back since the pages were cut.
  const codes = yield* select(selectUsersFavoriteProductsCodes);
  const productsList = (labelled ?? models).filter(({ currentProductCode }) =>
    codes.includes(currentProductCode),
  );
  if (productsList.length === 0) yield* hideUnlisted(entries);
  return { productsData: records, productsList, page: page + 1 };
}

export function* fetchFavoriteProductsSaga(request: RequestRef): Saga {
  const isFirstPage = request.type === actions.fetchFavoriteProductsRequest.type;
  const [success, failure] = isFirstPage
    ? [actions.fetchFavoriteProductsSuccess, actions.fetchFavoriteProductsFailure]
    : [actions.fetchMoreFavoriteProductsSuccess, actions.fetchMoreFavoriteProductsFailure];

  function* load(): Saga {
    try {
      yield* put(success(yield* loadPage(isFirstPage)));
    } catch (error) {
      if (isFirstPage) yield* put(cancelMeasureFlowPerformance('FavoritePage'));
      yield* put(failure(error));
    }
  }

  if (isFirstPage) return yield* load();
  // A reload cuts the pages anew, so the next one waits for it, and one on its way is dropped.
  yield* waitForLoadingCompleted(actions.fetchFavoriteProductsRequest);
  yield* abandonOn(isAnyOf(actions.fetchFavoriteProductsRequest), request, load);
}
