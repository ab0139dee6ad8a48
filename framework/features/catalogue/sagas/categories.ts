/*
 * Loads the category tree with its content pages, and deeper children on demand. A fetch gets the
 * tree, gives the active page a short time to load and only then puts success, while the other
 * pages follow in a task of their own. Home and the other screens share this path and differ in
 * the layout they pass. Errors caught here end in a failure action instead of reaching the caller.
 */
import { call, put, race, select, spawn, take } from 'typed-redux-saga';

import { selectFeatureToggles } from '@framework/core/app/selectors';
import { createUnexpectedAnswerError, RequestError } from '@framework/core/errors/RequestError';
import { injectSagas, type RootState } from '@framework/core/registry';
import { afterHome } from '@framework/core/sagas/afterHome';
import { awaitBriefly } from '@framework/core/sagas/awaitBriefly';
import { guarded } from '@framework/core/sagas/watchers';
import type { Saga } from '@framework/core/sagas/types';
import { fetchMultipleConfigurablePagesStructureRequest } from '@framework/features/content/model/actions';
import { injectNetworkService } from '@framework/services/inject';

import * as actions from '../model/actions';
import { getRootCategories, parseShopCategories, prepareShopCategories } from '../model/categories';
import { HOME_CATEGORIES_PAGE_LAYOUT, prepareCategoryPageUrls } from '../model/categoryPages';
import {
  selectHasL2Tabs,
  selectRootShopCategories,
  selectSelectedL2CategoryIndex,
  selectSelectedRootCategoryIndex,
  selectShopCategoryById,
} from '../model/selectors';

/** Waits a little for the page that is about to show; the others load behind it. */
function* loadCategoryPages(tree: ReturnType<typeof prepareShopCategories>, layout?: string): Saga {
  const load = injectSagas().fetchMultipleConfigurablePagesStructureSaga;
  const requestFor = (urls: string[]) =>
    fetchMultipleConfigurablePagesStructureRequest({
      urls,
      dyPageLayoutChoiceSelectorName: layout,
    });
  // The selection is read here, once the tree is known, so a tab chosen while the tree was loading
  // counts.
  const { activeUrl, otherUrls } = prepareCategoryPageUrls(tree, {
    layout,
    hasL2Tabs: yield* select(selectHasL2Tabs),
    rootIndex: yield* select(selectSelectedRootCategoryIndex),
    l2Index: yield* select(selectSelectedL2CategoryIndex),
  });

  if (activeUrl) yield* awaitBriefly(() => load(requestFor([activeUrl])));
  // Spawned, not forked: the task survives when the saga that started it is cancelled, and it
  // neither keeps that saga open nor passes an error up to it.
  yield* spawn(
    guarded(function* loadOthers(): Saga {
      // She may go on to one of them before home is drawn.
      yield* race([call(afterHome), take(actions.changeSelectedRootCategoryIndex)]);
      yield* call(load, requestFor(otherUrls.filter(Boolean)));
    }),
  );
}

/**
 * Counts as off while the toggles are not there yet.
 */
const selectHasHomeTabs = (state: RootState) =>
  !!selectFeatureToggles(state)?.isFeatureSuperCategoriesEnabled;

/** Whether home could not load the departments, and needs its pages when another screen loads them. */
const selectHomeLacksTabs = (state: RootState) =>
  selectHasHomeTabs(state) && selectRootShopCategories(state).length === 0;

/**
 * Serves both the first fetch and a refresh, which the root saga watches separately.
 */
export function* fetchShopCategoriesSaga(
  action: ReturnType<typeof actions.fetchShopCategoriesRequest>,
): Saga {
  const [success, failure] =
    action.type === actions.refreshShopCategoriesRequest.type
      ? [actions.refreshShopCategoriesSuccess, actions.refreshShopCategoriesFailure]
      : [actions.fetchShopCategoriesSuccess, actions.fetchShopCategoriesFailure];
  const layout = action.payload?.dyPageLayoutChoiceSelectorName;
  try {
    // Asked before the request goes out, to record whether home was without departments at the
    // start. The home layout never counts as waiting, since its pages are the ones loaded below
    // anyway.
    const isHomeWaiting =
      layout !== HOME_CATEGORIES_PAGE_LAYOUT && (yield* select(selectHomeLacksTabs));
    const tree = prepareShopCategories(yield* call(injectNetworkService().getShopCategories));
    // An empty tree counts as a failure, so the catch below reports it like a failed request.
    if (tree.preparedCategories.length === 0)
      throw new RequestError(createUnexpectedAnswerError('None of the categories can be shown'));
    yield* loadCategoryPages(tree, layout);
    // Spawned so that the wait for home's active page does not delay success for the screen that
    // asked.
    if (isHomeWaiting) yield* spawn(guarded(loadCategoryPages), tree, HOME_CATEGORIES_PAGE_LAYOUT);
    yield* put(success(tree.preparedCategories));
  } catch (error) {
    yield* put(failure(error));
  }
}

/**
 * Runs the fetch directly with an action that is never dispatched, so the watchers do not see it.
 * The caller resumes when the fetch has ended, in success or failure.
 */
export function* fetchHomeShopCategoriesSaga(): Saga {
  yield* call(
    fetchShopCategoriesSaga,
    actions.fetchShopCategoriesRequest({
      dyPageLayoutChoiceSelectorName: HOME_CATEGORIES_PAGE_LAYOUT,
    }),
  );
}

/** Loads home's pages once a link or a list has fetched the departments, which home could not load. */
export function* fetchHomeCategoryPagesSaga({
  payload: preparedCategories,
}: ReturnType<typeof actions.setShopCategories>): Saga {
  if (!(yield* select(selectHasHomeTabs))) return;
  const rootCategories = getRootCategories(preparedCategories);
  yield* loadCategoryPages({ preparedCategories, rootCategories }, HOME_CATEGORIES_PAGE_LAYOUT);
}

/** The tree stops at the third level; deeper children are fetched when they are needed. */
export function* fetchShopSubcategoriesSaga({
  payload: { categoryId, analyticsMetadata },
}: ReturnType<typeof actions.fetchShopSubCategoriesRequest>): Saga {
  try {
    const parent = yield* select(selectShopCategoryById, categoryId);
    // Children already in the state are not fetched again, and no action follows. An unknown
    // category ends the same way.
    if (!parent || parent.childCategoryIds.length > 0) return;

    // The service wants the numeric ID, while the state is keyed by categoryId. An empty answer
    // leaves record undefined and is reported as success with no children.
    const [record] = yield* call(injectNetworkService().getSubCategories, parent.numericId);
    const categories = parseShopCategories(record?.children ?? [], {
      level: parent.level + 1,
      parentId: categoryId,
      parentAnalyticsName:
        analyticsMetadata?.categoryName || record?.tag_manager_attributes?.category,
    });
    yield* put(actions.fetchShopSubCategoriesSuccess({ categoryId, categories }));
  } catch (error) {
    yield* put(actions.fetchShopSubCategoriesFailure(error));
  }
}
