/*
 * Saves what the confirmation and the purchase report need from the checkout, then clears the
 * checkout for the next bag. fetchOrderSaga calls it through the registry before it requests the
 * order. The snapshot is stored under the order's id, and its presence makes later runs for that
 * order return at once. Within a run the order matters: save first, reset afterwards.
 */
import { put, select } from 'typed-redux-saga';

import type { RootState } from '@framework/core/registry';
import type { Saga } from '@framework/core/sagas/types';
import { clearItemListAttributesByContext } from '@framework/features/analytics/model/actions';
import {
  selectAnalyticsFirstTimeTransactionValue,
  selectItemListAttributesForProductsInContext,
} from '@framework/features/analytics/model/selectors';
import {
  selectShoppingCartPromoCode,
  selectShoppingCartToken,
} from '@framework/features/bag/model/selectors';
import {
  preserveAndResetOrderData,
  resetCheckoutLoyaltyProgramData,
  resetUserShoppingCartDataRequest,
} from '@framework/features/checkout/model/actions';
import { selectAggreagatedAddressInformation } from '@framework/features/checkout/model/selectors/delivery';
import {
  selectAggregatedGiftCardInformation,
  selectIsAmountRedeemedByEGiftCard,
  selectIsOrderFullyWillBePaidByEGift,
} from '@framework/features/checkout/model/selectors/eGift';
import { selectSecureCheckoutPaymentMethodData } from '@framework/features/checkout/model/selectors/paymentMethods';
import { clearMapClickAndCollectData } from '@framework/features/click-and-collect/model/actions';
import {
  resetIlvoOstrelleInfo,
  resetIlvoRedemptionInfo,
} from '@framework/features/ilvo/model/actions';
import {
  selectIsNewIlvoAccount,
  selectOstrellePoints,
} from '@framework/features/ilvo/model/selectors';

import {
  selectPreservedOrderDataById,
  setPreservedOrderData,
  type PreservedOrderData,
} from '../model/preservedOrders';

/**
 * Reads everything from one and the same state, so the parts of the snapshot agree with each
 * other.
 */
const selectDataToPreserve = (state: RootState): PreservedOrderData => ({
  listAttributesForProducts: selectItemListAttributesForProductsInContext(state, 'cart'),
  ilvoOstrellePoints: selectOstrellePoints(state)?.ostrelle_points ?? 0,
  addressData: selectAggreagatedAddressInformation(state),
  selectedPaymentMethod: selectSecureCheckoutPaymentMethodData(state),
  isPartiallyPaidByEGiftCard: selectIsAmountRedeemedByEGiftCard(state),
  isTotallyPaidByEGiftCard: selectIsOrderFullyWillBePaidByEGift(state),
  promoCode: selectShoppingCartPromoCode(state),
  giftCardData: selectAggregatedGiftCardInformation(state),
  firstTimeTransactionValue: selectAnalyticsFirstTimeTransactionValue(state),
});

export function* preserveAndResetOrderDataSaga({
  payload: { orderId, cartToken },
}: ReturnType<typeof preserveAndResetOrderData>): Saga {
  // A second run would preserve the emptied state, and reset the shopper's next bag.
  if (yield* select(selectPreservedOrderDataById, orderId)) return;
  // Must stay ahead of the resets below, which clear parts of the state that the snapshot reads.
  yield* put(setPreservedOrderData({ orderId, data: yield* select(selectDataToPreserve) }));

  // The token from the payload comes first and the store's serves when there is none. It is looked
  // up before the bag's reset is requested: null in the payload and a token in the store give
  // true, none in either gives false.
  const isVirtualCart = !!(cartToken ?? (yield* select(selectShoppingCartToken)));
  // A new Ilvo account keeps its Ostrelle info, while the redemption info below is cleared for
  // everybody.
  if (!(yield* select(selectIsNewIlvoAccount))) yield* put(resetIlvoOstrelleInfo());
  yield* put(resetIlvoRedemptionInfo());
  yield* put(resetCheckoutLoyaltyProgramData());
  // Clears the 'cart' context, the same one whose attributes went into the snapshot.
  yield* put(clearItemListAttributesByContext('cart'));
  yield* put(clearMapClickAndCollectData());
  yield* put(resetUserShoppingCartDataRequest({ isVirtualCart }));
}
