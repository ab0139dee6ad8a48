/*
 * Draws the text part of a row: the title with an optional label beside it, then the subtitle, a
 * bottom element and further content below. It holds no state and handles no presses; `isLink`
 * changes only the title's role.
 */
import { isValidElement, type ReactNode } from 'react';
import { View } from 'react-native';

import { useMoleculeStyles } from '@framework/core/registry';

import { Text } from '../../atoms/Text';
import { composeTestID } from '../../utils/composeTestID';
import type { ListItemTextProps } from './types';

export function ListItemText({
  isLink,
  title,
  titleVariant,
  titleLabel,
  subtitle,
  numberOfTitleLines,
  numberOfSubTitleLines = 1,
  titleStyle,
  titleLabelStyle,
  subtitleStyle,
  titleContainerStyle,
  applyRTL,
  withDisabledStyles,
  listItemTextBottomElement,
  content,
  testID,
}: ListItemTextProps): ReactNode {
  const styles = useMoleculeStyles('listItemStylesCreator');
  const reversed = applyRTL && styles.rtlText;
  // The place of `grey` in the style arrays matters. In the title it comes before `titleStyle`, so
  // a caller's colour survives the disabled look, while in the label and subtitle it comes last
  // and wins.
  const grey = withDisabledStyles && styles.disabledLabelSecondary;

  // An empty title hides everything, including the subtitle, the bottom element and `content`. The
  // check has to stay below the style hook, which must run on every render.
  if (!title) return null;
  // A subtitle passed as an element is rendered untouched, so the line limit, `subtitleStyle` and
  // the disabled look do not reach it. The bottom element must be a React element, whereas
  // `content` may be any node.
  return (
    <View style={[styles.titleContainer, titleContainerStyle]}>
      <View style={applyRTL ? styles.titleRowReverseContainer : styles.titleRowContainer}>
        <Text
          testID={composeTestID(testID, 'title')}
          role={isLink ? 'link' : undefined}
          numberOfLines={numberOfTitleLines}
          style={[
            styles.titleWrapper,
            subtitle ? styles.title : styles.titleWithoutSubtitle,
            reversed,
            titleVariant === 'bold' && styles.titleBold,
            grey,
            titleStyle,
          ]}
        >
          {title}
        </Text>
        {!!titleLabel && (
          <Text
            testID={composeTestID(testID, 'titleLabel')}
            style={[styles.labelSecondary, reversed, titleLabelStyle, grey]}
          >
            {titleLabel}
          </Text>
        )}
      </View>
      {isValidElement(subtitle)
        ? subtitle
        : !!subtitle && (
            <Text
              testID={composeTestID(testID, 'subtitle')}
              numberOfLines={numberOfSubTitleLines}
              style={[styles.subtitle, reversed, subtitleStyle, grey]}
            >
              {subtitle}
            </Text>
          )}
      {isValidElement(listItemTextBottomElement) && listItemTextBottomElement}
      {content}
    </View>
  );
}
