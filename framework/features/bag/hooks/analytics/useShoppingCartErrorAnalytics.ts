/*
 * Turns failed cart requests, and stock problems found in a fetched cart, into analytics error
 * events. One hook builds the three kinds of event, a second inspects the bag after each
 * successful fetch, and the exported hook ties every request to the category it is reported under.
 * Nothing is returned, so mounting the exported hook is enough. It shows no messages to the
 * shopper.
 */
import { useSelector } from 'react-redux';

import { hasErrorCode, RequestError } from '@framework/core/errors/RequestError';
import type { ErrorTexts } from '@framework/core/requests/errorTexts';
import type { RequestRef } from '@framework/core/requests/requestKey';
import { useOnRequestError } from '@framework/core/requests/useOnRequestError';
import { useOnRequestSuccess } from '@framework/core/requests/useOnRequestSuccess';
import {
  describeError,
  transformCheckoutCartErrorCode,
} from '@framework/features/analytics/model/payloads/errors';
import { useSendAnalyticsEvent } from '@framework/features/analytics/shared/useSendAnalyticsEvent';
import { UIStockStatuses } from '@framework/features/catalogue/model/enums';
import { eGiftDetailsRequest } from '@framework/features/egift/model/actions';
import { useLocale } from '@framework/services/hooks';

import * as actions from '../../model/actions';
import { isUndoneRemoval } from '../../model/errors';
import {
  selectShoppingCartId,
  selectShoppingCartTransformedData,
  selectShoppingIsInvalidMarkersWasDeleted,
} from '../../model/selectors';

function useErrorEvents() {
  const send = useSendAnalyticsEvent();
  const cartId = useSelector(selectShoppingCartId);

  return {
    cartId,
    // The error code is derived from the id, which is the cart's own id unless the caller passes
    // another. An omitted or undefined id selects that default.
    cartError: (
      error_category: string,
      message: string,
      id: number | string | undefined = cartId,
    ) =>
      send({
        name: 'e_error_carterror',
        data: { error_category, error_code: transformCheckoutCartErrorCode(id), message },
      }),
    outOfStock: (code: string, message: string) =>
      send({
        name: 'e_error_outofstock_cart',
        data: { error_category: 'outofstock_cart', error_code: `itemvariant_${code}`, message },
      }),
    partlyOutOfStock: (code: string) =>
      send({
        name: 'e_error_outofstock_partial',
        data: {
          error_category: 'outofstock_partial_cart',
          error_code: `itemvariant_${code}`,
          message: 'Product is partially out of stock',
        },
      }),
  };
}

type ErrorEvents = ReturnType<typeof useErrorEvents>;

/**
 * This is a hook in spite of its name, so its calls below must stay unconditional and in a fixed
 * order. Conditions belong inside the report callback.
 */
const useFailure = (request: RequestRef, report: (error: ErrorTexts) => void) =>
  useOnRequestError(request, 'shopping_cart', report);

const messageOf = ({ originalError }: ErrorTexts) => describeError(originalError).message;

function useFetchedBagReport(events: ErrorEvents) {
  const { t } = useLocale();
  const items = useSelector(selectShoppingCartTransformedData)?.items ?? [];
  const hadInvalidItems = useSelector(selectShoppingIsInvalidMarkersWasDeleted);

  function report() {
    // This check is separate from the stock checks below, so one fetch can report changed contents
    // as well as unavailable lines.
    if (hadInvalidItems) {
      const message = t('shopping_cart.cartContentsChanged');
      events.cartError(`e_error_carterror_${message}`, message);
    }
    // Each affected line gets its own event. With three lines, one out of stock and one partly so,
    // two events are sent and the third line is passed over.
    for (const { stock, currentProductVariantCode: code } of items) {
      if (stock.status === UIStockStatuses.OUT_OF_STOCK)
        events.outOfStock(code, 'Product is out of stock');
      if (stock.status === UIStockStatuses.PARTIALLY_OUT_OF_STOCK) events.partlyOutOfStock(code);
    }
    // The cart-wide event comes on top of the events per line, so two lines that are both out of
    // stock give three events. The length check is needed because every() is true for an empty
    // list, which would report an empty bag as sold out.
    if (
      items.length > 0 &&
      items.every(({ stock }) => stock.status === UIStockStatuses.OUT_OF_STOCK)
    )
      events.cartError(
        'carterror_allproductsoutofstock',
        'Sorry, the products in your cart are not available.',
      );
  }
  useOnRequestSuccess(actions.fetchShoppingCartRequest, report);
}

export function useShoppingCartErrorAnalytics(): void {
  const events = useErrorEvents();
  // Reports the message described from the original error, whereas asShown below reports the text
  // prepared for display. The kind becomes the end of the category, so 'applycoupon' gives
  // 'carterror_applycoupon'.
  const asSent = (kind: string) => (error: ErrorTexts) =>
    events.cartError(`carterror_${kind}`, messageOf(error));
  const asShown = (kind: string) => (error: ErrorTexts) =>
    events.cartError(`carterror_${kind}`, error.text);

  useFetchedBagReport(events);
  // Reading the cart can fail before any cart id is known, so a fixed marker takes the place of a
  // missing id.
  useFailure(actions.fetchShoppingCartRequest, (error) =>
    events.cartError('carterror_getcart', messageOf(error), events.cartId ?? 'value_not_received'),
  );
  useFailure(actions.updateShoppingCartItemQuantityRequest, (error) => {
    const cause = error.originalError;
    // An out-of-stock answer is reported twice: here for the product, and then below as a general
    // 'carterror_updatequantity', because this branch does not return.
    if (hasErrorCode(cause, 'ERROR_CART_ITEM_OUT_OF_STOCK')) {
      const code = 'analyticsProductCode' in cause ? String(cause.analyticsProductCode) : '';
      events.outOfStock(code, 'Some products have been removed from your cart');
    }
    asShown('updatequantity')(error);
  });
  useFailure(actions.removeItemFromShoppingCartRequest, (error) => {
    const cause = error.originalError;
    // Only a RequestError counts as a failed removal. Errors of another class, and those that
    // isUndoneRemoval recognises, send nothing.
    if (cause instanceof RequestError && !isUndoneRemoval(cause)) asSent('removeitem')(error);
  });
  useFailure(actions.fetchShoppingCartItemDetailsRequest, asSent('getvariants'));
  useFailure(actions.replaceShoppingCartItemRequest, asSent('replaceitemvariant'));
  useFailure(eGiftDetailsRequest, asSent('getegiftdetails'));
  useFailure(actions.replaceShoppingCartCardItemRequest, asShown('updateegiftcard'));
  useFailure(actions.getShoppingCartStockInformationRequest, asShown('getstockinfo'));
  useFailure(actions.deleteOutOfStockItemsFromCartRequest, asShown('deleteoutofstockitems'));
  useFailure(actions.getShoppingCartAppliedCouponRequest, asSent('getappliedcoupon'));
  // Coupon and discount requests share a category, both for applying and for deleting, so the
  // category alone does not tell which of the two failed.
  useFailure(actions.applyShoppingCartCouponRequest, asSent('applycoupon'));
  useFailure(actions.applyShoppingCartDiscountRequest, asSent('applycoupon'));
  useFailure(actions.deleteShoppingCartCouponRequest, asSent('deletecoupon'));
  useFailure(actions.deleteShoppingCartDiscountRequest, asSent('deletecoupon'));
}
