/*
 * Builds the styles shared by the table and its cells. Header and body cells both have `flex: 1`,
 * so rows with the same number of cells split the width alike and the columns line up.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '../../theme/ThemeProvider';

export function tableStylesCreator(theme: Theme) {
  const colors = theme.getColors();
  const presets = theme.getFontPresets();
  const { x1, x2, x4, x5 } = theme.getSpacing();

  // The dot is a circle because its radius of 4 is half its size of 8. `tableCellDotActive`
  // changes nothing but the colour, so it has to be applied on top of `tableCellDot`.
  return StyleSheet.create({
    container: { marginHorizontal: x5, marginVertical: x4 },
    sectionTitleContainer: { flexDirection: 'row', justifyContent: 'space-between' },
    sectionTitle: { flex: 1, paddingTop: 0, paddingHorizontal: 0 },
    brandLogo: { width: 24, height: 24, marginEnd: x5 },
    content: { paddingTop: x2, rowGap: x2 },
    rowContainer: { flexDirection: 'row' },
    cellMargin: { marginEnd: x2 },
    tableHeaderCell: { flex: 1, minHeight: 32 },
    tableHeaderCellCenter: { justifyContent: 'center' },
    tableHeaderCellTitle: { ...presets.bodyRS, color: colors.title.h5 },
    tableHeaderCellTitleBold: presets.bodyBS,
    tableHeaderCellSubTitle: { ...presets.footnoteRM, marginTop: x1, color: colors.text.secondary },
    tableCell: { flex: 1, minHeight: 24, justifyContent: 'center' },
    tableCellText: { ...presets.label, width: '100%', color: colors.text.primary },
    tableCellDot: {
      width: 8,
      height: 8,
      borderRadius: 4,
      margin: x2,
      backgroundColor: colors.elements.dot.default,
    },
    tableCellDotActive: { backgroundColor: colors.elements.dot.accent },
  });
}
