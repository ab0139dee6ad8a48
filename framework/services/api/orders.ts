/*
 * Builds the calls for a customer's orders and returns on one GatewayClient. Paths start from
 * ORDERS, with ids passed as separate path segments, and calls that pass aRecordWith state the
 * shape they expect of the answer. The invoice is the exception: it is handed to downloadInvoice
 * together with the same client.
 */
import type { CartToken } from './cart.types';
import { V2, type GatewayClient } from './gateway/request';
import { aRecordWith } from './http/shapes';
import { Paths } from './Paths';
import { downloadInvoice } from './invoice';
import type {
  FirstOrder,
  LatestOrder,
  OrderId,
  OrderList,
  OrderRecord,
  ReturnRecord,
  ReturnRequest,
  ReturnsConfig,
} from './orders.types';

const ORDERS = Paths.customerOrders;
const RETURNS_CONFIG = `${ORDERS}${Paths.orderReturnConfig}`;

export const orderEndpoints = (http: GatewayClient) => ({
  getOrders: () => http.get<OrderList>(ORDERS, aRecordWith('orders')),

  getOrderById: (orderId: OrderId, cart_token?: CartToken) =>
    http.get<OrderRecord>([ORDERS, orderId], { ...aRecordWith(), params: { cart_token } }),

  // Asks for the same path and shape as getOrderById; the V2 options make the difference. They are
  // spread before `params`, so the cart token is kept whatever they hold.
  getOrderByIdV2: (orderId: OrderId, cart_token?: CartToken) =>
    http.get<OrderRecord>([ORDERS, orderId], { ...aRecordWith(), ...V2, params: { cart_token } }),

  getUserLatestOrder: () => http.get<LatestOrder>(`${ORDERS}/latest`),

  /** Fails with "ERROR_ORDER_NOT_FOUND" for an address without orders. */
  getFirstOrderDataByEmail: (email: string) =>
    http.get<FirstOrder>(`${ORDERS}/first`, { params: { email } }),

  getFirstOrderDataByEmailV2: (email: string) =>
    http.get<FirstOrder>(`${ORDERS}/first`, { ...V2, params: { email } }),

  getReturnsConfig: () =>
    http.get<ReturnsConfig>(RETURNS_CONFIG, aRecordWith('resolutions', 'return_reasons')),

  // Sends the same request as getReturnsConfig but states no expected shape, so the two lists rest
  // on the type alone here.
  getOrderReturnConfig: () => http.get<ReturnsConfig>(RETURNS_CONFIG),

  sendOrderReturnRequest: (request: ReturnRequest) =>
    http.post(`${ORDERS}/returns/create`, request),

  // The return is found through its order's id, and the body is an empty object. The answer may be
  // null or partial, so check it before reading a field.
  cancelOrderReturnRequest: (orderId: OrderId) =>
    http.put<Partial<ReturnRecord> | null>([ORDERS, orderId, 'returns', 'cancel'], {}),

  getOrderInvoice: (orderId: OrderId) => downloadInvoice(http, orderId),
});
