/*
 * Styles both views of the free gift sheet, the details and the zoomed pictures, together with the
 * header above them.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function freeGiftBottomSheetStylesCreator(theme: Theme) {
  const { background, text } = theme.getColors();
  const presets = theme.getFontPresets();
  const { x1, x2, x4, x5 } = theme.getSpacing();

  // The zoomed view stops growing at 654 points and its picture area takes 87% of that, about 569,
  // which leaves about 85 for the product name below. The texts style serves both views: as a
  // container in the details and as padding around the name in the zoomed one.
  return StyleSheet.create({
    sheet: { borderRadius: 0, backgroundColor: background.option1 },
    handleIndicator: { display: 'none' },
    content: { flex: 1 },
    header: {
      height: 24,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      marginHorizontal: x5,
      marginBottom: x2,
    },
    tiles: { gap: x2, paddingHorizontal: x5 },
    tile: { width: 108, height: 142 },
    texts: { gap: x1, paddingHorizontal: x5, paddingVertical: x4 },
    name: { ...presets.bodyRM, color: text.primary },
    label: { ...presets.priceAfterDiscountBS, color: text.price.afterDiscount },
    heading: { ...presets.h4, marginTop: x4, color: text.primary },
    description: { ...presets.bodyRS, color: text.primary },
    zoomed: { flex: 1, maxHeight: 654 },
    zoomArea: { height: '87%' },
  });
}
