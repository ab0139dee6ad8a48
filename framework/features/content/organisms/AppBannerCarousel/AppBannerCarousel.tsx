/*
 * Shows the active campaign slides as a row of snapping cards, with an optional heading. A press
 * on a card or its button ends in the same handler, which either follows the slide's deep link or
 * opens a bottom sheet with the slide's CTAs. The sheet's entries are derived from the selected
 * slide on each render, and each entry follows its own link. A click is reported when a link is
 * chosen, not when the sheet opens.
 */
import { memo, useMemo, useState, type ReactNode } from 'react';
import { View } from 'react-native';

import { ROOT_PORTAL_HOST } from '@framework/core/constants/portals';
import { useMolecule, useOrganism, useOrganismStyles } from '@framework/core/registry';
import type { BannerCarouselSlide, BannerPayloads } from '@framework/services/api/banners.types';
import { Text } from '@framework/ui/atoms/Text';
import { useBottomMenu } from '@framework/ui/hooks/useBottomMenu';
import { useOnComponentReady } from '@framework/ui/hooks/useOnComponentReady';
import { Portal } from '@framework/ui/molecules/sheets/Portal';
import { useTheme } from '@framework/ui/theme/useTheme';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import { useBannerClick } from '../../hooks/bannerAnalytics';
import { isActive, isOverMedia, withFields } from '../../model/banners';
import type { BlockProps } from '../../model/blockProps';
import { fill, ink, preset, stroke } from '../../model/campaignStyles';
import { useBannerCarouselLayout } from './useBannerCarouselLayout';

export type AppBannerCarouselProps = BlockProps &
  BannerPayloads['bannerCardCarousel'] & {
    cardBorderRadius?: number;
    onLinkPress?: (url: string) => void;
  };

/**
 * Accepts a missing slide, because the sheet's actions are computed on each render, including
 * those before a slide has been selected.
 */
const getCtas = (slide?: BannerCarouselSlide) => withFields(slide?.ctaList, 'ctaTitle', 'ctaUrl');

/**
 * A slide after filtering, with the picture and deep link that the card and the press handler use
 * without further checks.
 */
type ActiveSlide = BannerCarouselSlide & { imageUrl: string; deepLinkUrl: string };

interface SlideCardProps extends AppBannerCarouselProps {
  item: ActiveSlide;
  cardWidth: number;
  onPress: (slide: ActiveSlide) => void;
}

function SlideCard({ item, cardWidth, onPress, testID, ...props }: SlideCardProps): ReactNode {
  // The text box is spread into the card before the explicit props, so a field of the same name in
  // the campaign data cannot replace the handlers, styles or testID set here.
  const { textBox = {} } = item;
  const BannerCard = useOrganism('BannerCard');
  const styles = useOrganismStyles('appBannerStylesCreator');
  const { fontPresets } = useTheme();
  const contentPosition = props.textBoxProps?.contentposition;
  // One color for the tagline, header, description and legal text. The header's preset comes after
  // it in the style list and wins where both set the same property.
  const color = ink(props.textColor);

  return (
    <BannerCard
      {...textBox}
      testID={composeTestID(testID, `bannerCard_${textBox.tagline}_${textBox.header}`)}
      item={item}
      mediaUrl={item.imageUrl}
      imageAspectRatio={item.imageAspectRatio ?? '1:1'}
      contentPosition={contentPosition}
      countdown={item.countdown}
      containerStyle={[styles.card, { width: cardWidth, borderRadius: props.cardBorderRadius }]}
      contentStyle={
        !isOverMedia(contentPosition) && [styles.content, fill(props.cardBackgroundColor)]
      }
      taglineStyle={color}
      headerStyle={[color, preset(fontPresets, props.presetName)]}
      descriptionStyle={color}
      legalTextStyle={color}
      buttonStyle={[fill(props.buttonColor), stroke(props.buttonColor)]}
      buttonTextStyle={ink(props.buttonTextColor)}
      onPress={onPress}
      onButtonPress={onPress}
    />
  );
}

export const AppBannerCarousel = memo(function AppBannerCarousel(
  props: AppBannerCarouselProps,
): ReactNode {
  const { slides, numberOfSlides, headerProps, onLinkPress, testID } = props;
  const ActionSheet = useMolecule('ActionSheet');
  const Carousel = useMolecule('Carousel');
  const styles = useOrganismStyles('appBannerStylesCreator');
  const { onLayout } = useOnComponentReady(props.onComponentReady);
  const reportClick = useBannerClick();
  const menu = useBottomMenu();
  // Set by the first press on a slide with CTAs and never cleared. The sheet therefore stays
  // mounted after closing, and the menu alone opens and closes it.
  const [selected, setSelected] = useState<BannerCarouselSlide>();

  // The limit applies before the filter, so an inactive slide within it still uses up a place: a
  // limit of 3 with one inactive slide leaves two cards. A limit that is missing, 0 or not a
  // number becomes undefined, and slice then keeps the whole list.
  const activeSlides = useMemo(
    () =>
      withFields(
        slides?.slice(0, Number(numberOfSlides) || undefined),
        'imageUrl',
        'deepLinkUrl',
      ).filter(isActive),
    [slides, numberOfSlides],
  );
  const { cardWidth, listProps } = useBannerCarouselLayout(activeSlides.length);
  const showHeaderTitle = headerProps?.visibility === 'show' && activeSlides.length > 0;
  // An empty string both hides the heading and goes into the click reports, so a hidden title is
  // not reported either.
  const header = (showHeaderTitle && headerProps.headerTitle) || '';

  function press(slide: ActiveSlide) {
    // CTAs take precedence over the slide's deep link, which is not followed when there is at
    // least one. The slide is stored before the menu opens, so the sheet has its entries.
    if (getCtas(slide).length > 0) {
      setSelected(slide);
      menu.open();
    } else {
      reportClick({
        header,
        slideHeader: slide.textBox?.header,
        elementName: slide.textBox?.buttonText,
      });
      onLinkPress?.(slide.deepLinkUrl);
    }
  }

  const actions = getCtas(selected).map(({ ctaTitle, ctaUrl }) => ({
    id: ctaTitle,
    text: ctaTitle,
    onPress() {
      onLinkPress?.(ctaUrl);
      reportClick({
        header,
        elementType: 'bottomSheetItem',
        slideHeader: selected?.textBox?.header,
        elementName: ctaTitle,
      });
      menu.close();
    },
  }));

  return (
    <View testID={testID} style={[styles.container, props.containerStyle]} onLayout={onLayout}>
      {!!header && (
        <Text testID={composeTestID(testID, 'header')} role="heading" style={styles.header}>
          {header}
        </Text>
      )}
      <Carousel
        testID={composeTestID(testID, 'carousel')}
        items={activeSlides}
        listProps={listProps}
        renderItem={({ item }) => (
          <SlideCard {...props} item={item} cardWidth={cardWidth} onPress={press} />
        )}
      />
      {selected && (
        // Not the tabs' host: an advanced page would cover the sheet.
        <Portal hostName={ROOT_PORTAL_HOST}>
          <ActionSheet
            testID={composeTestID(testID, 'actionSheet')}
            title={selected.ctaListTitle ?? ''}
            items={actions}
            menuProps={menu}
          />
        </Portal>
      )}
    </View>
  );
});
