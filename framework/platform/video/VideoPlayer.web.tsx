import {
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  type ReactNode,
} from 'react';
import { View } from 'react-native';

import type { VideoPlayerProps } from './types';

const VIDEO_STYLE = {
  position: 'absolute',
  width: '100%',
  height: '100%',
  objectFit: 'cover',
} as const;

// Browsers refuse to start sound unasked, and a pause rejects a start that is under way.
const play = (video: HTMLVideoElement | null) => void video?.play().catch(() => undefined);

export function VideoPlayer({
  ref,
  uri,
  muted = false,
  paused = false,
  repeat = false,
  style,
  testID,
  onLoad,
  onReadyForDisplay,
  onEnd,
  onError,
}: VideoPlayerProps): ReactNode {
  const video = useRef<HTMLVideoElement>(null);
  const reportLoad = ({ videoWidth, videoHeight }: HTMLVideoElement) =>
    onLoad?.({ naturalSize: { width: videoWidth, height: videoHeight } });

  // React makes the element before it mounts it, and misses the events in between.
  const catchUp = useEffectEvent((element: HTMLVideoElement) => {
    if (element.error) onError?.();
    if (element.readyState >= element.HAVE_METADATA) reportLoad(element);
    if (element.readyState >= element.HAVE_CURRENT_DATA) onReadyForDisplay?.();
  });
  useLayoutEffect(() => {
    if (video.current) catchUp(video.current);
  }, []);
  useEffect(() => (paused ? video.current?.pause() : play(video.current)), [paused, uri]);
  useImperativeHandle(
    ref,
    () => ({
      seek(seconds) {
        if (video.current) video.current.currentTime = seconds;
      },
    }),
    [],
  );

  return (
    <View style={style} testID={testID}>
      <video
        ref={video}
        src={uri}
        muted={muted}
        playsInline
        preload="auto"
        style={VIDEO_STYLE}
        onLoadedMetadata={({ currentTarget }) => reportLoad(currentTarget)}
        onLoadedData={() => onReadyForDisplay?.()}
        onError={() => onError?.()}
        // With the `loop` attribute the end would never be reported.
        onEnded={({ currentTarget }) => {
          if (repeat) play(currentTarget);
          onEnd?.();
        }}
      />
    </View>
  );
}
