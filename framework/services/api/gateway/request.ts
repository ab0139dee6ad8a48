import type { HttpRequest, NetworkEngine, RequestOptions } from '../http/NetworkEngine';

export interface GatewayOptions extends RequestOptions {
  /** Replaces the "/v1" of the base address. */
  apiVersion?: number;
  skipAuthorization?: boolean;
  /** The request neither waits for a token renewal nor starts one. */
  skipAuthRefresh?: boolean;
  /** The same for the lost-cart renewal alone, whose own request would otherwise wait for itself. */
  skipCartRenewal?: boolean;
  /** Whether the request may change what the order costs, or how much of it points and eGift cards pay. */
  changesDue?: boolean;
  /** For a read that no write changes, or whose caller looks after writes itself: it is not sent again. */
  mayBeOvertaken?: boolean;
}

export type GatewayRequest = HttpRequest<GatewayOptions>;

/** What the endpoints of each area are built on. */
export type GatewayClient = NetworkEngine<GatewayOptions> & { readonly brandName: string };

export const V2 = { apiVersion: 2 };
/** For a request that writes to the cart's areas, yet leaves what is due as it is. */
export const KEEPS_DUE = { changesDue: false };
