/*
 * Puts the payment card selection and the saved payment methods on the theme's second background
 * and sets the modal's title in a body preset.
 */
import { templatesStylesMap } from '@framework/assembly/lateTables';
import { extendStyles, type Overrides } from '@framework/assembly/overrides';

/**
 * These containers use option2, unlike the ones that take onWhite, which is option1.
 */
export const paymentsOverrides: Overrides = {
  customTemplatesStyles: {
    paymentCardSelectionTemplateStylesCreator: extendStyles(
      templatesStylesMap.paymentCardSelectionTemplateStylesCreator,
      (theme) => ({ container: { backgroundColor: theme.getColors().background.option2 } }),
    ),
    paymentMethodsTemplateStylesCreator: extendStyles(
      templatesStylesMap.paymentMethodsTemplateStylesCreator,
      (theme) => ({
        container: { backgroundColor: theme.getColors().background.option2 },
        modalTitle: theme.getFontPresets().bodyBM,
      }),
    ),
  },
};
