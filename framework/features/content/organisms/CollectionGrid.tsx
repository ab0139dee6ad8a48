/*
 * Turns campaign categories into cards and hands them to an offers grid. Entries are filtered,
 * limited and renamed to the grid's fields on each render. Without a title or a single usable
 * card, an empty block takes the grid's place and receives the same ready callback.
 */
import { memo, type ReactNode } from 'react';
import { View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { useMolecule } from '@framework/core/registry';
import type { BannerPayloads } from '@framework/services/api/banners.types';
import { useOnComponentReady } from '@framework/ui/hooks/useOnComponentReady';
import { useTheme } from '@framework/ui/theme/useTheme';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import { useBannerClick } from '../hooks/bannerAnalytics';
import { isActive, withFields } from '../model/banners';
import type { BlockProps } from '../model/blockProps';
import { preset } from '../model/campaignStyles';
import { EmptyBlock } from '../molecules/EmptyBlock';

export interface CollectionGridProps extends BlockProps {
  title?: string;
  description?: string;
  data?: BannerPayloads['collectionGrid']['categories'];
  numberOfItems?: number;
  presetName?: string;
  cardTitleStyle?: StyleProp<TextStyle>;
  cardDescriptionStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  onCardPress?: (url: string) => void;
}

export const CollectionGrid = memo(function CollectionGrid(props: CollectionGridProps): ReactNode {
  const { title, testID } = props;
  const OffersGrid = useMolecule('OffersGrid');
  const { fontPresets } = useTheme();
  const { onLayout } = useOnComponentReady(props.onComponentReady);
  const reportClick = useBannerClick();

  // The limit comes after the filter, so an inactive entry does not use up a place: with a limit
  // of 4, a fifth entry moves up. An undefined limit keeps all cards, and 0 keeps none, which
  // leads to the empty block.
  const cards = withFields(props.data, 'title', 'imageURL', 'link')
    .filter(isActive)
    .slice(0, props.numberOfItems)
    .map((entry) => ({
      primaryText: entry.title,
      secondaryText: entry.description,
      imageUrl: entry.imageURL,
      link: entry.link,
    }));
  // The title is required even when there are cards.
  if (cards.length === 0 || !title)
    return <EmptyBlock onComponentReady={onLayout} testID={testID} />;

  return (
    <View testID={testID} style={props.containerStyle} onLayout={onLayout}>
      <OffersGrid
        testID={composeTestID(testID, 'offersGrid')}
        title={title}
        subtitle={props.description}
        data={cards}
        cardPrimaryTextStyle={[props.cardTitleStyle, preset(fontPresets, props.presetName)]}
        cardSecondaryTextStyle={props.cardDescriptionStyle}
        onCardPress={({ link }) => {
          // The click is reported before the link is followed, and also for a card without a link.
          reportClick();
          if (link) props.onCardPress?.(link);
        }}
      />
    </View>
  );
});
