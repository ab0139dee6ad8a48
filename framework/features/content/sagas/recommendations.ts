/*
 * Turns recommendation campaigns into product blocks and lists, through the personalisation API or
 * the SDK. On the API route a choice request yields one choice per campaign, and each is combined
 * with the card settings: currency, style code pattern and ratings. `fetchDYRecommendations` picks
 * the route by the state and reduces both to a title and items. Failures end as null or undefined
 * and do not reach the callers as exceptions.
 */
import { all, call, select } from 'typed-redux-saga';

import { selectFeatureToggles } from '@framework/core/app/selectors';
import { injectSagas } from '@framework/core/registry';
import { awaitBriefly } from '@framework/core/sagas/awaitBriefly';
import type { Saga } from '@framework/core/sagas/types';
import { selectUserCurrency } from '@framework/core/user/selectors';
import { selectProductSearchSettingsFacetTitles } from '@framework/features/catalogue/model/searchSettings';
import { filtersToParams } from '@framework/features/product-list/model/filters';
import { selectCategoryAppliedFiltersOptionsForRequest } from '@framework/features/product-list/model/filterSelectors';
import type { RecommendationsCampaign } from '@framework/services/api/campaigns.types';
import {
  injectConstantsService,
  injectNetworkService,
  injectPersonalizationService,
} from '@framework/services/inject';

import type { Recommendations, RecommendationsBlock } from '../model/blocks';
import {
  prepareDyApiRecommendationsFromChoice,
  prepareProductCodesFromRecommendationChoice,
  type RecommendationsChoice,
} from '../model/recommendationBlocks';
import {
  prepareProductCodesFromDyRecommendations,
  prepareProductsRatingById,
  transformDYProductsToPLPProducts,
  type CardSettings,
  type RatingsByCode,
} from '../model/recommendedProducts';
import { NO_PAGE_NAME, selectDyLocale, selectUsesDyApi, type DecisionRequest } from './choice';

export interface CampaignRequest {
  blockName: string;
  pageName: string;
  originType: string;
}

/**
 * `choices` is left out because the sagas below fill it from the block names.
 */
type Targeting = Omit<DecisionRequest, 'choices'> & { originType: string };

export function* getProductsRatingFromRecommendationsSaga(
  productCodes: string[],
): Saga<RatingsByCode | null> {
  // Without products there is nothing to rate, so no request is sent.
  if (productCodes.length === 0) return null;
  try {
    // Ratings are read from an ordinary product list request, which needs sorting and filter
    // parameters. Those of the search page are used.
    const sortBy = yield* injectSagas().getSearchSortBySaga('srp');
    const params = filtersToParams(
      yield* select(selectCategoryAppliedFiltersOptionsForRequest, { listId: '' }),
      sortBy,
      yield* select(selectProductSearchSettingsFacetTitles('srp')),
    );
    const { items } = yield* call(
      injectNetworkService().getProductsListBySku,
      productCodes,
      params,
    );
    return prepareProductsRatingById(items ?? []);
  } catch {
    // Ratings are an extra on the cards, so a failure here must not cost the products themselves.
    return null;
  }
}

function* cardSettingsFor(productCodes: string[]): Saga<CardSettings> {
  const hasReviews = (yield* select(selectFeatureToggles))?.isFeatureProductReviewEnabled;
  const loadRatings = () => injectSagas().getProductsRatingFromRecommendationsSaga(productCodes);
  // With reviews switched off no ratings are requested. With them on, the wait is bounded by
  // `awaitBriefly`, and a missing result becomes null, so slow ratings do not hold up the cards.
  return {
    currency: yield* select(selectUserCurrency),
    styleCodeRegexp: injectConstantsService().regexPatterns.styleCode,
    productsRatingById: (hasReviews && (yield* awaitBriefly(loadRatings))) || null,
  };
}

export function* prepareDyApiRecommendationsSaga({
  choice,
  originType,
}: {
  choice: RecommendationsChoice;
  originType: string;
}): Saga<RecommendationsBlock | null> {
  // The settings are loaded for the codes in this very choice, so they have to be ready before its
  // cards are built.
  const settings = yield* cardSettingsFor(
    prepareProductCodesFromRecommendationChoice(choice, originType),
  );
  return prepareDyApiRecommendationsFromChoice(choice, originType, settings);
}

/**
 * Tells two outcomes apart: null for the whole list means that the request or a preparation
 * failed, while a null entry means that this one choice gave no block.
 */
export function* fetchMultipleRecommendationsBlockByDyApiSaga({
  blockNames,
  originType,
  ...decision
}: Targeting & { blockNames: string[] }): Saga<(RecommendationsBlock | null)[] | null> {
  const sagas = injectSagas();
  try {
    const { choices } = yield* call(sagas.fetchDyChoiceSaga<RecommendationsCampaign>, {
      ...decision,
      choices: blockNames,
    });
    // `all` prepares the choices side by side and keeps their order. If one of them throws, the
    // whole result becomes null.
    return yield* all(
      choices.map((choice) => call(sagas.prepareDyApiRecommendationsSaga, { choice, originType })),
    );
  } catch {
    return null;
  }
}

export function* fetchRecommendationsBlockByDyApiSaga({
  blockName,
  ...targeting
}: Targeting & { blockName: string }): Saga<RecommendationsBlock | null | undefined> {
  const blocks = yield* call(injectSagas().fetchMultipleRecommendationsBlockByDyApiSaga, {
    ...targeting,
    blockNames: [blockName],
  });
  // A failed request gives undefined, an empty list or a null entry gives null, and `[block]`
  // gives the block. Callers can so tell a failure from an empty campaign.
  return blocks ? (blocks[0] ?? null) : undefined;
}

/** The products of one campaign, for any screen. Never fails: null stands for nothing to show. */
export function* fetchDYRecommendations({
  id,
  context,
}: {
  id: string;
  context: { type: string; data?: string[] };
}): Saga<Recommendations | null> {
  try {
    if (yield* select(selectUsesDyApi)) {
      const block = yield* call(injectSagas().fetchRecommendationsBlockByDyApiSaga, {
        blockName: id,
        pageType: context.type,
        additionalData: context.data,
        pageName: NO_PAGE_NAME,
        originType: 'recommendations',
      });
      // Here the difference between a failure and an empty campaign is dropped on purpose: both
      // give null.
      return block ? { title: block.data.data.title, items: block.data.data.items } : null;
    }
    const lng = yield* select(selectDyLocale);
    // The arrow function calls the method on the service itself and so keeps its `this`, which
    // passing the bare method to `call` would lose.
    const items = yield* call(() =>
      injectPersonalizationService().getRecommendation(true, id, { ...context, lng }),
    );
    const settings = yield* cardSettingsFor(prepareProductCodesFromDyRecommendations(items));
    // This route has no block to take a title from, so the title is empty and the decision fields
    // get neutral values.
    return {
      title: '',
      items: transformDYProductsToPLPProducts(items, {
        ...settings,
        decisionId: '',
        variationId: 0,
      }),
    };
  } catch {
    return null;
  }
}
