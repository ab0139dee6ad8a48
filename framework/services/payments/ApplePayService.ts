/*
 * Turns a market and an order into the wallet's request format and shows the payment sheet.
 * showModal is the whole path: it asks whether the device can pay, builds the request from
 * createMethodData and createDetails, and waits for the customer. The caller gets the response
 * together with the request, and closes the sheet through the response once the order's outcome is
 * known.
 */
import { wallet, type WalletDetails, type WalletMethodData } from '@framework/platform/wallet';
import type { CrashlyticService } from '../crashlytics/CrashlyticService';
import { createWarn, reportAndRethrow, type Warn } from '../crashlytics/reports';
import { injectLocaleService } from '../inject';

declare module '@framework/core/registry' {
  interface Services {
    ApplePayService: ApplePayService;
  }
}

export interface ApplePaySettings {
  merchantIdentifier?: string;
}

export interface ApplePayMarket {
  countryCode: string;
  currencyCode: string;
}

/**
 * Passed on as given, without rounding or formatting here; a total of 12 in KWD ends up on the
 * sheet as "12.000".
 */
type Amount = number | string;

export interface ApplePayOrder {
  cartIdentifier: string;
  currency: string;
  displayItems: { subTotal: Amount; discount: Amount; deliveryFee: Amount };
  shippingOptions: { amount: Amount; deliveryTime: string };
  total: Amount;
}

const SUPPORTED_NETWORKS = ['visa', 'mastercard', 'discover', 'amex', 'mada'];

export class ApplePayService {
  private readonly merchantIdentifier: string | undefined;
  private readonly warn: Warn;

  constructor(settings: ApplePaySettings, crashlytics: CrashlyticService) {
    this.merchantIdentifier = settings.merchantIdentifier;
    this.warn = createWarn(crashlytics, 'ApplePay');
  }

  createMethodData({ countryCode, currencyCode }: ApplePayMarket): WalletMethodData[] {
    const data = {
      merchantIdentifier: this.merchantIdentifier,
      supportedNetworks: SUPPORTED_NETWORKS,
      countryCode,
      currencyCode,
    };
    return [{ supportedMethods: ['apple-pay'], data }];
  }

  /**
   * The delivery time is both the shown text and the count that picks the plural form. For "2-3"
   * the last number counts, so English takes the "other" form and the detail reads "Arrives in 2-3
   * days". With an empty delivery time the detail stays empty and no text is looked up.
   */
  createDetails(order: ApplePayOrder): WalletDetails {
    // Looked up on each call, so the locale service need not exist yet when this service is
    // constructed.
    const { t } = injectLocaleService();
    const { currency, displayItems, shippingOptions } = order;
    const item = (key: string, value: Amount) => ({ label: t(key), amount: { currency, value } });
    return {
      id: order.cartIdentifier,
      displayItems: [
        item('payment.subTotal', displayItems.subTotal),
        item('payment.discount', displayItems.discount),
        item('payment.deliveryFee', displayItems.deliveryFee),
      ],
      shippingOptions: [
        {
          id: 'standard_delivery',
          ...item('payment.standardDelivery', shippingOptions.amount),
          detail:
            shippingOptions.deliveryTime &&
            t('payment.ArrivesIn', {
              days: shippingOptions.deliveryTime,
              count: shippingOptions.deliveryTime,
            }),
        },
      ],
      total: item('payment.total', order.total),
      label: t('payment.label'),
    };
  }

  initialPaymentRequest(market: ApplePayMarket, order: ApplePayOrder) {
    return wallet.createRequest(this.createMethodData(market), this.createDetails(order));
  }

  canMakePayments = () => wallet.canMakePayments(this.merchantIdentifier);

  /** Null when the device cannot pay with the wallet. */
  showModal(market: ApplePayMarket, order: ApplePayOrder) {
    // There are two ways not to pay: a device without the wallet gives null, while a dismissed
    // sheet rejects. Both are reported, so callers have to handle null and the rejection
    // separately.
    return reportAndRethrow(this.warn, 'showModal error', async () => {
      if (!(await this.canMakePayments())) {
        this.warn('canMakePayment error');
        return null;
      }
      const paymentRequest = this.initialPaymentRequest(market, order);
      // Resolves only after the customer has answered the sheet.
      return { response: await paymentRequest.show(), paymentRequest };
    });
  }
}
