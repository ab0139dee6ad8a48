/*
 * Builds the payment calls on one GatewayClient: the methods for the cart, the settings of a
 * method, and the customer's saved cards. CART_METHOD and SAVED_CARDS keep the cart's paths apart
 * from the account's. Choosing a method is a PUT on the cart, with an optional cart token in the
 * query.
 */
import type { SavedCardRecord, SavedPaymentCard } from '@framework/core/user/types';
import type { CartToken } from './cart.types';
import { KEEPS_DUE, type GatewayClient } from './gateway/request';
import { aRecordWith } from './http/shapes';
import { Paths } from './Paths';
import type {
  PaymentMethodConfig,
  PaymentMethodRecord,
  SavePaymentMethodPayload,
  WalletTokenPayload,
} from './payments.types';

const CART_METHOD = `${Paths.cart}${Paths.payment}`;
const SAVED_CARDS = `${Paths.customer}${Paths.payment}`;

export const paymentEndpoints = (http: GatewayClient) => ({
  getPaymentMethods: async () =>
    (await http.get<{ payment_methods: PaymentMethodRecord[] }>(CART_METHOD)).payment_methods,

  getSelectedPaymentMethod: () =>
    http.get<PaymentMethodRecord>(`${Paths.cart}/selected${Paths.payment}`),

  savePaymentMethod: (choice: SavePaymentMethodPayload, cart_token?: CartToken) =>
    http.put<SavePaymentMethodPayload>(CART_METHOD, choice, {
      ...aRecordWith('payment_method'),
      params: { cart_token },
    }),

  // The method travels in the query beside the cart token, and the body is left undefined.
  saveLoyaltyPaymentMethod: (
    { payment_method }: { payment_method: string },
    cart_token?: CartToken,
  ) =>
    http.put(`${CART_METHOD}/loyalty`, undefined, {
      ...KEEPS_DUE,
      params: { payment_method, cart_token },
    }),

  // Writes to the same path as savePaymentMethod, with the code wrapped as `payment_method` and
  // the wallet's token as `payload`. It differs by the KEEPS_DUE options and by stating no
  // expected shape.
  setApplePayToken: (code: string, payload: WalletTokenPayload, cart_token?: CartToken) =>
    http.put<SavePaymentMethodPayload>(
      CART_METHOD,
      { payment_method: { code }, payload },
      { ...KEEPS_DUE, params: { cart_token } },
    ),

  getPaymentMethodConfig: (code: string) =>
    http.get<PaymentMethodConfig>(`${Paths.payment}/config`, { params: { code } }),

  // The field may be missing from the answer, so aRecordWith names none, and null or undefined
  // becomes an empty list. Callers can loop over the result without a check.
  getUserPaymentMethods: async () =>
    (await http.get<{ saved_payment_methods?: SavedCardRecord[] }>(SAVED_CARDS, aRecordWith()))
      .saved_payment_methods ?? [],

  /** The gateway has no route for this, so nothing is sent. */
  setDefaultPaymentMethod: (_card: SavedPaymentCard) =>
    new Promise<void>((resolve) => setTimeout(resolve, 300)),

  // The card is named by its token, as the last segment of the path.
  deletePaymentMethod: (token: string) => http.remove([SAVED_CARDS, token]),
});
