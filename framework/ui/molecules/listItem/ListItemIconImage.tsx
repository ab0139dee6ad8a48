/*
 * Renders a row that ends with the item's label, an icon and the caller's own element, in that
 * order. The icon name and the right element are taken out of the props for `BaseListItem` and
 * drawn as its children, so that they follow the label.
 */
import type { ReactNode } from 'react';

import { useAtom, useMoleculeStyles } from '@framework/core/registry';

import { Text } from '../../atoms/Text';
import { composeTestID } from '../../utils/composeTestID';
import { memoGeneric } from '../../utils/memoGeneric';
import { BaseListItem } from './BaseListItem';
import { readField } from './itemFields';
import type { BaseListItemProps } from './types';

/** The item's `title` stands in for a missing title, and its `label` ends the row. */
export interface ListItemIconImageProps<Item> extends Omit<
  BaseListItemProps<Item>,
  'numberOfTitleLines' | 'onRightIconPress' | 'children'
> {
  /**
   * Passed on as the accessibility state `selected`; it changes no style in this component.
   */
  active?: boolean;
}

export const ListItemIconImage = memoGeneric(function ListItemIconImage<Item>({
  active,
  rightIconName,
  renderRightElement,
  ...row
}: ListItemIconImageProps<Item>): ReactNode {
  const Icon = useAtom('Icon');
  const styles = useMoleculeStyles('listItemWithLabelStylesCreator');
  // A missing or empty label also leaves out `titleBesideLabel`, so the title gets its minimum
  // width only when it has a label to compete with.
  const label = readField(row.item, 'label');

  // With `||` an empty title falls back to the item's title too, not just a missing one.
  return (
    <BaseListItem
      {...row}
      title={row.title || readField(row.item, 'title')}
      titleContainerStyle={[!!label && styles.titleBesideLabel, row.titleContainerStyle]}
      accessibilityState={{ selected: active }}
    >
      {!!label && (
        <Text testID={composeTestID(row.testID, 'label')} style={styles.label}>
          {label}
        </Text>
      )}
      {rightIconName && (
        <Icon name={rightIconName} testID={composeTestID(row.testID, 'rightIcon')} />
      )}
      {renderRightElement}
    </BaseListItem>
  );
});
