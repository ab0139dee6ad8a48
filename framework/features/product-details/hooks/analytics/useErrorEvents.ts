/*
 * Builds the senders for product page errors, each bound to one event whose category and code
 * prefix come from `ERRORS`. The two out-of-stock senders share an event: the view variant fills
 * in the current product code and message itself, while the other takes them from its caller.
 */
import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useHook } from '@framework/core/registry';
import { useSendAnalyticsEvent } from '@framework/features/analytics/shared/useSendAnalyticsEvent';

import { analyticsCustomMessages } from '../../model/analyticsCustomMessages';
import { selectProductDetailsCurrentProductCode } from '../../model/selectors';

type Code = string | null | undefined;

/** Each event's category, and the prefix of the code that it reports. */
const ERRORS = {
  e_error_outofstock_pdp: ['outofstock_pdp', 'itemid'],
  e_error_purchaselimit: ['purchaselimit_pdp', 'itemvariant'],
  e_error_pdp_addtocartfailed: ['addtocartfailed_pdp', 'itemvariant'],
  e_error_pdp_cartbuttondisabled: ['cartbuttondisabled_pdp', 'itemvariant'],
} as const;

/**
 * Calls hooks, so it must run unconditionally and in the same order on each render.
 */
function useErrorEvent(name: keyof typeof ERRORS, defaultMessage = '') {
  const send = useSendAnalyticsEvent();
  const [error_category, prefix] = ERRORS[name];
  // An empty or missing code is written as `null`, as in `itemvariant_null`, and an omitted
  // message falls back to the default.
  return useStaticCallback((code: Code, message: string = defaultMessage) =>
    send({ name, data: { error_category, error_code: `${prefix}_${code || null}`, message } }),
  );
}

export function useErrorEvents() {
  const productCode = useHook('useProductDetailsSelector')(selectProductDetailsCurrentProductCode);
  const sendOutOfStock = useErrorEvent('e_error_outofstock_pdp');

  return {
    sendViewOutOfStockItemEvent: useStaticCallback(() => {
      // Without a product code nothing is sent, so a view never reports `itemid_null`.
      if (productCode) sendOutOfStock(productCode, analyticsCustomMessages.outOfStockPdp);
    }),
    sendTryToAddOutOfStockItemEvent: sendOutOfStock,
    sendTryToAddPurchaseLimitItemEvent: useErrorEvent('e_error_purchaselimit'),
    sendAddToCartErrorEvent: useErrorEvent('e_error_pdp_addtocartfailed'),
    sendCartButtonDisabledErrorEvent: useErrorEvent(
      'e_error_pdp_cartbuttondisabled',
      'cart button disabled',
    ),
  };
}
