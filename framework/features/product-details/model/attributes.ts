/*
 * Turns the raw dynamic attributes of a product and its variant into one map from code to
 * displayable value. The product's list is read first and the variant's fills the gaps; the
 * variant's composition is then parsed and written over the result.
 */
import { decodeHTMLEntities } from '@framework/core/utils/decodeHTMLEntities';
import { isRecord } from '@framework/core/utils/isRecord';
import type { DynamicAttribute } from '@framework/services/api/catalogue.types';

import type { ProductAttributes } from './types';

/** Paragraphs and lines stay a space apart. */
export const replaceHtmlTagsInString = (text: string) =>
  decodeHTMLEntities(
    text.replace(/(<\/(p|li|div)>|<br\s*\/?>)\s*/gi, ' ').replace(/<\/?[a-z][^<>]*>/gi, ''),
  ).trim();

function prepareProductDynamicAttributesText({ code, value }: DynamicAttribute) {
  // Covers both an empty text and an empty list.
  if (!value?.length) return null;
  if (typeof value !== 'string') return value.flat();
  return code === 'fragrance_description' ? replaceHtmlTagsInString(value) : value;
}

function describeMaterial(part: unknown) {
  const [first] = isRecord(part) && isRecord(part.materials) ? Object.entries(part.materials) : [];
  // `{ materials: { Cotton: 100 } }` becomes "Cotton 100%". An empty array disappears in
  // `flatMap`, so a part without materials leaves no stray separator.
  return first ? `${first[0]} ${String(first[1])}%` : [];
}

/** A composition comes as plain text, as a JSON list, or as JSON parts with their materials. */
function parseComposition(value: DynamicAttribute['value']) {
  if (typeof value !== 'string') return value?.flat().join('; ');
  try {
    const parsed: unknown = JSON.parse(value);
    if (Array.isArray(parsed)) return parsed.join('; ');
    return isRecord(parsed) ? Object.values(parsed).flatMap(describeMaterial).join('; ') : null;
  } catch {
    // Plain text such as "100% cotton" is not valid JSON, so parsing throws and the text is used
    // as it came.
    return value;
  }
}

/** The product's values win over its variant's, except for the composition. */
export function prepareProductDynamicAttributes(
  productAttributes: DynamicAttribute[],
  variantAttributes: DynamicAttribute[] = [],
): ProductAttributes {
  const shown: ProductAttributes = {};
  for (const attribute of [...productAttributes, ...variantAttributes]) {
    const { code, type, value } = attribute;
    // Only a filled value blocks later ones: a null from the product can still be replaced by the
    // variant's value.
    if (!code || shown[code]) continue;
    if (type === 'multiselect')
      shown[code] = Array.isArray(value) && value.length ? value.flat() : null;
    if (type === 'text' || type === 'textarea')
      shown[code] = prepareProductDynamicAttributesText(attribute);
  }

  const composition = variantAttributes.find(({ code }) => code === 'composition');
  if (composition) shown.composition = parseComposition(composition.value) || null;
  return shown;
}
