/*
 * Renders the middle of a content card, either plain or framed by a border with the heading set
 * into its top line. Both variants combine the same heading and children helpers with whatever the
 * renderDescription callback returns. They differ in nesting: the plain one places the children
 * after the text block, the bordered one inside the frame.
 */
import { isValidElement, type ReactNode } from 'react';
import { View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { useAtom, useOrganismStyles } from '@framework/core/registry';

import { composeTestID } from '../../utils/composeTestID';

export interface ContentCardBodyProps {
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  size?: 'L' | 'S';
  /** Drawn only when it is a single element. */
  children?: ReactNode;
  contentContainerStyle?: StyleProp<ViewStyle>;
  renderDescription: () => ReactNode;
  testID?: string;
}

function ContentCardHeading({
  title = '',
  titleStyle,
  size = 'L',
  testID,
}: ContentCardBodyProps): ReactNode {
  const TextHeading = useAtom('TextHeading');
  const styles = useOrganismStyles('contentCardStylesCreator');

  // A missing title still draws a heading, with empty text. The caller's titleStyle stands last
  // and so overrides the margin that goes with the size.
  return (
    <TextHeading
      text={title}
      variant={size === 'L' ? 'h3' : 'h4'}
      textStyle={[styles.titleCenter, styles[`title${size}`], titleStyle]}
      testID={composeTestID(testID, 'title')}
    />
  );
}

function ContentCardChildren({
  children,
  contentContainerStyle,
  testID,
}: ContentCardBodyProps): ReactNode {
  const styles = useOrganismStyles('contentCardStylesCreator');

  // Two sibling elements arrive as an array and a bare string is not an element, so neither is
  // drawn; a fragment around several children passes the check.
  if (!isValidElement(children)) return null;
  return (
    <View
      testID={composeTestID(testID, 'children')}
      style={[styles.contentContainer, contentContainerStyle]}
    >
      {children}
    </View>
  );
}

export function ContentCardBody(props: ContentCardBodyProps): ReactNode {
  const styles = useOrganismStyles('contentCardStylesCreator');

  return (
    <>
      <View testID={props.testID} style={styles.textContainer}>
        <ContentCardHeading {...props} />
        {props.renderDescription()}
      </View>
      <ContentCardChildren {...props} />
    </>
  );
}

export function ContentCardBodyWithBorder(props: ContentCardBodyProps): ReactNode {
  const styles = useOrganismStyles('contentCardStylesCreator');

  // titleStyleWithBorder goes in through titleStyle, so that its zero marginBottom beats the one
  // from titleL or titleS; the caller's own style still comes after it.
  return (
    <View testID={props.testID} style={styles.textContainerWithBorder}>
      <View
        testID={composeTestID(props.testID, 'titleContainer')}
        style={styles.titleContainerStyleWithBorder}
      >
        <ContentCardHeading
          {...props}
          titleStyle={[styles.titleStyleWithBorder, props.titleStyle]}
        />
      </View>
      <View testID={composeTestID(props.testID, 'childrenContainer')} style={styles.textContainer}>
        {props.renderDescription()}
        <ContentCardChildren {...props} />
      </View>
    </View>
  );
}
