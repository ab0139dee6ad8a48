import { getBuildConfig } from '@framework/platform/buildConfig';
import { webOriginOf } from '@framework/platform/webView/frame';

const STATUS_KEY = 'mobile3dstatus';

export type OrderIdQueryAttribute = 'order_id' | 'encrypted_order_id_mobile';

export interface PaymentFailure {
  reason: 'emptyOrderId' | 'verificationFailure' | 'webViewError' | 'userLeftScreen';
  url?: string;
  description?: string;
  statusCode?: number;
}

export type PaymentResult = { orderId: string } | PaymentFailure;

/** Where the shop's own return pages live. No other page is believed when it says that an order is paid. */
function getReturnOrigins(): string[] {
  const config = getBuildConfig();
  const shopDomains = Object.entries(config)
    .filter(([key, domain]) => domain && /^LINKING_DOMAIN(_[A-Z]{2})?$/.test(key))
    .map(([, domain]) => domain);
  const addresses = config.PAYMENT_RETURN_ORIGINS
    ? config.PAYMENT_RETURN_ORIGINS.split(',')
    : [config.API_HOST ?? '', ...shopDomains];
  return addresses
    .map((address) => address.trim())
    .flatMap((address) => webOriginOf(address) ?? webOriginOf(`https://${address}`) ?? []);
}

const isShopAddress = (url: string) => getReturnOrigins().includes(webOriginOf(url) ?? '');

const queryOf = (url: string) =>
  webOriginOf(url) ? new URL(url).searchParams : new URLSearchParams();

/** Plain http is allowed only if the shop's own addresses use it, as those of the sandbox do. */
export const isSafePaymentPage = (url: string) =>
  Boolean(webOriginOf(url)?.startsWith('https:')) || isShopAddress(url);

function readResult(url: string, idKey: OrderIdQueryAttribute): PaymentResult | null {
  const query = queryOf(url);
  const onlyValueOf = (key: string) => (query.getAll(key).length === 1 ? query.get(key) : null);

  const status = onlyValueOf(STATUS_KEY);
  if (status === 'false') return { reason: 'verificationFailure', url };
  if (status !== 'true') return null;
  const orderId = onlyValueOf(idKey);
  return orderId ? { orderId } : { reason: 'emptyOrderId', url };
}

/** Null while the shopper is still on her way through the provider's pages. */
export const readPaymentResult = (url: string, idKey: OrderIdQueryAttribute) =>
  isShopAddress(url) ? readResult(url, idKey) : null;

/** The order that a page elsewhere says is paid: the shop's page at another address, or any page at all. */
export function readClaimedOrderId(url: string, idKey: OrderIdQueryAttribute): string | null {
  const result = isShopAddress(url) ? null : readResult(url, idKey);
  return result && 'orderId' in result ? result.orderId : null;
}

/** What may be logged of an address: its path and query hold session tokens and order ids. */
export function toLoggableAddress(url: string) {
  const origin = webOriginOf(url) ?? '';
  const status = queryOf(url).get(STATUS_KEY);
  return status === null ? origin : `${origin}?${STATUS_KEY}=${status}`;
}
