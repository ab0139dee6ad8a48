/*
 * Turns catalogue products into the record shapes of the catalogue API, as one viewer sees them.
 * The viewer's market decides prices and store id, its language picks the texts, and its world
 * supplies stock and pictures. productRecord assembles one colour and calls variantRecord for each
 * of its variants, with both relying on the same price and stock helpers. productRecordWithColours
 * wraps the result to add the sibling colours.
 */
import type {
  Prices,
  ProductRecord,
  ProductVariantRecord,
  TagManagerAttributes,
} from '@framework/services/api/catalogue.types';

import type { Language } from '../markets.ts';
import { unfilled } from '../unfilled.ts';
import {
  COLOUR_TITLE,
  colourAttributes,
  descriptionOf,
  modelAttributes,
  swatchColourOf,
} from './descriptions.ts';
import { EXAMPLE } from './examples.ts';
import { mediaOf, pictureUrl } from './pictures.ts';
import { priceOf } from './prices.ts';
import { coloursOf, type Product, type Sellable, type Variant } from './products.ts';
import { earlyAccessOf, labelsOf, promotionsOf } from './promotions.ts';
import { SIZE_OPTIONS } from './sizes.ts';
import { stockEntries } from './stock.ts';
import { text } from './text.ts';
import { SITE } from './site.ts';
import type { Viewer } from './viewer.ts';

/**
 * Goes on each breadcrumb level of every product, early access or not; preview_preaccess_data is
 * the field that depends on the product.
 */
const PREVIEW_TEXT = text(
  'Launching soon. Save it to your favourites to find it again.',
  'يتوفر قريباً. أضيفيه إلى المفضلة لتجديه بسهولة.',
);
const PRE_ACCESS_TEXT = text(
  'Halvenor members can shop this piece before anyone else.',
  'يمكن لعضوات هالفينور تسوّق هذه القطعة قبل الجميع.',
);

export const productPageUrl = (product: Product, language: Language) =>
  `${SITE}/${language}/buy-${product.slug}.html`;

/**
 * Uses English whatever the viewer's language, so a product reports the same name and category
 * path from each language of the shop.
 */
export const tagManagerAttributesOf = (product: Product): TagManagerAttributes => ({
  name: product.name.en,
  category: product.breadcrumb.map(({ title }) => title.en).join('/'),
  brand: 'Halvenor',
  dimension2: product.isSimple ? 'simple' : 'configurable',
});

/**
 * The regular price comes first and the final one second, so their order carries meaning. With 24
 * and 18, amount_off is 6. An item without a variant is priced as a whole product, which is what
 * price_range asks for.
 */
function pricesOf(item: Sellable, { market }: Viewer): Prices {
  const { regular, final, percentOff } = priceOf(item, market);
  return {
    prices: [{ amount: regular }, { amount: final }],
    discount: { percent_off: percentOff, amount_off: regular - final },
  };
}

/**
 * Takes the product too, because the colour attributes and the final-sale flag are read from it
 * rather than from the variant.
 */
export function variantRecord(
  product: Product,
  variant: Variant,
  viewer: Viewer,
): ProductVariantRecord {
  const { world, market, language } = viewer;
  const season = String(variant.season);
  // Size choices come first and the season last: a 34B gives band_size "2011", cup_size "2021",
  // then season_code. These values are the option indexes as strings, so they pair with
  // value_index in productRecord. Bra sizes have no size systems, which leaves option_attributes
  // empty, while an M gets size "M", size_uk "12" and size_eu "40".
  return {
    product_code: variant.code,
    variant_attributes: [
      ...variant.size.choices.map(({ option, value }) => ({
        code: option.code,
        value: String(value.index),
        name: value.label[language],
      })),
      { code: 'season_code', value: season, name: season },
    ],
    option_attributes: Object.entries(variant.size.systems).map(([code, value]) => ({
      code,
      value,
    })),
    stock: stockEntries(world, { product, variant }),
    price: [{ store_id: market.storeId[language], ...pricesOf({ product, variant }, viewer) }],
    dynamic_attributes: colourAttributes(product, language),
    fulfilment_options: { is_returnable: !product.style.isFinalSale },
  };
}

/** One colour, without the other colours of its style. */
export function productRecord(product: Product, viewer: Viewer): ProductRecord {
  const { world, market, language } = viewer;
  const { style, colour } = product;
  // configurable_options lists the full range of each option, not the combinations carried: 32 and
  // DD both appear although SIZES leaves out 32DD, so the variants tell which pairs exist.
  // Category levels count from 1, so breadcrumb entry 0 becomes level 1.
  const record: ProductRecord = {
    product_code: product.code,
    style_code: style.code,
    name: product.name[language],
    product_type: product.isSimple ? 'SimpleProduct' : 'ConfigurableProduct',
    product_page_url: productPageUrl(product, language),
    description: descriptionOf(product, language),
    media: mediaOf(world, product),
    price_range: [
      { store_id: market.storeId[language], maximum_price: pricesOf({ product }, viewer) },
    ],
    variants: product.variants.map((variant) => variantRecord(product, variant, viewer)),
    configurable_options: SIZE_OPTIONS[style.sizing].map(({ id, code, label, values }) => ({
      id,
      attribute_code: code,
      label: label[language],
      values: values.map((value) => ({ label: value.label[language], value_index: value.index })),
    })),
    option_attributes: product.isSimple
      ? []
      : ['color', 'color_label'].map((code) => ({
          code,
          name: COLOUR_TITLE[language],
          value: colour.name[language],
        })),
    swatch_configuration: colour.print
      ? { type: 'image', image_url: pictureUrl(world, product.code, 'swatch') }
      : { type: 'color', value: swatchColourOf(colour) },
    stock_level_aggregation: stockEntries(world, { product }),
    dynamic_attributes: modelAttributes(product, language),
    external_attributes: { tag_manager_attributes: tagManagerAttributesOf(product) },
    promotions: promotionsOf(product, language),
    fulfilment_options: { is_returnable: !style.isFinalSale, is_refundable: !style.isFinalSale },
    amasty_labels: labelsOf(product).map((label) => ({ txt: label[language] })),
    preview_preaccess_data: earlyAccessOf(product),
    delivery_options: {
      is_click_and_collect_available: !style.earlyAccess,
      is_reserve_and_collect_available: false,
    },
    categorisation: product.breadcrumb.map(({ id, title }, depth) => ({
      id,
      name: title[language],
      level: depth + 1,
      preview_pdp_text: PREVIEW_TEXT[language],
      preaccess_pdp_text: PRE_ACCESS_TEXT[language],
    })),
  };
  // One example product has four of its fields passed through unfilled once the record is
  // complete; the others are returned as built.
  return product.code === EXAMPLE.unfilled
    ? unfilled(record, 'promotions', 'amasty_labels', 'dynamic_attributes', 'external_attributes')
    : record;
}

/**
 * The siblings are built with productRecord, which keeps the nesting one level deep. Calling this
 * function for them would recurse without end, as each colour would list the others in turn. The
 * product itself is filtered out by identity, so pass the catalogue's own object and not a copy.
 */
export const productRecordWithColours = (product: Product, viewer: Viewer): ProductRecord => ({
  ...productRecord(product, viewer),
  style_related_products: coloursOf(product.style)
    .filter((other) => other !== product)
    .map((other) => productRecord(other, viewer)),
});
