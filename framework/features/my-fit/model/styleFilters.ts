/*
 * Builds search filters from a saved style and size, and compares them with the facets of an
 * answer. Filters are maps from a filter's id to its values, and withoutEmpty drops the ids that
 * have no values left.
 */
import {
  SIZE_FILTER_NAME,
  STYLE_BRA_FILTER_NAME,
  STYLE_BRA_TYPE_FILTER_NAME,
  STYLE_COLOR_FILTER_NAME,
  STYLE_PADDING_FILTER_NAME,
  VALUE_FILTER_SUFIX,
} from '@framework/core/constants/filters';
import type { SearchFacet } from '@framework/services/api/catalogue.types';
import type { MyFitSizeRecord, MyFitStyle } from '@framework/services/api/myFit.types';

import type { FilterMap } from './types';

export function prepareMyFitStyleFilter(
  style: MyFitStyle,
  size?: MyFitSizeRecord | null,
): FilterMap {
  const one = (value?: string) => (value ? [value] : []);
  return withoutEmpty({
    [STYLE_BRA_TYPE_FILTER_NAME]: one(style.bra_type),
    [SIZE_FILTER_NAME]: one(size?.bra_size),
    [STYLE_PADDING_FILTER_NAME]: one(style.padding),
    [STYLE_BRA_FILTER_NAME]: one(style.bra_coverage),
    [`${STYLE_COLOR_FILTER_NAME}.${VALUE_FILTER_SUFIX}`]:
      style.preferred_colors?.map(({ color }) => color) ?? [],
  });
}

const withoutEmpty = (filters: FilterMap) =>
  Object.fromEntries(Object.entries(filters).filter(([, values]) => values.length > 0));

/**
 * An id that outOfStock lacks keeps its values. Padding ["Push-Up", "Light"] without "Push-Up"
 * leaves ["Light"]; without both, padding itself goes. extractOutOfStockFacets passes in the
 * values that were found, so what remains is what the answer lacks.
 */
export const removeOutOfStockFilters = (filters: FilterMap, outOfStock: FilterMap = {}) =>
  withoutEmpty(
    Object.fromEntries(
      Object.entries(filters).map(([id, values]) => [
        id,
        values.filter((value) => !outOfStock[id]?.includes(value)),
      ]),
    ),
  );

/** The requested values that the answer's facets lack. */
export const extractOutOfStockFacets = (facets: SearchFacet[], requested: FilterMap) =>
  removeOutOfStockFilters(
    requested,
    Object.fromEntries(
      facets.map(({ id, options }) => [id, (options ?? []).map(({ value }) => value)]),
    ),
  );
