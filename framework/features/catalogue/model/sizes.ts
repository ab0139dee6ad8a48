/*
 * Turns a record's size options and variants into the items of a size selector. The options are
 * first narrowed to a primary size and perhaps a secondary one: with both, the result is a full
 * grid, otherwise a plain list. A size can have several variants, so one is picked for each item,
 * which then carries its code and stock state. That code is also what leads back from a selected
 * variant to the position of its item. The labels with their size systems are made here too.
 */
import type { ProductConfiguration } from '@framework/core/app/types';
import { PRODUCT_SIZE_NO_SIZE_VALUES } from '@framework/core/constants/catalogue';
import type {
  ConfigurableOption,
  ConfigurableOptionValue,
  ProductRecord,
  ProductVariantRecord,
} from '@framework/services/api/catalogue.types';

import { isProductNotInStock } from './record';
import type { ProductAttributeItem } from './types';

/**
 * Unlike in the raw option, `values` is required here, since the extraction below fills it in.
 */
type SizeOption = ConfigurableOption & { values: ConfigurableOptionValue[] };
type SizeSystems = ProductConfiguration['sizeSystems'];
type VariantCode = string | null | undefined;

export function extractPrimaryAndSecondarySizeAttributes<
  Option extends Pick<ConfigurableOption, 'attribute_code' | 'values'>,
>(options: Option[] | undefined, configuration: ProductConfiguration) {
  // Only attributes with "size" in their code are considered, and values without a label are
  // dropped, as there would be nothing to show for them.
  const sizeOptions = (options ?? [])
    .filter((option) => option.attribute_code?.includes('size'))
    .map((option) => ({ ...option, values: (option.values ?? []).filter(({ label }) => label) }));
  const withCode = (code: string) => sizeOptions.find((option) => option.attribute_code === code);

  // If several configured pairs match, the last one wins. The primary alone is enough for a match:
  // with a band but no cup, the secondary is undefined and the sizes become a plain list.
  const pair = configuration.complexSizeAttributes.filter(({ primary }) => withCode(primary)).pop();
  if (pair) return { primary: withCode(pair.primary), secondary: withCode(pair.secondary) };

  // Plain `size` counts whatever the configuration says. The first match in the record's order of
  // options is taken, not in the order of these codes.
  const primaryCodes = ['size', ...configuration.primarySizeAttributeCodes];
  return {
    primary: sizeOptions.find((option) => primaryCodes.includes(option.attribute_code)),
    secondary: undefined,
  };
}

/**
 * Tells deliveries of the same size apart, so it is ignored wherever sizes are compared.
 */
const SEASON = 'season_code';

/**
 * A variant without a season counts as 0, the oldest, and a name that is no number as the newest:
 * "24" gives 24, while "summer" gives `Number.MAX_VALUE`.
 */
function seasonOf(variant: ProductVariantRecord) {
  const name = variant.variant_attributes?.find(({ code }) => code === SEASON)?.name;
  const season = Number(name ?? 0);
  return Number.isNaN(season) ? Number.MAX_VALUE : season;
}

/** One size can be stocked from several seasons; the oldest stock is sold first. */
export function getSizeVariant(
  cartItemSkus: string[],
  selectedVariantCode: VariantCode,
  variants: ProductVariantRecord[],
) {
  // Sorts a copy, so the record keeps its order. With 24 sold out and 25 and 26 in stock, 25 is
  // taken; with all three sold out, the last fallback gives 26. No variants at all give undefined.
  const bySeason = [...variants].sort((a, b) => seasonOf(a) - seasonOf(b));
  return (
    variants.find((variant) => variant.product_code === selectedVariantCode) ??
    variants.find((variant) => cartItemSkus.includes(variant.product_code)) ??
    bySeason.find((variant) => !isProductNotInStock(variant.stock)) ??
    bySeason.at(-1)
  );
}

/** The chosen variant, or the same size of another season if that of the chosen one has sold out. */
export function getVariantInStock(
  chosen: ProductVariantRecord,
  variants: ProductVariantRecord[] = [],
) {
  if (!isProductNotInStock(chosen.stock)) return chosen;
  // Keeps the variants whose attributes all occur in the chosen one with the same value, the
  // season aside. The chosen variant can be among them.
  const ofSameSize = variants.filter(({ variant_attributes }) =>
    variant_attributes?.every(
      ({ code, value }) =>
        code === SEASON ||
        chosen.variant_attributes?.some((own) => own.code === code && own.value === value),
    ),
  );
  // Neither a selection nor a bag is passed on: with the chosen code, `getSizeVariant` would
  // return the sold-out variant again. If every season has sold out, the result is still not in
  // stock.
  return getSizeVariant([], null, ofSameSize) ?? chosen;
}

/**
 * Compares as text, because the option may hold "7" where the variant holds 7. The index is
 * converted once, and the returned test then runs for each variant.
 */
const hasSize = (option: SizeOption, size: ConfigurableOptionValue) => {
  const wanted = String(size.value_index);
  return (variant: ProductVariantRecord) =>
    variant.variant_attributes?.some(
      ({ code, value }) => code === option.attribute_code && String(value) === wanted,
    );
};

export function prepareSingleSizes({
  data,
  cartItemSkus,
  selectedVariantCode,
  sizeConfigurableOption: option,
  productConfiguration,
}: {
  data: ProductRecord;
  cartItemSkus: string[];
  selectedVariantCode: VariantCode;
  sizeConfigurableOption?: SizeOption;
  productConfiguration: ProductConfiguration;
}): ProductAttributeItem[] {
  // A record without a size option has an empty list of sizes.
  if (!option) return [];
  // Undefined for an attribute without configured systems; the alternative values below then get
  // an empty system label.
  const systems = productConfiguration.sizeSystems[option.attribute_code];

  return option.values.flatMap((size) => {
    const variants = (data.variants ?? []).filter(hasSize(option, size));
    const variant = getSizeVariant(cartItemSkus, selectedVariantCode, variants);
    // A size that no variant has is left out here, whereas the grid keeps such holes.
    if (!variant) return [];
    return {
      type: 'text',
      value: size.label,
      attribute_name: size.label,
      attribute_title: option.label ?? '',
      attributeCode: option.attribute_code,
      disabled: isProductNotInStock(variant.stock),
      productVariantCode: variant.product_code,
      alternativeValues: (variant.option_attributes ?? []).map(({ code, value }) => ({
        code,
        value,
        sizeSystemLabel: systems?.find((system) => system.sizeAttributeCode === code)?.label ?? '',
      })),
    };
  });
}

/** Lists every combination of band and cup, band by band: the selector computes an item's index from both. */
export function prepareComplexSizes(
  record: ProductRecord,
  cartItemSkus: string[],
  selectedVariantCode: VariantCode,
  {
    primarySizeOption,
    secondarySizeOption,
  }: { primarySizeOption: SizeOption; secondarySizeOption: SizeOption },
): ProductAttributeItem[] {
  // With the bands 32 and 34 and the cups A and B, 34A comes at 1 * 2 + 0 = 2. Leaving out a
  // missing cell would shift every item after it.
  return primarySizeOption.values.flatMap((primary) => {
    const row = (record.variants ?? []).filter(hasSize(primarySizeOption, primary));

    return secondarySizeOption.values.map((secondary): ProductAttributeItem => {
      const variants = row.filter(hasSize(secondarySizeOption, secondary));
      const variant = getSizeVariant(cartItemSkus, selectedVariantCode, variants);
      // A combination without a variant has no stock, which counts as not in stock. It stays in
      // the grid as a disabled item with an empty code.
      const disabled = isProductNotInStock(variant?.stock);
      return {
        type: 'text',
        value: primary.label,
        attribute_title_name: primary.label,
        attribute_title: primarySizeOption.label ?? '',
        attribute_name: prepareProductSizeLabel({
          primarySizeName: primary.label,
          secondarySizeName: secondary.label,
        }),
        attributeCode: primarySizeOption.attribute_code,
        disabled,
        productVariantCode: variant?.product_code ?? '',
        relatedAttribute: {
          type: 'text',
          value: secondary.label,
          attribute_name: secondary.label,
          attribute_title: secondarySizeOption.label ?? '',
          disabled,
        },
      };
    });
  });
}

export function prepareSizes(
  record: ProductRecord,
  cartItemSkus: string[],
  selectedVariantCode: VariantCode,
  productConfiguration: ProductConfiguration,
) {
  const { primary, secondary } = extractPrimaryAndSecondarySizeAttributes(
    record.configurable_options,
    productConfiguration,
  );
  // The grid needs both sizes. Without any size option the plain path receives undefined and
  // returns an empty list.
  return primary && secondary
    ? prepareComplexSizes(record, cartItemSkus, selectedVariantCode, {
        primarySizeOption: primary,
        secondarySizeOption: secondary,
      })
    : prepareSingleSizes({
        data: record,
        cartItemSkus,
        selectedVariantCode,
        sizeConfigurableOption: primary,
        productConfiguration,
      });
}

export function prepareProductSizeLabel({
  primarySizeName = '',
  secondarySizeName = '',
  primarySizeAttributeCode = '',
  sizeSystemsConfiguration,
}: {
  primarySizeName?: string;
  secondarySizeName?: string;
  primarySizeAttributeCode?: string;
  sizeSystemsConfiguration?: SizeSystems;
}) {
  // "No size" belongs to no size system, so no system's name stands before it.
  if (!primarySizeName || PRODUCT_SIZE_NO_SIZE_VALUES.includes(primarySizeName))
    return primarySizeName;
  // The system is found only if it is listed under the attribute and also names that attribute as
  // its own; a missing code finds none.
  const system = sizeSystemsConfiguration?.[primarySizeAttributeCode]?.find(
    ({ sizeAttributeCode }) => sizeAttributeCode === primarySizeAttributeCode,
  );
  // M with the system INT gives "INT M". The band 34 with the cup B and no attribute code gives
  // "34B", with nothing between the two.
  return `${system ? `${system.label} ` : ''}${primarySizeName}${secondarySizeName}`;
}

export function createProductSizeSystemsList(
  record: ProductRecord,
  sizeSystems: SizeSystems,
  attributeCode?: string,
) {
  if (!attributeCode) return [];
  // The first variant speaks for the whole record: a configured system is listed if its code is
  // among that variant's option attributes.
  const offered = record.variants?.[0]?.option_attributes ?? [];
  return (sizeSystems[attributeCode] ?? []).filter(({ sizeAttributeCode }) =>
    offered.some(({ code }) => code === sizeAttributeCode),
  );
}

export function findSizeIndex(sizeItems: ProductAttributeItem[], variantCode?: string | null) {
  const index = sizeItems.findIndex(({ productVariantCode }) => productVariantCode === variantCode);
  // The code is checked as well, because the holes of a grid have an empty one and an empty
  // `variantCode` would match the first of them. Not found gives undefined instead of -1.
  return variantCode && index >= 0 ? index : undefined;
}
