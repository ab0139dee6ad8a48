import type { ToggleConfig } from '@framework/core/toggles/types';

export const toggles: ToggleConfig = {
  sagas: {
    fetchFreeDeliveryDataSaga: { flags: ['freeDelivery'] },
    fetchRecentlyViewedShoppingCartRecommendationsSaga: {
      flags: ['recentlyViewedShoppingCartRecommendations'],
    },
    fetchAlsoBoughtShoppingCartRecommendationsSaga: {
      flags: ['alsoBoughtShoppingCartRecommendations'],
    },
    fetchShoppingCartRecommendationsSaga: {
      flags: ['recentlyViewedShoppingCartRecommendations', 'alsoBoughtShoppingCartRecommendations'],
    },
  },
};
