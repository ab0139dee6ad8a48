/*
 * Fills the recommendation slots of a product from two sources. For each slot the catalogue is
 * asked first, if the configuration names a known type for it, and the personalised list is the
 * fallback. The two inner sagas answer null when they fail, so one slot can't spoil another, and
 * only the last saga reports to the store. It may first have to tell the personalisation SDK which
 * page is shown.
 */
import { all, call, delay, put, race, select } from 'typed-redux-saga';

import {
  selectFeatureToggles,
  selectMDCRecommendationsConfig,
} from '@framework/core/app/selectors';
import { patience } from '@framework/core/constants/patience';
import { injectSagas, type RootState } from '@framework/core/registry';
import type { Saga } from '@framework/core/sagas/types';
import { selectUserCurrency } from '@framework/core/user/selectors';
import { preparePLPProduct } from '@framework/features/catalogue/model/cards';
import { selectProductSearchSettingsFacetTitles } from '@framework/features/catalogue/model/searchSettings';
import { filtersToParams } from '@framework/features/product-list/model/filters';
import { selectCategoryAppliedFiltersOptionsForRequest } from '@framework/features/product-list/model/filterSelectors';
import { injectNetworkService, injectPersonalizationService } from '@framework/services/inject';

import * as actions from '../model/actions';
import type { RecommendationList, RecommendationSlot } from '../model/types';

/**
 * Serves both as the type of a valid request and as the list that configured values are checked
 * against at run time.
 */
const BACK_END_TYPES = ['crosssell', 'upsell', 'related'] as const;

/**
 * Works in two steps: the first request gives only the SKUs, and the second loads those products
 * with the current filters and sorting.
 */
export function* fetchMDCRecommendationsSaga(request: {
  sku: string;
  type: (typeof BACK_END_TYPES)[number];
}): Saga<RecommendationList | null> {
  try {
    const network = injectNetworkService();
    const recommended = yield* call(() => network.getMDCProductRecommendations(request));
    // Saves the second request. The caller treats an empty list like null and goes on to the
    // personalised one.
    if (!recommended.length) return { title: '', items: [] };

    const codes = recommended.map(({ sku }) => sku);
    const filters = yield* select((state: RootState) =>
      selectCategoryAppliedFiltersOptionsForRequest(state, { listId: '' }),
    );
    const sortBy = yield* call(injectSagas().getSearchSortBySaga, 'srp' as const);
    const facetTitles = yield* select(selectProductSearchSettingsFacetTitles('srp'));
    const params = filtersToParams(filters, sortBy, facetTitles);
    const { items } = yield* call(() => network.getProductsListBySku(codes, params));
    return { title: '', items: preparePLPProduct(items, yield* select(selectUserCurrency)) };
  } catch {
    // The error stops here, so that the caller can still try the other source.
    return null;
  }
}

/** The catalogue's own list for the slot, or the personalised one when that is empty. */
export function* fetchDYOrMDCRecommendationsSaga({
  type: slot,
  sku,
  currentProductCode,
}: {
  type: RecommendationSlot;
  sku: string;
  currentProductCode: string;
}): Saga<RecommendationList | null> {
  try {
    const sagas = injectSagas();
    const typeBySlot = yield* select(selectMDCRecommendationsConfig);
    // The configured value is narrowed to the three known types. For example, 'upsell' is kept,
    // while 'bestseller' or a missing entry gives undefined and the catalogue is skipped.
    const type = BACK_END_TYPES.find((known) => known === typeBySlot[slot]);
    const list =
      type && (yield* call(sagas.fetchMDCRecommendationsSaga, { sku: currentProductCode, type }));
    if (list?.items.length) return list;
    // The personalised list is asked for with the SKU, whereas the catalogue gets the product
    // code. Without a SKU the context has an empty list.
    const context = { type: 'PRODUCT', data: sku ? [sku] : [] };
    return yield* call(sagas.fetchDYRecommendations, { id: slot, context });
  } catch {
    return null;
  }
}

export function* fetchProductDetailsRecommendationsSaga({
  payload: { sku = '', category, currentProductCode },
  meta,
}: ReturnType<typeof actions.fetchProductDetailsPageRecommendationsRequest>): Saga {
  // Only describes the call. Nothing runs until the effect is yielded in the all below.
  const load = (type: RecommendationSlot) =>
    call(injectSagas().fetchDYOrMDCRecommendationsSaga, { type, sku, currentProductCode });

  try {
    const toggles = yield* select(selectFeatureToggles);
    // Missing toggles count as switched off, so the page name is then sent. The race limits the
    // wait to patience.ms, and the slots are loaded after it whichever side wins.
    if (category && !toggles?.isFeatureDyApiEnabled) {
      const tellName = () =>
        injectPersonalizationService().setEvaluatorByName('pagename', category);
      // The SDK can stay silent, and the catalogue recommends without it.
      yield* race([call(tellName), delay(patience.ms)]);
    }
    // Both slots load at the same time. A slot without a result is null in the success action, so
    // readers of the lists must allow for that.
    const lists = yield* all({
      similarRecommendations: load('PDP_RECOMMENDATIONS'),
      togetherRecommendations: load('PDP_RECOMMENDATIONS_TWO'),
    });
    yield* put(actions.fetchProductDetailsPageRecommendationsSuccess(lists, meta));
  } catch (error) {
    yield* put(actions.fetchProductDetailsPageRecommendationsFailure(error, meta));
  }
}
