/*
 * Chooses a starting loyalty programme, sends the current one to the cart and clears it when the
 * page closes. The current programme lives in the store, so setting it in one effect leads to the
 * request in the next. A refused programme is cleared again and remembered, which stops the two
 * effects from repeating the same failing request.
 */
import { useEffect, useRef } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';

import { LoyaltyPrograms } from '@framework/core/constants/loyalty';
import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import type { RootState } from '@framework/core/registry';
import { selectIsRequestLoading } from '@framework/core/requests/selectors';
import { useOnRequestError } from '@framework/core/requests/useOnRequestError';
import { useIsFeatureEnabled } from '@framework/core/toggles/FeatureToggleContext';
import { selectIsUserAuthorized } from '@framework/core/user/selectors';
import { fetchOstrellePointsRequest } from '@framework/features/ilvo/model/actions';
import { selectIlvoOstrelleIdentifier } from '@framework/features/ilvo/model/selectors';
import type { SnackbarController } from '@framework/ui/hooks/useSnackbar';
import { failure } from '@framework/ui/utils/notices';

import {
  fetchSetAppleTokenRequest,
  placeOrderRequest,
  setCurrentLoggedInLoyaltyProgram,
  setLoyaltyProgramRequest,
} from '../../model/actions';
import { selectCurrentLoyaltyProgram } from '../../model/selectors/loyalty';
import { useHasPlacedOrder } from '../page/useHasPlacedOrder';
import type { LoyaltySources } from './useLoyaltySources';

const { Plendor, Ilvo } = LoyaltyPrograms;

/** Keeps the cart in the current loyalty programme. Closing the page ends it, and takes Ilvo points off. */
export function useProgramOnCart(
  { isPlendorInfoExist, isProductsInTheCart, removeAppliedIlvoPoints }: LoyaltySources,
  isSectionVisible: boolean,
  snackbar: SnackbarController,
): void {
  const dispatch = useDispatch();
  const store = useStore<RootState>();
  const hasPlacedOrder = useHasPlacedOrder();
  const current = useSelector(selectCurrentLoyaltyProgram);
  // A ref, since remembering the refusal needs no render of its own. It lasts as long as the page
  // is mounted.
  const refused = useRef<LoyaltyPrograms | null>(null);

  const isGuest = !useSelector(selectIsUserAuthorized);
  const hasIlvoCard = !!useSelector(selectIlvoOstrelleIdentifier);
  // Where shoppers can join Ilvo, a guest's bag has promised her its points.
  const isPromisedIlvo = useIsFeatureEnabled(['joinIlvo']) && isGuest && hasIlvoCard;
  // A promised Ilvo goes ahead of Plendor. With neither available this is false, and no programme
  // is preselected.
  const initial = isPromisedIlvo ? Ilvo : isPlendorInfoExist && Plendor;
  // After Plendor is refused, current turns null and this effect runs again. As refused.current
  // equals the initial programme, nothing is dispatched; without that check the request would go
  // out and fail over and over. If the initial programme later becomes Ilvo, it gets its own try.
  useEffect(() => {
    if (initial && !current && refused.current !== initial && !hasPlacedOrder())
      dispatch(setCurrentLoggedInLoyaltyProgram(initial));
  }, [dispatch, initial, current, hasPlacedOrder]);

  useEffect(() => {
    // Plendor waits for products in the cart, while Ilvo needs just a visible section.
    if (!isSectionVisible || !current || (current === Plendor && !isProductsInTheCart)) return;
    dispatch(setLoyaltyProgramRequest({ programCode: current }));
    if (current === Ilvo) dispatch(fetchOstrellePointsRequest({ programCode: current }));
  }, [dispatch, isSectionVisible, current, isProductsInTheCart]);

  // A programme that is not on the cart earns nothing, so it must not be shown as the current one.
  useOnRequestError(setLoyaltyProgramRequest, '', ({ text }) => {
    refused.current = current;
    dispatch(setCurrentLoggedInLoyaltyProgram(null));
    snackbar.show(failure(text));
  });

  // Points stay on while a payment is under way or once an order is placed, because removing them
  // then would change a cart that is being paid for. The programme is cleared either way. Request
  // state is read from the store at closing time, not from the last render.
  const leave = useStaticCallback(() => {
    const isPaying = [placeOrderRequest, fetchSetAppleTokenRequest].some((request) =>
      selectIsRequestLoading(request)(store.getState()),
    );
    if (!isPaying && !hasPlacedOrder()) removeAppliedIlvoPoints();
    dispatch(setCurrentLoggedInLoyaltyProgram(null));
  });
  // Returns leave as the cleanup. Its identity must stay fixed, as a new function on each render
  // would run the cleanup and clear the programme while the page is still open.
  useEffect(() => leave, [leave]);
}
