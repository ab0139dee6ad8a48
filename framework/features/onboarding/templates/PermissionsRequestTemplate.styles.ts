/*
 * Styles for the permissions page: a picture with the logo over it, a panel of texts that overlaps
 * the picture, and the footer.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function permissionsRequestStylesCreator(theme: Theme) {
  const { background } = theme.getColors();
  const { h4, bodyRS } = theme.getFontPresets();
  const { x2, x3, x4, x6, x8 } = theme.getSpacing();

  // The picture is clipped by the hero's overflow: at a width of 400 it is 402 wide. The logo
  // spans the full width and gets its height and bottom from the template. The panel's negative
  // margin pulls it 107 up over the hero and, unlike the hero, does not scale with the window.
  return StyleSheet.create({
    container: { flex: 1, backgroundColor: background.option1 },
    hero: { alignItems: 'center', overflow: 'hidden' },
    // Wider than the screen, so that rounding leaves no line at either side.
    image: { width: '100.5%', height: '100%' },
    logo: {
      position: 'absolute',
      start: 0,
      end: 0,
      alignItems: 'center',
      justifyContent: 'center',
    },
    content: {
      marginTop: -107,
      marginHorizontal: x4,
      paddingTop: x8,
      paddingHorizontal: x6,
      gap: x3,
      backgroundColor: background.option1,
    },
    contentTitle: { ...h4, textAlign: 'center' },
    contentText: { ...bodyRS, textAlign: 'center' },
    point: { alignItems: 'center', marginTop: x6, gap: x2 },
    privacyPolicyWrapper: {
      flexDirection: 'row',
      justifyContent: 'center',
      marginTop: x8,
      marginBottom: x4,
    },
    footer: { padding: x4 },
  });
}
