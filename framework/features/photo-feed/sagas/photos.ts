import { call, put, select } from 'typed-redux-saga';

import { RequestError } from '@framework/core/errors/RequestError';
import { abandonRequest } from '@framework/core/requests/actions';
import type { Saga } from '@framework/core/sagas/types';
import { selectLanguage } from '@framework/core/user/selectors';
import { escapeHtml } from '@framework/core/utils/text';
import * as product from '@framework/features/product-details/model/actions';
import { selectInstagramFeedProductMediaPagingOptions } from '@framework/features/product-details/model/extrasSelectors';
import { selectProductDetailsCurrentProductCode } from '@framework/features/product-details/model/selectors';
import type { OlapicMediaPage } from '@framework/services/api/outside/olapic.types';
import { injectOlapicService } from '@framework/services/inject';

import * as actions from '../model/actions';
import { photosOf, preparesOlapicImages } from '../model/photos';
import * as selectors from '../model/selectors';
import type { PhotoBlock, PhotoFeedPagingOptions } from '../model/types';
import { fetchCustomerIdIfNeeded } from './account';

const pageToAsk = (isMore: boolean, stored?: PhotoFeedPagingOptions) =>
  isMore ? (stored?.page ?? 0) + 1 : 1;

const pagingAfter = (
  page: number,
  { metadata, data }: OlapicMediaPage,
): PhotoFeedPagingOptions => ({
  page,
  linksData: (metadata.code === 200 && data?._links) || {},
});

export function* fetchOlapicMediaSaga({
  type,
}: {
  type: string;
}): Saga<PhotoBlock | null | undefined> {
  const isMore = type === actions.fetchMoreInstagramFeedCustomerMediaRequest.type;
  const [success, failure] = isMore
    ? [
        actions.fetchMoreInstagramFeedCustomerMediaSuccess,
        actions.fetchMoreInstagramFeedCustomerMediaFailure,
      ]
    : [
        actions.fetchInstagramFeedCustomerMediaSuccess,
        actions.fetchInstagramFeedCustomerMediaFailure,
      ];

  try {
    const pageNumber = pageToAsk(
      isMore,
      yield* select(selectors.selectInstagramFeedCustomerMediaPagingOptions),
    );
    const customerId = yield* fetchCustomerIdIfNeeded();
    const answer = yield* call(injectOlapicService().getCustomerMedia, { customerId, pageNumber });
    const data = photosOf(answer);
    const images = preparesOlapicImages(data);

    yield* put(actions.setInstagramFeedCustomerMediaPagingOptions(pagingAfter(pageNumber, answer)));
    yield* put(success(data));
    return { type: 'instagram', data: images };
  } catch (error) {
    yield* put(failure(error));
    return undefined;
  }
}

export function* fetchOlapicCategoryMediaSaga({
  type,
  payload,
}: ReturnType<typeof actions.fetchInstagramFeedCategoryMediaRequest>): Saga<
  PhotoBlock | null | undefined
> {
  const { page, categoryPageName } = payload;
  const isMore = type === actions.fetchMoreInstagramFeedCategoryMediaRequest.type;
  const [success, failure] = isMore
    ? [
        actions.fetchMoreInstagramFeedCategoryMediaSuccess,
        actions.fetchMoreInstagramFeedCategoryMediaFailure,
      ]
    : [
        actions.fetchInstagramFeedCategoryMediaSuccess,
        actions.fetchInstagramFeedCategoryMediaFailure,
      ];

  try {
    const pageNumber = pageToAsk(
      isMore,
      yield* select(selectors.selectInstagramFeedDepartmentPagePagingOptions, page),
    );
    // The service keeps its English keys escaped.
    const categoryKey =
      (yield* select(selectLanguage)) === 'en' ? escapeHtml(categoryPageName) : categoryPageName;
    const answer = yield* call(injectOlapicService().getCategoryMediaByKey, {
      categoryKey,
      pageNumber,
    });
    const data = photosOf(answer);
    const images = preparesOlapicImages(data);

    yield* put(
      actions.setInstagramFeedCategoryMediaPagingOptions({
        pageId: page,
        pagingOptions: pagingAfter(pageNumber, answer),
      }),
    );
    yield* put(success({ page, categoryPageName, data }));
    return { type: 'instagram', data: images, departmentId: page };
  } catch (error) {
    yield* put(failure(error));
    return undefined;
  }
}

/** The photos go to the asking page's entry, whose id stays the same when its colour changes. */
export function* fetchOlapicProductMediaSaga(
  action: ReturnType<typeof product.fetchInstagramFeedProductMediaRequest>,
): Saga {
  const { type, payload: key, meta } = action;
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

  try {
    const pageNumber = pageToAsk(
      isMore,
      yield* select(selectInstagramFeedProductMediaPagingOptions, entryId),
    );
    const answer = yield* call(injectOlapicService().getStreamMediaByKey, { key, pageNumber });
    const shownCode = yield* select(selectProductDetailsCurrentProductCode, entryId);
    // Another colour has been picked meanwhile, and has asked for its own photos.
    if (shownCode && shownCode !== key) {
      yield* put(abandonRequest(action));
      return;
    }

    yield* put(
      product.setInstagramFeedProductMediaPagingOptions(pagingAfter(pageNumber, answer), meta),
    );
    yield* put(success(answer.metadata.code === 200 ? photosOf(answer) : [], meta));
  } catch (error) {
    yield* put(failure(error, meta));
  }
}

export function* fetchOlapicMediaOfCategorySaga({
  type,
  payload: { categoryId },
}: ReturnType<typeof actions.fetchInstagramFeedMediaOfCategoryRequest>): Saga {
  const isMore = type === actions.fetchMoreInstagramFeedMediaOfCategoryRequest.type;
  const [success, failure] = isMore
    ? [
        actions.fetchMoreInstagramFeedMediaOfCategorySuccess,
        actions.fetchMoreInstagramFeedMediaOfCategoryFailure,
      ]
    : [
        actions.fetchInstagramFeedMediaOfCategorySuccess,
        actions.fetchInstagramFeedMediaOfCategoryFailure,
      ];

  try {
    const pageNumber = pageToAsk(
      isMore,
      yield* select(selectors.selectInstagramFeedCategoryPagingOptions, categoryId),
    );
    const answer = yield* call(injectOlapicService().getMediaOfCategory, {
      categoryId,
      pageNumber,
    });
    // This call reports its errors inside a successful answer, and an empty category as a 404.
    const status = answer.metadata.code;
    if (status !== 200 && status !== 404) throw new RequestError({ status });
    const data = status === 200 ? photosOf(answer) : [];

    yield* put(
      actions.setInstagramFeedMediaOfCategoryPagingOptions({
        categoryId,
        pagingOptions: pagingAfter(pageNumber, answer),
      }),
    );
    yield* put(success({ categoryId, data }));
  } catch (error) {
    yield* put(failure(error));
  }
}
