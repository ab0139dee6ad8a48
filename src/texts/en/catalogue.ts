/**
 * Holds the English labels for browsing categories and opening a collection.
 */
export const catalogue = {
  categories: {
    search_bar_placeholder: 'Start typing to search',
    shopThisCollection: 'Shop this collection',
    in: 'in',
  },
  product_subcategories: {
    view_all: 'View all',
  },
};
