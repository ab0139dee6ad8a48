/*
 * Gives the product page the points for a price, their loading state and a way to the loyalty
 * page. The request action and the selector come through the registry, and the same action is used
 * to send the request and to follow its loading. Nothing is fetched until the caller passes a
 * price to getIlvoInfo.
 */
import { useCallback } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { useBriefly } from '@framework/core/hooks/useBriefly';
import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAppNavigation } from '@framework/core/navigation/hooks';
import { useHook } from '@framework/core/registry';
import { useRequestLoading } from '@framework/core/requests/useRequestLoading';
import { selectUserCurrencyEn } from '@framework/core/user/selectors';
import { selectProductDetailsIlvoPointsValue } from '@framework/features/product-details/model/extrasSelectors';

import { selectIsNewIlvoAccount } from '../model/selectors';

interface ProductDetailsIlvo {
  ilvoPoints: number | string | null;
  isIlvoPointsLoading: boolean;
  isNewIlvoAccount: boolean;
  /**
   * The price travels as inputPoints, so a price of 250 is sent as 250 together with the currency
   * code. The function changes when the currency does, which lets an effect that depends on it ask
   * again.
   */
  getIlvoInfo: (price: number) => void;
  onPressLearnMore: () => void;
}

export function useProductDetailsIlvo(): ProductDetailsIlvo {
  const dispatch = useDispatch();
  const navigation = useAppNavigation();
  const currencyCode = useSelector(selectUserCurrencyEn);
  const { fetchIlvoPointsInfoPDPRequest: request } = useHook('useProductDetailsActions')();

  return {
    ilvoPoints: useHook('useProductDetailsSelector')(selectProductDetailsIlvoPointsValue),
    isIlvoPointsLoading: useBriefly(useRequestLoading(request).loading),
    isNewIlvoAccount: useSelector(selectIsNewIlvoAccount),
    getIlvoInfo: useCallback(
      (inputPoints) => void dispatch(request({ inputPoints, currencyCode })),
      [dispatch, request, currencyCode],
    ),
    onPressLearnMore: useStaticCallback(() => navigation.navigate('myIlvo')),
  };
}
