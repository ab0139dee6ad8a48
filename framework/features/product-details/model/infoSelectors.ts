/*
 * Derives the descriptions, article number, refund flags and attributes of one product. Most of
 * them read productDetailsInfo, which is fetched apart from the page's main record and can be
 * empty or null, so the reads tolerate both. The short description comes from the main record
 * instead, and the app's configuration decides which part of it is used.
 */
import { selectShortProductDescriptionConfig } from '@framework/core/app/selectors';
import { createSelector } from '@framework/core/store/createSelector';
import { shortDescriptionFromDescription } from '@framework/core/utils/text';
import { getAttributeText } from '@framework/features/catalogue/model/record';

import { prepareProductDynamicAttributes, replaceHtmlTagsInString } from './attributes';
import { entryField, selectProductDetailsData } from './selectors';

const selectInfo = entryField('productDetailsInfo');

export const selectProductDescription = createSelector(
  [selectInfo],
  (info) => info?.description ?? '',
);

export const selectIsRefundable = createSelector([selectInfo], (info) =>
  Boolean(info?.fulfilment_options?.is_refundable),
);

/**
 * Only undefined hides the refund information. A value of false still shows it, and
 * selectIsRefundable then gives the answer.
 */
export const selectIsRefundVisible = createSelector(
  [selectInfo],
  (info) => info?.fulfilment_options?.is_refundable !== undefined,
);

/**
 * The || lets an empty attribute text fall through to a product code, which ?? would not do. The
 * info's code goes before the record's.
 */
export const selectArticleNumber = createSelector(
  [selectInfo, selectProductDetailsData],
  (info, record) =>
    getAttributeText(info?.dynamic_attributes, 'article_number') ||
    (info?.product_code ?? record?.product_code ?? ''),
);

/**
 * The variant attributes are those of the first variant, whichever one is chosen.
 */
export const selectProductAttributes = createSelector([selectInfo], (info) =>
  info?.dynamic_attributes
    ? prepareProductDynamicAttributes(
        info.dynamic_attributes,
        info.variants?.[0]?.dynamic_attributes,
      )
    : null,
);

export const selectShortProductDescription = createSelector(
  [selectProductDetailsData, selectShortProductDescriptionConfig],
  (record, config) => {
    // With this type but no description, the next check returns undefined.
    if (config?.type === 'product' && record?.description)
      return shortDescriptionFromDescription(replaceHtmlTagsInString(record.description));
    if (config?.type !== 'dynamic_attributes') return undefined;
    const text = getAttributeText(record?.dynamic_attributes, config.code ?? '');
    // A text that ends up empty becomes undefined, so callers have one value to test for.
    return replaceHtmlTagsInString(text) || undefined;
  },
);
