/*
 * Renders a selectable row with a checkbox or radio button at its start, the text from
 * `ListItemText`, and optional elements beside and below it. The touchable row and the control
 * inside it share one `onPress`, so a press on either reports the same item. No selection is
 * stored here: `active` comes from the parent, which has to change it after a press.
 */
import { isValidElement, type ReactNode } from 'react';
import { TouchableOpacity, View } from 'react-native';

import { PRESS_AREA, SMALL_ACTIVE_OPACITY } from '@framework/core/constants/layout';
import { useAtom, useMoleculeStyles } from '@framework/core/registry';

import { composeTestID } from '../../utils/composeTestID';
import { memoGeneric } from '../../utils/memoGeneric';
import { ListItemText } from './ListItemText';
import { getTitleText, withItem, type BaseListItemProps } from './types';

export interface ListItemCheckRadioProps<Item> extends Pick<
  BaseListItemProps<Item>,
  | 'testID'
  | 'item'
  | 'onPress'
  | 'title'
  | 'subtitle'
  | 'titleLabel'
  | 'titleLabelStyle'
  | 'numberOfTitleLines'
  | 'numberOfSubTitleLines'
  | 'renderRightElement'
  | 'renderLeftElement'
  | 'bottomElement'
  | 'addBottomElementPadding'
  | 'withTopDivider'
  | 'withDivider'
  | 'titleVariant'
  | 'applyRTL'
  | 'containerStyle'
  | 'titleStyle'
  | 'subtitleStyle'
  | 'disabled'
> {
  type: 'radio' | 'check';
  active?: boolean;
  activeOpacity?: number;
}

export const ListItemCheckRadio = memoGeneric(function ListItemCheckRadio<Item>({
  onPress: onItemPress,
  ...props
}: ListItemCheckRadioProps<Item>): ReactNode {
  // `props` stays whole beside these values because `getTitleText` and `ListItemText` both receive
  // it. In the text it is spread after `numberOfTitleLines={1}`, so a caller's value replaces that
  // default, and so does an explicit `undefined`.
  const {
    testID,
    type,
    active = false,
    activeOpacity = SMALL_ACTIVE_OPACITY,
    renderLeftElement,
    renderRightElement,
    bottomElement,
  } = props;
  const Checkbox = useAtom('Checkbox');
  const Divider = useAtom('Divider');
  const RadioButton = useAtom('RadioButton');
  const styles = useMoleculeStyles('listItemRadioStylesCreator');
  // The arrow drops whatever arguments the touchable, checkbox or radio button pass, so no press
  // event or checked value travels on to `withItem`'s result. The optional call covers a row
  // without a handler.
  const onPress = () => withItem(onItemPress, props.item)?.();

  // `disabled` goes to the touchable and to the control, since each takes presses of its own. A
  // subtitle raises the minimum height from 56 to 80. The bottom element sits outside the
  // touchable, so pressing it does not select the row, and it has to be an element: a plain string
  // or number is not rendered.
  return (
    <View testID={testID} style={styles.wrapper}>
      {props.withTopDivider && <Divider color="option1" />}
      <TouchableOpacity
        testID={composeTestID(testID, 'touchableOpacity')}
        {...PRESS_AREA}
        activeOpacity={activeOpacity}
        disabled={props.disabled}
        style={[
          styles.container,
          props.subtitle ? styles.containerM : styles.containerS,
          props.containerStyle,
        ]}
        onPress={onPress}
      >
        <View style={styles.radioButtonContainer}>
          {type === 'check' ? (
            <Checkbox
              checked={active}
              accessibilityLabel={getTitleText(props)}
              disabled={props.disabled}
              onChange={onPress}
              testID={composeTestID(testID, 'checkbox')}
            />
          ) : (
            <RadioButton
              active={active}
              accessibilityLabel={getTitleText(props)}
              disabled={props.disabled}
              onPress={onPress}
              testID={composeTestID(testID, 'radioButton')}
            />
          )}
        </View>
        {!!renderLeftElement && <View style={styles.renderLeftContainer}>{renderLeftElement}</View>}
        <ListItemText numberOfTitleLines={1} {...props} />
        {!!renderRightElement && (
          <View style={styles.renderRightContainer}>{renderRightElement}</View>
        )}
      </TouchableOpacity>
      {isValidElement(bottomElement) && (
        <View style={props.addBottomElementPadding && styles.bottomElementContainer}>
          {bottomElement}
        </View>
      )}
      {props.withDivider && <Divider color="option1" />}
    </View>
  );
});
