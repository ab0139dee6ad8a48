/*
 * Builds the styles shared by the row of swatches and by the single swatch. The components choose
 * the sized ones by joining a name and the size, as in `row` + `S`, so a new size needs an entry
 * for each such name.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

/**
 * Half the side as radius makes a circle: 20 gives a radius of 10.
 */
const circle = (size: number) => ({ width: size, height: size, borderRadius: size / 2 });

export function colorVariationsStylesCreator(theme: Theme) {
  const { background, elements } = theme.getColors();
  const { x1, x2, x3, x4, x5, x6, x7 } = theme.getSpacing();

  // For each size the row is as high as a swatch's frame, x6 for S and x7 for M.
  return StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', marginBottom: x2 },
    rowS: { height: x6 },
    rowM: { height: x7 },
    items: { flexGrow: 1, alignItems: 'center' },
    itemsS: { columnGap: x2 },
    itemsM: { columnGap: x1 },
    frame: { alignItems: 'center', justifyContent: 'center' },
    frameS: circle(x6),
    frameM: circle(x7),
    selected: {
      borderWidth: 1,
      borderColor: elements.divider.option1,
      backgroundColor: background.option1,
    },
    discS: circle(x4),
    discM: circle(x5 - 1),
    bordered: { borderWidth: 1, borderColor: elements.divider.option2 },
    image: { position: 'absolute' },
    chevronArea: { position: 'absolute', top: 0, bottom: 0, end: 0 },
    chevron: {
      flex: 1,
      width: x3,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: background.option2,
    },
  });
}
