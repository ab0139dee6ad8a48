/*
 * Draws a video banner in one of two layouts: the "default" type puts an optional heading above a
 * video container, and other types use a BannerCard with texts and a button. VideoBanner prepares
 * the video settings once and gives them to whichever layout is chosen. Presses on the video and
 * on the button go to separate analytics handlers. Without a media URL neither layout is used and
 * an empty block is drawn.
 */
import { memo, type ReactNode } from 'react';
import { View } from 'react-native';

import { useMolecule, useOrganism } from '@framework/core/registry';
import type { BannerPayloads } from '@framework/services/api/banners.types';
import { useOnComponentReady } from '@framework/ui/hooks/useOnComponentReady';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import { useVideoBannerAnalytics } from '../hooks/bannerAnalytics';
import { parseNewlineDelimiters } from '../model/banners';
import type { BlockProps } from '../model/blockProps';
import { ink, OWN_HEIGHT } from '../model/campaignStyles';
import { EmptyBlock } from '../molecules/EmptyBlock';
import type { VideoContainerProps } from '../molecules/VideoContainer';

export type VideoBannerProps = BlockProps &
  BannerPayloads['videoBanner'] & {
    /** For the "default" type. A card always plays muted. */
    isMuted?: boolean;
    onButtonPress?: (link: string) => void;
  };

/**
 * The settings that both layouts accept under the same names, which lets one object be spread into
 * either.
 */
type Video = Pick<VideoContainerProps, 'mediaUrl' | 'thumbnailUrl' | 'autoplay' | 'onPress'>;

/**
 * Has hooks of its own and is reached only after conditional returns, so it must be rendered as an
 * element. Calling it as a plain function would make the hook order of VideoBanner vary.
 */
function DefaultVideoBanner({
  video,
  header,
  testID,
  ...props
}: VideoBannerProps & { video: Video; onLayout: () => void }): ReactNode {
  const TextSectionTitle = useMolecule('TextSectionTitle');
  const VideoContainer = useMolecule('VideoContainer');

  return (
    <View testID={testID} style={props.containerStyle} onLayout={props.onLayout}>
      {!!header && (
        <TextSectionTitle
          testID={composeTestID(testID, 'videoTitle')}
          title={header}
          titleStyle={ink(props.textColor)}
        />
      )}
      <VideoContainer
        {...video}
        testID={composeTestID(testID, 'videoContainer')}
        iconName="Play"
        iconColor={props.iconColor}
        isMuted={props.isMuted}
      />
    </View>
  );
}

export const VideoBanner = memo(function VideoBanner(props: VideoBannerProps): ReactNode {
  const { mediaUrl, thumbnailUrl, header, buttonLabel, containerStyle, testID } = props;
  const BannerCard = useOrganism('BannerCard');
  const { onLayout } = useOnComponentReady(props.onComponentReady);
  const { handleBannerClickAnalytics, handleButtonClickAnalytics } = useVideoBannerAnalytics(props);
  if (!mediaUrl) return <EmptyBlock onComponentReady={onLayout} testID={testID} />;

  // autoplay arrives as text, and only the exact value "true" turns it on. A truthiness test would
  // also accept "false", since it is a non-empty string.
  const video: Video = {
    mediaUrl,
    thumbnailUrl,
    autoplay: props.autoplay === 'true',
    onPress: handleBannerClickAnalytics,
  };
  if (props.type === 'default')
    return <DefaultVideoBanner {...props} video={video} onLayout={onLayout} />;

  // One colour serves the tagline, header and description.
  const color = ink(props.textColor);
  // The caller's containerStyle follows OWN_HEIGHT in the style array, so it wins where both set
  // the same property. A missing button link becomes an empty string, so item is a string in
  // either case.
  return (
    <BannerCard
      {...video}
      testID={testID}
      contentType="video"
      contentPosition={props.contentPosition}
      item={props.buttonLink ?? ''}
      tagline={props.tagline}
      header={parseNewlineDelimiters(header)}
      description={parseNewlineDelimiters(props.description)}
      buttonText={parseNewlineDelimiters(buttonLabel)}
      containerStyle={[OWN_HEIGHT, containerStyle]}
      taglineStyle={color}
      headerStyle={color}
      descriptionStyle={color}
      onButtonPress={(link) => {
        // The click is reported before the link is handed over, and also when no onButtonPress was
        // given.
        handleButtonClickAnalytics();
        props.onButtonPress?.(link);
      }}
      onLayout={onLayout}
    />
  );
});
