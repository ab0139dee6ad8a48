/*
 * Defines how product lists can be sorted and which facets they offer, and turns both into
 * settings for one viewer. Each sort maps a product to a number, smallest first, so descending
 * orders negate their value. Titles follow the viewer's language, while name stays English.
 */
import type { SearchSettings, SearchType } from '@framework/services/api/catalogue.types';

import type { Localised } from '../markets.ts';
import { facetIdIn } from './facets.ts';
import type { Product } from './products.ts';
import { text } from './text.ts';
import type { Viewer } from './viewer.ts';

/**
 * The price after the discount but before any market rate: 24 at 25 percent off ranks as 18.
 */
const dinars = ({ style, percentOff }: Product) => style.price * (1 - percentOff / 100);

/** Lists are ordered by ascending rank. */
export const SORTS: { id: string; title: Localised; rank: (product: Product) => number }[] = [
  { id: 'recommended', title: text('Recommended', 'المقترحة'), rank: () => 0 },
  { id: 'newest', title: text('New In', 'الأحدث'), rank: ({ style }) => (style.isNew ? 0 : 1) },
  {
    id: 'price_asc',
    title: text('Price: Low to High', 'السعر: من الأقل إلى الأعلى'),
    rank: dinars,
  },
  {
    id: 'price_desc',
    title: text('Price: High to Low', 'السعر: من الأعلى إلى الأقل'),
    rank: (product) => -dinars(product),
  },
  {
    id: 'rating',
    title: text('Top Rated', 'الأعلى تقييماً'),
    // Unrated styles count as 0 and so come after every rated one: -4.8 sorts before -2.8, and
    // -2.8 before 0.
    rank: ({ style }) => -(style.rating ?? 0),
  },
];

const FACET_TITLES: Record<string, Localised> = {
  attr_size: text('Size', 'المقاس'),
  attr_color: text('Colour', 'اللون'),
  final_price: text('Price', 'السعر'),
  attr_bra_type: text('Bra Type', 'نوع الحمالة'),
  attr_padding: text('Lining', 'البطانة'),
  attr_bra_coverage: text('Coverage', 'التغطية'),
  attr_product_collection: text('Collection', 'التشكيلة'),
  attr_bv_rating: text('Rating', 'التقييم'),
};

/**
 * "newest" is offered for the "plp" type alone. The widget is chosen by the plain facet id, before
 * facetIdIn adapts it to the type and viewer. The price step is 10 times the market rate, so a
 * rate of 12 would give "120".
 */
export const searchSettings = (type: SearchType, viewer: Viewer): SearchSettings => ({
  sortingOptions: SORTS.filter(({ id }) => type === 'plp' || id !== 'newest').map(
    ({ id, title }) => ({
      id,
      title: title[viewer.language],
      name: title.en,
    }),
  ),
  facetTitles: Object.entries(FACET_TITLES).map(([facetId, title]) => ({
    facetId: facetIdIn(type, facetId, viewer),
    title: title[viewer.language],
    name: title.en,
    widget:
      facetId === 'final_price'
        ? { type: 'range_checkbox', config: { granularity: String(10 * viewer.market.rate) } }
        : { type: 'checkbox' },
  })),
});
