/*
 * Draws a list of link rows with optional section headers between them, in payload order. Rows are
 * cut to the configured number, filtered, and then drawn as a section title or a pressable list
 * item. A press is reported first and then handed to the caller with its URL and title. If no row
 * survives, an empty block is drawn instead.
 */
import { memo, type ReactNode } from 'react';
import { View } from 'react-native';

import { useMolecule, useOrganismStyles } from '@framework/core/registry';
import type { BannerPayloads } from '@framework/services/api/banners.types';
import { useOnComponentReady } from '@framework/ui/hooks/useOnComponentReady';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import { useBannerClick } from '../hooks/bannerAnalytics';
import { isActive, withFields } from '../model/banners';
import type { BlockProps } from '../model/blockProps';
import { fill, ink } from '../model/campaignStyles';
import { EmptyBlock } from '../molecules/EmptyBlock';

export type LinksBannerProps = BlockProps &
  BannerPayloads['linksBanner'] & {
    withDivider?: boolean;
    onLinkPress?: (url: string, title: string) => void;
  };

export const LinksBanner = memo(function LinksBanner(props: LinksBannerProps): ReactNode {
  const { testID } = props;
  const ListItem = useMolecule('ListItem');
  const TextSectionTitle = useMolecule('TextSectionTitle');
  const styles = useOrganismStyles('linksBannerStylesCreator');
  const { onLayout } = useOnComponentReady(props.onComponentReady);
  const reportClick = useBannerClick();

  // The cut comes before the filter, so numberOfRows counts raw rows: with a limit of 3 and one
  // inactive row among the first three, two are shown and the fourth does not move up. A header is
  // kept without a URL, but a link row needs one. isHeader is compared as the string "true".
  const rows = withFields(props.rows?.slice(0, props.numberOfRows), 'title').filter(
    (row) => isActive(row) && (row.isHeader === 'true' || row.deepLinkUrl),
  );
  if (rows.length === 0) return <EmptyBlock onComponentReady={onLayout} testID={testID} />;

  const background = fill(props.backgroundColor);
  const color = ink(props.fontColor);

  // The default for deepLinkUrl is there for header rows and the type; a link row has passed the
  // filter with its own URL.
  return (
    <View testID={testID} style={[styles.container, props.containerStyle]} onLayout={onLayout}>
      {rows.map(({ isHeader, title, deepLinkUrl = '' }, position) =>
        isHeader === 'true' ? (
          <TextSectionTitle
            key={position}
            testID={composeTestID(testID, 'textSectionTitle')}
            title={title}
            titleStyle={color}
            containerStyle={[styles.titleContainer, background]}
          />
        ) : (
          <ListItem
            key={position}
            testID={composeTestID(testID, `listItem${title}`)}
            title={title}
            titleStyle={color}
            containerStyle={background}
            withNavigationIcon
            withDivider={props.withDivider}
            onPress={() => {
              // A row has no separate heading, so its title serves as both header and element
              // name.
              reportClick({ header: title, elementName: title });
              props.onLinkPress?.(deepLinkUrl, title);
            }}
          />
        ),
      )}
    </View>
  );
});
