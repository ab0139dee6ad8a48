import type { HttpRequest, NetworkEngine, RequestOptions } from '../http/NetworkEngine';

export interface GatewayOptions extends RequestOptions {
  /** Replaces the "/v1" of the base address. */
  apiVersion?: number;
  skipAuthorization?: boolean;
  /** The request neither waits for a token renewal nor starts one. */
  skipAuthRefresh?: boolean;
  /** The same for the lost-cart renewal alone, whose own request would otherwise wait for itself. */
  skipCartRenewal?: boolean;
}

export type GatewayRequest = HttpRequest<GatewayOptions>;

/** What the endpoints of each area are built on. */
export type GatewayClient = NetworkEngine<GatewayOptions> & { readonly brandName: string };

export const V2 = { apiVersion: 2 };
