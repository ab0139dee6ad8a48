import { extendStyles, type Overrides } from '@framework/assembly/overrides';
import { organismsMap, organismsStylesMap } from '@framework/assembly/tables';
import { useTheme } from '@framework/ui/theme/useTheme';

const PERK_ICONS = ['Bag', 'Discount', 'Flag'] as const;

export const authOverrides: Overrides = {
  customOrganismMap: {
    SignInBottomSheet: function SignInBottomSheet({ socialButtons, ...props }) {
      const { icons } = useTheme().colors;
      const logoColors = new Map([
        ['signIn_appleButton', icons.defaultOpt4],
        ['signIn_facebookButton', icons.default],
      ]);
      const buttons = socialButtons.map((button) => {
        const color = logoColors.get(button.testID ?? '');
        return color ? { ...button, textStyle: { color } } : button;
      });
      return (
        <organismsMap.SignInBottomSheet {...props} listIcons={PERK_ICONS} socialButtons={buttons} />
      );
    },
  },
  customOrganismStyles: {
    signInBottomSheetStyleCreator: extendStyles(
      organismsStylesMap.signInBottomSheetStyleCreator,
      () => ({ emailButton: { borderRadius: 4 } }),
    ),
  },
};
