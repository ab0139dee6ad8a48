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

const getImageStyle = ({ assetType, iconSize = '', imageAspectRatio = '1:1' }: Payload) =>
  assetType === 'icon'
    ? ICON_SIZES[iconSize]
    : { aspectRatio: imageAspectRatioMap[imageAspectRatio] };

export const ContentCardBanner = memo(function ContentCardBanner(
  props: ContentCardBannerProps,
): ReactNode {
  const {
    primaryButton: primary,
    secondaryButton: secondary,
    containerStyle,
    onLinkPress,
    testID,
  } = props;
  const ContentCard = useOrganism('ContentCard');
  const styles = useOrganismStyles('contentCardBannerStylesCreator');
  const { onLayout } = useOnComponentReady(props.onComponentReady);
  const backgroundColor = containerStyle?.backgroundColor;
  // The card leaves out a button that has no handler.
  const follow = (url?: string) => (url ? () => onLinkPress?.(url) : undefined);

  return (
    <ContentCard
      testID={composeTestID(testID, 'contentCard')}
      imageIconUrl={props.imageIconUrl}
      iconImageContainerStyle={getImageStyle(props)}
      title={props.title}
      titleStyle={[ink(props.titleColor), !!backgroundColor && { backgroundColor }]}
      description={props.description}
      descriptionStyle={ink(props.descriptionColor)}
      isContentWithBorder={props.outlineIsEnabled === 'enabled'}
      primaryButtonText={primary?.title}
      primaryButtonStyles={{
        text: ink(primary?.presetColor),
        container: fill(primary?.backgroundColor),
      }}
      onPrimaryButtonPress={follow(primary?.url)}
      secondaryButtonText={secondary?.title}
      secondaryButtonStyles={{
        text: ink(secondary?.presetColor),
        container: stroke(secondary?.backgroundColor),
      }}
      onSecondaryButtonPress={follow(secondary?.url)}
      linkButtons={props.linkButtons}
      linkStyle={props.linkButtons?.map(({ presetColor }) => ({ text: ink(presetColor) }))}
      onLinkPress={onLinkPress}
      containerStyle={[styles.container, containerStyle]}
      onLayout={onLayout}
    >
      <View style={[styles.contentBlock, { backgroundColor }]}>
        <Text
          testID={composeTestID(testID, 'contentPlaceHolder')}
          textBreakStrategy="simple"
          style={[styles.content, ink(props.contentPlaceholderTextColor)]}
        >
          {props.contentPlaceholderText}
        </Text>
      </View>
    </ContentCard>
  );
});
