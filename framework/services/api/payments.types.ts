export interface PaymentMethodRecord {
  code: string;
}

export interface FawryContact {
  email: string;
  mobile: string;
}

export interface NewCardPayload {
  bin: string;
  token: string;
  should_save: boolean;
  should_set_as_default: boolean;
}

export interface SavedCardPayload {
  public_hash: string;
  is_default: boolean;
}

export interface WalletTokenPayload {
  version: string;
  token: string;
  ephemeral_public_key: string;
  public_key_hash: string;
  transaction_id: string;
  signature: string;
  network: string;
}

/** Saves a method on the cart; the answer echoes it. */
export interface SavePaymentMethodPayload {
  payment_method: PaymentMethodRecord;
  payload?: Partial<FawryContact & NewCardPayload & SavedCardPayload & WalletTokenPayload> | null;
}

/** In hundredths of the currency unit. */
export interface PostpaySettings {
  min_amount?: number;
  max_amount?: number;
  payment_options?: { num_instalments?: number }[];
}

interface TamaraLimits {
  min_limit?: { amount?: number; currency?: string };
  max_limit?: { amount?: number; currency?: string };
}

export interface TamaraSettings extends TamaraLimits {
  supported_instalments?: (Partial<TamaraLimits> & { instalments?: number })[];
}

/** Each provider fills its own fields. */
export interface PaymentMethodConfig {
  public_key?: string;
  merchant_code?: string;
  merchant_id?: string;
  /** "true" when Postpay runs inside the app. */
  in_context?: string;
  is_active?: boolean;
}
