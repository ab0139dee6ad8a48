/*
 * Holds two optional blocks that accompany the cart total: the summary of subtotal and discounts,
 * and the instalment offers for the total. Each decides for itself whether to appear, the first by
 * the amounts and the second by a feature toggle, so a parent can render them without checking.
 */
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { useOrganism } from '@framework/core/registry';
import { useIsFeatureEnabled } from '@framework/core/toggles/FeatureToggleContext';
import { InstalmentOffers } from '@framework/features/payments/shared/InstalmentOffers';
import { composeTestID } from '@framework/ui/utils/composeTestID';

/**
 * The bottom bar extends these props with its own, so a change here reaches it too.
 */
export interface ShoppingCartAmountsProps {
  /** The subtotal. */
  price: number;
  discount: number;
  voucherDiscount: number;
  currency: string;
  /**
   * Just its presence counts here: with a promo code set, the summary appears even if both
   * discounts are 0.
   */
  promoCode: object | null;
  isPriceLoading?: boolean;
  testID?: string;
}

/** How the total comes about, unless it is simply the sum of the lines. */
export function ShoppingCartAmounts(props: ShoppingCartAmountsProps): ReactNode {
  // Called ahead of the early return, as hooks must run in the same order on each render. With
  // promoCode null, discount 0 and voucherDiscount 5 the card is shown; with voucherDiscount 0 as
  // well, nothing is.
  const SummaryCard = useOrganism('SummaryCard');
  if (!props.promoCode && !props.discount && !props.voucherDiscount) return null;

  return (
    <SummaryCard
      testID={composeTestID(props.testID, 'summaryCard')}
      loading={props.isPriceLoading}
      currency={props.currency}
      subTotalPrice={props.price}
      discount={props.discount}
      voucherDiscount={props.voucherDiscount}
    />
  );
}

interface ShoppingCartInstalmentsProps {
  total: number;
  /**
   * Makes the content transparent while the price loads, but leaves it mounted.
   */
  isPriceLoading?: boolean;
  /**
   * Applies to the outer element, whereas the transparency goes to the content inside it.
   */
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** Instalments of an outdated total keep their place, so that the bar does not jump. */
const INVISIBLE = { opacity: 0 };

export function ShoppingCartInstalments(props: ShoppingCartInstalmentsProps): ReactNode {
  const isEnabled = useIsFeatureEnabled(['cartWidgetCarousel']);
  if (!isEnabled) return null;

  return (
    <InstalmentOffers
      testID={composeTestID(props.testID, 'widgetCarousel')}
      amount={props.total}
      style={props.style}
      contentStyle={props.isPriceLoading && INVISIBLE}
    />
  );
}
