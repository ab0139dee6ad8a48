/*
 * Gives the order confirmation its success icon, tinted in the theme's positive colour, and sets
 * the page's background and spacing. The icon's props come from the wrapper and its margin from
 * the style creator, so its look is settled in two places.
 */
import type { ComponentProps, ReactNode } from 'react';

import { templateMap, templatesStylesMap } from '@framework/assembly/lateTables';
import { extendStyles, type Overrides } from '@framework/assembly/overrides';
import { useTheme } from '@framework/ui/theme/useTheme';

function OrderConfirmationTemplate(
  props: ComponentProps<typeof templateMap.OrderConfirmationTemplate>,
): ReactNode {
  // useTheme is called within the JSX but still runs once on every render, as the rules of hooks
  // require; do not move it behind a condition.
  return (
    <templateMap.OrderConfirmationTemplate
      {...props}
      confirmationIcon="ZUR Success"
      confirmationIconSize={64}
      confirmationIconColor={useTheme().colors.icons.positive}
    />
  );
}

/**
 * Both margins use the spacing scale and so follow the theme.
 */
export const orderConfirmationOverrides: Overrides = {
  customTemplateMap: { OrderConfirmationTemplate },
  customTemplatesStyles: {
    orderConfirmationStylesCreator: extendStyles(
      templatesStylesMap.orderConfirmationStylesCreator,
      (theme) => ({
        container: { backgroundColor: theme.getColors().background.option2 },
        help: { marginBottom: theme.getSpacing().x3 },
        confirmationIcon: { marginBottom: theme.getSpacing().x4 },
      }),
    ),
  },
};
