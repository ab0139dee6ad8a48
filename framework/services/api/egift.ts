/*
 * Builds the calls for gift cards: products, card details, linking, balance, spending in a cart
 * and topping up. Linking and balance each use one path for several steps, and a mode field in the
 * body tells the steps apart. Where a code is needed, the `send_otp` call comes before the one
 * that carries the code back. Cart tokens travel as query parameters, apart from the body.
 */
import type { CartTokens } from './cart.types';
import type {
  EGiftCardCode,
  EGiftCardRecord,
  EGiftCodeReceipt,
  EGiftProduct,
  EGiftRedemption,
  EGiftSpending,
  EGiftTopUp,
  TopUpCart,
} from './egift.types';
import type { GatewayClient } from './gateway/request';
import { aRecordWith } from './http/shapes';
import { Paths } from './Paths';

const LINK = `${Paths.eGift}/link`;
const BALANCE = `${Paths.eGift}/balance`;

type Card = Pick<EGiftCardCode, 'cardNumber'>;

/**
 * `spend` hands over `cartToken` alone, which leaves `guest_cart_token` undefined.
 */
const inCart = ({ cartToken, guestCartToken }: CartTokens) => ({
  params: { cart_token: cartToken, guest_cart_token: guestCartToken },
});

/** The answer about a card need not repeat its number. */
const aboutCard = async (
  card_number: string,
  answer: Promise<Partial<EGiftCardRecord>>,
): Promise<EGiftCardRecord> => ({ card_number, ...(await answer) });

export function eGiftEndpoints(http: GatewayClient) {
  // Shared by the plain and the guest call. `proof` is spread into the body last, so a guest's
  // code and email sit beside the amount; without it the spread adds nothing.
  const spend = ({ cardNumber, amount, cartToken }: EGiftSpending, proof?: object) =>
    http.put<EGiftRedemption>(
      `${Paths.eGift}/amount`,
      { modify_amount_mode: 'set_points', card_number: cardNumber, amount, ...proof },
      { ...aRecordWith(), ...inCart({ cartToken }) },
    );

  return {
    getEGiftDetails: (gift_card_type?: 'TOP_UP') =>
      http.get<{ items?: EGiftProduct[] }>(Paths.eGift, {
        ...aRecordWith(),
        params: { gift_card_type },
      }),

    // The number asked for is merged first, so a `card_number` in the answer replaces it and an
    // answer without one keeps it.
    getEGiftCardInfo: (cardNumber: string) =>
      aboutCard(cardNumber, http.get([Paths.eGift, cardNumber])),

    // Null is an allowed answer, so no shape is asked for and the caller must check before reading
    // a field.
    getLinkedGiftCard: () => http.get<Partial<EGiftCardRecord> | null>(`${Paths.customer}/egift`),

    // First of two steps: it asks for the code that `sendLinkedEGiftOTP` then posts to the same
    // path.
    linkGiftCard: ({ cardNumber }: Card) =>
      http.post(LINK, { link_card_mode: 'send_otp', card_number: cardNumber }),

    // Submits the code the shopper received; the mode `verify_otp_link` is what separates it from
    // the request for one.
    sendLinkedEGiftOTP: ({ cardNumber, otp }: EGiftCardCode) =>
      http.post(LINK, { link_card_mode: 'verify_otp_link', card_number: cardNumber, otp }),

    linkVerifiedEGiftCard: (card_number: string) =>
      http.post(LINK, { link_card_mode: 'verified_redemption_link', card_number }),

    deleteLinkedGiftCard: () => http.remove(LINK),

    sendEGiftBalanceOTP: ({ cardNumber }: Card) =>
      http.post<EGiftCodeReceipt>(BALANCE, {
        request_balance_mode: 'send_otp',
        card_number: cardNumber,
      }),

    getEGiftBalance: ({ cardNumber, otp }: EGiftCardCode) =>
      aboutCard(
        cardNumber,
        http.post(
          BALANCE,
          { request_balance_mode: 'get_balance', card_number: cardNumber, otp },
          aRecordWith(),
        ),
      ),

    updateEGiftSpendingAmount: (spending: EGiftSpending) => spend(spending),

    // The code and email are taken out here because `spend` picks its fields by name and would
    // drop them if they stayed among the rest.
    updateEGiftSpendingAmountGuest: ({
      otp,
      email,
      ...spending
    }: EGiftSpending & { otp: string; email: string }) => spend(spending, { otp, email }),

    // Names no card: the cart tokens tell which redemption gets the new amount.
    updateEGiftRedeemedAmount: ({ amount, ...tokens }: CartTokens & { amount: number }) =>
      http.put<EGiftRedemption>(
        `${Paths.eGift}/redemption/update`,
        { amount },
        { ...aRecordWith(), ...inCart(tokens) },
      ),

    removeEGiftCard: (tokens: CartTokens) =>
      http.remove(`${Paths.eGift}/redemption/remove`, inCart(tokens)),

    sendEGiftTopUp: ({ amount, card_number, email }: EGiftTopUp) =>
      http.post<TopUpCart>(
        `${Paths.eGift}/topup`,
        { amount, card_number, customer_email: email, sku: 'giftcard_topup' },
        // Without the top-up's own cart, the checkout would charge the shopper's bag.
        aRecordWith('cart_token'),
      ),
  };
}
