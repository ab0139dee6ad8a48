/*
 * Restyles the sign-in flow. The bottom sheet is wrapped so that its perk icons and the text
 * colours of its social buttons are set here, and the templates for entering credentials and codes
 * get a white container through the shared onWhite helper. The wrapper passes everything else on
 * to the base sheet unchanged.
 */
import {
  organismsMap,
  organismsStylesMap,
  templatesStylesMap as styles,
} from '@framework/assembly/lateTables';
import { extendStyles, type Overrides } from '@framework/assembly/overrides';
import { useTheme } from '@framework/ui/theme/useTheme';

import { onWhite } from './onWhite';

/**
 * Kept at module level so that each render passes the same array to the sheet.
 */
const PERK_ICONS = ['Bag', 'Discount', 'Flag'] as const;

export const authOverrides: Overrides = {
  customOrganismMap: {
    // socialButtons is taken out of the props because a recoloured list replaces it; the rest goes
    // through untouched. This is a named function since it calls a hook.
    SignInBottomSheet: function SignInBottomSheet({ socialButtons, ...props }) {
      const { icons } = useTheme().colors;
      // Built during render because the colours come from the theme. The keys must match the
      // buttons' testID values exactly, so renaming a testID silently drops its colour.
      const logoColors = new Map([
        ['signIn_appleButton', icons.defaultOpt4],
        ['signIn_facebookButton', icons.default],
      ]);
      // A matched button is copied and its textStyle replaced as a whole, not merged. A button
      // with no entry in the map is passed on as the same object, and the order of the list is
      // kept.
      const buttons = socialButtons.map((button) => {
        const color = logoColors.get(button.testID ?? '');
        return color ? { ...button, textStyle: { color } } : button;
      });
      return (
        <organismsMap.SignInBottomSheet {...props} listIcons={PERK_ICONS} socialButtons={buttons} />
      );
    },
  },
  // The brand's fields have the colour of the second background.
  customTemplatesStyles: {
    emailVerificationTemplateStylesCreator: extendStyles(
      styles.emailVerificationTemplateStylesCreator,
      onWhite,
    ),
    signInWithEmailTemplateStylesCreator: extendStyles(
      styles.signInWithEmailTemplateStylesCreator,
      onWhite,
    ),
    registerTemplateStylesCreator: extendStyles(styles.registerTemplateStylesCreator, onWhite),
    forgotPasswordTemplateStylesCreator: extendStyles(
      styles.forgotPasswordTemplateStylesCreator,
      onWhite,
    ),
    resetPasswordTemplateStylesCreator: extendStyles(
      styles.resetPasswordTemplateStylesCreator,
      onWhite,
    ),
    changePasswordTemplateStylesCreator: extendStyles(
      styles.changePasswordTemplateStylesCreator,
      onWhite,
    ),
    otpCheckTemplateStylesCreator: extendStyles(styles.otpCheckTemplateStylesCreator, onWhite),
  },
  customOrganismStyles: {
    signInBottomSheetStyleCreator: extendStyles(
      organismsStylesMap.signInBottomSheetStyleCreator,
      () => ({ emailButton: { borderRadius: 4 } }),
    ),
  },
};
