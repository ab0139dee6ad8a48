import { extendStyles, type Overrides } from '@framework/assembly/overrides';
import { templatesStylesMap } from '@framework/assembly/tables';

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
