/*
 * Shows a heading, a link and a horizontally paged carousel of magazine teasers. The card width is
 * derived from the window and the list padding, and the same number sets the scroll step, so each
 * swipe lands on a card. The ready callback is handed to the carousel rather than tied to a layout
 * event here.
 */
import { memo, type ReactNode } from 'react';
import { useWindowDimensions, View } from 'react-native';

import { useAtom, useMolecule, useOrganism, useOrganismStyles } from '@framework/core/registry';
import type { MagazineTeaser } from '@framework/services/api/content.types';
import { Text } from '@framework/ui/atoms/Text';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import type { BlockProps } from '../model/blockProps';

export interface MagazinePreviewProps extends BlockProps {
  title?: string;
  linkText?: string;
  items: readonly MagazineTeaser[];
  onLinkPress?: () => void;
  /**
   * Passed directly to each card as its onPress, with the teaser's deeplink set as the card's
   * item.
   */
  onItemPress?: (deeplink: string) => void;
}

export const MagazinePreview = memo(function MagazinePreview(
  props: MagazinePreviewProps,
): ReactNode {
  const { testID } = props;
  const Hyperlink = useAtom('Hyperlink');
  const Carousel = useMolecule('Carousel');
  const BannerCard = useOrganism('BannerCard');
  const styles = useOrganismStyles('magazinePreviewStylesCreator');
  // Subtracts the list padding on both sides: a window of 390 with a padding of 20 gives cards 350
  // wide. The hook follows window changes, so a rotation recalculates it.
  const width = useWindowDimensions().width - 2 * styles.list.paddingHorizontal;

  // snapToInterval has to equal the full card width, since any difference would add up from card
  // to card. At 350 the third card starts 700 along. disableIntervalMomentum stops a fast swipe
  // from running past several cards.
  return (
    <View testID={testID} style={styles.container}>
      <Text testID={composeTestID(testID, 'title')} role="heading" style={styles.title}>
        {props.title}
      </Text>
      <Hyperlink
        testID={composeTestID(testID, 'hyperlink')}
        size="M"
        text={props.linkText}
        style={styles.link}
        onPress={() => props.onLinkPress?.()}
      />
      <Carousel
        testID={composeTestID(testID, 'carousel')}
        items={props.items}
        listProps={{
          snapToInterval: width,
          snapToAlignment: 'center',
          decelerationRate: 'fast',
          disableIntervalMomentum: true,
          contentContainerStyle: styles.list,
        }}
        renderItem={({ item, index }) => (
          <BannerCard
            testID={composeTestID(testID, `bannerCard${index + 1}`)}
            item={item.deeplink ?? ''}
            mediaUrl={item.image?.url}
            tagline={item.magazine_category?.name}
            header={item.title}
            containerStyle={[styles.item, { width }]}
            contentStyle={styles.cardContent}
            onPress={props.onItemPress}
          />
        )}
        onComponentReady={props.onComponentReady}
      />
    </View>
  );
});
