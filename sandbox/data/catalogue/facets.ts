import type { SearchFacet } from '@framework/services/api/catalogue.types';

import { titlePathOf } from './categories.ts';
import { COLOUR_FAMILIES } from './colours.ts';
import { priceOf } from './prices.ts';
import type { Product } from './products.ts';
import { isInStock } from './stock.ts';
import type { Viewer } from './viewer.ts';

type ValuesOf = (product: Product, viewer: Viewer) => (string | undefined)[];

const familyName: ValuesOf = ({ colour, isSimple }, { language }) =>
  isSimple ? [] : [COLOUR_FAMILIES[colour.family].name[language]];

/** A sold-out bra no longer counts towards a style. */
const fitOf =
  (trait: 'type' | 'padding' | 'coverage'): ValuesOf =>
  (product, { world, language }) =>
    product.style.fit && isInStock(world, { product }) ? [product.style.fit[trait][language]] : [];

const FACETS: Record<string, ValuesOf> = {
  final_price: (product, { market }) => [String(priceOf({ product }, market).final)],
  'attr_color.value': familyName,
  'attr_actual_color_label_code.value': familyName,
  'attr_actual_color_label_code.label': (product, viewer) => {
    const swatch = `${viewer.world.origin}/pictures/colours/${product.colour.family}.svg`;
    return familyName(product, viewer).map((name) => `${name}, swatch_image:${swatch}`);
  },
  attr_size: (product, { world, language }) =>
    product.variants
      .filter(
        (variant) => product.style.sizing !== 'none' && isInStock(world, { product, variant }),
      )
      .map(({ size }) => size.name[language]),
  attr_bra_type: fitOf('type'),
  attr_padding: fitOf('padding'),
  attr_bra_coverage: fitOf('coverage'),
  attr_product_collection: ({ style }, { language }) => [style.collection[language]],
  attr_bv_rating: ({ style }) => (style.rating ? [`rating_${Math.floor(style.rating)}`] : []),
  'field_category.lvl0': ({ categories }, { language }) =>
    categories
      .filter(({ ancestors, isHidden }) => ancestors.length === 0 && !isHidden)
      .map(({ title }) => title[language]),
};

const categoryPaths: ValuesOf = ({ categories }, { language }) =>
  categories.map((category) => titlePathOf(category, language));

export interface Filter {
  id: string;
  matches: (product: Product) => boolean;
}

/** Category lists name the size facet with the language after it. */
export const facetIdIn = (type: string | undefined, id: string, { language }: Viewer) =>
  type?.toLowerCase() === 'plp' && id === 'attr_size' ? `${id}.${language}` : id;

const baseId = (id: string) => id.replace(/\.(en|ar)$/, '');

export function valueFilter(id: string, values: string[], viewer: Viewer): Filter | undefined {
  const valuesOf = id.startsWith('lhn_category.') ? categoryPaths : FACETS[baseId(id)];
  return (
    valuesOf && {
      id: baseId(id),
      matches: (product) => valuesOf(product, viewer).some((own) => own && values.includes(own)),
    }
  );
}

/** Reads "final_price[gt]10,final_price[lte]20". */
export function priceFilter(expression: string, { market }: Viewer): Filter {
  const bound = (operator: string) => expression.match(`\\[${operator}\\]([\\d.]+)`)?.[1];
  return {
    id: 'final_price',
    matches: (product) => {
      const { final } = priceOf({ product }, market);
      return final > Number(bound('gt') ?? -1) && final <= Number(bound('lte') ?? Infinity);
    },
  };
}

export const applyFilters = (products: Product[], filters: Filter[]) =>
  products.filter((product) => filters.every(({ matches }) => matches(product)));

/** A facet ignores its own filter, so that ticking an option keeps its siblings on offer. */
export function facetsOf(products: Product[], filters: Filter[], viewer: Viewer): SearchFacet[] {
  if (applyFilters(products, filters).length === 0) return [];
  return Object.entries(FACETS).flatMap(([id, valuesOf]) => {
    const counts = new Map<string, number>();
    const others = filters.filter((filter) => filter.id !== id);
    for (const product of applyFilters(products, others)) {
      for (const value of new Set(valuesOf(product, viewer))) {
        if (value) counts.set(value, (counts.get(value) ?? 0) + 1);
      }
    }
    const options = [...counts].map(([value, quantity]) => ({ value, quantity }));
    return options.length > 0 ? { id, options } : [];
  });
}
