/** The page's carousels in order. Reports name each by its position and its default title. */
export const RECOMMENDATION_CAROUSELS = [
  {
    list: 'togetherRecommendations',
    bannerKey: 'products.buyTogetherRecommendationsTitle',
    testID: 'togetherCarousel',
  },
  {
    list: 'similarRecommendations',
    bannerKey: 'products.similarRecommendationsTitle',
    testID: 'similarCarousel',
  },
] as const;
