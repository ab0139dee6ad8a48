/*
 * Reports the shopper's changes of quantity, size or colour in the cart as analytics events.
 * Quantities are passed on as numbers, while sizes and colours arrive as codes and are first
 * looked up among the given options to get their names.
 */
import { useSendAnalyticsEvent } from '@framework/features/analytics/shared/useSendAnalyticsEvent';
import type { ProductAttributeItem } from '@framework/features/catalogue/model/types';

const CODE_FIELDS = { size: 'productVariantCode', colour: 'productCode' } as const;

/** Each event says "previous|new", such as "S|M". */
export function useSelectionEvents() {
  const send = useSendAnalyticsEvent();

  const report = (category: 'quantity' | 'size' | 'colour', values: (string | number)[]) =>
    send({
      name: `e_cart_${category}select`,
      data: { filter_category: category, filter_value: values.join('|') },
    });

  const reporterOf =
    (category: keyof typeof CODE_FIELDS) =>
    (options: ProductAttributeItem[], code?: string | null, previousCode?: string | null) => {
      const nameOf = (wanted?: string | null) =>
        options.find((option) => wanted && option[CODE_FIELDS[category]] === wanted)
          ?.attribute_name;
      const [previous, chosen] = [nameOf(previousCode), nameOf(code)];
      // Names are compared, not codes, so two codes with the same name send nothing. If the
      // previous code matches no option and the chosen one is "M", the value is "0|M".
      if (previous !== chosen) report(category, [previous ?? 0, chosen ?? '']);
    };

  return {
    sendCartQuantityChangeEvent: (previous: number, chosen: number) =>
      report('quantity', [previous, chosen]),
    sendCartSizeSelectEvent: reporterOf('size'),
    sendCartColourSelectEvent: reporterOf('colour'),
  };
}
