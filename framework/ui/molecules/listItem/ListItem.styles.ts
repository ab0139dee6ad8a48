/*
 * Holds the styles shared by the list rows, built from the theme's colours, fonts and spacing.
 * Margins and borders use start and end instead of left and right, so they follow the layout
 * direction.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '../../theme/ThemeProvider';

/**
 * Colours, fonts and spacing are read once per call, so a changed theme needs a new call.
 */
export function listItemStylesCreator(theme: Theme) {
  const colors = theme.getColors();
  const presets = theme.getFontPresets();
  // The secondary label sits 2 closer than the smallest step used here: an `x1` of 4 would give a
  // margin of 2.
  const { x1, x3, x4, x5, x6 } = theme.getSpacing();

  // The S, M and L containers set minimum heights of 56, 80 and 100, so a row can still grow with
  // its text. The backdrop covers the row but ignores touches, which keeps the controls under it
  // usable. In the bold outline the start width of 4 overrides the general width of 1 on that one
  // side. `titleBold` is a bare font preset without a colour of its own added here, so it is meant
  // to be layered on a title style.
  return StyleSheet.create({
    directionRow: { flexDirection: 'row' },
    directionReverse: { flexDirection: 'row-reverse' },
    titleRowContainer: { flexDirection: 'row', alignItems: 'center' },
    titleRowReverseContainer: { flexDirection: 'row-reverse', alignItems: 'center' },
    container: {
      alignItems: 'center',
      justifyContent: 'space-between',
      paddingHorizontal: x5,
      backgroundColor: colors.elements.lists.default,
    },
    containerS: { minHeight: 56, paddingVertical: x1 },
    containerM: { minHeight: 80, paddingVertical: x1 },
    containerL: { minHeight: 100, paddingVertical: x1 },
    leftElementContainer: { marginEnd: x3 },
    titleContainer: { flex: 1 },
    titleWrapper: { flexShrink: 1 },
    title: { ...presets.bodyRS, color: colors.text.primary },
    titleWithoutSubtitle: { ...presets.bodyRS, color: colors.text.primary },
    subtitle: { ...presets.bodyRS, marginTop: x1, color: colors.text.secondary },
    rtlText: { textAlign: 'end' },
    titleBold: presets.bodyBS,
    labelSecondary: { ...presets.bodyRS, marginStart: x1 - 2, color: colors.text.secondary },
    disabledLabelSecondary: { color: colors.text.disabled },
    backdropContainer: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
    backdropOutlineRegular: { borderWidth: 1, borderColor: colors.elements.divider.option1 },
    backdropOutlineBold: {
      borderWidth: 1,
      borderStartWidth: 4,
      borderColor: colors.elements.divider.selectedOpt2,
    },
    rightIcon: { marginStart: x3, justifyContent: 'center' },
    bottomElementContainer: {
      paddingHorizontal: x5,
      backgroundColor: colors.elements.lists.default,
    },
    expandedBottomElementContainer: {
      paddingStart: 55,
      paddingTop: x4,
      paddingEnd: x5,
      paddingBottom: x6,
      backgroundColor: colors.background.option1,
    },
    listItemContainerButton: { minHeight: 56 },
    listItemContainer: {
      flexGrow: 1,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      paddingVertical: x4,
      paddingHorizontal: x5,
      backgroundColor: colors.elements.lists.default,
    },
    listItemTextContainer: { marginStart: x4 },
    centerContent: { justifyContent: 'center' },
  });
}
