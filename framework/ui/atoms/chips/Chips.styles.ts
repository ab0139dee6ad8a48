/*
 * Builds the style sheets of the informational and special chips. They share one frame, in sizes S
 * and M, and one title style. Small factories bind a tone or kind and return creators that need
 * only the theme, which the chip components ask for by name through the registry.
 */
import { StyleSheet, type ViewStyle } from 'react-native';

import type { Theme } from '../../theme/ThemeProvider';

/**
 * The look is spread last, so it can override the frame, as the offer and reward chip does with
 * its row direction. Chips pick a size by adding S or M to 'chipsWrapper', so these key names must
 * stay in step with the size prop.
 */
function createFrames(theme: Theme, look: ViewStyle) {
  const { x1, x2, x3 } = theme.getSpacing();
  const frame = {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    maxWidth: '100%',
    ...look,
  } as const;

  return {
    chipsWrapperS: { ...frame, paddingVertical: x1, paddingHorizontal: x2 },
    chipsWrapperM: { ...frame, padding: x3, flexWrap: 'wrap' },
  } as const;
}

/**
 * With flexShrink a long title gives way inside the frame's maximum width instead of running past
 * it.
 */
const createTitle = (theme: Theme, color: string | undefined) => ({
  ...theme.getFontPresets().label,
  flexShrink: 1,
  color,
});

export const chipsInformationalStylesCreator = (theme: Theme, backgroundColor: string) =>
  StyleSheet.create({
    ...createFrames(theme, { backgroundColor }),
    chipsCheckMark: { marginEnd: theme.getSpacing().x2 },
    chipsText: createTitle(theme, theme.getColors().text.chips.informational),
  });

/**
 * The colour is read when the creator runs, so it follows the theme passed in. The tone 'negative'
 * reads the key negativeFl.
 */
const informational =
  (tone: 'information' | 'negative' | 'neutral' | 'positive' | 'warning') => (theme: Theme) =>
    chipsInformationalStylesCreator(
      theme,
      theme.getColors().elements.chips.informational[`${tone}Fl`],
    );

/**
 * The theme's tone is 'information', but the export starts with 'informational', the word from
 * which ChipsInformational builds its registry key.
 */
export const informationalChipsInformationalStylesCreator = informational('information');
export const negativeChipsInformationalStylesCreator = informational('negative');
export const neutralChipsInformationalStylesCreator = informational('neutral');
export const positiveChipsInformationalStylesCreator = informational('positive');
export const warningChipsInformationalStylesCreator = informational('warning');

function chipsSpecialStylesCreator(theme: Theme, backgroundColor: string, color: string) {
  const { x1, x4 } = theme.getSpacing();

  return StyleSheet.create({
    ...createFrames(theme, { backgroundColor }),
    chipsText: createTitle(theme, color),
    chipsIcon: { height: x4, marginStart: x1, justifyContent: 'center' },
  });
}

/**
 * The kind 'discount' takes its fill from discountFl and its text colour from discount.
 */
const special = (kind: 'discount' | 'productPromo' | 'ratings') => (theme: Theme) => {
  const { elements, text } = theme.getColors();
  return chipsSpecialStylesCreator(
    theme,
    elements.chips.special[`${kind}Fl`],
    text.chips.special[kind],
  );
};

export const discountChipsSpecialStylesCreator = special('discount');
export const productPromoChipsSpecialStylesCreator = special('productPromo');
export const ratingsChipsSpecialStylesCreator = special('ratings');

/**
 * The icon follows the title in the markup, so the reversed row draws it first, and its margin
 * sits at its end rather than its start. Border and text fall back to general theme colours when
 * the theme has none for this chip.
 */
export const offerAndRewardChipsSpecialStylesCreator = (theme: Theme) => {
  const { elements, text } = theme.getColors();

  return StyleSheet.create({
    ...createFrames(theme, {
      flexDirection: 'row-reverse',
      borderWidth: 1,
      borderColor: elements.chips.special.offerAndRewardTypeStr ?? elements.divider.option2,
      backgroundColor: elements.chips.special.offerAndRewardTypeFl,
    }),
    chipsText: createTitle(theme, text.chips.special.offerAndRewardType ?? text.primary),
    chipsIcon: { height: 16, marginEnd: theme.getSpacing().x1, justifyContent: 'center' },
  });
};
