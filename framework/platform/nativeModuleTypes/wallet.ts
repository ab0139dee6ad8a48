/**
 * Describes a payment sheet: the accepted methods and the order's details go into show, a payment
 * comes out, and the caller reports through complete how it ended.
 */
export interface WalletMethodData {
  supportedMethods: string[];
  data: {
    merchantIdentifier?: string;
    supportedNetworks: string[];
    countryCode: string;
    currencyCode: string;
  };
}

export interface WalletItem {
  label: string;
  /**
   * The value may be text, so convert it before adding: '5' + 1 gives '51'.
   */
  amount: { currency: string; value: number | string };
}

export interface WalletDetails {
  id: string;
  displayItems: WalletItem[];
  shippingOptions: (WalletItem & { id: string; detail: string })[];
  total: WalletItem;
  label: string;
}

export interface WalletPayment {
  /**
   * Both parts are optional, so a payment returned by show may still lack its data.
   */
  paymentData?: {
    version: string;
    data: string;
    signature: string;
    header: { ephemeralPublicKey: string; publicKeyHash: string; transactionId: string };
  };
  paymentMethod?: { network: string };
}

export type WalletResult = 'success' | 'fail';

export interface WalletSheet {
  canMakePayments(methods: WalletMethodData[]): Promise<boolean>;
  /** Fails with the message "AbortError" when the shopper closes the sheet. */
  show(methods: WalletMethodData[], details: WalletDetails): Promise<WalletPayment>;
  complete(result: WalletResult): Promise<void>;
  abort(): Promise<void>;
}
