/*
 * Adds two category screens, with their optional parameters, to the shared `Routes`.
 */
import type { ShopCategory } from './categories';

declare module '@framework/core/navigation/routes' {
  interface Routes {
    productCategories: { rootCategoryId?: string } | undefined;
    productSubcategories: { parentCategory?: ShopCategory } | undefined;
  }
}
