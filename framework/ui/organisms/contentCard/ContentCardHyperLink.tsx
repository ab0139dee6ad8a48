/*
 * Shows the card's links in a wrapping row with a vertical divider between neighbours. Entries are
 * filtered first and dividers are placed among what remains, so a dropped link leaves no stray
 * divider.
 */
import { Fragment, memo, type ReactNode } from 'react';
import { View, type StyleProp, type TextStyle } from 'react-native';

import { useAtom, useOrganismStyles } from '@framework/core/registry';

import { composeTestID } from '../../utils/composeTestID';

export interface ContentCardHyperLinkProps {
  linkButtons?: readonly { title?: string; url?: string }[];
  onLinkPress?: (url: string) => void;
  /** By the link's position in `linkButtons`. */
  linkStyle?: readonly { text?: StyleProp<TextStyle> }[];
  testID?: string;
}

export const ContentCardHyperLink = memo(function ContentCardHyperLink({
  linkButtons = [],
  onLinkPress,
  linkStyle,
  testID,
}: ContentCardHyperLinkProps): ReactNode {
  const Divider = useAtom('Divider');
  const Hyperlink = useAtom('Hyperlink');
  const styles = useOrganismStyles('contentCardStylesCreator');
  // The style is picked here, while index still refers to the full list: if the first of two links
  // has no url, the second still gets linkStyle[1].
  const links = linkButtons.flatMap(({ title, url }, index) =>
    title && url ? [{ title, url, style: linkStyle?.[index]?.text }] : [],
  );

  // Without this, an empty container would still take up its top margin. It has to follow the
  // hooks, which must run on each render.
  if (links.length === 0) return null;
  return (
    <View style={styles.linkContainer}>
      {links.map(({ title, url, style }, index) => (
        <Fragment key={title}>
          {index > 0 && (
            <View testID={composeTestID(testID, 'linkDivider')} style={styles.linkDivider}>
              <Divider variant="vertical" color="option2" />
            </View>
          )}
          <Hyperlink
            size="S"
            alignWithText
            text={title}
            textStyle={style}
            onPress={() => onLinkPress?.(url)}
            testID={composeTestID(testID, 'link')}
          />
        </Fragment>
      ))}
    </View>
  );
});
