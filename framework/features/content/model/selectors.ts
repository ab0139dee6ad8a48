/*
 * Reads the content pages from the store for the screens. Several selectors take one url or a
 * list, and pagesAt turns both into a list of pages, with undefined for those not in the store.
 * Blocks are filtered here and not in the reducer, where empty places are needed to keep
 * positions.
 */
import type { RootState } from '@framework/core/registry';
import { createSelector } from '@framework/core/store/createSelector';
import type { MagazineTeaser } from '@framework/services/api/content.types';

import { removeEmptyBlocks } from './pageBlocks';

type Urls = string | readonly string[];

/**
 * One shared list, so that a page without teasers gives the same reference each time and does not
 * cause needless renders.
 */
const NO_TEASERS: MagazineTeaser[] = [];

export const selectConfigurablePages = (state: RootState) => state.configurablePage;

const pagesAt = (state: RootState, urls: Urls) =>
  [urls].flat().map((url) => state.configurablePage[url]);

/** A list of urls has no blocks of its own. */
export const selectConfigurablePageDataBlocks = createSelector(
  (state: RootState, url: Urls) =>
    typeof url === 'string' ? state.configurablePage[url]?.dataBlocks : undefined,
  removeEmptyBlocks,
);

/**
 * An empty list of blocks counts as existing. After a session that ended in mid-load the blocks
 * are undefined, so the page does not.
 */
export const selectIsConfigurablePageExist = (state: RootState, url: string) =>
  state.configurablePage[url]?.dataBlocks !== undefined;

export const selectConfigurablePageStructureLoading = (state: RootState, urls: Urls) =>
  pagesAt(state, urls).some((page) => page?.isStructureLoading);

/**
 * With several failed pages, the error of the first in the order of the urls is given.
 */
export const selectConfigurablePageError = (state: RootState, urls: Urls) =>
  pagesAt(state, urls).find((page) => page?.structureError)?.structureError;

/**
 * Looks at the first url alone, even when given a list.
 */
export const selectConfigurablePageDataLoading = (urls: Urls) => (state: RootState) =>
  pagesAt(state, urls)[0]?.isDataLoading ?? false;

/** False until a page has been asked for and answered, with or without blocks. */
export const selectIsConfigurablePageLoaded = (state: RootState, urls: Urls) =>
  pagesAt(state, urls).every((page) => page?.hasStructure && !page.isDataLoading);

/** A page that failed or was not found has finished too. */
export const selectIsAllConfigurablePagesLoaded = (state: RootState) =>
  Object.values(selectConfigurablePages(state)).every(
    (page) => !page?.isDataLoading && !page?.isStructureLoading,
  );

export const selectAdvancePageName = (url: string) => (state: RootState) =>
  state.configurablePage[url]?.name ?? '';

/**
 * An empty category name also falls back to the page's own name, which is why this is not a ??
 * check.
 */
export const selectPageTitle = (url: string) => (state: RootState) =>
  state.configurablePage[url]?.categoryPageName || selectAdvancePageName(url)(state);

/**
 * Articles are kept under the page that loaded them, so both keys are needed.
 */
export const selectMagazineDetails = (state: RootState, page: string, url: string) =>
  state.configurablePage[page]?.articles?.[url] ?? null;

export const selectMagazineBlockItemsData = (url: string) => (state: RootState) =>
  state.configurablePage[url]?.magazineItemsBlock?.items ?? NO_TEASERS;

export const selectMagazineBlockItemsTotalCount = (url: string) => (state: RootState) =>
  state.configurablePage[url]?.magazineItemsBlock?.total_view_count ?? 0;
