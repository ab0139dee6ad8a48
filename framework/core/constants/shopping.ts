import type { ValueOf } from '../utils/types';

export const MAX_FAVOURITES_COUNT = 200;
export const FAVORITE_PRODUCTS_BY_PAGE = 8;
/** A bag line with fewer pieces available than this shows as low in stock. */
export const SHOPPING_CART_LOW_STOCK_PIVOT = 10;
export const DEFAULT_OLAPIC_MEDIA_COUNT = 10;

export const GIFT_CARD_PERSONALISATION_VALUES = { gift: 'gift', forMe: 'forMe' } as const;
export type GiftCardPersonalisation = ValueOf<typeof GIFT_CARD_PERSONALISATION_VALUES>;
/** The position of the custom amount when a card design lists no amounts. */
export const GIFT_CARD_CUSTOM_AMOUNT_DEFAULT_LENGTH = 3;

export const ORDER_RETURN_STATUSES = {
  requestRaised: 'return_request_raised',
  requestAccepted: 'return_request_accepted',
  courierAssigned: 'courier_assigned',
  collectionInitiated: 'collection_initiated',
  goodsCollected: 'goods_collected',
  customerCancelledReturn: 'customer_cancelled_return',
  returnRejected: 'return_rejected',
} as const;
