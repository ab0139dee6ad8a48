import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useUpdateEffect } from '@framework/core/hooks/useUpdateEffect';
import { useRouteParams } from '@framework/core/navigation/hooks';
import { useHook } from '@framework/core/registry';
import { useOnRequestError } from '@framework/core/requests/useOnRequestError';
import { useOnRequestSuccess } from '@framework/core/requests/useOnRequestSuccess';
import { useRequestLoading } from '@framework/core/requests/useRequestLoading';
import { useLocale } from '@framework/services/hooks';

import * as actions from '../../model/actions';
import { selectShoppingIsInvalidMarkersWasDeleted } from '../../model/selectors';
import type { BagContext } from './types';

interface Handlers {
  onReload: () => void;
  onContentReset?: () => void;
}

export function useBagLoading({ onReload, onContentReset }: Handlers) {
  const dispatch = useDispatch();
  const { getSharedCartData } = useHook('useShoppingCartSharedData')();
  const { shouldReloadData, sharedCartData } = useRouteParams('shoppingCart') ?? {};

  const getShoppingCartData = useStaticCallback(() => {
    const sharedCardData = getSharedCartData();
    dispatch(actions.fetchShoppingCartRequest({ sharedCardData, needToUpdateAppliedCoupon: true }));
  });

  const { isDataReloadRequested } = useHook('useShoppingCartReloadLogic')({
    reloadHandler: () => {
      onReload();
      getShoppingCartData();
    },
    resetHandler: onContentReset,
  });
  useUpdateEffect(() => {
    if (shouldReloadData && sharedCartData) getShoppingCartData();
  }, [shouldReloadData]);
  useOnRequestSuccess(actions.addRecommendationItemToShoppingCartRequest, getShoppingCartData);

  const isFetching = useRequestLoading(actions.fetchShoppingCartRequest).loading;
  return {
    getShoppingCartData,
    loading: isFetching || isDataReloadRequested,
    error: useOnRequestError(actions.fetchShoppingCartRequest, '').errorTexts,
  };
}

/** While `loading` there is no snackbar, so the notice waits for a fetch that is shown. */
export function useInvalidLinesNotice({ showError }: BagContext, loading: boolean) {
  const dispatch = useDispatch();
  const { t } = useLocale();
  const hadInvalidItems = useSelector(selectShoppingIsInvalidMarkersWasDeleted);

  useOnRequestSuccess(actions.fetchShoppingCartRequest, () => {
    if (loading || !hadInvalidItems) return;
    showError({ text: t('shopping_cart.cartContentsChanged') });
    dispatch(actions.markThatInvalidItemsWasDeleted(false));
  });
}

/** A visit counts as one view, however often the bag is fetched during it. */
export function useViewCartReport({ bag, analytics }: BagContext) {
  const isDue = useRef(false);
  useFocusEffect(
    useCallback(() => {
      isDue.current = true;
      return () => {
        isDue.current = false;
      };
    }, []),
  );

  useOnRequestSuccess(actions.fetchShoppingCartRequest, () => {
    if (!bag) return;
    if (isDue.current && bag.items.length > 0)
      analytics.sendViewCartEvent(bag.items, bag.total.price.finalAmount);
    isDue.current = false;
    analytics.removeUnnecessaryItemListAttributesForCart({ existingCartItems: bag.items });
  });
}
