/*
 * Turns the facets of a search result into filters, writes a choice back as query parameters and
 * gives options their display titles. Prices take their own way: with a granularity they are
 * gathered into buckets whose ids are bounds such as [lte]10, and filtersToParams later puts the
 * filter's id before each bound. Other options keep the raw value as id and title, which
 * getFilterTitle makes readable in a separate step. The ids of a filter and an option can also be
 * joined into one and split again.
 */
import {
  COLOR_FILTER_NAME,
  FILTERS_WITH_DESC_SORTED_OPTIONS,
  FINAL_PRICE_FILTER_NAME,
  RATING_FILTER_NAME,
  SIZE_FILTER_NAME,
  VALUE_FILTER_SUFIX,
} from '@framework/core/constants/filters';
import { decodeHTMLEntities } from '@framework/core/utils/decodeHTMLEntities';
import { toSentenceCase } from '@framework/core/utils/text';
import { SORT_BY_ID, type RequestFilter } from '@framework/features/catalogue/model/filters';
import type {
  FacetTitle,
  SearchFacet,
  SearchSettings,
} from '@framework/services/api/catalogue.types';
import { injectLocaleService } from '@framework/services/inject';

import { getGranularity, preparePriceBuckets, type Money } from './priceBuckets';
import type { ProductFilter, ProductFilterOption } from './types';

const ID_SEPARATOR = '::';

export const isPriceFilter = (filterId: string) => filterId.includes(FINAL_PRICE_FILTER_NAME);

export const createFilterAndOptionId = (filterId: string, optionId: string) =>
  `${filterId}${ID_SEPARATOR}${optionId}`;

/**
 * Reverses createFilterAndOptionId, provided that neither id contains the separator. A missing
 * part becomes an empty string.
 */
export function getFilterAndOptionId(combinedId: string) {
  const [filterId = '', optionId = ''] = combinedId.split(ID_SEPARATOR);
  return { filterId, optionId };
}

/**
 * Only the part before the first dot is looked up, so attr_color.value follows the rule for
 * attr_color.
 */
const getFilterOptionsSortingOrder = (filterId: string) =>
  FILTERS_WITH_DESC_SORTED_OPTIONS.includes(filterId.split('.')[0] ?? '') ? 'desc' : 'asc';

/** Orders a filter's titles by code unit, whatever their case. */
export function compareTitlesOf(filterId: string) {
  const direction = getFilterOptionsSortingOrder(filterId) === 'desc' ? -1 : 1;
  return (a: string, b: string) => {
    // Subtracting the two tests gives 1, 0 or -1. For blue and RED it is 0 - 1 = -1, so blue comes
    // first; a descending filter flips the sign.
    const [first, second] = [a.toLowerCase(), b.toLowerCase()];
    return direction * (Number(first > second) - Number(first < second));
  };
}

function prepareOptions(
  facet: SearchFacet,
  facetTitle: FacetTitle,
  money: Money,
): ProductFilterOption[] {
  // False for other filters and undefined for a price without ranges: both lead to the plain list
  // below, which leaves out empty values.
  const granularity = isPriceFilter(facet.id) && getGranularity(facetTitle);
  if (granularity) return preparePriceBuckets(facet.options ?? [], granularity, money);
  const compare = compareTitlesOf(facet.id);
  return (facet.options ?? [])
    .filter(({ value }) => value)
    .map(({ value, quantity }) => ({ id: value, title: value, value, productCount: quantity }))
    .sort((a, b) => compare(a.title, b.title));
}

/**
 * A colour facet may carry a suffix that its title lacks, so attr_color also describes
 * attr_color.value.
 */
const isDescribedBy =
  ({ facetId }: FacetTitle) =>
  ({ id }: SearchFacet) =>
    id === facetId ||
    (facetId.includes(COLOR_FILTER_NAME) && id === `${facetId}.${VALUE_FILTER_SUFIX}`);

/** The sort, then the facets that the settings have a title for, in the settings' order. */
export function prepareFilters({
  filters: facets,
  searchSettings: { sortingOptions, facetTitles = [] },
  ...money
}: Money & { filters: SearchFacet[]; searchSettings: SearchSettings }): ProductFilter[] {
  // The first sorting option is the default; if there are no options, there is no default either.
  const sort: ProductFilter = {
    id: SORT_BY_ID,
    title: injectLocaleService().t('productFilters.sortBy'),
    isMultipleChoice: false,
    defaultOptionId: sortingOptions[0]?.id,
    options: sortingOptions.map(({ id, title }) => ({ id, title, value: id, productCount: 0 })),
  };
  // A title without a facet returns [], which flatMap drops. The filter takes the facet's id
  // rather than the title's, because the two can differ for colours.
  const filters = facetTitles.flatMap((facetTitle) => {
    const facet = facetTitle.facetId && facets.find(isDescribedBy(facetTitle));
    if (!facet) return [];
    return {
      id: facet.id,
      title: facetTitle.title,
      isMultipleChoice: !isPriceFilter(facet.id),
      options: prepareOptions(facet, facetTitle, money),
    };
  });
  return [sort, ...filters];
}

export function filtersToParams(
  requestFilters: RequestFilter[],
  sortBy: string,
  facetTitles: FacetTitle[],
) {
  const params: Record<string, string> = sortBy ? { sortBy } : {};

  const price = requestFilters.find(({ id }) => isPriceFilter(id));
  // Price is a single choice, so only the first bucket is sent.
  const bucket = price?.values[0];
  if (bucket && getGranularity(facetTitles.find(({ facetId }) => facetId === price.id))) {
    // [gt]10,[lte]20 is split into its two bounds and becomes
    // final_price[gt]10,final_price[lte]20.
    params['numeric-filters'] = bucket
      .split(',')
      .map((bound) => price.id + bound)
      .join(',');
  }

  // Filtering comes before numbering, so the indexes run from 0 without gaps.
  requestFilters
    .filter(({ id, values }) => values.length > 0 && !isPriceFilter(id))
    .forEach(({ id, values }, index) => {
      params[`facets[${index}].id`] = id;
      params[`facets[${index}].values`] = values.join(', ');
    });
  return params;
}

/** `filterId` may also be a chip's combined id. */
export function getFilterTitle({ title, filterId }: { title: string; filterId: string }) {
  // Sizes and prices stay as they are: sentence case would spoil a size such as XL.
  if (!title || filterId.includes(SIZE_FILTER_NAME) || isPriceFilter(filterId)) return title;
  if (filterId.includes(RATING_FILTER_NAME)) {
    // x_4 gives 4; a title without an underscore is used whole.
    const count = title.split('_')[1] ?? title;
    const key = title.includes('1') ? 'common.star' : 'common.stars';
    return `${count} ${injectLocaleService().t(key, { count })}`;
  }
  // Entities are decoded first, so that the change of case works on the real characters.
  return toSentenceCase(decodeHTMLEntities(title));
}
