/*
 * Supplies the order list screen with its own icon for the empty state, and extends the styles of
 * the order list and details. The screen wraps the base screen directly, while the styles go
 * through the override tables.
 */
import type { ReactNode } from 'react';

import { extendStyles, type Overrides } from '@framework/assembly/overrides';
import { templatesStylesMap } from '@framework/assembly/tables';
import { MyOrdersScreen as BaseScreen } from '@framework/features/orders/screens/MyOrdersScreen';

/**
 * Accepts no props, so the base screen gets nothing but the icon name.
 */
export function MyOrdersScreen(): ReactNode {
  return <BaseScreen emptyIconName="ZUR Orders" />;
}

/**
 * Divider and details container share one background colour, so a theme change moves both
 * together.
 */
export const ordersOverrides: Overrides = {
  customTemplatesStyles: {
    myOrdersTemplateStylesCreator: extendStyles(
      templatesStylesMap.myOrdersTemplateStylesCreator,
      (theme) => ({
        divider: { backgroundColor: theme.getColors().background.option2 },
        orderSummaryDescription: theme.getFontPresets().bodyRS,
      }),
    ),
    orderDetailsStylesCreator: extendStyles(
      templatesStylesMap.orderDetailsStylesCreator,
      (theme) => ({
        container: { backgroundColor: theme.getColors().background.option2 },
      }),
    ),
  },
};
