/*
 * Plays a looping video in a pressable area, with an optional thumbnail until the video is ready
 * for display and the children laid over both. A press shows the video layer and starts or pauses
 * playback. The player's callbacks feed the same state: being ready hides the thumbnail, reaching
 * the end pauses a video that did not autoplay, and an error pauses it and marks the player for
 * replacement. The box takes its shape from the thumbnail or video that reported its size last.
 */
import { memo, useRef, useState, type PropsWithChildren, type ReactNode } from 'react';
import { Pressable, View } from 'react-native';

import { PRESS_AREA } from '@framework/core/constants/layout';
import { useAtom, useMoleculeStyles } from '@framework/core/registry';
import type { VideoHandle } from '@framework/platform/video/types';
import { VideoPlayer } from '@framework/platform/video/VideoPlayer';
import { useLocale } from '@framework/services/hooks';
import type { IconName } from '@framework/ui/theme/iconNames';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import { contentVerticalAlignmentToPositionMap } from '../model/banners';
import { Fade } from './Fade';

export interface VideoContainerProps extends PropsWithChildren {
  mediaUrl: string;
  /** Shown until the first press; no video is fetched before then. */
  thumbnailUrl?: string;
  autoplay?: boolean;
  isMuted?: boolean;
  contentPosition?: string;
  /** Marks the paused video. */
  iconName?: IconName;
  iconColor?: string;
  iconSize?: number;
  onPress?: () => void;
  testID?: string;
}

export const VideoContainer = memo(function VideoContainer({
  mediaUrl,
  thumbnailUrl,
  autoplay = false,
  isMuted = true,
  contentPosition = '',
  iconName,
  iconColor,
  iconSize = 48,
  onPress,
  children,
  testID,
}: VideoContainerProps): ReactNode {
  const { t } = useLocale();
  const Icon = useAtom('Icon');
  const Image = useAtom('Image');
  const styles = useMoleculeStyles('videoContainerStylesCreator');
  const player = useRef<VideoHandle>(null);
  // A ref is enough, because the error handler also sets the paused state and nothing drawn
  // depends on this flag.
  const hasFailed = useRef(false);
  // Serves as the player's key, so raising it unmounts the failed player and mounts a fresh one.
  const [attempt, setAttempt] = useState(0);
  const [aspectRatio, setAspectRatio] = useState(1);
  // The autoplay prop gives only the starting value here. A later change of the prop does not
  // reach this state, so a parent has to remount the component, as BannerCard does with its key.
  const [isPaused, setIsPaused] = useState(!autoplay);
  // Needs both a thumbnail URL and no autoplay. In all other cases the video layer is visible from
  // the first render.
  const [isThumbnailShown, setIsThumbnailShown] = useState(!autoplay && !!thumbnailUrl);
  const [isVideoShown, setIsVideoShown] = useState(!isThumbnailShown);
  const justifyContent = contentVerticalAlignmentToPositionMap[contentPosition];

  function fit({ width, height }: { width: number; height: number }) {
    // A width or height of 0 would give a useless ratio, so the previous one stays. A size of 1920
    // by 1080 gives about 1.78.
    if (width && height) setAspectRatio(width / height);
  }

  function press() {
    onPress?.();
    // A player never recovers from a failure, so the next press makes a new one.
    if (hasFailed.current) setAttempt(attempt + 1);
    hasFailed.current = false;
    setIsVideoShown(true);
    // While the thumbnail is up, a press means play, even if pressed twice. Afterwards it toggles.
    // A failure leaves the state paused, so the press that replaces the player also starts it.
    setIsPaused(!isThumbnailShown && !isPaused);
  }

  return (
    <Pressable
      testID={composeTestID(testID, 'touchable')}
      {...(children
        ? PRESS_AREA
        : { role: 'button', 'aria-label': t(isPaused ? 'video.play' : 'video.pause') })}
      style={styles.container}
      onPress={press}
    >
      <View style={[styles.shape, { aspectRatio }]} />
      <Fade
        testID={composeTestID(testID, 'thumbnailImageFade')}
        visible={isThumbnailShown}
        style={styles.layer}
      >
        <Image
          testID={composeTestID(testID, 'thumbnailImage')}
          source={{ uri: thumbnailUrl }}
          style={styles.layer}
          onLoad={({ source }) => fit(source)}
        />
      </Fade>
      <Fade testID={composeTestID(testID, 'videoFade')} visible={isVideoShown} style={styles.layer}>
        <VideoPlayer
          key={attempt}
          ref={player}
          testID={composeTestID(testID, 'video')}
          uri={mediaUrl}
          muted={isMuted}
          paused={isPaused}
          repeat
          style={styles.layer}
          onLoad={({ naturalSize }) => {
            player.current?.seek(0);
            fit(naturalSize);
          }}
          onReadyForDisplay={() => setIsThumbnailShown(false)}
          onEnd={() => !autoplay && setIsPaused(true)}
          onError={() => {
            hasFailed.current = true;
            setIsPaused(true);
          }}
        />
      </Fade>
      <View
        testID={composeTestID(testID, 'content')}
        style={[styles.contentWrapper, justifyContent && { justifyContent }]}
      >
        {children}
      </View>
      {iconName && isPaused && (
        <View style={styles.videoPauseContainer}>
          <Icon
            testID={composeTestID(testID, 'icon')}
            name={iconName}
            size={iconSize}
            color={iconColor}
          />
        </View>
      )}
    </Pressable>
  );
});
