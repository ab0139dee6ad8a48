/*
 * Joins the product known before loading with its loaded details, and splits a product's category
 * path into its levels.
 */
import type { ProductDetailsModel } from '@framework/features/catalogue/model/types';

type Product = ProductDetailsModel | null;

/** The loaded product. The picture and the promotions that are shown already stay, so that nothing jumps. */
export function mergePreloadedProduct(preloaded: Product, details: Product): Product {
  if (!details || !preloaded) return details ?? preloaded;
  if (details.currentProductCode !== preloaded.currentProductCode) return details;

  const [shown = ''] = preloaded.mediaItems;
  // "small/shoe.jpg" gives "shoe.jpg", so "large/shoe.jpg" is dropped as the same picture. An
  // empty name would match every url, hence the check below.
  const fileName = shown.slice(shown.lastIndexOf('/') + 1);
  return {
    ...details,
    mediaItems: fileName
      ? [shown, ...details.mediaItems.filter((url) => !url.includes(fileName))]
      : details.mediaItems,
    promotions: details.promotions.length ? details.promotions : preloaded.promotions,
  };
}

export const getCategoryPath = (
  product?: Pick<ProductDetailsModel, 'external_attributes'> | null,
) => product?.external_attributes?.tag_manager_attributes?.category?.split('/') ?? [];
