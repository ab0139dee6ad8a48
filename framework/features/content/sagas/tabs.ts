/*
 * Loads two kinds of tabbed content from Dy choices. Each exported saga first fetches the block's
 * own campaign, then starts one further load per category or tab in parallel, and joins the
 * results into a single block. Both return null when no campaign comes back and undefined when
 * something in the try block throws, so a caller can tell an absent block from a failed load.
 */
import { all, call } from 'typed-redux-saga';

import { injectSagas } from '@framework/core/registry';
import type { Saga } from '@framework/core/sagas/types';
import type {
  RecommendationsCampaign,
  TabsCampaign,
} from '@framework/services/api/campaigns.types';

import type { TabbedRecommendationsBlock, TabsBlock } from '../model/blocks';
import {
  getEqualByProductFieldValueFilter,
  prepareDyApiBlockDataFromChoice,
} from '../model/choices';
import {
  prepareTabbedDyApiRecommendationsActiveCategories,
  prepareTabbedDyApiRecommendationsBlockFromChoice,
  prepareTabsDyApiRBlockFromChoice,
} from '../model/recommendationBlocks';
import { NO_PAGE_NAME } from './choice';
import type { CampaignRequest } from './recommendations';

export function* fetchTabbedRecommendationsBlockByDyApiSaga(
  request: CampaignRequest,
): Saga<TabbedRecommendationsBlock | null | undefined> {
  const sagas = injectSagas();
  const { blockName, pageName, originType } = request;
  try {
    // A filter that nothing meets brings the campaign's settings without any products.
    const filterArgs = getEqualByProductFieldValueFilter(blockName, 'invalid', 'Women');
    const { choices } = yield* call(sagas.fetchDyChoiceSaga<RecommendationsCampaign>, {
      choices: [blockName],
      pageName,
      filterArgs,
    });
    // Only one block name was requested, so its answer is the first choice.
    const campaign = prepareDyApiBlockDataFromChoice(choices[0], originType);
    if (!campaign) return null;

    const { custom } = campaign.data;
    const categories = prepareTabbedDyApiRecommendationsActiveCategories(
      custom?.categories,
      custom?.numOfActiveCategories,
    );
    // The results keep the order of the categories, so the carousel at index 1 belongs to the
    // category at index 1. If one of the calls throws, the whole block ends as undefined.
    const carousels = yield* all(
      categories.map(({ productsCategoryToInclude = '' }) =>
        call(sagas.fetchRecommendationsBlockByDyApiSaga, {
          ...request,
          filterArgs: getEqualByProductFieldValueFilter(
            blockName,
            'parent_category',
            productsCategoryToInclude,
          ),
        }),
      ),
    );
    return prepareTabbedDyApiRecommendationsBlockFromChoice(campaign, categories, carousels);
  } catch {
    return undefined;
  }
}

function* loadTab(
  title: string,
  tab: string,
  blockNames: string[],
): Saga<TabsBlock['data']['tabs'][number]> {
  const blocks = yield* call(injectSagas().fetchMultipleRecommendationsBlockByDyApiSaga, {
    blockNames,
    pageName: NO_PAGE_NAME,
    originType: 'recommendations',
    customAttributes: { tab },
  });
  // A null block is dropped, and a missing result becomes an empty list, so the tab keeps its
  // title with nothing under it.
  return { title, blocks: blocks?.filter((block) => block !== null) ?? [] };
}

export function* fetchTabsBlockByDyApiSaga({
  blockName,
  pageName,
  originType,
}: CampaignRequest): Saga<TabsBlock | null | undefined> {
  try {
    const { choices } = yield* call(injectSagas().fetchDyChoiceSaga<TabsCampaign>, {
      choices: [blockName],
      pageName,
    });
    const campaign = prepareDyApiBlockDataFromChoice(choices[0], originType)?.data;
    if (!campaign) return null;

    // An entry without a name adds nothing: the names "a", "" and "b" give ["a", "b"]. Every tab
    // loads this same list and differs only in its targeting value.
    const blockNames = (campaign.blocks ?? []).flatMap(({ name }) => name || []);
    const tabsBlocks = yield* all(
      (campaign.tabs ?? []).flatMap(({ title, targetingValue }) =>
        title && targetingValue ? [call(loadTab, title, targetingValue, blockNames)] : [],
      ),
    );
    return prepareTabsDyApiRBlockFromChoice({ title: campaign.title, tabsBlocks });
  } catch {
    return undefined;
  }
}
