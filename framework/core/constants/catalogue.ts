import type { ValueOf } from '../utils/types';

/** The category id under which search results are kept. */
export const SEARCH_CATEGORY_ID = 'search';
/** From this level on, subcategories are fetched when a category is opened. */
export const MAX_CATEGORY_LEVEL = 3;
export const L1_CATEGORY_LEVEL = 1;
export const L1_CATEGORY_ID = 'field_category.lvl0';
export const VIEW_ALL_PREFIX = 'viewAll_';
export const CATEGORY_ID_DELIMITER = ' > ';
/** The dynamic attribute that marks a beauty product. */
export const BEAUTY_PRODUCT = 'fragrance';
export const PRODUCT_SIZE_NO_SIZE_VALUES: readonly string[] = ['NO SIZE', 'لا حجم'];

export const PreviewPreAccessTypes = { Preview: 'preview', PreAccess: 'pre_access' } as const;
export type PreviewPreAccessTypes = ValueOf<typeof PreviewPreAccessTypes>;

export const TabCarousalType = {
  IMAGE: 'IMAGE',
  TEXT: 'TEXT',
  IMAGE_SIMPLIFIED: 'IMAGE_SIMPLIFIED',
} as const;
export type TabCarousalType = ValueOf<typeof TabCarousalType>;
