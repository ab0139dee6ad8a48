/*
 * Adds configurable content blocks to the subcategory screen, for categories of level 2 alone. The
 * page hook supplies the blocks, loading flags, errors and handlers, and this hook passes the
 * first three on just when the category has such a page. For level 3, say, the blocks are empty,
 * the error is null and `listItemType` is undefined.
 */
import { useCallback } from 'react';
import { useDispatch } from 'react-redux';

import { useBriefly } from '@framework/core/hooks/useBriefly';
import { useHook } from '@framework/core/registry';
import { fetchConfigurablePageStructureRequest } from '@framework/features/content/model/actions';
import type { ConfigurablePageBlock } from '@framework/features/content/model/blocks';
import { useBlockHandlers } from '@framework/features/content/shared/useBlockHandlers';

import type { ShopCategory } from '../model/categories';

const LEVEL_WITH_PAGE = 2;
/**
 * One shared array, so a category without a page gives the same reference on each render and
 * causes no needless updates.
 */
const NO_BLOCKS: ConfigurablePageBlock[] = [];
const SETTINGS = {
  dyPageLayoutChoiceSelectorName: 'CATEGORIES_PAGE_LAYOUT',
  dyRecommendationsFetchType: '',
};

export function useProductSubCategoriesDynamicBlocksData({ level, url_path: url }: ShopCategory) {
  const dispatch = useDispatch();
  const hasPage = level === LEVEL_WITH_PAGE;
  // Called for every level, because a hook may not be skipped; `hasPage` filters its result
  // afterwards.
  const page = useHook('useConfigurablePageData')({ ...SETTINGS, url: hasPage ? url : '' });
  const pageBlocks = hasPage ? page.pageBlocks : NO_BLOCKS;

  return {
    pageBlocks,
    isLoading: useBriefly(hasPage && Boolean(page.isStructureLoading || page.isDataLoading)),
    errorTexts: hasPage ? page.errorTexts : null,
    listItemType: pageBlocks.length > 0 ? ('category' as const) : undefined,
    loadBlocks: useCallback(() => {
      if (!url) return;
      dispatch(fetchConfigurablePageStructureRequest({ ...SETTINGS, url, customBlocks: [] }));
    }, [dispatch, url]),
    onTryAgainPress: () => page.onTryAgainPress(),
    blockHandlers: useBlockHandlers(page),
    snackbars: [page.snackBarProps, page.cartSnackBarProps],
  };
}
