import { useDispatch, useSelector } from 'react-redux';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useRequestError } from '@framework/core/requests/useRequestError';
import { useIsFeatureEnabled } from '@framework/core/toggles/FeatureToggleContext';
import { selectIsOnlyEGiftCardInProductCart } from '@framework/features/egift/model/selectors';
import {
  fetchRedemptionRatioRequest,
  removeAppliedIlvoPointsRequest,
} from '@framework/features/ilvo/model/actions';
import { selectIlvoOstrelleIdentifier } from '@framework/features/ilvo/model/selectors';

import {
  selectLoyaltyProgramPlendorInfo,
  selectSecureCheckoutIlvoCardTotals,
} from '../../model/selectors/loyalty';

/** What the choice of a programme needs to know of each of the two. */
export function useLoyaltySources() {
  const dispatch = useDispatch();
  const pdrLoyaltyInfo = useSelector(selectLoyaltyProgramPlendorInfo);
  const ilvoCardTotals = useSelector(selectSecureCheckoutIlvoCardTotals);
  const ostrelleIdentifierNumber = useSelector(selectIlvoOstrelleIdentifier);
  const isIlvoOn = useIsFeatureEnabled(['ilvo']);
  const hasGoods = !useSelector(selectIsOnlyEGiftCardInProductCart);
  const lacksRatio = !!useRequestError(fetchRedemptionRatioRequest).error;

  return {
    pdrLoyaltyInfo,
    isPlendorInfoExist: pdrLoyaltyInfo !== null,
    isProductsInTheCart: isIlvoOn && hasGoods && !lacksRatio,
    ilvoCardTotals,
    removeAppliedIlvoPoints: useStaticCallback(() => {
      if (ostrelleIdentifierNumber && ilvoCardTotals.ilvoPaymentTotal)
        dispatch(removeAppliedIlvoPointsRequest({ ostrelleIdentifierNumber }));
    }),
  };
}

export type LoyaltySources = ReturnType<typeof useLoyaltySources>;
