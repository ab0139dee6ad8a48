/*
 * Finds out which blocks a page consists of, from the personalisation API or from the content back
 * end. A personal layout may itself point to the content back end, in which case the page is
 * fetched there and put in the layout's place. Single pages go through `fetchPageStructureSaga`,
 * which falls back from one source to the other, while batches return their layouts as they are
 * and leave that second step to the caller. Errors are passed on to the caller.
 */
import { call, delay, race, select } from 'typed-redux-saga';

import { patience } from '@framework/core/constants/patience';
import { injectSagas } from '@framework/core/registry';
import { awaitBriefly } from '@framework/core/sagas/awaitBriefly';
import type { Saga } from '@framework/core/sagas/types';
import { isIOS } from '@framework/platform/os';
import type { LayoutCampaign } from '@framework/services/api/campaigns.types';
import { injectNetworkService, injectPersonalizationService } from '@framework/services/inject';
import { prepareEach } from '@framework/services/prepareEach';

import {
  prepareStructureBlocks,
  prepareStructureBlocksDataFromDyApiChoice,
} from '../model/structure';
import type { PageRequest, PageStructure } from '../model/types';
import { NO_PAGE_NAME, selectUsesDyApi } from './choice';

type StructureRequest = PageRequest & { isRefreshing?: boolean };

/** How long the SDK takes to fetch its campaigns anew. It does not tell when it has. */
const SDK_RELOAD_MS = isIOS ? 2000 : 4000;

export function* fetchDyApiPageStructureSaga(request: {
  urls: string[];
  dyPageLayoutChoiceSelectorName: string;
  pageName?: string;
}): Saga<PageStructure[]> {
  // `||` makes an empty page name fall back to `NO_PAGE_NAME` as well, which `??` would not do.
  const answer = yield* call(injectSagas().fetchDyChoiceSaga<LayoutCampaign>, {
    choices: [request.dyPageLayoutChoiceSelectorName],
    pageName: request.pageName || NO_PAGE_NAME,
  });
  return prepareStructureBlocksDataFromDyApiChoice(answer, request.urls);
}

function* fetchPersonalStructure({
  url,
  pageName,
  dyPageLayoutChoiceSelectorName = 'HOME_PAGE_LAYOUT',
}: PageRequest): Saga<PageStructure | undefined> {
  const sagas = injectSagas();
  const layouts = yield* call(sagas.fetchDyApiPageStructureSaga, {
    urls: [url],
    dyPageLayoutChoiceSelectorName,
    pageName,
  });
  // One url was asked for, so the first entry is the page. An empty list gives undefined, which
  // tells the caller to try the content back end.
  const [page] = yield* call(sagas.getBlocksForAdvancedPagesIfNeededSaga, layouts);
  return page;
}

function* fetchContentStructure({
  url,
  customBlocks,
  isRefreshing,
}: StructureRequest): Saga<PageStructure> {
  if (isRefreshing) {
    const reset = () => injectPersonalizationService().resetDySecretKey();
    // The race keeps a reset that never answers from blocking the refresh. With a patience of 3000
    // ms such a reset on iOS costs 3000 + 2000 = 5000 ms before the page is requested.
    yield* race([call(reset), delay(patience.ms)]);
    yield* delay(SDK_RELOAD_MS);
  }
  const { name = '', blocks } = yield* call(injectNetworkService().getAdvancedPage, { url });
  return {
    url,
    name,
    categoryPageName: name,
    structureBlocks: prepareStructureBlocks(blocks, customBlocks),
  };
}

export function* fetchPageStructureSaga(request: StructureRequest): Saga<PageStructure> {
  // Without the personalisation API the content back end is the only source, so its errors are
  // final.
  if (!(yield* select(selectUsesDyApi))) return yield* fetchContentStructure(request);
  if (!request.isAdvancedPage)
    return (yield* fetchPersonalStructure(request)) ?? (yield* fetchContentStructure(request));

  // Most advanced pages have no personal layout, so one that is slow is not waited for.
  const page = yield* awaitBriefly(() => fetchPersonalStructure(request));
  // A layout without blocks is treated like a missing one and leads on to the content back end.
  if (page?.structureBlocks.length) return page;
  try {
    return yield* fetchContentStructure(request);
  } catch (error) {
    // The page may be one that only the personalisation service has.
    const latePage = page ? undefined : yield* fetchPersonalStructure(request);
    // The second attempt is made only if the first brought no page; an empty layout is an answer
    // and is not asked for again. If this does not help either, the error of the content back end
    // is the one reported.
    if (latePage?.structureBlocks.length) return latePage;
    throw error;
  }
}

export function* fetchMultiplePageStructureFromDrupalSaga(urls: string[]): Saga<PageStructure[]> {
  // All pages are fetched in one request, with their urls joined as in `lingerie,gifts`.
  const pages = yield* call(injectNetworkService().getAdvancedPages, { url: urls.join(',') });
  // The name is the part after the second slash: '/a/b/c' splits into '', 'a', 'b', 'c', and index
  // 2 is 'b'. A page without `page_content` gets an empty name.
  return prepareEach(pages, ({ url, page_content: { path, name, blocks } = {} }) => ({
    url,
    name: path?.split('/')[2] ?? '',
    categoryPageName: name,
    structureBlocks: prepareStructureBlocks(blocks),
  }));
}

/** A layout that starts with a "drupalPage" block leaves its page to the content back end. */
export const isLeftToContent = ({ structureBlocks }: PageStructure) =>
  structureBlocks[0]?.originType === 'drupalPage';

export function* getBlocksForAdvancedPagesIfNeededSaga(
  dyApiPages: PageStructure[],
): Saga<PageStructure[]> {
  const urls = dyApiPages.filter(isLeftToContent).map(({ url }) => url);
  // If no layout points to the content back end, the request is saved and the pages go back
  // unchanged.
  if (urls.length === 0) return dyApiPages;
  const cmsPages = yield* call(injectSagas().fetchMultiplePageStructureFromDrupalSaga, urls);
  // Pages are matched by url and not by position, so the order of the answer does not matter. One
  // that the back end leaves out keeps the layout it had.
  return dyApiPages.map((page) => cmsPages.find(({ url }) => url === page.url) ?? page);
}

export function* fetchMultiplePageStructureSaga({
  urls,
  dyPageLayoutChoiceSelectorName = 'CATEGORIES_PAGE_LAYOUT',
}: {
  urls: string[];
  dyPageLayoutChoiceSelectorName?: string;
}): Saga<PageStructure[]> {
  const sagas = injectSagas();
  // Here the content back end supplies every layout directly, so the selector name is not used.
  if (!(yield* select(selectUsesDyApi)))
    return yield* call(sagas.fetchMultiplePageStructureFromDrupalSaga, urls);
  return yield* call(sagas.fetchDyApiPageStructureSaga, { urls, dyPageLayoutChoiceSelectorName });
}
