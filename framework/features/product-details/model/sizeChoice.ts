/*
 * Turns a product's option set into the lists a size picker shows. A plain set gives one list,
 * shown in the wanted size system. A two-level set gives a list of bands, and
 * getAdditionalSizeList then gives the cups of the chosen band.
 */
import { PRODUCT_SIZE_NO_SIZE_VALUES } from '@framework/core/constants/catalogue';
import { isSimpleProductType } from '@framework/features/catalogue/model/record';
import type {
  ProductAttributeItem,
  ProductDetailsModel,
} from '@framework/features/catalogue/model/types';

// A two-level set lists every band with every cup, band by band, so positions can be computed.

export const isTwoLevelSet = (optionSet: ProductAttributeItem[]) =>
  Boolean(optionSet[0]?.relatedAttribute);

/**
 * Only the first size is compared with the values that mean no size.
 */
export const isSizeless = ({ productType, sizeItems }: ProductDetailsModel) =>
  isSimpleProductType(productType) ||
  PRODUCT_SIZE_NO_SIZE_VALUES.includes(sizeItems[0]?.value ?? '');

export const getOptionKey = ({ type, value }: ProductAttributeItem) => `${type}-${value}`;

/**
 * For 75 B, 75 C and 80 B, the primary value 75 gives B and C. Without a primary value the list is
 * empty.
 */
export const getAdditionalSizeList = (optionSet: ProductAttributeItem[], primaryValue?: string) =>
  optionSet.flatMap(({ value, relatedAttribute }) =>
    primaryValue && value === primaryValue && relatedAttribute ? [relatedAttribute] : [],
  );

/**
 * Changes only the value and the name, so the item keeps its type and its disabled state. Without
 * a size in that system the item is returned as it is.
 */
function inSizeSystem(item: ProductAttributeItem, label?: string): ProductAttributeItem {
  const alternative = item.alternativeValues?.find((size) => size.sizeSystemLabel === label);
  return alternative
    ? { ...item, value: alternative.value, attribute_name: alternative.value }
    : item;
}

export function getMainSizeList(optionSet: ProductAttributeItem[], sizeSystemLabel?: string) {
  if (!isTwoLevelSet(optionSet))
    return optionSet.map((item) => inSizeSystem(item, sizeSystemLabel));

  // Keeps the first item of each band, so 75 B, 75 C and 80 B become 75 and 80. A band is disabled
  // only when all its cups are. The size system is not applied here.
  return optionSet
    .filter((item, index) => optionSet.findIndex(({ value }) => value === item.value) === index)
    .map((item) => ({
      ...item,
      disabled: getAdditionalSizeList(optionSet, item.value).every(({ disabled }) => disabled),
    }));
}
