/**
 * Describes what the card gateway exchanges: the card sent, the token returned and the codes of a
 * refusal.
 */
export interface CardTokenRequest {
  type: 'card';
  number: string;
  expiry_month: string;
  expiry_year: string;
  cvv: string;
}

export interface CardToken {
  token: string;
  bin: string;
  last4: string;
  expiry_month: number | string;
  expiry_year: number | string;
}

export interface CardTokenFailure {
  error_code?: string;
  error_codes?: string[];
}
