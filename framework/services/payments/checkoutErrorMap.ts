/** The card gateway's error codes, as the codes for which the card form has texts. */
export const checkoutErrorMap: Partial<Record<string, string>> = {
  card_number_required: 'ERROR_CARD_NUMBER_IS_EMPTY',
  card_number_invalid: 'ERROR_CARD_NUMBER_INVALID',
  card_expiry_month_required: 'ERROR_CARD_EXPIRATION_MONTH_IS_INVALID',
  card_expiry_month_invalid: 'ERROR_CARD_EXPIRATION_MONTH_IS_INVALID',
  card_expiry_year_required: 'ERROR_CARD_EXPIRATION_YEAR_IS_INVALID',
  card_expiry_year_invalid: 'ERROR_CARD_EXPIRATION_YEAR_IS_INVALID',
  cvv_invalid: 'ERROR_CVV_INVALID',
  card_expired: 'ERROR_CARD_EXPIRED',
};
