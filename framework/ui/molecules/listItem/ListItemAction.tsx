/*
 * Renders a list row whose children are up to three optional controls, in the order hyperlink,
 * button, chip. `BaseListItem` draws the row and receives the props not taken out here, so its own
 * press handling stays separate from the handlers of the controls. A control appears when its text
 * is non-empty; a handler without a text shows nothing.
 */
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { useAtom, useMoleculeStyles } from '@framework/core/registry';

import type { ChipsProps } from '../../atoms/chips/Chips';
import { composeTestID } from '../../utils/composeTestID';
import { memoGeneric } from '../../utils/memoGeneric';
import { BaseListItem } from './BaseListItem';
import { readField } from './itemFields';
import type { BaseListItemProps } from './types';

export interface ListItemActionProps<Item> extends Omit<
  BaseListItemProps<Item>,
  'subtitle' | 'numberOfTitleLines' | 'children'
> {
  active?: boolean;
  hyperlinkText?: string;
  onHyperlinkPress?: () => void;
  buttonText?: string;
  onButtonClick?: () => void;
  buttonStyles?: StyleProp<ViewStyle>;
  /**
   * `type` is left out because the row sets it to `action`. The row's `disabled` and the limit of
   * one line also replace the caller's values, while the caller's text and wrapper styles are
   * merged in last and win.
   */
  chipsProps?: Omit<ChipsProps, 'type'>;
}

export const ListItemAction = memoGeneric(function ListItemAction<Item>({
  active,
  hyperlinkText,
  onHyperlinkPress,
  buttonText,
  onButtonClick,
  buttonStyles,
  chipsProps,
  ...row
}: ListItemActionProps<Item>): ReactNode {
  // All three atoms are fetched even when their control is hidden, because hooks must run in the
  // same order on every render.
  const Button = useAtom('Button');
  const Chips = useAtom('Chips');
  const Hyperlink = useAtom('Hyperlink');
  const styles = useMoleculeStyles('listItemWithActionStylesCreator');

  return (
    <BaseListItem
      {...row}
      title={row.title ?? readField(row.item, 'title')}
      accessibilityState={{ selected: active }}
      hasControls
    >
      {!!hyperlinkText && (
        <Hyperlink
          size="S"
          text={hyperlinkText}
          textStyle={row.titleLabelStyle}
          onPress={onHyperlinkPress}
          testID={composeTestID(row.testID, 'hyperlinkLabel')}
        />
      )}
      {!!buttonText && (
        <Button
          text={buttonText}
          containerStyle={[styles.buttonStyle, buttonStyles]}
          onPress={() => onButtonClick?.()}
          testID={composeTestID(row.testID, 'button')}
        />
      )}
      {!!chipsProps?.title && (
        <Chips
          {...chipsProps}
          type="action"
          textStyle={[styles.textChip, chipsProps.textStyle]}
          wrapperStyle={[styles.chipsWrapperBackground, chipsProps.wrapperStyle]}
          disabled={row.disabled}
          numberOfLines={1}
        />
      )}
    </BaseListItem>
  );
});
