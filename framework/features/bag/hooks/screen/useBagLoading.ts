import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useUpdateEffect } from '@framework/core/hooks/useUpdateEffect';
import { useRouteParams } from '@framework/core/navigation/hooks';
import { useHook } from '@framework/core/registry';
import { useOnRequestError } from '@framework/core/requests/useOnRequestError';
import { useOnRequestSuccess } from '@framework/core/requests/useOnRequestSuccess';
import { useRequestLoading } from '@framework/core/requests/useRequestLoading';
import { useLocale } from '@framework/services/hooks';
import { failure } from '@framework/ui/utils/notices';

import * as actions from '../../model/actions';
import {
  selectShoppingCartRawData,
  selectShoppingCartTransformedData,
  selectShoppingIsInvalidMarkersWasDeleted,
} from '../../model/selectors';
import type { BagContext } from './types';

/** The bag is read anew at every visit. The shopper sees the known bag until the answer is there. */
export function useBagLoading({ onReload }: { onReload: () => void }) {
  const dispatch = useDispatch();
  const hasBag = useSelector(selectShoppingCartTransformedData) !== null;
  const [isFirstLoad, setIsFirstLoad] = useState(true);
  /** The bag has been changed since it was read, so it must not stay on show if reading it again fails. */
  const [isOutdated, setIsOutdated] = useState(false);
  const { getSharedCartData } = useHook('useShoppingCartSharedData')();
  const { shouldReloadData, sharedCartData, isPromoCodeAdded, isBenefitsAdded } =
    useRouteParams('shoppingCart') ?? {};

  const getShoppingCartData = useStaticCallback(() => {
    const sharedCardData = getSharedCartData();
    if (sharedCardData || isPromoCodeAdded || isBenefitsAdded) setIsOutdated(true);
    dispatch(actions.fetchShoppingCartRequest({ sharedCardData, needToUpdateAppliedCoupon: true }));
  });
  const refreshAfterChange = useStaticCallback(() => {
    setIsOutdated(true);
    getShoppingCartData();
  });

  const { isDataReloadRequested: isAway } = useHook('useShoppingCartReloadLogic')({
    reloadHandler: () => {
      onReload();
      getShoppingCartData();
    },
  });
  useUpdateEffect(() => {
    if (shouldReloadData && sharedCartData) getShoppingCartData();
  }, [shouldReloadData]);
  useOnRequestSuccess(actions.addRecommendationItemToShoppingCartRequest, refreshAfterChange);
  useOnRequestSuccess(actions.fetchShoppingCartRequest, () => {
    setIsFirstLoad(false);
    setIsOutdated(false);
  });

  const isFetching = useRequestLoading(actions.fetchShoppingCartRequest).loading;
  const isRefreshing = isFetching || isAway;
  const canStay = hasBag && !isFirstLoad;
  const { errorTexts } = useOnRequestError(actions.fetchShoppingCartRequest, '');

  // An add on another screen can end only now, and leave the store without the bag's lines.
  const isUnread = useSelector(selectShoppingCartRawData).cart === null;
  const mustRead = isUnread && !isRefreshing && !errorTexts;
  useEffect(() => {
    if (mustRead) getShoppingCartData();
  }, [mustRead, getShoppingCartData]);

  return {
    getShoppingCartData,
    refreshAfterChange,
    isRefreshing,
    /** The shopper has left the bag for another screen than the size guide. */
    isAway,
    canStay,
    loading: mustRead || (isRefreshing && (!canStay || isOutdated)),
    error: canStay && !isOutdated ? null : errorTexts,
  };
}

/** The notice waits for a fetch that ends while the bag is on screen. */
export function useInvalidLinesNotice({ showError }: BagContext, isRefreshing: boolean) {
  const dispatch = useDispatch();
  const { t } = useLocale();
  const hadInvalidItems = useSelector(selectShoppingIsInvalidMarkersWasDeleted);

  useOnRequestSuccess(actions.fetchShoppingCartRequest, () => {
    if (isRefreshing || !hadInvalidItems) return;
    showError({ text: t('shopping_cart.cartContentsChanged') });
    dispatch(actions.markThatInvalidItemsWasDeleted(false));
  });
}

/** A failed refresh leaves the bag on display, so a message has to tell of it. */
export function useFailedRefreshNotice(
  { showLate }: BagContext,
  { isRefreshing, error, getShoppingCartData }: ReturnType<typeof useBagLoading>,
) {
  const { t } = useLocale();
  useOnRequestError(actions.fetchShoppingCartRequest, '', ({ text }) => {
    if (isRefreshing || error) return;
    const retry = { actionName: t('error_view.try_again'), onActionPress: getShoppingCartData };
    showLate(failure(text, retry));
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
