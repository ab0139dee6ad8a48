/*
 * Lays out an icon beside its titles, with an optional link under them and an optional pressable
 * icon at the end. Grouped titles come first, then a string title, and any other title node is
 * drawn as it is. A string title receives the row's props whole, which is how its second title,
 * subtitle and their styles arrive.
 */
import { memo, type ReactNode } from 'react';
import { Pressable, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { HIT_SLOP_12 } from '@framework/core/constants/layout';
import { useAtom, useMoleculeStyles } from '@framework/core/registry';

import type { IconProps } from '../../atoms/Icon';
import { useIconLabel } from '../../hooks/useIconLabel';
import { composeTestID } from '../../utils/composeTestID';
import { IconFeatureListItemTitle, type GroupedTitle } from './IconFeatureListItemTitle';

export interface IconFeatureListItemProps extends Omit<GroupedTitle, 'title'> {
  icon: IconProps;
  /**
   * Only a fallback: the icon's own props are spread after it, so an icon with size 16 stays at 16
   * although this defaults to 24.
   */
  iconSize?: number;
  /**
   * A string gets the title styles and the subtitle; any other node replaces them, and the
   * subtitle props then have no effect.
   */
  title?: ReactNode;
  /** Several titles under one icon, in place of `title`. */
  groupedTitle?: readonly GroupedTitle[];
  hyperlinkText?: string;
  /**
   * The link is drawn only when there is both a text and this handler.
   */
  onHyperlinkPress?: () => void;
  alignWithText?: boolean;
  rightIcon?: IconProps;
  /**
   * Called without the press event; without this handler the right icon isn't drawn at all.
   */
  onRightIconPress?: () => void;
  textStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
  hyperLinkStyle?: StyleProp<ViewStyle>;
  hyperTextLinkStyle?: StyleProp<TextStyle>;
  testID?: string;
}

/**
 * The comparison is shallow, so a parent that builds a new icon object or title array on each
 * render gets no benefit from memo.
 */
export const IconFeatureListItem = memo(function IconFeatureListItem(
  props: IconFeatureListItemProps,
): ReactNode {
  const {
    icon,
    iconSize = 24,
    title,
    groupedTitle,
    hyperlinkText,
    onHyperlinkPress,
    rightIcon,
    onRightIconPress,
    testID,
  } = props;
  const Hyperlink = useAtom('Hyperlink');
  const Icon = useAtom('Icon');
  const styles = useMoleculeStyles('iconFeatureStylesCreator');
  // Hooks must run on each render, so this is called even without a right icon, with an undefined
  // name.
  const rightIconLabel = useIconLabel(rightIcon?.name);

  // Titles serve as keys and should differ within a group; an empty one falls back to its index.
  // An entry's own line limit beats the row's: with 2 on the row, an entry with 1 gets 1 and an
  // entry without gets 2. An empty array still counts as given, so `title` is not used in its
  // place.
  const titles = groupedTitle?.map((entry, index) => (
    <IconFeatureListItemTitle
      key={entry.title || index}
      {...entry}
      textStyle={props.textStyle}
      subtitleNumberOfLines={entry.subtitleNumberOfLines ?? props.subtitleNumberOfLines}
    />
  ));

  return (
    <View testID={testID} style={[styles.container, props.containerStyle]}>
      <Icon size={iconSize} {...icon} testID={composeTestID(testID, 'icon')} />
      <View style={[styles.content, props.contentStyle]}>
        {titles ??
          (typeof title === 'string' ? (
            <IconFeatureListItemTitle {...props} title={title} />
          ) : (
            title
          ))}
        {!!hyperlinkText && onHyperlinkPress && (
          <View style={[styles.linkContainer, props.hyperLinkStyle]}>
            <Hyperlink
              size="S"
              text={hyperlinkText}
              alignWithText={props.alignWithText}
              style={styles.link}
              textStyle={[styles.textStyleHyperlink, props.hyperTextLinkStyle]}
              onPress={onHyperlinkPress}
              testID={composeTestID(testID, 'link')}
            />
          </View>
        )}
      </View>
      {rightIcon && onRightIconPress && (
        <Pressable
          testID={composeTestID(testID, 'rightIconContainer')}
          role="button"
          aria-label={rightIconLabel}
          hitSlop={HIT_SLOP_12}
          onPress={() => onRightIconPress()}
        >
          <Icon {...rightIcon} testID={composeTestID(testID, 'rightIcon')} />
        </Pressable>
      )}
    </View>
  );
});
