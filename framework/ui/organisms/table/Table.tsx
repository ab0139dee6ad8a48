/*
 * Draws a table as flex rows: an optional title with a brand logo, a header row and the body rows.
 * Columns exist just as positions, so the same index picks the header entry, the body cell and the
 * column's styles. The cells draw themselves in `TableHeaderCell` and `TableCell`; the table gives
 * them their style, margin and test ID.
 */
import { memo, type ReactNode } from 'react';
import { View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { useAtom, useMolecule, useOrganismStyles } from '@framework/core/registry';

import { useOnComponentReady } from '../../hooks/useOnComponentReady';
import { composeTestID } from '../../utils/composeTestID';
import {
  TableCell,
  TableHeaderCell,
  type TableCellEntry,
  type TableHeaderEntry,
} from './TableCells';

export interface TableProps {
  title?: string;
  /**
   * Shown beside the title, so it has no effect without one.
   */
  brandLogoUrl?: string;
  headerRowData?: readonly TableHeaderEntry[];
  /**
   * Rows from top to bottom, each with its cells in column order. Rows and cells are keyed by
   * position, as they carry no ID.
   */
  rowsData?: readonly (readonly TableCellEntry[])[];
  /**
   * Applied by column index to the header and the body alike, which keeps a column with its own
   * width aligned. A shorter list leaves the remaining columns with the default style.
   */
  columnStyles?: readonly StyleProp<ViewStyle>[];
  /**
   * Reaches the text of body cells but not the header.
   */
  columnTextStyles?: readonly StyleProp<TextStyle>[];
  containerStyle?: StyleProp<ViewStyle>;
  headerStyle?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
  withBottomDivider?: boolean;
  onComponentReady?: () => void;
  testID?: string;
}

export const Table = memo(function Table({
  title,
  brandLogoUrl,
  headerRowData = [],
  rowsData = [],
  columnStyles,
  columnTextStyles,
  containerStyle,
  headerStyle,
  contentStyle,
  withBottomDivider,
  onComponentReady,
  testID,
}: TableProps): ReactNode {
  const Divider = useAtom('Divider');
  const Image = useAtom('Image');
  const TextSectionTitle = useMolecule('TextSectionTitle');
  const styles = useOrganismStyles('tableStylesCreator');
  // The hook's `onLayout` sits on the outer container, so it runs once the table has been laid out
  // and not at mount.
  const { onLayout } = useOnComponentReady(onComponentReady);

  // The bottom divider stands outside the container, so the container's margins don't shorten it.
  // Each cell but the last in its row gets an end margin: of three cells, 0 and 1 have it and 2
  // doesn't. Cell test IDs number the column and not the row, so the same IDs come back in each
  // row.
  return (
    <>
      <View testID={testID} style={[styles.container, containerStyle]} onLayout={onLayout}>
        {!!title && (
          <View style={styles.sectionTitleContainer}>
            <TextSectionTitle
              title={title}
              containerStyle={styles.sectionTitle}
              testID={composeTestID(testID, 'textSectionTitle')}
            />
            {!!brandLogoUrl && (
              <Image
                source={{ uri: brandLogoUrl }}
                style={styles.brandLogo}
                testID={composeTestID(testID, 'image')}
              />
            )}
          </View>
        )}
        <View style={[styles.rowContainer, headerStyle]}>
          {headerRowData.map((cell, column) => (
            <TableHeaderCell
              key={column}
              {...cell}
              cellStyle={columnStyles?.[column]}
              withMargin={column < headerRowData.length - 1}
              testID={composeTestID(testID, `tableHeaderCell${column}`)}
            />
          ))}
        </View>
        <View style={[styles.content, contentStyle]}>
          {rowsData.map((cells, row) => (
            <View key={row} style={styles.rowContainer}>
              {cells.map((cell, column) => (
                <TableCell
                  key={column}
                  {...cell}
                  cellStyle={columnStyles?.[column]}
                  textStyle={columnTextStyles?.[column]}
                  withMargin={column < cells.length - 1}
                  testID={composeTestID(testID, `tableCell${column}`)}
                />
              ))}
            </View>
          ))}
        </View>
      </View>
      {withBottomDivider && <Divider />}
    </>
  );
});
