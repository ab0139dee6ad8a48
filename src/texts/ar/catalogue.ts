/*
 * Holds the Arabic texts for browsing categories, with the English texts as their type.
 */
import type { catalogue as english } from '../en/catalogue';

export const catalogue: typeof english = {
  categories: {
    search_bar_placeholder: 'ابدئي الكتابة للبحث',
    shopThisCollection: 'تسوقي هذه التشكيلة',
    in: 'في',
  },
  product_subcategories: {
    view_all: 'عرض الكل',
  },
};
