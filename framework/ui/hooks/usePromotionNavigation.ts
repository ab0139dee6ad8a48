/*
 * Turns a promotion into a product list screen, with the promotion's id as the search filter and
 * its label as the header title.
 */
import { StackActions, useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';

import { SEARCH_CATEGORY_ID } from '@framework/core/constants/catalogue';

export interface PricePromotion {
  id?: string | number;
  label?: string;
}

/** Opens a promotion's products as a search result list titled with its label. */
export function usePromotionNavigation(): (promotion: PricePromotion) => void {
  const navigation = useNavigation();

  return useCallback(
    ({ id, label }) => {
      const params = {
        categoryId: SEARCH_CATEGORY_ID,
        categoryTitle: SEARCH_CATEGORY_ID,
        searchPromotionId: id,
        analyticsMetadata: {},
        headerTitle: label,
      };
      // A push adds a screen even when a product list is already on top, so going back returns to
      // that earlier list.
      navigation.dispatch(StackActions.push('noStackAnimationProductList', params));
    },
    [navigation],
  );
}
