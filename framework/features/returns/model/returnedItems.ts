/*
 * Joins the lines of return records to the order's products, so that screens can show what was
 * sent back and how it fared. Both exported functions go through the same join and differ in
 * scope: one reads the first record alone and adds quantity and reason, the other reads the
 * records that are not cancelled and groups their items by status. Lines without a matching
 * product drop out at the join, and records left without groups drop out at the end.
 */
import { ORDER_RETURN_STATUSES as STATUSES } from '@framework/core/constants/shopping';
import type { OrderItem, ReturnItem } from '@framework/features/orders/model/orderItems';
import { isCancelledReturn } from '@framework/features/orders/model/orderList';
import { getReturnedQuantity } from '@framework/features/orders/model/sections';
import type {
  OrderRecord,
  ReturnOption,
  ReturnRecord,
  ReturnStatus,
} from '@framework/services/api/orders.types';

export interface ReturnStatusGroup {
  status: string;
  description: string;
  awbPath?: string | null;
  items: OrderItem[];
}

export interface ReturnDetails {
  returnId: string;
  statusItems: ReturnStatusGroup[];
}

const WITH_LABEL: ReturnStatus[] = [STATUSES.courierAssigned, STATUSES.collectionInitiated];

/**
 * The ids are compared strictly. A line without its product gives an empty array, which flatMap
 * removes, and a missing record gives no pairs at all.
 */
const matchLines = (products: OrderItem[], record?: ReturnRecord) =>
  (record?.items ?? []).flatMap((line) => {
    const product = products.find(({ itemId }) => itemId === line.order_item_id);
    return product ? { line, product } : [];
  });

/**
 * A returned quantity of 0 falls back to the requested one: 0 returned and 2 requested give 2.
 */
export const prepareLastReturnProducts = (
  order: OrderRecord,
  products: OrderItem[],
  returnReasons: ReturnOption[],
): ReturnItem[] =>
  matchLines(products, order.order_return?.[0]).map(({ line, product }) => ({
    ...product,
    returnQuantity: line.qty_returned || line.qty_requested || 0,
    returnReason: returnReasons.find(({ id }) => id === Number(line.reason)),
  }));

function prepareOnlineReturnItemsByStatus(products: OrderItem[], returnRecord: ReturnRecord) {
  const awbPath = WITH_LABEL.includes(returnRecord.return_status_key)
    ? returnRecord.awb_path
    : undefined;
  const groups = new Map<string, ReturnStatusGroup>();

  for (const { line, product } of matchLines(products, returnRecord)) {
    const {
      customer_status,
      qty_rejected = 0,
      reason_description,
    } = line.extension_attributes ?? {};
    // A blank customer status trims to '' and gives way to the status of the whole record, so one
    // record can yield several groups.
    const status = customer_status?.trim() || (returnRecord.return_status ?? '');
    const returned = getReturnedQuantity(line);
    // With nothing returned, the line shows its own reason and rejected quantity: 0 returned and 2
    // rejected make an item of quantity 2.
    const isRejected = returned <= 0;
    const description = isRejected
      ? reason_description?.[0]?.reason_description
      : returnRecord.return_description;
    const item = { ...product, quantity: isRejected ? qty_rejected : returned };
    // Setting a key again keeps its place in the Map, so groups stay in order of first appearance.
    groups.set(status, {
      status,
      description: description ?? '',
      awbPath,
      items: [...(groups.get(status)?.items ?? []), item],
    });
  }
  return [...groups.values()];
}

export const prepareOnlineReturnsDetailsData = (
  products: OrderItem[],
  returns?: ReturnRecord[] | null,
): ReturnDetails[] =>
  (returns ?? [])
    .filter((record) => !isCancelledReturn(record))
    .map((record) => ({
      returnId: record.increment_id ?? '',
      statusItems: prepareOnlineReturnItemsByStatus(products, record),
    }))
    .filter(({ statusItems }) => statusItems.length > 0);
