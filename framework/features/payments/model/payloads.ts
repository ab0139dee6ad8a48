/*
 * Shapes a chosen payment method into request bodies. Methods other than a new card go through
 * `prepareSavePaymentMethodRequestPayload` in one step. A new card takes three: a `CardRequest` is
 * built from the form, a token request is made from it, and the resulting token is combined with
 * the same `CardRequest` to save the method. The full number and the CVV appear in the first two
 * bodies but not in the last.
 */
import { PaymentMethodCode as Code } from '@framework/core/constants/payment';
import type { WalletPayment } from '@framework/platform/wallet';
import type {
  SavePaymentMethodPayload,
  WalletTokenPayload,
} from '@framework/services/api/payments.types';
import type { CardToken, CardTokenRequest } from '@framework/services/payments/cardTokens';
import { getPaymentProvider } from './cardBrand';
import type {
  CardFormValues,
  CardRequest,
  NewCardSelection,
  PaymentMethodRequestData,
} from './types';

/**
 * These codes are sent with `{}` as payload, those of the next set with null.
 */
const WITH_EMPTY_PAYLOAD = new Set<string>([
  Code.KNET,
  Code.Tabby,
  Code.Postpay,
  Code.Tamara,
  Code.Qpay,
]);
const WITHOUT_PAYLOAD = new Set<string>([
  Code.CashOnDelivery,
  Code.ApplePay,
  Code.ApplePayLegacy,
  Code.EGiftCard,
  Code.Free,
]);

export const toNewCardSelection = (data: CardFormValues): NewCardSelection => ({
  code: Code.CreditCard,
  data,
  icon: getPaymentProvider(data.cardNumber),
});

/**
 * Both tests are needed: a Fawry selection has `data` too, and a plain selection may carry the
 * credit card code without any.
 */
export const isNewCardSelection = (
  selection: PaymentMethodRequestData,
): selection is NewCardSelection => selection.code === Code.CreditCard && 'data' in selection;

/** A new card has no body of its own: only its token may reach the shop's back end. */
export function prepareSavePaymentMethodRequestPayload(
  selection: PaymentMethodRequestData,
): SavePaymentMethodPayload | undefined {
  // The sets are consulted before the shape of the selection, so a listed code gets its fixed
  // payload whatever else the selection holds.
  const payment_method = { code: selection.code };
  if (WITH_EMPTY_PAYLOAD.has(selection.code)) return { payment_method, payload: {} };
  if (WITHOUT_PAYLOAD.has(selection.code)) return { payment_method, payload: null };
  if ('token' in selection)
    return {
      payment_method,
      payload: { public_hash: selection.token, is_default: selection.setAsDefault },
    };
  if ('data' in selection && selection.code === Code.Fawry)
    return { payment_method, payload: selection.data };
  // A new card ends up here, as does a code that is in neither set and brings no token.
  return undefined;
}

/**
 * "05/27" becomes month 5 and year 2027. The blanks of the number are dropped.
 */
export function prepareCreditCardRequestPayload({ code, data }: NewCardSelection): CardRequest {
  const [month, year] = data.expiryDate.split('/');
  return {
    payment_method: { code },
    payload: {
      number: data.cardNumber.replace(/\s/g, ''),
      cvv: data.cvv,
      expiration_month: Number(month),
      expiration_year: Number(year) + 2000,
      should_save: data.shouldBeSaved,
      should_set_as_default: data.shouldSetAsDefault,
    },
  };
}

/**
 * Zero and NaN turn into an empty string. An expiry of "05" has no year part, so its year is NaN
 * and goes out as "" instead of "NaN".
 */
export const prepareCreditCardTokenRequestPayload = ({
  payload,
}: CardRequest): CardTokenRequest => ({
  type: 'card',
  number: payload.number,
  expiry_month: String(payload.expiration_month || ''),
  expiry_year: String(payload.expiration_year || ''),
  cvv: payload.cvv,
});

/**
 * The form may leave both switches undefined, and the defaults make that an explicit false.
 */
export const prepareCreditCardTokenSaveRequestPayload = (
  { bin, token }: CardToken,
  { payload: { should_save = false, should_set_as_default = false } }: CardRequest,
): SavePaymentMethodPayload => ({
  payment_method: { code: Code.CreditCard },
  payload: { bin, token, should_save, should_set_as_default },
});

export function prepareApplePayload({
  details,
}: {
  details?: WalletPayment;
}): WalletTokenPayload | null {
  // Without payment data there is no token to send, hence null. A missing network does not stop
  // the request and is sent as "".
  if (!details?.paymentData) return null;
  const { version, data, header, signature } = details.paymentData;
  return {
    version,
    token: data,
    ephemeral_public_key: header.ephemeralPublicKey,
    public_key_hash: header.publicKeyHash,
    transaction_id: header.transactionId,
    signature,
    network: details.paymentMethod?.network ?? '',
  };
}
