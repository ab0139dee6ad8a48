/*
 * Draws the rows of a picker with a check mark on the selected one. It holds no selection itself:
 * a press goes to onSelectItem, and the mark moves when the caller passes items with new selected
 * flags.
 */
import type { ComponentType } from 'react';

import { useAtom, useMolecule } from '@framework/core/registry';
import { useTheme } from '@framework/ui/theme/useTheme';
import { idKeyExtractor } from '@framework/ui/utils/keyExtractors';

import type { SelectionRow } from '../model/types';

export interface SelectionProps {
  items: SelectionRow[];
  onSelectItem: (row: SelectionRow) => void;
  /** Draws the rows for the opposite direction. */
  applyRTL?: boolean;
}

interface SelectionListProps extends SelectionProps {
  DividerComponent?: ComponentType;
  /**
   * Without it the rows all share the test id listItemCheck.
   */
  getRowTestID?: (index: number) => string;
}

export function SelectionList({
  items,
  onSelectItem,
  applyRTL,
  DividerComponent,
  getRowTestID = () => 'listItemCheck',
}: SelectionListProps) {
  // The parts come from the registry by name, so their hooks must run on each render, before any
  // return.
  const List = useMolecule('List');
  const ListItem = useMolecule('ListItem');
  const Icon = useAtom('Icon');
  const { colors } = useTheme();

  // The check mark is rendered for unselected rows too, only transparent, so the title keeps the
  // same room in every row.
  const renderRow = (row: SelectionRow, index: number) => (
    <ListItem
      type="icon"
      testID={getRowTestID(index)}
      title={row.title}
      active={row.selected}
      applyRTL={applyRTL}
      onPress={() => onSelectItem(row)}
      renderRightElement={
        <Icon
          name="Checkmark"
          testID="check"
          color={row.selected ? colors.icons.default : 'transparent'}
        />
      }
    />
  );

  return (
    <List
      testID="list"
      items={items}
      renderRow={renderRow}
      keyExtractor={idKeyExtractor}
      DividerComponent={DividerComponent}
    />
  );
}
