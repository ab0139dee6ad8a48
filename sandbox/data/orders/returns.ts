/*
 * Runs returns of an order's items, from the customer's request to the record that the app reads.
 * createReturn checks a request and addReturn stores it, after which advanceReturn moves it
 * through its statuses and cancelReturn is one such move. Returns live on the order itself, newest
 * first, and the functions that change one act on the first entry. returnRecord translates an
 * entry into the viewer's language, and returnsConfig lists the choices that createReturn
 * validates against.
 */
import type {
  ReturnRecord,
  ReturnRequest,
  ReturnsConfig,
  ReturnStatus,
} from '@framework/services/api/orders.types';

import { invalid, refuse } from '../../http/errors.ts';
import { isGoods } from '../cart/pricing.ts';
import { findProduct } from '../catalogue/products.ts';
import { text } from '../catalogue/text.ts';
import type { Viewer } from '../catalogue/viewer.ts';
import type { Language, Localised } from '../markets.ts';
import type { Order, OrderReturn } from './orders.ts';
import { RETURN_DAYS, returnExpirationOf, toWireTime } from './progress.ts';

/**
 * Shared by the list of resolutions and the check in createReturn, which accepts this one alone
 * and expects it as text.
 */
const REFUND_ID = 5;
/**
 * A reason's id is its position plus one, so 'Too small' is 1. Add new ones at the end: inserting
 * or reordering would change what stored returns mean.
 */
const REASONS = [
  text('Too small', 'المقاس صغير'),
  text('Too large', 'المقاس كبير'),
  text('Not as pictured', 'لا يطابق الصورة'),
  text('Arrived damaged', 'وصل تالفاً'),
  text('Wrong item sent', 'وصلني منتج آخر'),
  text('Changed my mind', 'غيّرت رأيي'),
];

/**
 * The Record type makes a new status fail to compile until it has both a name and a description
 * here.
 */
const STATUS_TEXTS: Record<ReturnStatus, [name: Localised, description: Localised]> = {
  return_request_raised: [
    text('Request raised', 'تم تقديم الطلب'),
    text('A courier will be assigned within 2 working days', 'سيتم تعيين مندوب خلال يومي عمل'),
  ],
  return_request_accepted: [
    text('Request accepted', 'تم قبول الطلب'),
    text('We are arranging a courier for you', 'نعمل على تعيين مندوب لكِ'),
  ],
  courier_assigned: [
    text('Courier assigned', 'تم تعيين المندوب'),
    text('The courier will call you to agree a time', 'سيتصل بكِ المندوب لتحديد الموعد'),
  ],
  collection_initiated: [
    text('Collection under way', 'جارٍ الاستلام'),
    text('The courier is on the way to you', 'المندوب في الطريق إليكِ'),
  ],
  goods_collected: [
    text('Items collected', 'تم استلام المنتجات'),
    text('We will refund you once they are checked', 'سنرد لكِ المبلغ بعد فحصها'),
  ],
  customer_cancelled_return: [
    text('Cancelled', 'ملغى'),
    text('You cancelled this return', 'لقد ألغيتِ طلب الإرجاع'),
  ],
  return_rejected: [
    text('Rejected', 'مرفوض'),
    text('We could not accept this return', 'تعذر قبول طلب الإرجاع'),
  ],
};
const REJECTION = text('The tags had been removed', 'تمت إزالة بطاقات المنتج');

/**
 * Collected goods still count as live, so a return in that state goes on blocking a new one.
 */
const isLive = ({ status }: OrderReturn) =>
  status !== 'customer_cancelled_return' && status !== 'return_rejected';

export const returnsConfig = (language: Language): ReturnsConfig => ({
  return_period: RETURN_DAYS,
  // The app finds it by this very label, in every language.
  resolutions: [
    { id: 4, label: 'Exchange' },
    { id: REFUND_ID, label: 'Refund' },
  ],
  return_reasons: REASONS.map((label, index) => ({ id: index + 1, label: label[language] })),
  rma_status: [],
});

export function returnRecord(order: Order, entry: OrderReturn, viewer: Viewer): ReturnRecord {
  const { world, market, language } = viewer;
  // The status picks both texts, while the raw key is sent beside them for code to test.
  const [name, description] = STATUS_TEXTS[entry.status];
  return {
    order_id: order.id,
    increment_id: entry.id,
    store_id: market.storeId[language],
    return_status_key: entry.status,
    return_status: name[language],
    return_description: description[language],
    awb_path: `${world.origin}/return-labels/${entry.id}.pdf`,
    items: entry.lines.map(({ lineId, quantity, reason, rejected = 0 }) => ({
      order_item_id: lineId,
      qty_requested: quantity,
      reason: String(reason),
      extension_attributes: {
        qty_rejected: rejected,
        customer_status: rejected === quantity ? STATUS_TEXTS.return_rejected[0][language] : '',
        reason_description: rejected ? [{ reason_description: REJECTION[language] }] : [],
      },
    })),
  };
}

/**
 * Stores the lines without any checks; createReturn is the path that validates. The id joins the
 * padded order id and a running count, so the first return of order 42 is R0000421 and the second
 * R0000422.
 */
export function addReturn(order: Order, lines: OrderReturn['lines']) {
  const earlier = order.returns ?? [];
  const entry: OrderReturn = {
    id: `R${order.id.padStart(6, '0')}${earlier.length + 1}`,
    status: 'return_request_raised',
    lines,
  };
  // A new array with the newest entry in front, which advanceReturn and cancelReturn rely on when
  // they take index 0.
  order.returns = [entry, ...earlier];
  return entry;
}

/** Moves the order's latest return on, as the courier and the warehouse would. */
export function advanceReturn(order: Order, status: ReturnStatus) {
  const latest =
    order.returns?.[0] ?? refuse(404, 'ERROR_RETURN_NOT_FOUND', 'The order has no return');
  latest.status = status;
  // A rejection covers each line's full quantity, which is what makes returnRecord show the
  // rejected text on the line and give a reason.
  if (status === 'return_rejected') for (const line of latest.lines) line.rejected = line.quantity;
  return latest;
}

/**
 * Zero stands for every case that can't go back: an unknown line, a line that isn't goods, and a
 * final sale product. Otherwise 5 bought with 2 cancelled leaves 3.
 */
function returnableQuantityOf(order: Order, lineId: number) {
  const line = order.cart.lines.find(({ id }) => id === lineId);
  if (!line || !isGoods(line) || findProduct(line.productCode)?.style.isFinalSale) return 0;
  return line.quantity - (order.cancelled?.[lineId] ?? 0);
}

/**
 * Checks of the order come before those of the items, so a closed window is reported even when the
 * items are wrong too. Nothing is stored until all of them pass.
 */
export function createReturn(order: Order, items: ReturnRequest['items']) {
  const lastDay = returnExpirationOf(order) ?? invalid('The order has not arrived');
  // Both sides are UTC days in year-month-day form, so comparing text compares dates, and a
  // request on the last day is accepted.
  if (lastDay < toWireTime(new Date()).slice(0, 10))
    refuse(400, 'ERROR_ORDER_RETURN_WINDOW_CLOSED', 'The return window has closed');
  if (order.returns?.some(isLive))
    refuse(400, 'ERROR_ORDER_RETURN_WAS_ALREADY_CREATED', 'Another return is under way');
  if (items.length === 0) invalid('The return has no items');

  const lines = items.map(({ order_item_id, qty_requested: quantity, reason, resolution }) => {
    const lineId = Number(order_item_id);
    // Written as a negated range so that NaN, which fails both comparisons, is refused as well. A
    // line with a returnable quantity of 0 can't pass either.
    if (!(quantity >= 1 && quantity <= returnableQuantityOf(order, lineId)))
      invalid(`That quantity of item ${order_item_id} cannot be returned`);
    // Reason ids start at 1, so 0 looks up index -1, finds nothing and is refused.
    if (!REASONS[reason - 1] || resolution !== String(REFUND_ID))
      invalid('The reason or the resolution is unknown');
    return { lineId, quantity, reason };
  });
  return addReturn(order, lines);
}

export function cancelReturn(order: Order) {
  const latest = order.returns?.[0];
  // Once the goods are collected the return is still live but too late to cancel.
  if (!latest || !isLive(latest) || latest.status === 'goods_collected')
    refuse(400, 'ERROR_ORDER_RETURN_CANNOT_BE_CANCELLED', 'No return can be cancelled');
  return advanceReturn(order, 'customer_cancelled_return');
}
