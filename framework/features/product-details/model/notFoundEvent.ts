/*
 * Builds the analytics action that reports a product page as not found, with the SKU and style
 * code in its message.
 */
import { sendAnalyticsEvent } from '@framework/features/analytics/model/actions';

export const productNotFoundEvent = ({
  sku,
  styleCode = '',
}: {
  sku: string;
  styleCode?: string;
}) =>
  sendAnalyticsEvent({
    name: 'e_error_404',
    data: {
      error_category: 'pdp_404',
      error_code: '404',
      message: `Product not found. Sku: ${sku}, StyleCode: ${styleCode}`,
    },
  });
