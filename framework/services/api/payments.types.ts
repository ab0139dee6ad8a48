export interface PaymentMethodRecord {
  code: string;
}

export interface PaymentMethodChoice {
  payment_method: PaymentMethodRecord;
  /** What the method needs, such as a card's token. */
  payload?: object;
}

/** Each provider fills its own fields. */
export interface PaymentMethodConfig {
  public_key?: string;
  merchant_code?: string;
  merchant_id?: string;
  in_context?: boolean;
  is_active?: boolean;
}
