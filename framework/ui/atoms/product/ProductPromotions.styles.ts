/*
 * Styles a promotion's label in the theme's promo colour and gives its pressable form the shared
 * link area.
 */
import { StyleSheet } from 'react-native';

import { LINK_AREA } from '@framework/core/constants/layout';

import type { Theme } from '../../theme/ThemeProvider';

export const productPromotionsStylesCreator = (theme: Theme) =>
  StyleSheet.create({
    link: LINK_AREA,
    promoLabel: { ...theme.getFontPresets().footnoteRM, color: theme.getColors().text.promo },
  });
