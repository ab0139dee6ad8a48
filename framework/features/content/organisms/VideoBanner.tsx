import { memo, type ReactNode } from 'react';
import { View } from 'react-native';

import { useMolecule, useOrganism } from '@framework/core/registry';
import type { BannerPayloads } from '@framework/services/api/banners.types';
import { useOnComponentReady } from '@framework/ui/hooks/useOnComponentReady';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import { useBannerClick } from '../hooks/bannerAnalytics';
import { parseNewlineDelimiters } from '../model/banners';
import type { BlockProps } from '../model/blockProps';
import { ink } from '../model/campaignStyles';
import { EmptyBlock } from '../molecules/EmptyBlock';

export type VideoBannerProps = BlockProps &
  BannerPayloads['videoBanner'] & {
    /** For the "default" type. A card always plays muted. */
    isMuted?: boolean;
    onButtonPress?: (link: string) => void;
  };

export const VideoBanner = memo(function VideoBanner(props: VideoBannerProps): ReactNode {
  const { mediaUrl, thumbnailUrl, header, buttonLabel, containerStyle, testID } = props;
  const TextSectionTitle = useMolecule('TextSectionTitle');
  const VideoContainer = useMolecule('VideoContainer');
  const BannerCard = useOrganism('BannerCard');
  const { onLayout } = useOnComponentReady(props.onComponentReady);
  const reportClick = useBannerClick();
  if (!mediaUrl) return <EmptyBlock onComponentReady={onLayout} testID={testID} />;

  const color = ink(props.textColor);
  const video = {
    mediaUrl,
    thumbnailUrl,
    autoplay: props.autoplay === 'true',
    onPress: () => reportClick({ header, elementType: 'card' }),
  };

  if (props.type === 'default') {
    return (
      <View testID={testID} style={containerStyle} onLayout={onLayout}>
        {!!header && (
          <TextSectionTitle
            testID={composeTestID(testID, 'videoTitle')}
            title={header}
            titleStyle={color}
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
      containerStyle={containerStyle}
      taglineStyle={color}
      headerStyle={color}
      descriptionStyle={color}
      onButtonPress={(link) => {
        reportClick({ header, elementName: buttonLabel });
        props.onButtonPress?.(link);
      }}
      onLayout={onLayout}
    />
  );
});
