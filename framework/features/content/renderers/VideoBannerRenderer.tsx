/*
 * Draws a banner's video as a muted, looping player that fills a full-width box and stays paused
 * until the box is pressed. The box starts with the window's proportions and takes the video's own
 * once it has loaded. A missing address or a load error puts an EmptyBlock in its place, which
 * gets the same ready callback.
 */
import { memo, useRef, useState, type ReactNode } from 'react';
import { Pressable, StyleSheet, useWindowDimensions } from 'react-native';

import type { VideoHandle } from '@framework/platform/video/types';
import { VideoPlayer } from '@framework/platform/video/VideoPlayer';
import { useLocale } from '@framework/services/hooks';

import type { BlockProps } from '../model/blockProps';
import type { SdkBanner } from '../model/blocks';
import { getBannerVideoUrl } from '../model/mediaUrls';
import { EmptyBlock } from '../molecules/EmptyBlock';

export const VideoBannerRenderer = memo(function VideoBannerRenderer({
  banner,
  onComponentReady,
}: BlockProps & { banner: SdkBanner }): ReactNode {
  const { t } = useLocale();
  const { width, height } = useWindowDimensions();
  const player = useRef<VideoHandle>(null);
  const [isPaused, setIsPaused] = useState(true);
  // Zero is also the failure mark: onError sets it, and the check below then draws the empty
  // block.
  const [aspectRatio, setAspectRatio] = useState(width / height);
  const uri = getBannerVideoUrl(banner);
  if (!uri || !aspectRatio) return <EmptyBlock onComponentReady={onComponentReady} />;

  return (
    <Pressable
      role="button"
      aria-label={t('video.play')}
      style={{ width, aspectRatio }}
      onPress={() => setIsPaused(false)}
    >
      <VideoPlayer
        ref={player}
        uri={uri}
        muted
        repeat
        paused={isPaused}
        style={StyleSheet.absoluteFill}
        onLoad={({ naturalSize }) => {
          player.current?.seek(0);
          onComponentReady?.();
          // A 1920 by 1080 video gives about 1.78, so a box 390 wide becomes about 219 high.
          setAspectRatio(naturalSize.width / naturalSize.height);
        }}
        onError={() => setAspectRatio(0)}
      />
    </Pressable>
  );
});
