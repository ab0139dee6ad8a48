/*
 * Builds the blocks for product carousels, single or in tabs, from personalisation choices. A
 * loading block stands in first; once a choice is there, its slots become product items, then
 * cards, and the finished block takes the campaign's metadata with it. For tabs, the active
 * categories are picked first, a carousel is built for each, and the results are joined by
 * position. Builders that take a choice or carousels give null when there is nothing to show.
 */
import type {
  RecommendationsCampaign,
  RecommendationTab,
} from '@framework/services/api/campaigns.types';
import type { DyChoice } from '@framework/services/api/personalisation.types';

import type { RecommendationsBlock, TabbedRecommendationsBlock, TabsBlock } from './blocks';
import { prepareDyApiBlockDataFromChoice } from './choices';
import {
  mapRecommendationSlotsToProductItems,
  prepareProductCodesFromDyRecommendations,
  transformDYProductsToPLPProducts,
  type CardSettings,
} from './recommendedProducts';

export type RecommendationsChoice = DyChoice<RecommendationsCampaign>;

/**
 * What the block's data needs before a choice is known. Both loading blocks spread it, so they
 * share the one analyticsMetadata object, which must not be changed in place.
 */
const UNDECIDED = { selectorName: '', analyticsMetadata: { decisionId: '', variationId: 0 } };

/**
 * The isLoading flag marks this as a placeholder: refreshBlocks and keepShownBlock look for it to
 * tell it from a block that has been read.
 */
export const prepareDyApiLoadingRecommendationsBlock = (): RecommendationsBlock => ({
  type: 'recommendations',
  data: {
    ...UNDECIDED,
    originType: 'recommendations',
    data: { categories: [], title: '', items: [], isLoading: true },
  },
});

/** Holds its block's place, so that the page does not jump when the products come. */
export const prepareDyApiLoadingTabbedRecommendationsBlock = (): TabbedRecommendationsBlock => ({
  type: 'tabbedRecommendations',
  data: {
    ...UNDECIDED,
    originType: 'tabbedRecommendations',
    data: { categories: [], title: '', categoriesItems: [], isLoading: true },
  },
});

/**
 * Gives the codes by which CardSettings looks up ratings, so a caller can fetch those before it
 * builds the cards. A choice without a campaign gives an empty list.
 */
export function prepareProductCodesFromRecommendationChoice(
  choice: RecommendationsChoice,
  originType: string,
) {
  const slots = prepareDyApiBlockDataFromChoice(choice, originType)?.data.slots;
  return prepareProductCodesFromDyRecommendations(mapRecommendationSlotsToProductItems(slots));
}

export function prepareDyApiRecommendationsFromChoice(
  choice: RecommendationsChoice,
  originType: string,
  settings: CardSettings,
): RecommendationsBlock | null {
  const campaign = prepareDyApiBlockDataFromChoice(choice, originType);
  if (!campaign) return null;
  const { custom, slots } = campaign.data;
  const items = transformDYProductsToPLPProducts(mapRecommendationSlotsToProductItems(slots), {
    ...settings,
    ...campaign.analyticsMetadata,
  });
  // No categories here: they belong to the tabbed block. A campaign without a title gets an empty
  // one.
  const data = {
    categories: [],
    category: custom?.category,
    title: custom?.title ?? '',
    items,
  } satisfies RecommendationsBlock['data']['data'];
  // The order of the spread matters: the prepared data replaces the raw campaign data, while the
  // other campaign fields stay.
  return { type: 'recommendations', data: { ...campaign, data } };
}

/**
 * The count is applied before the filter, so it limits the positions looked at, not the tabs that
 * result. With a count of 2 and the first category inactive, at most one tab is left. Without a
 * count the whole list is looked at.
 */
export const prepareTabbedDyApiRecommendationsActiveCategories = (
  categories: RecommendationTab[] = [],
  count?: number,
) =>
  categories
    .slice(0, count)
    .filter(
      ({ status, title, productsCategoryToInclude }) =>
        status === 'active' && title && productsCategoryToInclude,
    );

/** Takes each category's carousel, and leaves out the categories that got no products. */
export function prepareTabbedDyApiRecommendationsBlockFromChoice(
  campaign: Omit<TabbedRecommendationsBlock['data'], 'data'> & { data: RecommendationsCampaign },
  categories: RecommendationTab[],
  carousels: (RecommendationsBlock | null | undefined)[],
): TabbedRecommendationsBlock | null {
  // Carousels are matched to categories by index, so both lists must have the same order. Pairing
  // comes before filtering to keep them in step: if the second of three carousels is null, the
  // first and third categories stay, each with its own items.
  const filled = categories
    .map((category, index) => ({ category, items: carousels[index]?.data.data.items ?? [] }))
    .filter(({ items }) => items.length > 0);
  if (filled.length === 0) return null;
  const data = {
    title: campaign.data.custom?.title ?? '',
    categories: filled.map(({ category }) => category),
    categoriesItems: filled.map(({ items }) => items),
  };
  return { type: 'tabbedRecommendations', data: { ...campaign, data } };
}

/**
 * Only wraps the title and the tabs. Unlike the builders above, it also gives a block when there
 * are no tabs.
 */
export const prepareTabsDyApiRBlockFromChoice = ({
  title,
  tabsBlocks,
}: {
  title: TabsBlock['data']['title'];
  tabsBlocks: TabsBlock['data']['tabs'];
}): TabsBlock => ({ type: 'tabs', data: { title, tabs: tabsBlocks } });
