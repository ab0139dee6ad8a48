import { useCallback, useDeferredValue, useEffect, useLayoutEffect, useRef } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { useIsFirstRender } from '@framework/core/hooks/useIsFirstRender';
import { useAppNavigation, useRouteParams } from '@framework/core/navigation/hooks';
import { useHook } from '@framework/core/registry';
import { useOnRequestError } from '@framework/core/requests/useOnRequestError';
import { useOnRequestSuccess } from '@framework/core/requests/useOnRequestSuccess';
import { useOwnRequest } from '@framework/core/requests/useOwnRequest';
import { useRequestLoading } from '@framework/core/requests/useRequestLoading';
import { applyBenefitsRequest } from '@framework/features/bag/model/actions';
import { clearMapClickAndCollectData } from '@framework/features/click-and-collect/model/actions';
import { fetchRedemptionRatioRequest } from '@framework/features/ilvo/model/actions';

import { fetchAggregatedInformationRequest, setLoyaltyProgramRequest } from '../../model/actions';
import { selectAggregatedGiftCardInformation } from '../../model/selectors/eGift';
import { selectSecureCheckoutIlvoCardTotals } from '../../model/selectors/loyalty';
import { selectSecureCheckoutTransformedTotals, selectVatInfo } from '../../model/selectors/totals';
import { useTopUpCart } from './useTopUpCart';

export function useAggregatedInformation() {
  const dispatch = useDispatch();
  const navigation = useAppNavigation();
  const guestEmail = useRouteParams('secureCheckoutDeliveryMethod')?.guestEmail;
  const topUpToken = useTopUpCart();
  const oneTap = useHook('useSecureCheckoutOneTapNavigation')();
  useHook('useSecureCheckoutDeliveryPerformanceMeasure')();

  // Once the guest's e-mail is on the cart, she may change it there. Another load must not undo that.
  const givenEmail = useRef<string>(undefined);
  const { send, loading } = useOwnRequest(fetchAggregatedInformationRequest, {
    onSuccess() {
      givenEmail.current = guestEmail;
      if (oneTap.oneTapCheckoutIsEnabled && navigation.isFocused()) oneTap.navigateToNextStep();
    },
  });

  const fetchAggregatedInformation = useCallback(() => {
    send({ guestEmail: guestEmail === givenEmail.current ? undefined : guestEmail });
    dispatch(fetchRedemptionRatioRequest());
  }, [dispatch, send, guestEmail]);
  // A link can start an eGift top-up while this page is open for the bag. It then loads the top-up's cart.
  useLayoutEffect(fetchAggregatedInformation, [fetchAggregatedInformation, topUpToken]);
  // The birthday popup can open over the page, and its gift changes what there is to pay.
  useOnRequestSuccess(applyBenefitsRequest, fetchAggregatedInformation);

  useEffect(() => () => void dispatch(clearMapClickAndCollectData()), [dispatch]);

  const isLoading = useIsFirstRender() || loading;
  // One-tap checkout opens a step as soon as the page is loaded. The step is drawn before the page under it.
  const wasLoading = useDeferredValue(isLoading);

  return {
    fetchAggregatedInformation,
    isInformationLoading: isLoading || wasLoading,
    errorTexts: useOnRequestError(fetchAggregatedInformationRequest, '').errorTexts,
    loadingSwitchLoayalty: useRequestLoading(setLoyaltyProgramRequest).loading,
    cartTotals: useSelector(selectSecureCheckoutTransformedTotals),
    giftCardTotals: useSelector(selectAggregatedGiftCardInformation),
    ilvoCardTotals: useSelector(selectSecureCheckoutIlvoCardTotals),
    vatInfo: useSelector(selectVatInfo),
  };
}
