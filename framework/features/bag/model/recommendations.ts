import type { Flag } from '@framework/core/toggles/flags';

/** The translation keys that title the carousels and name them to analytics. */
export const BANNER_NAMES = {
  alsoBought: 'shopping_cart.othersAlsoBought',
  recentlyViewed: 'shopping_cart.recentlyViewed',
} as const;

export interface Banner {
  bannerName: string;
}

export const RECOMMENDATION_FLAGS: Flag[] = [
  'recentlyViewedShoppingCartRecommendations',
  'alsoBoughtShoppingCartRecommendations',
];
