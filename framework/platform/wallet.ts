import type { PaymentMethodData } from '@rnw-community/react-native-payments';
import { nativeModule, optionalKit, requireKit } from './nativeKit';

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
  paymentData?: {
    version: string;
    data: string;
    signature: string;
    header: { ephemeralPublicKey: string; publicKeyHash: string; transactionId: string };
  };
  paymentMethod?: { network: string };
}

export type WalletResult = 'success' | 'fail';

export interface WalletResponse {
  details: WalletPayment;
  /** Closes the sheet with the outcome of the order. */
  complete(result: WalletResult): Promise<void>;
}

/** One showing of the wallet's payment sheet. */
export interface WalletRequest {
  /** Fails with the message "AbortError" when the shopper closes the sheet. */
  show(): Promise<WalletResponse>;
  abort(): Promise<void>;
}

export interface Wallet {
  /** Whether the sheet can be shown on this device and in this build. */
  canMakePayments(merchantIdentifier: string | undefined): Promise<boolean>;
  createRequest(methods: WalletMethodData[], details: WalletDetails): WalletRequest;
}

type Kit = typeof import('@rnw-community/react-native-payments');

const NATIVE_NAME = 'Payments';
const kit = optionalKit<Kit>(NATIVE_NAME, () => require('@rnw-community/react-native-payments'));

/** The kit's native half takes amounts as texts only. No market counts in more than thousandths. */
const toItem = ({ label, amount: { currency, value } }: WalletItem) => ({
  label,
  amount: { currency, value: (Number(value) || 0).toFixed(3) },
});

function createKitRequest(loaded: Kit, methods: WalletMethodData[], details: WalletDetails) {
  const { PaymentMethodNameEnum, PaymentRequest, SupportedNetworkEnum } = loaded;
  const kitMethods = methods.map(({ data }): PaymentMethodData => ({
    supportedMethods: PaymentMethodNameEnum.ApplePay,
    data: {
      ...data,
      merchantIdentifier: data.merchantIdentifier ?? '',
      countryCode: data.countryCode.toUpperCase(),
      // The kit spells some of the names in camel case.
      supportedNetworks: Object.values(SupportedNetworkEnum).filter((network) =>
        data.supportedNetworks.includes(network.toLowerCase()),
      ),
    },
  }));
  return new PaymentRequest(kitMethods, {
    id: details.id,
    displayItems: details.displayItems.map(toItem),
    total: toItem(details.total),
  });
}

export const wallet: Wallet = {
  // The kit's own `canMakePayments` needs an order, and the checkout asks before there is one.
  canMakePayments: async (merchantIdentifier) =>
    Boolean(merchantIdentifier) &&
    ((await nativeModule<{ canMakePayments(methods: string): Promise<boolean> }>(
      NATIVE_NAME,
    )?.canMakePayments('{}')) ??
      false),

  createRequest(methods, details) {
    const loaded = requireKit(kit(), 'The wallet sheet');
    const request = createKitRequest(loaded, methods, details);
    return {
      abort: () => request.abort(),
      async show() {
        const response = await request.show().catch((error: { code?: string }) => {
          throw error.code === 'payment_error' ? new Error('AbortError') : error;
        });
        const { paymentData, paymentMethod } = response.details.applePayToken;
        const { SUCCESS, FAIL } = loaded.PaymentComplete;
        return {
          // A simulator's sheet gives a payment without data.
          details: { paymentData: paymentData.data ? paymentData : undefined, paymentMethod },
          complete: (result) => response.complete(result === 'success' ? SUCCESS : FAIL),
        };
      },
    };
  },
};
