/*
 * Plays a video through an `expo-video` player that the hook owns. Effects carry the props over to
 * the player, its events are passed back to the callbacks, and the view only draws it.
 */
import { useEventListener } from 'expo';
import { useVideoPlayer, VideoView, type VideoPlayer as Player } from 'expo-video';
import { useEffect, useImperativeHandle, type ReactNode } from 'react';
import { AppState } from 'react-native';

import type { VideoPlayerProps } from './types';

/**
 * These settings are plain properties of the player, so assigning them is enough. `void` keeps the
 * effect below from returning the player as its cleanup.
 */
const configure = (
  player: Player,
  settings: Partial<Pick<Player, 'muted' | 'loop' | 'currentTime'>>,
) => void Object.assign(player, settings);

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
  const player = useVideoPlayer({ uri, useCaching: true });

  useEffect(() => configure(player, { muted, loop: repeat }), [player, muted, repeat]);
  useEffect(() => {
    // Returning before the subscription means that a paused video does not start when the app
    // comes back. When `paused` turns true later, the cleanup has already removed the listener.
    if (paused) return player.pause();
    player.play();
    // The kit stops every video in the background, and leaves it so.
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'active') player.play();
    });
    return () => subscription.remove();
  }, [player, paused]);
  useImperativeHandle(ref, () => ({ seek: (currentTime) => configure(player, { currentTime }) }), [
    player,
  ]);

  useEventListener(player, 'playToEnd', () => onEnd?.());
  useEventListener(player, 'statusChange', ({ status }) => status === 'error' && onError?.());
  // A source without a video track has no size to report, so `onLoad` is not called.
  useEventListener(player, 'sourceLoad', ({ availableVideoTracks: [track] }) => {
    if (track) onLoad?.({ naturalSize: track.size });
  });

  return (
    <VideoView
      player={player}
      style={style}
      testID={testID}
      contentFit="cover"
      nativeControls={false}
      // Android's default surface can neither fade nor be clipped.
      surfaceType="textureView"
      pointerEvents="none"
      onFirstFrameRender={onReadyForDisplay}
    />
  );
}
