/*
 * Gives the order list's divider and the order details' container the theme's second background,
 * and sets the order summary in a regular body preset. The bases come from the late tables.
 */
import { templatesStylesMap } from '@framework/assembly/lateTables';
import { extendStyles, type Overrides } from '@framework/assembly/overrides';

/**
 * The preset is passed whole, so font family, size and the like change together.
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
