/*
 * Answers questions about a raw catalogue record: which colour or variant a code means, whether it
 * can be bought or returned, and in what quantity. A record is one colour and lists the others of
 * its style, and each colour has its own variants, so a lookup goes from the record to a colour
 * and then to a variant. Nothing is mutated, and a failed lookup gives a fallback instead of an
 * error: the record itself for a colour, null for a variant.
 */
import { BEAUTY_PRODUCT } from '@framework/core/constants/catalogue';
import type {
  DynamicAttribute,
  ExternalAttributes,
  ProductRecord,
  ProductVariantRecord,
  StockEntry,
} from '@framework/services/api/catalogue.types';
import { ProductDetailItemType, TervaloProductStockStatus } from './enums';
import type { ProductAnalyticsMetadata, ProductVariantQuantity } from './types';

const COLLECTION_CODES = ['product_environment', 'product_collection'];

export const isSimpleProductType = (type?: string) => type === ProductDetailItemType.SIMPLE_PRODUCT;

/** Bag and order records spell the simple type differently from the product page's record. */
export const toProductDetailItemType = (type?: string) =>
  type === 'simple' ? ProductDetailItemType.SIMPLE_PRODUCT : type;

/** Low stock cannot be bought either. */
export const isProductNotInStock = (stockList?: StockEntry[]) =>
  stockList?.[0]?.stock_status !== TervaloProductStockStatus.IN_STOCK;

export const isBeautyProduct = (dynamicAttributeCodes: string[]) =>
  dynamicAttributeCodes.includes(BEAUTY_PRODUCT);

/**
 * A code that occurs several times is listed once; a record without attributes gives an empty
 * list.
 */
export const getDynamicAttributes = (record: ProductRecord) => [
  ...new Set(record.dynamic_attributes?.map(({ code }) => code)),
];

/**
 * A value that is not text, such as a list, gives "" just as a missing attribute does.
 */
export function getAttributeText(attributes: DynamicAttribute[] | undefined, code: string) {
  const value = attributes?.find((attribute) => attribute.code === code)?.value;
  return typeof value === 'string' ? value : '';
}

/** Every colour of the record's style, its own first. */
export const getStyleProducts = (record: ProductRecord) => [
  record,
  ...(record.style_related_products ?? []),
];

/**
 * An unknown or missing code gives the record itself, so callers have a colour to show in either
 * case.
 */
export const getStyleRelatedProduct = (record: ProductRecord, productCode?: string | null) =>
  getStyleProducts(record).find((product) => product.product_code === productCode) ?? record;

export const getProductVariant = (record: ProductRecord, variantCode?: string | null) =>
  record.variants?.find((variant) => variant.product_code === variantCode) ?? null;

export const getBeautyProducts = (record: ProductRecord) =>
  getStyleProducts(record).filter((product) => isBeautyProduct(getDynamicAttributes(product)));

/**
 * Looks among the beauty colours alone. A requested code of any other product gives the first
 * beauty colour, and a style without one gives "".
 */
export function extractAvailableProductCode(record: ProductRecord, requestedCode?: string | null) {
  const products = getBeautyProducts(record);
  const product = products.find(({ product_code }) => product_code === requestedCode);
  return (product ?? products[0])?.product_code ?? '';
}

/** Matches the attributes' labels, such as "34" and "B", not their option ids. */
export const findProductVariantByAttributes = (
  variants: ProductVariantRecord[] | undefined,
  attributes: { code: string; name?: string }[],
) =>
  variants?.find((variant) =>
    attributes.every(({ code, name }) =>
      variant.variant_attributes?.some((own) => own.code === code && own.name === name),
    ),
  );

/**
 * Takes the first attribute with either code, in the record's order and not in that of
 * `COLLECTION_CODES`.
 */
export function prepareProductDetailsCollectionLabels(attributes?: DynamicAttribute[]): string[] {
  const value = attributes?.find(({ code }) => COLLECTION_CODES.includes(code))?.value;
  // A value may be a single label or a list: "New" becomes ["New"], and ["New", "Sale"] stays as
  // it is instead of being nested.
  return value ? [value].flat(2) : [];
}

export function createProductAnalyticsMetadata(
  externalAttributes?: ExternalAttributes,
): ProductAnalyticsMetadata {
  // The default replaces the attributes as a whole, not a single missing name or category.
  const { name, category } = externalAttributes?.tag_manager_attributes ?? {
    name: '',
    category: '',
  };
  return { nameInEnglish: name, categoriesHierarchy: category };
}

/**
 * Only the first stock entry counts. An empty list leaves both numbers undefined, whereas null
 * from the functions below means that there was no variant or record to ask.
 */
const toQuantity = (stockList?: StockEntry[]): ProductVariantQuantity => ({
  available: stockList?.[0]?.available_quantity,
  max: stockList?.[0]?.max_sale_qty,
});

export const prepareProductVariantQuantity = (variant?: ProductVariantRecord | null) =>
  variant ? toQuantity(variant.stock) : null;

/**
 * Reads the record's aggregated stock, because no variant is involved here.
 */
export const prepareSimpleProductVariantQuantity = (record?: ProductRecord | null) =>
  record ? toQuantity(record.stock_level_aggregation) : null;

/**
 * Records and variants share this field, so the same checks serve both.
 */
type Sellable = Pick<ProductRecord, 'fulfilment_options'>;

const isReturnable = (item: Sellable) => Boolean(item.fulfilment_options?.is_returnable);

export function getIsProductReturnable(
  record: ProductRecord,
  variant?: ProductVariantRecord | null,
) {
  // A chosen variant decides for itself, even against the record. Without one, a simple product
  // follows its own flag, and any other is returnable if the record says so or if its variants all
  // are.
  if (variant) return isReturnable(variant);
  if (isSimpleProductType(record.product_type)) return isReturnable(record);
  return isReturnable(record) || (record.variants ?? []).every(isReturnable);
}

/**
 * An explicit false is data too; only an absent flag counts as unavailable.
 */
export const getIsProductReturnDataAvailable = (item?: Sellable | null) =>
  item?.fulfilment_options?.is_returnable !== undefined;
