/*
 * Decides whether a web link belongs in the browser, from the market's exclusion list and its
 * market-sensitive paths. App-scheme links and bare paths stay in the app.
 */
import type { MarketConfiguration } from '@framework/core/app/types';

import { parseLink, pathToRegexp } from '../model/paths';

export interface CurrentMarket {
  isMarketSelected: boolean;
  marketConfiguration: MarketConfiguration | null;
}

/** A web link that the market excludes, or a market-sensitive page on another market's domain. */
export function isLinkShouldBeOpenedInBrowser(
  url: string,
  pathname: string,
  { isMarketSelected, marketConfiguration }: CurrentMarket,
): boolean {
  const { scheme, host } = parseLink(url);
  if (!['http', 'https'].includes(scheme)) return false;

  const {
    excludeDeepLinks = [],
    marketSensitiveDeepLinkPaths = [],
    code,
  } = marketConfiguration ?? {};
  // Without a selected market the label is undefined, which switches the foreign-domain rule off.
  const marketLabel = isMarketSelected ? code?.alpha2?.toLowerCase() : undefined;
  // Whole labels are compared: `sa.shop.example:443` yields `sa`, `shop`, `example` and `443`,
  // whereas `sale.shop.example` does not count as `sa`.
  const hostLabels = host.toLowerCase().split(/[.:]/);

  const isExcluded = excludeDeepLinks.some(
    ({ url: excluded }) =>
      !!excluded && (excluded === url || pathToRegexp(excluded).test(pathname)),
  );
  const isForeign =
    !!marketLabel &&
    !hostLabels.includes(marketLabel) &&
    pathToRegexp(marketSensitiveDeepLinkPaths).test(pathname);
  return isExcluded || isForeign;
}
