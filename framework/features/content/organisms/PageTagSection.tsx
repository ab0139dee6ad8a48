/*
 * Draws a wrapping group of tappable tags with an optional title above. The payload's items are
 * reduced to those to show, and a tap is reported before its URL goes to the caller. The outer
 * view is drawn even without tags, so its layout event can still signal readiness.
 */
import { memo, type ReactNode } from 'react';
import { View } from 'react-native';

import { useAtom, useMolecule, useOrganismStyles } from '@framework/core/registry';
import type { BannerPayloads } from '@framework/services/api/banners.types';
import { useOnComponentReady } from '@framework/ui/hooks/useOnComponentReady';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import { useBannerClick } from '../hooks/bannerAnalytics';
import { withFields } from '../model/banners';
import type { BlockProps } from '../model/blockProps';

export type PageTagSectionProps = BlockProps &
  BannerPayloads['pageTagSection'] & {
    onLinkPress?: (url: string, options: { title: string }) => void;
  };

export const PageTagSection = memo(function PageTagSection(props: PageTagSectionProps): ReactNode {
  const { headerProps, testID } = props;
  const Chips = useAtom('Chips');
  const TextSectionTitle = useMolecule('TextSectionTitle');
  const styles = useOrganismStyles('pageTagSectionStylesCreator');
  const { onLayout } = useOnComponentReady(props.onComponentReady);
  const reportClick = useBannerClick();
  // slice(0, undefined) keeps the whole list, so a limit of 0 or a missing one shows all tags,
  // while 4 shows the first four. The cut follows withFields, so the limit counts the items it
  // returns.
  const tags = withFields(props.items, 'title', 'deepLinkUrl').slice(
    0,
    props.numberOfTags || undefined,
  );

  return (
    <View testID={testID} style={props.containerStyle} onLayout={onLayout}>
      {headerProps?.visibility === 'show' && (
        <TextSectionTitle testID={composeTestID(testID, 'title')} title={headerProps.title} />
      )}
      <View style={styles.tags}>
        {tags.map(({ title, deepLinkUrl }, position) => (
          <Chips
            key={position}
            testID={composeTestID(testID, 'chips')}
            type="action"
            size="S"
            title={title}
            wrapperStyle={styles.tag}
            onPress={() => {
              // Reported without a header or element name; the tag's title goes only to the
              // caller, inside the options object.
              reportClick();
              props.onLinkPress?.(deepLinkUrl, { title });
            }}
          />
        ))}
      </View>
    </View>
  );
});
