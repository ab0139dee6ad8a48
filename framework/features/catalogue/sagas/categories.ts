import { call, put, select } from 'typed-redux-saga';

import type { Saga } from '@framework/core/sagas/types';
import { injectNetworkService } from '@framework/services/inject';

import * as actions from '../model/actions';
import { parseShopCategories, prepareShopCategories } from '../model/categories';
import { HOME_CATEGORIES_PAGE_LAYOUT } from '../model/categoryPages';
import { selectShopCategoryById } from '../model/selectors';

/** Serves the first load and the refresh, each with its own outcome. */
export function* fetchShopCategoriesSaga(
  action: ReturnType<typeof actions.fetchShopCategoriesRequest>,
): Saga {
  const [success, failure] =
    action.type === actions.refreshShopCategoriesRequest.type
      ? [actions.refreshShopCategoriesSuccess, actions.refreshShopCategoriesFailure]
      : [actions.fetchShopCategoriesSuccess, actions.fetchShopCategoriesFailure];
  try {
    const tree = prepareShopCategories(yield* call(injectNetworkService().getShopCategories));
    yield* put(success(tree.preparedCategories));
  } catch (error) {
    yield* put(failure(error));
  }
}

export function* fetchHomeShopCategoriesSaga(): Saga {
  yield* call(
    fetchShopCategoriesSaga,
    actions.fetchShopCategoriesRequest({
      dyPageLayoutChoiceSelectorName: HOME_CATEGORIES_PAGE_LAYOUT,
    }),
  );
}

/** The tree stops at the third level; deeper children are fetched when they are needed. */
export function* fetchShopSubcategoriesSaga({
  payload: { categoryId, analyticsMetadata },
}: ReturnType<typeof actions.fetchShopSubCategoriesRequest>): Saga {
  try {
    const parent = yield* select(selectShopCategoryById, categoryId);
    if (!parent || parent.childCategoryIds.length > 0) return;

    const [record] = yield* call(injectNetworkService().getSubCategories, parent.numericId);
    const categories = parseShopCategories(record?.children ?? [], {
      level: parent.level + 1,
      parentId: categoryId,
      parentAnalyticsName:
        analyticsMetadata?.categoryName || record?.tag_manager_attributes.category,
    });
    yield* put(actions.fetchShopSubCategoriesSuccess({ categoryId, categories }));
  } catch (error) {
    yield* put(actions.fetchShopSubCategoriesFailure(error));
  }
}
