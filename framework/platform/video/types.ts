import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface VideoHandle {
  seek(seconds: number): void;
}

/** The video covers its box and has no controls. Phones cache what they play. */
export interface VideoPlayerProps {
  ref?: Ref<VideoHandle>;
  uri: string;
  muted?: boolean;
  paused?: boolean;
  repeat?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  onLoad?: (video: { naturalSize: { width: number; height: number } }) => void;
  /** The first frame is on screen. */
  onReadyForDisplay?: () => void;
  /** Called at the end of every run, also of a repeating video. */
  onEnd?: () => void;
  onError?: () => void;
}
