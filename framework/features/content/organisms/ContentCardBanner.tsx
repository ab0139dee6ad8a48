/*
 * Adapts a campaign payload to the registry's ContentCard and places the placeholder text inside
 * it as a child. Colours and image size are first worked out by plain functions, then spread onto
 * the card together with texts, press handlers and container style. Presses go back to the caller
 * through onLinkPress, and the card's layout event drives the ready signal.
 */
import { memo, type ReactNode } from 'react';
import { View, type ViewStyle } from 'react-native';

import { useOrganism, useOrganismStyles } from '@framework/core/registry';
import type { BannerPayloads } from '@framework/services/api/banners.types';
import { Text } from '@framework/ui/atoms/Text';
import { useOnComponentReady } from '@framework/ui/hooks/useOnComponentReady';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import { imageAspectRatioMap } from '../model/banners';
import type { BlockProps } from '../model/blockProps';
import { fill, ink, stroke } from '../model/campaignStyles';

type Payload = BannerPayloads['contentCardBanner'];

export type ContentCardBannerProps = BlockProps & Payload & { onLinkPress?: (url: string) => void };

/**
 * The ratio is derived from the two sides, so they cannot disagree: size(84, 32) also gives
 * aspectRatio 2.625.
 */
const size = (width: number, height: number): ViewStyle => ({
  width,
  height,
  aspectRatio: width / height,
});

const ICON_SIZES: Partial<Record<string, ViewStyle>> = {
  small: size(24, 24),
  medium: size(64, 64),
  large: size(144, 144),
  long: size(84, 32),
};

/**
 * An icon takes a fixed size from the table, and a size the table does not list gives undefined,
 * so no style is added. Other assets get only an aspect ratio, 1:1 when the payload names none.
 */
const getImageStyle = ({ assetType, iconSize = '', imageAspectRatio = '1:1' }: Payload) =>
  assetType === 'icon'
    ? ICON_SIZES[iconSize]
    : { aspectRatio: imageAspectRatioMap[imageAspectRatio] };

/**
 * The primary button uses its backgroundColor as a fill, while the secondary button passes the
 * same field to stroke.
 */
function getContentCardLayout(payload: Payload) {
  const { primaryButton: primary, secondaryButton: secondary } = payload;
  const backgroundColor = payload.containerStyle?.backgroundColor;
  const contentBlockBgcolor = backgroundColor ? { backgroundColor } : undefined;

  // Apart from imageIconStyle, contentBlockBgcolor and contentTextStyle, these keys are spread
  // onto ContentCard as they stand, so they must keep the card's prop names.
  return {
    imageIconStyle: getImageStyle(payload),
    contentBlockBgcolor,
    contentTextStyle: ink(payload.contentPlaceholderTextColor),
    // A framed title needs the background to break the frame's line.
    titleStyle: [ink(payload.titleColor), contentBlockBgcolor],
    descriptionStyle: ink(payload.descriptionColor),
    primaryButtonStyles: {
      text: ink(primary?.presetColor),
      container: fill(primary?.backgroundColor),
    },
    secondaryButtonStyles: {
      text: ink(secondary?.presetColor),
      container: stroke(secondary?.backgroundColor),
    },
    linkStyle: payload.linkButtons?.map(({ presetColor }) => ({ text: ink(presetColor) })),
  };
}

export const ContentCardBanner = memo(function ContentCardBanner(
  props: ContentCardBannerProps,
): ReactNode {
  const { primaryButton, secondaryButton, onLinkPress, testID } = props;
  const ContentCard = useOrganism('ContentCard');
  const styles = useOrganismStyles('contentCardBannerStylesCreator');
  const { onLayout } = useOnComponentReady(props.onComponentReady);
  // These three are taken out because they are applied by hand below; what remains in cardStyles
  // goes straight to the card.
  const { imageIconStyle, contentBlockBgcolor, contentTextStyle, ...cardStyles } =
    getContentCardLayout(props);
  // The card leaves out a button that has no handler.
  const follow = (url?: string) => (url ? () => onLinkPress?.(url) : undefined);

  // cardStyles is spread first, so a prop written out below it would win over a key of the same
  // name.
  return (
    <ContentCard
      {...cardStyles}
      testID={composeTestID(testID, 'contentCard')}
      imageIconUrl={props.imageIconUrl}
      iconImageContainerStyle={imageIconStyle}
      title={props.title}
      description={props.description}
      isContentWithBorder={props.outlineIsEnabled === 'enabled'}
      primaryButtonText={primaryButton?.title}
      onPrimaryButtonPress={follow(primaryButton?.url)}
      secondaryButtonText={secondaryButton?.title}
      onSecondaryButtonPress={follow(secondaryButton?.url)}
      linkButtons={props.linkButtons}
      onLinkPress={onLinkPress}
      containerStyle={[styles.container, props.containerStyle]}
      onLayout={onLayout}
    >
      <View style={[styles.contentBlock, contentBlockBgcolor]}>
        <Text
          testID={composeTestID(testID, 'contentPlaceHolder')}
          textBreakStrategy="simple"
          style={[styles.content, contentTextStyle]}
        >
          {props.contentPlaceholderText}
        </Text>
      </View>
    </ContentCard>
  );
});
