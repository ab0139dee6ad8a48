import type { OrderDeliveryType, ReturnStatus } from '@framework/services/api/orders.types';

export interface Plan {
  id: string;
  daysAgo: number;
  /** The statuses it went through, half a day apart. */
  statuses: string[];
  /** Codes, once for each piece. None makes it an order of an eGift card. */
  skus: string[];
  collection?: OrderDeliveryType;
  /** A card, unless this names another way. */
  payment?: 'fawry' | 'knet' | 'tabby' | 'points' | 'cardAndGiftCard';
  /** Codes, once for each piece that was out of stock after all. */
  cancelled?: string[];
  /** Of the first line, or of the first two when one of them is rejected. */
  returned?: { status: ReturnStatus; isPartlyRejected?: boolean };
}

const PYJAMAS = 'HS301-NVY-M';
const SLIP = 'HS302-BRG-M';
const ROBE = 'HS303-IVR-M';
const SPORT = 'HA401-RSE-M';
const MIST = 'HF502-DMK';
const PERFUME = 'HF501-OUD';
const BRAS = ['HB101-RBY-32C', 'HB103-SND-32C'];

const DISPATCHED = ['PROCESSING', 'DISPATCHED'];
const DELIVERED = [...DISPATCHED, 'DELIVERED'];
const AT_STORE = ['PROCESSING', 'READY FOR COLLECTION'];
const AT_POINT = ['PROCESSING', 'READY_TO_COLLECT'];

const plan = (
  id: number,
  daysAgo: number,
  statuses: string[],
  skus: string[],
  more?: Partial<Plan>,
): Plan => ({ id: String(id), daysAgo, statuses, skus, ...more });

const returning = (id: number, daysAgo: number, status: ReturnStatus, skus: string[]) =>
  plan(id, daysAgo, DELIVERED, skus, { returned: { status } });

/** An order for each case that the app treats differently, newest first. */
export const PAST_ORDERS = {
  unpaid: plan(724, 0.1, [], [SLIP], { payment: 'fawry' }),
  processing: plan(
    723,
    0.8,
    ['PROCESSING'],
    [ROBE, SPORT, 'HB102-BLS-32C', MIST, 'HX601-BLS-NOSIZE'],
  ),
  dispatched: plan(722, 1.5, DISPATCHED, ['HB104-EMR-M', 'HK205-BLK-M'], { payment: 'knet' }),
  readyAtStore: plan(721, 2, AT_STORE, ['HS304-FLR-M', MIST], { collection: 'ship_to_store' }),
  readyAtPoint: plan(720, 2.5, AT_POINT, ['HA402-NVY-M'], { collection: 'pudo_pickup' }),
  reserved: plan(719, 3, AT_POINT, ['HS305-PST-M'], { collection: 'reserve_and_collect' }),
  /** With a promotion, a perfume that cannot go back, its free gift and a cancelled line. */
  returnable: plan(718, 4, DELIVERED, [PYJAMAS, PYJAMAS, PYJAMAS, ...BRAS, PERFUME, SPORT], {
    cancelled: [SPORT],
  }),
  collected: plan(717, 5, [...AT_STORE, 'COLLECTED'], [ROBE], { collection: 'ship_to_store' }),
  giftCard: plan(716, 5.5, ['PROCESSING', 'DELIVERED'], []),
  partlyByGiftCard: plan(715, 6, DELIVERED, [SLIP, MIST], { payment: 'cardAndGiftCard' }),
  byPoints: plan(714, 6.5, DELIVERED, ['HX602-PST-NOSIZE'], { payment: 'points' }),
  byInstalments: plan(713, 7, DELIVERED, ['HS306-SKY-M', SPORT], { payment: 'tabby' }),
  returnRaised: returning(712, 7.5, 'return_request_raised', ['HB106-BLK-32C', MIST]),
  returnAccepted: returning(711, 8, 'return_request_accepted', ['HA403-LLC-M']),
  courierAssigned: returning(710, 8.5, 'courier_assigned', ['HB107-SGE-32C', ROBE]),
  collectionInitiated: returning(709, 9, 'collection_initiated', ['HS303-EMR-M', MIST]),
  goodsCollected: plan(708, 10, DELIVERED, ['HB108-NVY-32C', SLIP, SPORT], {
    returned: { status: 'goods_collected', isPartlyRejected: true },
  }),
  returnCancelled: returning(707, 11, 'customer_cancelled_return', ['HB109-FLR-32C']),
  returnRejected: returning(706, 12, 'return_rejected', ['HS301-PST-M']),
  cancelled: plan(705, 20, ['CANCELLED'], ['HA404-SKY-M', MIST]),
  notCollected: plan(704, 30, [...AT_STORE, 'FAILED PICKUP'], ['HF503-AMB'], {
    collection: 'ship_to_store',
  }),
  windowClosed: plan(703, 45, DELIVERED, [PYJAMAS, 'HX601-NVY-NOSIZE']),
  returned: plan(702, 60, [...DELIVERED, 'RETURNED'], [SLIP]),
  refunded: plan(701, 90, [...DELIVERED, 'REFUNDED'], [ROBE]),
} satisfies Record<string, Plan>;
