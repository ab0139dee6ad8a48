/*
 * Draws the single cells of a table: a header cell with a title and perhaps a subtitle, and a body
 * cell with a text or a dot. Both take their column style and margin from the table, and the
 * column style comes last so that it wins over the defaults.
 */
import { memo, type ReactNode } from 'react';
import { View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { useOrganismStyles } from '@framework/core/registry';

import { Text } from '../../atoms/Text';
import { composeTestID } from '../../utils/composeTestID';

export interface TableHeaderEntry {
  title?: string;
  subtitle?: string;
  isBoldTitle?: boolean;
}

/** A cell without a text is a dot. */
export interface TableCellEntry {
  /**
   * The cell tests for a string: numbers, booleans, null and undefined all give a dot, so a figure
   * that should be readable has to be passed as a string. An empty string gives an empty text and
   * no dot.
   */
  text?: string | number | boolean | null;
  isActiveDot?: boolean;
}

interface CellProps {
  cellStyle?: StyleProp<ViewStyle>;
  withMargin: boolean;
  testID: string;
}

export const TableHeaderCell = memo(function TableHeaderCell({
  title,
  subtitle,
  isBoldTitle,
  cellStyle,
  withMargin,
  testID,
}: TableHeaderEntry & CellProps): ReactNode {
  const styles = useOrganismStyles('tableStylesCreator');

  // Leaves no empty cell behind, so the other header cells share the full width of the row. This
  // comes after the style hook because hooks must not be skipped.
  if (!title) return null;
  return (
    <View
      testID={testID}
      style={[
        styles.tableHeaderCell,
        !subtitle && styles.tableHeaderCellCenter,
        withMargin && styles.cellMargin,
        cellStyle,
      ]}
    >
      <Text
        testID={composeTestID(testID, 'title')}
        style={[styles.tableHeaderCellTitle, isBoldTitle && styles.tableHeaderCellTitleBold]}
      >
        {title}
      </Text>
      {!!subtitle && (
        <Text testID={composeTestID(testID, 'subTitle')} style={styles.tableHeaderCellSubTitle}>
          {subtitle}
        </Text>
      )}
    </View>
  );
});

export const TableCell = memo(function TableCell({
  text,
  isActiveDot = false,
  cellStyle,
  withMargin,
  textStyle,
  testID,
}: TableCellEntry & CellProps & { textStyle?: StyleProp<TextStyle> }): ReactNode {
  const styles = useOrganismStyles('tableStylesCreator');

  // `aria-selected` carries the dot's state, which is otherwise visible only as a colour.
  return (
    <View testID={testID} style={[styles.tableCell, withMargin && styles.cellMargin, cellStyle]}>
      {typeof text === 'string' ? (
        <Text testID={composeTestID(testID, 'text')} style={[styles.tableCellText, textStyle]}>
          {text}
        </Text>
      ) : (
        <View
          testID={composeTestID(testID, 'dot')}
          aria-selected={isActiveDot}
          style={[styles.tableCellDot, isActiveDot && styles.tableCellDotActive]}
        />
      )}
    </View>
  );
});
