/*
 * Asks two instalment providers for their limits and plans, with one service for each. Both take
 * the merchant's id from the caller on every request and keep no state of their own.
 */
import type { PostpaySettings, TamaraSettings } from '../payments.types';
import { NetworkEngine } from '../http/NetworkEngine';

declare module '@framework/core/registry' {
  interface Services {
    PostpayService: PostpayService;
    TamaraService: TamaraService;
  }
}

interface Merchant {
  merchantId: string;
  currency: string;
}

export class PostpayService extends NetworkEngine {
  /** Takes the amount in minor units. */
  getLimitsAndNumInstalments = ({ merchantId, amount, currency }: Merchant & { amount: number }) =>
    this.get<PostpaySettings>('/settings', {
      params: { merchant_id: merchantId, amount, currency },
    });
}

export class TamaraService extends NetworkEngine {
  /**
   * The merchant's id goes out as the bearer token, not in the query as with Postpay. The answer
   * is a list, so it may hold several settings or none.
   */
  getTamaraSettings = ({ merchantId, country, currency }: Merchant & { country: string }) =>
    this.get<TamaraSettings[]>('/checkout/payment-types', {
      params: { country, currency },
      headers: { Authorization: `Bearer ${merchantId}` },
    });
}
