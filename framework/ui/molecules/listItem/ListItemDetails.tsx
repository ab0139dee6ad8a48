/*
 * Renders a row with a title block and, below it, either custom content or a wrapping series of
 * attributes. `ListItemDetails` gives the icons and press handling to `BaseListItem` and the texts
 * to `ListItemText`, whose `content` slot takes the lower part. `Attributes` turns each entry into
 * a text, a chip or a hyperlink. Whether the lower part may hold something pressable decides
 * `hasControls`, and that in turn affects the role of the title.
 */
import { isValidElement, type ReactNode } from 'react';
import { View } from 'react-native';

import { useAtom, useMoleculeStyles } from '@framework/core/registry';

import { Text } from '../../atoms/Text';
import type { IconName } from '../../theme/iconNames';
import { composeTestID } from '../../utils/composeTestID';
import { memoGeneric } from '../../utils/memoGeneric';
import type { MessageType } from '../messages/messageTypes';
import { BaseListItem } from './BaseListItem';
import { ListItemText } from './ListItemText';
import type { BaseListItemProps } from './types';

/**
 * `type` tells the variants apart, so `chipsType` and `onPress` can be read only inside their own
 * case of the switch. A new variant needs a case there and, if it can be pressed, a place in the
 * `hasControls` test too.
 */
export type DetailsAttribute =
  | { type: 'text'; text: string }
  | { type: 'chips'; text: string; chipsType: MessageType }
  | { type: 'hyperlink'; text: string; onPress?: () => void };

export interface ListItemDetailsProps<Item> extends Pick<
  BaseListItemProps<Item>,
  | 'testID'
  | 'item'
  | 'onPress'
  | 'title'
  | 'titleStyle'
  | 'titleLabelStyle'
  | 'subtitle'
  | 'subtitleStyle'
  | 'numberOfSubTitleLines'
  | 'rightIconName'
  | 'containerStyle'
  | 'withDivider'
  | 'outlineType'
> {
  label?: string;
  leftIconName?: IconName;
  rightIconLabel?: string;
  /**
   * Text and type together form the React key of an entry, so that pair must be unique in the
   * list. The same text may still appear once as a chip and once as a hyperlink.
   */
  attributes?: readonly DetailsAttribute[];
  /** Takes the place of the attributes. */
  content?: ReactNode;
}

function Attributes({
  attributes,
  testID,
}: {
  attributes: readonly DetailsAttribute[];
  testID?: string;
}): ReactNode {
  const Chips = useAtom('Chips');
  const Hyperlink = useAtom('Hyperlink');
  const styles = useMoleculeStyles('listItemWithDetailsStylesCreator');

  // The last entry gets special treatment if it is a text: it may use two lines and shrink. Of
  // three entries that is index 2. If the last entry is a chip or a hyperlink, every text stays on
  // one line.
  function renderAttribute(attribute: DetailsAttribute, index: number) {
    const { type, text } = attribute;
    switch (type) {
      case 'text':
        return (
          <Text
            key={text + type}
            testID={composeTestID(testID, 'attribute')}
            numberOfLines={index === attributes.length - 1 ? 2 : 1}
            style={[
              styles.attributeText,
              index === attributes.length - 1 && styles.lastAttributeText,
            ]}
          >
            {text}
          </Text>
        );
      // The prefix turns a message type into the name of a chip type, so each `MessageType` needs
      // an `informational-` counterpart among the chips.
      case 'chips':
        return (
          <View key={text + type} style={styles.attributeChipsContainer}>
            <Chips
              type={`informational-${attribute.chipsType}`}
              title={text}
              testID={composeTestID(testID, 'chip')}
            />
          </View>
        );
      case 'hyperlink':
        return <Hyperlink key={text + type} size="S" text={text} onPress={attribute.onPress} />;
    }
  }

  return <View style={styles.attributesContainer}>{attributes.map(renderAttribute)}</View>;
}

/**
 * The props named here serve the row and its icons, and `text` collects the rest: the title, the
 * subtitle, their styles and the subtitle's line limit. `label` reaches `ListItemText` as
 * `titleLabel`. The divider is shown unless the caller passes false.
 */
export const ListItemDetails = memoGeneric(function ListItemDetails<Item>({
  testID,
  item,
  onPress,
  label,
  leftIconName,
  rightIconName,
  rightIconLabel,
  attributes,
  content,
  containerStyle,
  withDivider = true,
  outlineType,
  ...text
}: ListItemDetailsProps<Item>): ReactNode {
  const Icon = useAtom('Icon');
  const styles = useMoleculeStyles('listItemWithDetailsStylesCreator');
  // Custom content counts as controls whatever it holds, because its inside is not examined.
  // Attributes count only if one of them is a hyperlink, even one without a handler. A string or
  // number as `content` is not an element, so it is ignored and the attributes are shown instead.
  const hasControls =
    isValidElement(content) || !!attributes?.some(({ type }) => type === 'hyperlink');

  // The title gets the link role only when the row has both a press handler and controls.
  // `rightIconLabel` depends on `rightIconName`: without the icon, the label is not shown either.
  // The caller's styles follow the row's own in each array and so override them.
  return (
    <BaseListItem
      testID={composeTestID(testID, 'listItemDetails')}
      item={item}
      onPress={onPress}
      hasControls={hasControls}
      containerStyle={[styles.container, containerStyle]}
      contentAlign="flex-start"
      withDivider={withDivider}
      outlineType={outlineType}
      renderLeftElement={
        leftIconName && (
          <Icon name={leftIconName} size={24} testID={composeTestID(testID, 'icon')} />
        )
      }
      renderRightElement={
        rightIconName && (
          <View style={styles.rightIconContainer}>
            {!!rightIconLabel && (
              <Text testID={composeTestID(testID, 'rightIconLabel')} style={styles.rightIconLabel}>
                {rightIconLabel}
              </Text>
            )}
            <Icon name={rightIconName} size={24} />
          </View>
        )
      }
    >
      <ListItemText
        {...text}
        isLink={!!onPress && hasControls}
        testID={composeTestID(testID, 'listItemText')}
        titleLabel={label}
        titleStyle={[styles.contentTitle, text.titleStyle]}
        titleLabelStyle={[styles.titleLabel, text.titleLabelStyle]}
        subtitleStyle={[styles.contentSubtitle, text.subtitleStyle]}
        content={
          isValidElement(content) ? (
            <View style={styles.contentWrapper}>{content}</View>
          ) : (
            attributes && <Attributes attributes={attributes} testID={testID} />
          )
        }
      />
    </BaseListItem>
  );
});
