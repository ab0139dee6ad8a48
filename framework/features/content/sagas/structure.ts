/*
 * Loads, reloads and batches the configurable pages: it gets a layout from the structure sources,
 * stores it and sets off the loading of its blocks. A page that already shows blocks is refreshed
 * in place, so its old blocks stay up, while others start from an empty list. The single and the
 * batch route share the refresh step. A page that is not found ends as an empty page, and other
 * errors end in a failure action.
 */
import { call, put, select, spawn } from 'typed-redux-saga';

import { configurableHomeScreenSettings } from '@framework/core/constants/content';
import { hasStatus } from '@framework/core/errors/RequestError';
import { injectSagas } from '@framework/core/registry';
import { abandonRequest } from '@framework/core/requests/actions';
import type { Saga } from '@framework/core/sagas/types';
import { guarded } from '@framework/core/sagas/watchers';
import {
  cancelMeasureFlowPerformance,
  markFlowPerformanceMetricAsCompleted,
} from '@framework/features/analytics/model/actions';

import * as actions from '../model/actions';
import {
  selectConfigurablePageDataLoading,
  selectConfigurablePageError,
  selectConfigurablePages,
} from '../model/selectors';
import type { PageDataRequest, PageRequest, PageStructure } from '../model/types';
import { selectUsesDyApi } from './choice';
import { isLeftToContent } from './structureSources';
import { untilReloaded } from './untilReloaded';

const isHome = (url: string) => url === configurableHomeScreenSettings.url;
const isNotFound = (error: unknown) => hasStatus(error, 404);

/**
 * A page without blocks has nothing to load, so it can stand for one that was not found.
 */
const emptyPage = (page: string): PageDataRequest => ({
  page,
  pageName: '',
  structureBlocks: [],
  dyRecommendationsFetchType: '',
});

const pageOf = (
  { url, dyRecommendationsFetchType }: PageRequest,
  { name, structureBlocks }: PageStructure,
): PageDataRequest => ({
  page: url,
  pageName: name,
  structureBlocks,
  dyRecommendationsFetchType,
});

function* cancelHomeFlows(url: string): Saga {
  // Only the home screen has these measurements, so other pages leave them alone.
  if (!isHome(url)) return;
  yield* put(cancelMeasureFlowPerformance('HomePage'));
  yield* put(cancelMeasureFlowPerformance('HomePageWithTabBar'));
}

export function* fetchConfigurablePageStructureSaga(
  action: ReturnType<typeof actions.fetchConfigurablePageStructureRequest>,
): Saga {
  const { url } = action.payload;
  // Reading a page twice at once is avoided here. The skip action settles the page's state and
  // `abandonRequest` ends the request, so nobody is left waiting for it.
  if (yield* select(selectConfigurablePageDataLoading(url))) {
    yield* cancelHomeFlows(url);
    yield* put(actions.skipConfigurablePageStructure({ page: url }));
    yield* put(abandonRequest(action));
    return;
  }
  try {
    const page = pageOf(
      action.payload,
      yield* call(injectSagas().fetchPageStructureSaga, action.payload),
    );
    yield* put(actions.fetchConfigurablePageStructureSuccess(page));
    yield* put(actions.fetchConfigurablePageDataRequest(page));
    if (isHome(url)) yield* put(markFlowPerformanceMetricAsCompleted('home_page_fully_loaded'));
  } catch (error) {
    yield* cancelHomeFlows(url);
    // A 404 counts as a successful load of an empty page, so no error is shown for it. The home
    // measurements are cancelled in both cases.
    if (isNotFound(error))
      yield* put(actions.fetchConfigurablePageStructureSuccess(emptyPage(url)));
    else yield* put(actions.fetchConfigurablePageStructureFailure({ page: url, error }));
  }
}

/** Reads a page's blocks again while those that it shows stay up. */
function* refreshPage(page: PageDataRequest): Saga<{ isCurrent: boolean; error?: unknown }> {
  const sagas = injectSagas();
  // The route is chosen once per refresh, so the chunk loader matches the source in use at its
  // start.
  const loadChunk = (yield* select(selectUsesDyApi))
    ? sagas.fetchConfigurablePageDataChunkByDyApiSaga
    : sagas.fetchConfigurablePageDataChunkSaga;

  yield* put(actions.restartConfigurablePageData({ page: page.page }));
  // Reading starts over from chunk 0 with the new layout.
  const chunk = actions.refreshConfigurablePageDataChunkRequest({ ...page, index: 0 });
  // The chunk loader returns its error and does not throw it, and `untilReloaded` only tells
  // whether this run is still the current one. The variable carries the error out of the inner
  // generator.
  let error: unknown;
  const isCurrent = yield* untilReloaded(page.page, function* () {
    error = yield* call(loadChunk, chunk);
  });
  // The new layout is stored only if no other load has overtaken this one and the chunk did not
  // fail. Otherwise the page keeps what it had.
  if (isCurrent && !error) yield* put(actions.refreshConfigurablePageStructureSuccess(page));
  return { isCurrent, error };
}

export function* refreshConfigurablePageStructureSaga(
  action: ReturnType<typeof actions.refreshConfigurablePageStructureRequest>,
): Saga {
  const sagas = injectSagas();
  const { url } = action.payload;
  try {
    // `isRefreshing` makes the content route have the SDK fetch its campaigns anew before the page
    // is read.
    const page = pageOf(
      action.payload,
      yield* call(sagas.fetchPageStructureSaga, { ...action.payload, isRefreshing: true }),
    );
    // `pageOf` does not pass on a category name, so it is taken from the stored page. Without it
    // the refreshed page would lose its link to the department's photos. The fallback covers a url
    // that the store does not hold.
    const { categoryPageName } = (yield* select(selectConfigurablePages))[url] ?? {};
    const { isCurrent, error } = yield* refreshPage({ ...page, categoryPageName });
    // An overtaken refresh is neither a success nor a failure: the newer load decides what the
    // page shows, and this request merely has to end.
    if (!isCurrent) yield* put(abandonRequest(action));
    else if (error)
      yield* put(actions.refreshConfigurablePageStructureFailure({ page: url, error }));
  } catch (error) {
    if (isNotFound(error))
      yield* put(actions.refreshConfigurablePageStructureSuccess(emptyPage(url)));
    else yield* put(actions.refreshConfigurablePageStructureFailure({ page: url, error }));
  }
}

/** A url that was not found gets an empty page. */
function* showPages(urls: string[], found: PageStructure[]): Saga {
  const sagas = injectSagas();
  const pages = urls.map(
    (url): PageStructure =>
      found.find((page) => page.url === url) ?? { url, name: '', structureBlocks: [] },
  );
  // This snapshot is taken before the actions below change the store, so `isShown` gives the same
  // answer in the filter and in the loop.
  const held = yield* select(selectConfigurablePages);
  // Failed blocks keep their places as null, so `[null, null]` does not count as shown, while
  // `[null, block]` does.
  const isShown = ({ url }: PageStructure) => !!held[url]?.dataBlocks?.some(Boolean);
  // Pages on show are left out, because `refreshPage` stores their layout itself once the new
  // blocks are in.
  yield* put(
    actions.fetchMultipleConfigurablePagesStructureSuccess(pages.filter((page) => !isShown(page))),
  );

  for (const pageStructure of pages) {
    const { url: page, name: pageName, categoryPageName, structureBlocks } = pageStructure;
    const request = {
      page,
      pageName,
      categoryPageName,
      structureBlocks,
      dyRecommendationsFetchType: '',
    };
    if (isShown(pageStructure)) {
      // Each page gets its own detached task, so a slow or failing page does not hold up the
      // others.
      yield* spawn(guarded(refreshPage), request);
      continue;
    }
    yield* put(actions.initConfigurablePageData({ page }));
    // The action is passed straight to the saga and not dispatched, or the root watcher would load
    // the page a second time.
    yield* spawn(
      guarded(sagas.fetchConfigurablePageDataSaga),
      actions.fetchConfigurablePageDataRequest(request),
    );
  }
}

export function* fetchMultipleConfigurablePagesStructureSaga({
  payload,
}: ReturnType<typeof actions.fetchMultipleConfigurablePagesStructureRequest>): Saga {
  const sagas = injectSagas();
  let { urls } = payload;
  // An error left from an earlier attempt is dealt with before the new one begins.
  if (yield* select(selectConfigurablePageError, urls))
    yield* put(actions.retryConfigurablePages({ urls }));
  try {
    const layouts = yield* call(sagas.fetchMultiplePageStructureSaga, payload);
    const contentUrls = layouts.filter(isLeftToContent).map(({ url }) => url);
    // Pages with their own layout are shown before the content back end is asked. For `lingerie`
    // and `sustainability`, where only the second is left to content, `lingerie` starts here and
    // does not depend on the next request.
    yield* showPages(
      urls.filter((url) => !contentUrls.includes(url)),
      layouts,
    );
    // If the content back end fails, only the pages that it lays out fail.
    urls = contentUrls;
    if (urls.length === 0) return;
    yield* showPages(urls, yield* call(sagas.getBlocksForAdvancedPagesIfNeededSaga, layouts));
  } catch (error) {
    yield* put(actions.fetchMultipleConfigurablePagesStructureFailure({ error, urls }));
  }
}
