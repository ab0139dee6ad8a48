/*
 * Loads the photos of the account, a department, a product or a category through one shared
 * routine. Each saga tells a first load from a further page by its action type, and supplies the
 * way to read paging, ask the service and build the actions. The routine works out the page
 * number, stores the paging and then the photos, and sends a failure action if anything throws.
 * The account and department sagas also return the loaded photos as a block.
 */
import type { Action } from '@reduxjs/toolkit';
import { call, put, select } from 'typed-redux-saga';

import { RequestError } from '@framework/core/errors/RequestError';
import type { RootState } from '@framework/core/registry';
import type { Saga } from '@framework/core/sagas/types';
import { selectLanguage } from '@framework/core/user/selectors';
import { escapeHtml } from '@framework/core/utils/text';
import * as product from '@framework/features/product-details/model/actions';
import { selectInstagramFeedProductMediaPagingOptions } from '@framework/features/product-details/model/extrasSelectors';
import type { OlapicMedia, OlapicMediaPage } from '@framework/services/api/outside/olapic.types';
import { injectOlapicService } from '@framework/services/inject';

import * as actions from '../model/actions';
import { photosOf, preparesOlapicImages } from '../model/photos';
import * as selectors from '../model/selectors';
import type { PhotoBlock, PhotoFeedImage, PhotoFeedPagingOptions } from '../model/types';
import { fetchCustomerIdIfNeeded, refuseErrors } from './account';

/**
 * Holds all that differs between the lists. `ask` may throw to refuse an answer, as `loadPhotos`
 * turns that into the `fail` action.
 */
interface PhotoLoad {
  isMore: boolean;
  selectPaging: (state: RootState) => PhotoFeedPagingOptions | undefined;
  ask: (pageNumber: number) => Saga<OlapicMediaPage>;
  setPaging: (paging: PhotoFeedPagingOptions) => Action;
  succeed: (photos: OlapicMedia[]) => Action;
  fail: (error: unknown) => Action;
}

/**
 * Returns the images of the page just loaded, not of the whole list. After an error it returns
 * `undefined`, so callers needn't catch anything.
 */
function* loadPhotos(load: PhotoLoad): Saga<PhotoFeedImage[] | undefined> {
  try {
    const stored = yield* select(load.selectPaging);
    // With page 2 stored, a further load asks for page 3, and with nothing stored it asks for page
    // 1. A first load asks for page 1 whatever is stored.
    const page = load.isMore ? (stored?.page ?? 0) + 1 : 1;
    const answer = yield* load.ask(page);
    const { metadata, data } = answer;
    const photos = photosOf(answer);

    // Links are kept only from an answer with code 200. Otherwise an empty object is stored, which
    // the has-more selectors read as the end of the list. Paging goes out before the photos, so
    // whatever reacts to the success action already finds the number of this page.
    yield* put(load.setPaging({ page, linksData: (metadata.code === 200 && data?._links) || {} }));
    yield* put(load.succeed(photos));
    return preparesOlapicImages(photos);
  } catch (error) {
    yield* put(load.fail(error));
    return undefined;
  }
}

/**
 * Removes the content of an answer whose code isn't 200, so that it can't be taken for photos. The
 * answer is not refused: it goes on as one without links.
 */
const withoutDataOfErrors = (answer: OlapicMediaPage): OlapicMediaPage =>
  answer.metadata.code === 200 ? answer : { metadata: answer.metadata };

export function* fetchOlapicMediaSaga({
  type,
}: {
  type: string;
}): Saga<PhotoBlock | null | undefined> {
  // Both actions lead to this saga, and the type alone decides between replacing the list's first
  // page and asking for the next one.
  const isMore = type === actions.fetchMoreInstagramFeedCustomerMediaRequest.type;
  const [succeed, fail] = isMore
    ? [
        actions.fetchMoreInstagramFeedCustomerMediaSuccess,
        actions.fetchMoreInstagramFeedCustomerMediaFailure,
      ]
    : [
        actions.fetchInstagramFeedCustomerMediaSuccess,
        actions.fetchInstagramFeedCustomerMediaFailure,
      ];

  const data = yield* loadPhotos({
    isMore,
    selectPaging: selectors.selectInstagramFeedCustomerMediaPagingOptions,
    // The customer id is fetched inside `ask`, so failing to get it also ends in this list's
    // failure action.
    *ask(pageNumber) {
      const customerId = yield* fetchCustomerIdIfNeeded();
      return refuseErrors(
        yield* call(injectOlapicService().getCustomerMedia, { customerId, pageNumber }),
      );
    },
    setPaging: actions.setInstagramFeedCustomerMediaPagingOptions,
    succeed,
    fail,
  });
  // A failure gives `undefined`, whereas a page without photos still gives a block, because an
  // empty array is truthy.
  return data && { type: 'instagram', data };
}

export function* fetchOlapicCategoryMediaSaga({
  type,
  payload,
}: ReturnType<typeof actions.fetchInstagramFeedCategoryMediaRequest>): Saga<
  PhotoBlock | null | undefined
> {
  // The two names have different jobs: the service is asked by `categoryPageName`, while the store
  // files the list under `page`. Photos for `Lingerie` can thus be kept under `sub-7`.
  const { page, categoryPageName } = payload;
  const isMore = type === actions.fetchMoreInstagramFeedCategoryMediaRequest.type;
  const [success, fail] = isMore
    ? [
        actions.fetchMoreInstagramFeedCategoryMediaSuccess,
        actions.fetchMoreInstagramFeedCategoryMediaFailure,
      ]
    : [
        actions.fetchInstagramFeedCategoryMediaSuccess,
        actions.fetchInstagramFeedCategoryMediaFailure,
      ];

  const data = yield* loadPhotos({
    isMore,
    selectPaging: (state) => selectors.selectInstagramFeedDepartmentPagePagingOptions(state, page),
    *ask(pageNumber) {
      // The service keeps its English keys escaped.
      const categoryKey =
        (yield* select(selectLanguage)) === 'en' ? escapeHtml(categoryPageName) : categoryPageName;
      return refuseErrors(
        yield* call(injectOlapicService().getCategoryMediaByKey, { categoryKey, pageNumber }),
      );
    },
    setPaging: (pagingOptions) =>
      actions.setInstagramFeedCategoryMediaPagingOptions({ pageId: page, pagingOptions }),
    succeed: (photos) => success({ page, categoryPageName, data: photos }),
    fail,
  });
  // The block carries the page's id so that whoever shows it reads and pages this department's
  // list, not the account's.
  return data && { type: 'instagram', data, departmentId: page };
}

/** The photos go to the asking page's entry, whose id stays the same when its colour changes. */
export function* fetchOlapicProductMediaSaga({
  type,
  payload: key,
  meta,
}: ReturnType<typeof product.fetchInstagramFeedProductMediaRequest>): Saga {
  // If a page was opened for product A and now shows B, `key` is B and `entryId` is still A. The
  // service is asked for B's photos, but the paging is read from A's entry. Without `meta` the key
  // serves as both.
  const entryId = meta?.reducerId ?? key;
  const isMore = type === product.fetchMoreInstagramFeedProductMediaRequest.type;
  const [success, failure] = isMore
    ? [
        product.fetchMoreInstagramFeedProductMediaSuccess,
        product.fetchMoreInstagramFeedProductMediaFailure,
      ]
    : [
        product.fetchInstagramFeedProductMediaSuccess,
        product.fetchInstagramFeedProductMediaFailure,
      ];

  yield* loadPhotos({
    isMore,
    selectPaging: (state) => selectInstagramFeedProductMediaPagingOptions(state, entryId),
    // An error code isn't thrown here, unlike in the other lists. The answer goes on without its
    // content, and only a failing call itself leads to the failure action.
    *ask(pageNumber) {
      return withoutDataOfErrors(
        yield* call(injectOlapicService().getStreamMediaByKey, { key, pageNumber }),
      );
    },
    // `meta` goes with the paging, the photos and the failure alike, so that all three name the
    // same page entry.
    setPaging: (paging) => product.setInstagramFeedProductMediaPagingOptions(paging, meta),
    succeed: (photos) => success(photos, meta),
    fail: (error) => failure(error, meta),
  });
}

export function* fetchOlapicMediaOfCategorySaga({
  type,
  payload: { categoryId },
}: ReturnType<typeof actions.fetchInstagramFeedMediaOfCategoryRequest>): Saga {
  const isMore = type === actions.fetchMoreInstagramFeedMediaOfCategoryRequest.type;
  const [success, fail] = isMore
    ? [
        actions.fetchMoreInstagramFeedMediaOfCategorySuccess,
        actions.fetchMoreInstagramFeedMediaOfCategoryFailure,
      ]
    : [
        actions.fetchInstagramFeedMediaOfCategorySuccess,
        actions.fetchInstagramFeedMediaOfCategoryFailure,
      ];

  yield* loadPhotos({
    isMore,
    // Paging is read per category, so each one continues from its own page number.
    selectPaging: (state) => selectors.selectInstagramFeedCategoryPagingOptions(state, categoryId),
    *ask(pageNumber) {
      const answer = yield* call(injectOlapicService().getMediaOfCategory, {
        categoryId,
        pageNumber,
      });
      // This call reports its errors inside a successful answer, and an empty category as a 404.
      const status = answer.metadata.code;
      // A 404 passes because it stands for an empty category, while a code such as 500 throws and
      // leads to the failure action. `refuseErrors` wouldn't do here, as it also throws for a 404
      // without content.
      if (status !== 200 && status !== 404) throw new RequestError({ status });
      // For a 404 this leaves the metadata alone, so the category is stored without a next link.
      return withoutDataOfErrors(answer);
    },
    setPaging: (pagingOptions) =>
      actions.setInstagramFeedMediaOfCategoryPagingOptions({ categoryId, pagingOptions }),
    succeed: (data) => success({ categoryId, data }),
    fail,
  });
}
