import type { ReactNode } from 'react';

import { useAtom } from '@framework/core/registry';

import { composeTestID } from '../../utils/composeTestID';
import { BaseListItem } from './BaseListItem';
import type { BaseListItemProps } from './types';

/** `item` is the switch's state, and `onPress` receives the new one. */
export type ListItemSwitcherProps = Omit<BaseListItemProps<boolean>, 'children'>;

export function ListItemSwitcher({ onPress, ...row }: ListItemSwitcherProps): ReactNode {
  const Switch = useAtom('Switch');

  return (
    <BaseListItem {...row}>
      <Switch
        value={row.item ?? false}
        onValueChanged={(value) => onPress?.(value)}
        accessibilityLabel={typeof row.title === 'string' ? row.title : undefined}
        isDisabled={row.disabled}
        testID={composeTestID(row.testID, 'switch')}
      />
    </BaseListItem>
  );
}
