/*
 * Decides which message follows a change of coupon or benefits, and when it appears. A successful
 * removal stores its notice and asks for a new read of the bag; the success of that read then
 * shows either a message taken from the route or the stored notice. Undoing an added code applies
 * the code it replaced, or deletes the new one without a notice. Refs carry the pending notice,
 * the undo mark and the last price from one answer to the next.
 */
import { useEffect, useRef } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAppNavigation, useRouteParams } from '@framework/core/navigation/hooks';
import type { ErrorTexts } from '@framework/core/requests/errorTexts';
import { useOnRequestError } from '@framework/core/requests/useOnRequestError';
import { useOnRequestSuccess } from '@framework/core/requests/useOnRequestSuccess';
import { useOwnRequest } from '@framework/core/requests/useOwnRequest';
import { useLocale } from '@framework/services/hooks';
import type { SnackbarController, SnackbarMessage } from '@framework/ui/hooks/useSnackbar';
import { confirmation } from '@framework/ui/utils/notices';

import * as actions from '../../model/actions';
import { getSuccessPromoText } from '../../model/benefits';
import { selectShoppingCartPromoCode } from '../../model/selectors';
import { usePromoPricing } from '../../shared/usePromoPricing';
import { useReplacedPromoCode } from '../../shared/useReplacedPromoCode';
import type { BagContext } from './types';

interface Options {
  showPromo: SnackbarController['show'];
  refresh: () => void;
  isRefreshing: boolean;
}

/** Turns the outcome that the coupon or discount screen has left in the route into a message, once. */
function useReturnMessage(onUndo: () => void) {
  const navigation = useAppNavigation<'shoppingCart'>();
  const { t } = useLocale();
  const { promoPrice, discountPrice } = usePromoPricing();
  const { isPromoCodeAdded, isBenefitsAdded, promoError } = useRouteParams('shoppingCart') ?? {};

  // Returns undefined when the route holds no outcome. Otherwise it clears the route params before
  // it builds the message, so the next read of the bag does not show it again. The values used
  // below were read during the render, so the clearing does not affect them.
  return (): SnackbarMessage | undefined => {
    const title = getSuccessPromoText({ isPromoCodeAdded, isBenefitsAdded, t });
    if (!title && !promoError) return undefined;
    navigation.setParams({
      isPromoCodeAdded: false,
      isBenefitsAdded: false,
      promoError: undefined,
    });

    // An error wins over a success. Added benefits get a message without an undo action, so only
    // an added code can be undone from here.
    if (promoError) return { type: 'negative', title: promoError };
    if (isBenefitsAdded) {
      const description = t('shopping_cart.saving', { discount: discountPrice });
      return { type: 'positive', title, description };
    }
    const undo = { actionName: t('shopping_cart.undo'), onActionPress: onUndo };
    return confirmation(title, { ...undo, description: promoPrice });
  };
}

/** A notice about changed discounts waits until the bag has been read with the new prices. */
export function usePromoNotices({ showLate, showError }: BagContext, options: Options) {
  const { refresh, isRefreshing } = options;
  const dispatch = useDispatch();
  const { t } = useLocale();
  const { promoPrice } = usePromoPricing();
  const promoCode = useSelector(selectShoppingCartPromoCode);
  // The notice of a removed code names its discount, which the bag no longer knows by then.
  const codePrice = useRef(promoPrice);
  // The ref follows the price only while a code exists. Once promoCode is null it keeps the last
  // value, even though promoPrice may change.
  useEffect(() => {
    if (promoCode) codePrice.current = promoPrice;
  }, [promoCode, promoPrice]);
  const replacedCode = useReplacedPromoCode();
  const restoration = useOwnRequest(actions.applyShoppingCartCouponRequest, {
    errorGroup: 'shopping_cart',
    onError: showError,
  });
  const pendingNotice = useRef<() => void>(undefined);
  // Marks a deletion that comes from the undo action, so that afterRemoval can tell it from an
  // ordinary one.
  const isUndoing = useRef(false);

  const showPromo = (message: SnackbarMessage) =>
    options.showPromo({ ...message, testID: 'promoCodeSnackbar' });

  const takeReturnMessage = useReturnMessage(
    useStaticCallback(() => {
      if (!promoCode) return;
      // Example: if code B has replaced code A, undo applies A again and no deletion is sent. If B
      // replaced nothing, B is deleted.
      if (replacedCode) return restoration.send(replacedCode);
      isUndoing.current = true;
      dispatch(actions.deleteShoppingCartCouponRequest());
    }),
  );

  useOnRequestSuccess(actions.fetchShoppingCartRequest, () => {
    // Leaves both the route params and the pending notice untouched, so they remain for a later
    // answer.
    if (isRefreshing) return;
    // The route message takes precedence. The pending notice is cleared in either case, so it
    // cannot turn up after some later, unrelated read.
    const message = takeReturnMessage();
    if (message) showPromo(message);
    else pendingNotice.current?.();
    pendingNotice.current = undefined;
  });

  // Builds a success handler that stores the notice instead of showing it, then calls refresh; the
  // listener above shows it when the bag arrives. An undo stores nothing, but still refreshes.
  const afterRemoval = (notice: () => void) => () => {
    if (!isUndoing.current) pendingNotice.current = notice;
    isUndoing.current = false;
    refresh();
  };
  function onRemovalError(error: ErrorTexts) {
    // Without this reset after a failed undo, the next ordinary removal would pass without its
    // notice.
    isUndoing.current = false;
    showError(error);
  }

  useOnRequestSuccess(actions.applyShoppingCartCouponRequest, refresh);
  useOnRequestSuccess(
    actions.removeShoppingCartBenefitsRequest,
    afterRemoval(() => showPromo(confirmation(t('shopping_cart.removeBenefitsMessage')))),
  );
  // The inner function reads codePrice only when the notice is shown, by which time the ref still
  // holds the price of the removed code.
  useOnRequestSuccess(
    actions.deleteShoppingCartCouponRequest,
    afterRemoval(() =>
      showLate(
        confirmation(t('shopping_cart.removeCouponMessage'), {
          testID: 'favoritesSnackbar',
          description: codePrice.current,
        }),
      ),
    ),
  );
  useOnRequestError(actions.removeShoppingCartBenefitsRequest, 'shopping_cart', onRemovalError);
  useOnRequestError(actions.deleteShoppingCartCouponRequest, 'shopping_cart', onRemovalError);
}
