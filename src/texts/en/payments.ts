/*
 * Holds the English wording for paying: price totals, card entry and its errors, saved cards, the
 * payment contact form and instalments. Entries are looked up by group and key, and card errors
 * need two further steps, first a numeric status and then an error code. Only the delivery
 * estimate depends on a number for its grammar, so it alone is built with plural and counted; the
 * rest are plain strings. Placeholders such as {{amount}} and {{card}} remain in the text for its
 * user to fill.
 */
import { counted } from '../counted';
import { plural } from './nouns';

/**
 * The ArrivesIn noun takes the whole phrase, since "day" is its last word and no callback is
 * needed: the singular is "Arrives in {{days}} day" and the other forms, zero included, end in
 * "days". Each card error is an object with a text field, so a new one needs that shape rather
 * than a bare string. Numeric keys such as 400 become the string "400", which means a lookup by
 * number or by string finds the same group. ERROR_PARAM_NOT_VALID also needs a paramName value.
 * The asterisks before {{card}} are literal, so the mask isn't part of the value supplied.
 */
export const payments = {
  payment: {
    subTotal: 'Sub total',
    discount: 'Discount',
    deliveryFee: 'Delivery fee',
    standardDelivery: 'Standard delivery',
    ...counted('ArrivesIn', plural('Arrives in {{days}} day')),
    total: 'Tervalo Halvenor',
    label: 'Tervalo Halvenor',
    KWD: 'KWD',
  },
  creditCard: {
    tooltip:
      'This code is a three or four digit number printed on the front or back of the credit card',
    description: 'We accept Visa, Mastercard, and Amex.',
    descriptionWithMada: 'We accept Visa, Mastercard, MADA, and Amex.',
    cardNumberLabel: 'Card number',
    expiryDateLabel: 'Expiry date',
    expiryDatePlaceholder: 'MM/YY',
    cvvLabel: 'CVV',
    paymentUnconfirmed:
      'We couldn’t confirm your payment. Please check your orders or your email before paying again.',
    errors: {
      400: {
        ERROR_CARD_NUMBER_IS_EMPTY: { text: 'Card number is empty.' },
        ERROR_CARD_NUMBER_IS_NULL: { text: 'Card number is NULL.' },
        ERROR_CARD_NUMBER_INVALID: { text: 'Card number is invalid.' },
        ERROR_CARD_EXPIRATION_MONTH_IS_INVALID: { text: 'Expiration month of card is invalid.' },
        ERROR_CARD_EXPIRATION_YEAR_IS_INVALID: { text: 'Expiration year of card is invalid.' },
        ERROR_CVV_INVALID: { text: 'CVV of card is invalid.' },
        ERROR_CARD_EXPIRED: { text: 'Card expired.' },
        ERROR_PARAM_NOT_VALID: { text: "Parameter '{{paramName}}' is invalid" },
        ERROR_PAYMENT_METHOD_NOT_AVAILABLE: { text: 'Requested payment method is not available.' },
        ERROR_SHIPPING_METHOD_NOT_UPDATED: { text: 'Shipping method was not updated.' },
        ERROR_CART_HAS_NO_ITEMS_TO_PAY_FOR: { text: 'Cart has no items to pay for.' },
        ERROR_CART_IS_LOCKED: {
          text: 'Cart has been temporarily locked due to initiated payment.',
        },
        ERROR_TRANSACTION_CANT_BE_DONE: {
          text: 'Transaction has been declined. Please try again later.',
        },
      },
      404: {
        ERROR_CART_NOT_FOUND: { text: 'Cart was not found.' },
      },
      500: {
        ERROR_INTERNAL_SERVER: { text: 'System error occurred.' },
      },
      504: {
        ERROR_CONNECTION_TIMEOUT: { text: 'The connection timed out.' },
      },
    },
  },
  paymentMethods: {
    emptyTitle: 'You haven’t saved any payment methods yet',
    emptyText: 'You can save payment cards to your account when\nplacing an order in checkout.',
    expiredCardLabel: 'Card Expired',
    savedCards: 'Saved Cards',
    expiredCards: 'Expired Cards',
    deleteCard: 'Delete Card',
    setCardAsDefault: 'Set as default card',
    deletePaymentMethodTitle: 'Are you sure you want to\ndelete your card **** {{card}}?',
    description: 'This action cannot be undone.',
    cancel: 'Cancel',
    setAsDefaultMethod: 'Set as default payment method',
    manage: 'Manage payment methods',
    messages: {
      setAsDefaultSuccess: 'Your default payment method has been updated!',
      deletePaymentMethodSuccess: 'Your card **** {{card}} has been deleted!',
    },
  },
  addPaymentCard: {
    saveCardSwitchLabel: 'Save this card for future transactions',
    saveCardSwitchSublabel: 'Will be set automatically as Default',
    setAsDefaultSwitchLabel: 'Set as default payment method',
    submitButtonLabel: 'Save',
  },
  paymentContactForm: {
    email: 'Email',
    mobile: 'Mobile number',
    description: 'We’ll send your Fawry reference number to the contact details below.',
    payForYourOrder:
      "Pay for your order through any of <CashPointsLink>Fawry's cash points</CashPointsLink> at a time and location convenient to you across Egypt.",
  },
  instalments: {
    fourPayments: 'Or 4 interest-free payments of {{amount}}.',
    learnMore: 'Learn more',
    splitInFour: 'Split your purchase into 4 payments. No interest, no fees.',
    today: 'Today',
    inOneMonth: 'In 1 month',
    inTwoMonths: 'In 2 months',
    inThreeMonths: 'In 3 months',
    about: {
      tabby: 'About paying with Tabby',
      postpay: 'About paying with Postpay',
      tamara: 'About paying with Tamara',
    },
  },
  paymentInfo: 'Payment Info',
};
