import { StyleSheet } from 'react-native';

import type { Theme } from '../../theme/ThemeProvider';

export const productPromotionsStylesCreator = (theme: Theme) =>
  StyleSheet.create({
    promoLabel: { ...theme.getFontPresets().footnoteRM, color: theme.getColors().text.promo },
  });
