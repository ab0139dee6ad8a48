/*
 * Builds the styles for the form and card pages of the eGift feature in layers: the shared form
 * page styles, then a title, then a container and link, then the additions of the amount page.
 * Each layer spreads the one before it, and a later entry of the same name replaces the earlier
 * one.
 */
import { StyleSheet } from 'react-native';

import { createFormPageStyles } from '@framework/ui/forms/FormPage.styles';
import type { Theme } from '@framework/ui/theme/ThemeProvider';

function formPage(theme: Theme) {
  return {
    ...createFormPageStyles(theme),
    ...StyleSheet.create({ title: theme.getFontPresets().bodyRM }),
  };
}

/**
 * The container here replaces any container from the form page as a whole; the two are not merged,
 * so everything the page needs from it has to be listed.
 */
function cardPage(theme: Theme) {
  return {
    ...formPage(theme),
    ...StyleSheet.create({
      container: { flex: 1, backgroundColor: theme.getColors().background.option1 },
      link: { alignSelf: 'center' },
    }),
  };
}

export const eGiftAddTemplateStylesCreator = (theme: Theme) => formPage(theme);
export const eGiftBalanceTemplateStylesCreator = (theme: Theme) => cardPage(theme);
export const giftCardPersonalisationOtherStylesCreator = (theme: Theme) => cardPage(theme);
export const giftCardPersonalisationForMeStylesCreator = (theme: Theme) => cardPage(theme);

/**
 * Takes over just the container, so the options page has the same background as the card pages
 * without their other styles.
 */
export const giftCardPersonalisationOptionsTemplateStylesCreator = (theme: Theme) =>
  StyleSheet.create({ container: cardPage(theme).container });

/**
 * Also used by the pages for empty and expired cards, so changes to the shared entries show there
 * too. The negative margin lets the linking row reach x5 beyond its parent on both sides. With
 * flexShrink 0 an amount keeps its full width beside a long title.
 */
export function eGiftAmountTemplateStylesCreator(theme: Theme) {
  const presets = theme.getFontPresets();
  const { x2, x4, x5 } = theme.getSpacing();
  return {
    ...cardPage(theme),
    ...StyleSheet.create({
      fullWidth: { marginHorizontal: -x5 },
      totals: { gap: x2, marginBottom: x4 },
      totalAmount: { flexShrink: 0 },
      totalLine: { flexDirection: 'row', justifyContent: 'space-between', gap: x4 },
      paid: presets.bodyBS,
      remaining: { ...presets.bodyRS, color: theme.getColors().text.secondary },
    }),
  };
}
