/*
 * Turns eGift products from the service into card styles with amounts to choose from, then reads
 * the chosen amount back. prepareEGiftCardDetails builds a style and takes its options from
 * prepareAmountData, whose last option stands for a typed amount. The later functions work on
 * those options and on the typed text.
 */
import type { EGiftProduct } from '@framework/services/api/egift.types';
import { injectLocaleService } from '@framework/services/inject';

import type {
  AmountLimits,
  EGiftAmountOption,
  EGiftCardStyle,
  GiftCardVariantValues,
} from './types';

export function prepareAmountData(amounts: string[]): EGiftAmountOption[] {
  const locale = injectLocaleService();
  const option = (amount: string): EGiftAmountOption => ({
    type: 'text',
    value: amount,
    attribute_title: locale.t('eGiftCard.amount'),
    attribute_name: amount,
    disabled: false,
  });
  // Amounts "25" and "50" give three options. The last has a translated label as its value, but
  // keeps "25" as its attribute_name, or "0" when there are no amounts.
  return [
    ...amounts.filter(Boolean).map(option),
    { ...option(amounts[0] || '0'), value: locale.t('eGiftCard.other'), isOther: true },
  ];
}

export function prepareEGiftCardDetails(product: EGiftProduct): EGiftCardStyle {
  // A missing attribute gives undefined, so a missing limit becomes NaN, which clampAmount treats
  // as no limit.
  const attribute = (code: string) =>
    product.custom_attributes?.find(({ attribute_code }) => attribute_code === code)?.value;
  const itemName = attribute('hps_style_msg');
  // The image may be a single value or a list; wrapping and flattening takes the first in both
  // cases.
  return {
    type: 'image',
    value: [attribute('image')].flat()[0] ?? '',
    attribute_title: injectLocaleService().t('eGiftCard.cardStyle'),
    attribute_name: product.name ?? '',
    disabled: product.tervalo_stock_status === 'out-of-stock',
    isSquare: true,
    itemType: product.item_type,
    itemName: typeof itemName === 'string' ? itemName : '',
    amount: prepareAmountData((product.values ?? []).map(String)),
    product_page_url: product.product_page_url,
    maxAmount: Number(attribute('amount_open_to_hps')),
    minAmount: Number(attribute('amount_open_from_hps')),
    productCode: product.product_code,
  };
}

export const prepareEGiftCardDetailsList = ({ items = [] }: { items?: EGiftProduct[] }) =>
  items.map(prepareEGiftCardDetails);

/** The form's values for a style that was just chosen: its first amount, also as the typed one. */
export const startValuesOf = (
  amounts: EGiftAmountOption[],
  styleIndex = 0,
): GiftCardVariantValues => ({
  styleIndex,
  amountIndex: 0,
  customAmount: amounts[0]?.attribute_name ?? '0',
  amountLength: amounts.length - 1,
});

export function extractEGiftCardDetailsAmount(
  { styleIndex, amountIndex, customAmount }: GiftCardVariantValues,
  styles: Pick<EGiftCardStyle, 'amount'>[] | null,
) {
  const option = styles?.[styleIndex]?.amount[amountIndex];
  // With "25" and "50" and the third option chosen, a typed "40" gives "40" and an empty field
  // gives "25". An unknown style or amount gives "0".
  return (option?.isOther && customAmount) || option?.attribute_name || '0';
}

/** What is no number stays as typed, for the validation to refuse. */
export function clampAmount(typed: string, limits?: AmountLimits) {
  if (limits && Number(typed) > limits.maxAmount) return String(limits.maxAmount);
  if (limits && Number(typed) < limits.minAmount) return String(limits.minAmount);
  return typed;
}

/**
 * The isOther option is kept out of the sort because its label is no number, and put back last.
 * Filtering makes a new array, so the sort leaves the given one untouched.
 */
export const sortAmounts = (amounts: EGiftAmountOption[]) => [
  ...amounts.filter(({ isOther }) => !isOther).sort((a, b) => Number(a.value) - Number(b.value)),
  ...amounts.filter(({ isOther }) => isOther),
];
