/*
 * Renders a `BaseListItem` row with a switch in it. The switch is controlled: a toggle just calls
 * `onPress` with the new value, and the parent has to pass that value back as `item`.
 */
import { memo, type ReactNode } from 'react';

import { useAtom } from '@framework/core/registry';

import { composeTestID } from '../../utils/composeTestID';
import { BaseListItem } from './BaseListItem';
import { getTitleText, type BaseListItemProps } from './types';

/** `item` is the switch's state, and `onPress` receives the new one. */
export type ListItemSwitcherProps = Omit<BaseListItemProps<boolean>, 'children'>;

/**
 * `onPress` is kept out of `row`, so the row gets no press handler and only the switch reports a
 * change. A missing `item` reads as off.
 */
export const ListItemSwitcher = memo(function ListItemSwitcher({
  onPress,
  ...row
}: ListItemSwitcherProps): ReactNode {
  const Switch = useAtom('Switch');

  return (
    <BaseListItem {...row}>
      <Switch
        value={row.item ?? false}
        onValueChanged={(value) => onPress?.(value)}
        isDisabled={row.disabled}
        accessibilityLabel={getTitleText(row)}
        testID={composeTestID(row.testID, 'switch')}
      />
    </BaseListItem>
  );
});
