import type { SearchHit } from '@framework/services/api/catalogue.types';

import { unfilled } from '../unfilled.ts';
import { swatchColourOf } from './descriptions.ts';
import { EXAMPLE } from './examples.ts';
import { pictureUrl, viewsOf } from './pictures.ts';
import { priceOf } from './prices.ts';
import { coloursOf, type Product } from './products.ts';
import { cardLabelsOf, promotionsOf } from './promotions.ts';
import { tagManagerAttributesOf } from './records.ts';
import type { Viewer } from './viewer.ts';

export function searchHit(product: Product, { world, market, language }: Viewer): SearchHit {
  const { style } = product;
  const { regular, final, percentOff } = priceOf({ product }, market);
  const hit: SearchHit = {
    productCode: product.code,
    styleCode: style.code,
    // The search index alone holds names as HTML.
    name: product.name[language].replaceAll('&', '&amp;'),
    media: viewsOf(product).map((view) => ({
      baseUrl: pictureUrl(world, product.code, view, 'listing'),
      imageType: 'DESCRIPTIVE_STILL_LIFE',
    })),
    originalPrice: regular,
    finalPrice: final,
    discount: percentOff,
    currency: market.currency[language],
    promotions: promotionsOf(product, language),
    collectionLabel: style.collection[language],
    chipTags: cardLabelsOf(product).map((label) => ({ text: label[language] })),
    tagManagerAttributes: tagManagerAttributesOf(product),
    product_type_data: { sku_type: product.isSimple ? 'simple' : 'configurable' },
    attrForm: style.volume && [style.volume[language]],
    attrBvAverageOverallRating: style.rating,
    article_swatches: product.isSimple
      ? []
      : coloursOf(style).map(({ code, colour }) => ({
          article_sku_code: code,
          rgb_color: swatchColourOf(colour),
          swatch_image: colour.print === 'floral' ? pictureUrl(world, code, 'swatch') : undefined,
        })),
  };
  return product.code === EXAMPLE.unfilled
    ? unfilled(hit, 'promotions', 'collectionLabel', 'chipTags', 'attrBvAverageOverallRating')
    : hit;
}
