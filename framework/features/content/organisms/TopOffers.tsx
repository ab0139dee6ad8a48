/*
 * Shows a campaign's offers as a carousel or a grid. One filtered and limited list feeds both
 * layouts, and is mapped to the field names that the chosen molecule takes. Presses from either
 * layout meet in one function, which reports the click before it hands on the link. When no offer
 * is left, an empty block is drawn instead and receives the readiness callback.
 */
import { memo, type ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { useMolecule, useOrganismStyles } from '@framework/core/registry';
import type { BannerPayloads } from '@framework/services/api/banners.types';
import { useOnComponentReady } from '@framework/ui/hooks/useOnComponentReady';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import { useBannerClick } from '../hooks/bannerAnalytics';
import { isActive, withFields } from '../model/banners';
import type { BlockProps } from '../model/blockProps';
import { aligned, ink } from '../model/campaignStyles';
import { EmptyBlock } from '../molecules/EmptyBlock';

type Payload = BannerPayloads['topOffers'];

/**
 * The limit arrives as numberOfItems, so numberOfCategories is dropped from the inherited
 * settings.
 */
export interface TopOffersProps
  extends BlockProps, Omit<NonNullable<Payload['settings']>, 'numberOfCategories'> {
  data?: Payload['categories'];
  numberOfItems?: number;
  /** "carousel"; any other is the grid. */
  visualStyle?: string;
  containerStyle?: StyleProp<ViewStyle>;
  onCardPress?: (url: string) => void;
}

export const TopOffers = memo(function TopOffers(props: TopOffersProps): ReactNode {
  const { title, testID } = props;
  const CarouselCategory = useMolecule('CarouselCategory');
  const OffersGrid = useMolecule('OffersGrid');
  const styles = useOrganismStyles('topOffersStylesCreator');
  const { onLayout } = useOnComponentReady(props.onComponentReady);
  const reportClick = useBannerClick();

  // The limit is applied last, so inactive offers take up no places: with a limit of 2 and four
  // complete offers of which the first is inactive, the second and third are shown. An undefined
  // limit keeps the whole list, and 0 leads to the empty block.
  const offers = withFields(props.data, 'name', 'imageURL')
    .filter(isActive)
    .slice(0, props.numberOfItems);
  // This return has to stay below the hooks, because React needs the same hooks in each render and
  // the list can become empty later.
  if (offers.length === 0) return <EmptyBlock onComponentReady={onLayout} testID={testID} />;

  // Spread into either molecule, so both layouts share one title and title style.
  const heading = {
    title,
    titleStyle: [styles.title, ink(props.titleColor), aligned(props.titleTextPosition)],
  };
  const labelColor = ink(props.offerLabelColor);

  // A press on an offer without a link is still reported, but onCardPress is not called.
  function press(elementName?: string, link?: string) {
    reportClick({ header: title, elementName });
    if (link) props.onCardPress?.(link);
  }

  return (
    <View testID={testID} style={props.containerStyle} onLayout={onLayout}>
      {props.visualStyle === 'carousel' ? (
        <CarouselCategory
          {...heading}
          testID={composeTestID(testID, 'carouselCategory')}
          variant="squareWithPromo"
          isCenterAlignment
          items={offers.map(({ name, label, imageURL, link }) => ({
            title: name,
            subtitle: label,
            imgUrl: imageURL,
            deepLinkUrl: link,
          }))}
          categorySubtitleStyle={labelColor}
          onCategoryPress={(item) => press(item.title, item.deepLinkUrl)}
        />
      ) : (
        <OffersGrid
          {...heading}
          testID={composeTestID(testID, 'offersGrid')}
          data={offers.map(({ name, label, imageURL, link }) => ({
            primaryText: name,
            secondaryText: label,
            imageUrl: imageURL,
            link,
          }))}
          cardPrimaryTextStyle={styles.cardText}
          cardSecondaryTextStyle={[styles.cardText, labelColor]}
          onCardPress={(card) => press(card.primaryText, card.link)}
        />
      )}
    </View>
  );
});
