/*
 * Lays out one row: left element, text, children, right element and icons inside ListItemWrapper,
 * with dividers and the bottom element outside it. Handlers are tied to `item` through `withItem`
 * before they are passed on. Whether the row holds controls of its own is worked out here once and
 * given to the wrapper, and it also decides the link flag of the text.
 */
import { isValidElement, type ReactNode } from 'react';
import { Pressable, View } from 'react-native';

import { HIT_SLOP_12 } from '@framework/core/constants/layout';
import { useAtom, useMoleculeStyles } from '@framework/core/registry';

import { useIconLabel } from '../../hooks/useIconLabel';
import { useTheme } from '../../theme/useTheme';
import { composeTestID } from '../../utils/composeTestID';
import { memoGeneric } from '../../utils/memoGeneric';
import { ListItemText } from './ListItemText';
import { ListItemWrapper } from './ListItemWrapper';
import { withItem, type BaseListItemProps } from './types';

/**
 * `onPress` is taken out of `props` so that the spreads below do not carry the handler without its
 * item. The wrapper gets the bound one, and the text just learns whether it is a link.
 */
export const BaseListItem = memoGeneric(function BaseListItem<Item>({
  onPress,
  ...props
}: BaseListItemProps<Item>): ReactNode {
  const {
    testID,
    item,
    subtitle,
    renderLeftElement,
    renderRightElement,
    renderIcon,
    rightIconName,
    outlineType,
    bottomElement,
  } = props;
  const Divider = useAtom('Divider');
  const Icon = useAtom('Icon');
  const styles = useMoleculeStyles('listItemStylesCreator');
  const { colors } = useTheme();
  const rightIconLabel = useIconLabel(rightIconName);

  // Counts only for rows with a subtitle. A row without one is S, a subtitle makes it M, and a
  // subtitle with an element below the text makes it L.
  const tallSize = isValidElement(props.listItemTextBottomElement) ? 'L' : 'M';
  // Accepts a finished element or a function of the item. The function is called during render, so
  // it must be free of side effects and must not use hooks conditionally.
  const icon = typeof renderIcon === 'function' ? withItem(renderIcon, item)?.() : renderIcon;
  const onRightIconPress = withItem(props.onRightIconPress, item);
  // An explicit value wins, even false. Otherwise a right icon handler or an element below the
  // text counts as a control.
  const hasControls =
    props.hasControls ?? Boolean(onRightIconPress || props.listItemTextBottomElement);
  // No colour is passed unless the row is styled as disabled, which leaves the choice to the Icon
  // atom.
  const rightIcon = rightIconName && (
    <Icon
      name={rightIconName}
      size={24}
      color={props.withDisabledStyles ? colors.text.disabled : undefined}
      testID={composeTestID(testID, 'rightIcon')}
    />
  );

  // The computed values follow the spread so that they override the raw props. An outlined row
  // draws its border through the backdrop and drops both dividers. The element checks skip plain
  // strings and numbers, which React Native cannot render outside a Text. The right icon becomes a
  // button only when it has a handler; otherwise it is a plain View and the press belongs to the
  // row.
  return (
    <>
      {props.withTopDivider && !outlineType && <Divider color="option1" />}
      <ListItemWrapper
        {...props}
        hasControls={hasControls}
        containerSize={subtitle ? tallSize : 'S'}
        onPress={withItem(onPress, item)}
      >
        {isValidElement(renderLeftElement) && (
          <View style={[styles.leftElementContainer, props.leftElementStyle]}>
            {renderLeftElement}
          </View>
        )}
        {outlineType && (
          <View
            testID={composeTestID(testID, 'backdrop')}
            style={[
              styles.backdropContainer,
              outlineType === 'bold' ? styles.backdropOutlineBold : styles.backdropOutlineRegular,
            ]}
          />
        )}
        <ListItemText {...props} isLink={!!onPress && hasControls} />
        {props.children}
        {isValidElement(renderRightElement) && renderRightElement}
        {isValidElement(icon) && icon}
        {rightIcon &&
          (onRightIconPress ? (
            <Pressable
              role="button"
              aria-label={rightIconLabel}
              hitSlop={HIT_SLOP_12}
              style={styles.rightIcon}
              onPress={onRightIconPress}
            >
              {rightIcon}
            </Pressable>
          ) : (
            <View style={styles.rightIcon}>{rightIcon}</View>
          ))}
      </ListItemWrapper>
      {isValidElement(bottomElement) && (
        <View
          testID={composeTestID(testID, 'bottomElement')}
          style={
            props.addBottomElementPadding
              ? styles.expandedBottomElementContainer
              : styles.bottomElementContainer
          }
        >
          {bottomElement}
        </View>
      )}
      {props.withDivider && !outlineType && <Divider />}
    </>
  );
});
