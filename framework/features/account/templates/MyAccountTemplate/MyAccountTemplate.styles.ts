/*
 * Creates the style sheet shared by the account screen, its template and the blocks inside it,
 * with colours, spacing and fonts taken from the theme. These components look it up by the name
 * `myAccountStylesCreator`, so a changed key can affect several of them.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

/**
 * Some entries are layered over others in style arrays, where the later one wins: `ilvoContainer`
 * sets the bottom padding of `headerContainer` to 0, and `guestIlvoContainer` adds a gap between
 * the children. As `firstDividedRow` is empty, the first section keeps the top margin from
 * `dividedRow`.
 */
export function myAccountStylesCreator(theme: Theme) {
  const { background, text } = theme.getColors();
  const { x2, x3, x5, x6, x7, x15 } = theme.getSpacing();
  return StyleSheet.create({
    container: { flex: 1, backgroundColor: background.option2 },
    loading: { backgroundColor: background.option1 },
    customerContent: { paddingTop: 0, paddingBottom: x15 },
    guestContent: { paddingTop: 0, paddingBottom: x6 },
    headerContainer: { paddingBottom: x3 },
    ilvoContainer: { paddingBottom: 0 },
    guestIlvoContainer: { gap: x3 },
    // A fully opaque web view crashes some Android phones while its screen slides in.
    webView: { opacity: 0.99 },
    guestBlock: { marginBottom: x5, backgroundColor: background.option3 },
    registration: { paddingHorizontal: x5 },
    withoutBanner: { paddingTop: x7 },
    guestButtons: { marginBottom: x7 },
    loyalty: { gap: x5, marginTop: x7, paddingHorizontal: x5 },
    benefits: { paddingBottom: x5, backgroundColor: background.option2 },
    benefitsHeader: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      padding: x5,
    },
    benefitCards: { gap: theme.getSpacing().x3, paddingHorizontal: x5 },
    benefitsTitle: { ...theme.getFontPresets().h4, color: text.primary },
    dividedRow: { marginTop: x3 },
    firstDividedRow: {},
    rowIcon: { marginEnd: x3 },
    downtimeContainer: { marginStart: x2 },
  });
}
