/*
 * Draws a remote or bundled picture in a styled box, with a placeholder while it loads and an icon
 * when there is none or it failed. A failure takes the picture away and mounts `Retry`, which
 * waits and then sets the state to retrying; that mounts the picture again, to end as loaded or
 * failed.
 */
import { useEffect, useState, type ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAtom, useAtomStyles } from '@framework/core/registry';
import { Picture, prefetchPicture } from '@framework/platform/picture/Picture';
import type { LoadedPicture, PictureSource } from '@framework/platform/picture/types';
import { useLocale } from '@framework/services/hooks';

import { useIsInView } from '../hooks/useIsInView';
import { useTheme } from '../theme/useTheme';

/** A remote picture, or one of the theme's. */
export type ImageSource = PictureSource;

export interface ImageProps {
  source?: ImageSource;
  style?: StyleProp<ViewStyle>;
  resizeMode?: 'cover' | 'contain' | 'stretch';
  /** Draws the picture as a circle of this diameter. */
  roundImageSize?: number;
  /** Mirrors the picture in a right-to-left layout. */
  flipRTL?: boolean;
  onLoad?: (picture: LoadedPicture) => void;
  onLoadEnd?: () => void;
  onErrorHandler?: () => void;
  testID?: string;
  accessibilityLabel?: string;
}

interface Outcome {
  address: string | number | undefined;
  state: 'loaded' | 'failed' | 'retrying';
  /**
   * Carried through retrying and loaded, as it sets the next wait and tells whether the callers
   * were already informed.
   */
  failures: number;
}

const FADE_IN_MS = 150;
const FIRST_RETRY_MS = 4000;
const LAST_RETRY_MS = 64_000;

export function preloadImage(uri?: string): void {
  if (uri) prefetchPicture(uri);
}

/** Tries a failed picture again, as a page such as home can stay open long after the connection is back. */
function Retry({ failures, onRetry }: { failures: number; onRetry: () => void }): ReactNode {
  const isInView = useIsInView();
  // `onRetry` is a new function on each render of Image; used directly, it would restart the timer
  // each time.
  const retry = useStaticCallback(onRetry);

  useEffect(() => {
    // Out of view no timer runs, and coming back starts the full wait again.
    if (!isInView) return;
    // Doubles from 4 s: the second failure waits 8 s, the fifth 64 s, and the sixth is held at 64
    // s instead of 128 s.
    const timer = setTimeout(retry, Math.min(FIRST_RETRY_MS * 2 ** (failures - 1), LAST_RETRY_MS));
    return () => clearTimeout(timer);
  }, [isInView, failures, retry]);
  return null;
}

export function Image({
  source,
  style,
  resizeMode = 'cover',
  roundImageSize,
  flipRTL,
  onLoad,
  onLoadEnd,
  onErrorHandler,
  testID,
  accessibilityLabel,
}: ImageProps): ReactNode {
  const Icon = useAtom('Icon');
  const styles = useAtomStyles('imageStylesCreator');
  const { colors } = useTheme();
  const { isRTL } = useLocale();

  // Kept by address, so that a recycled list row starts afresh with its new picture.
  const address = typeof source === 'object' ? source.uri : source;
  const [outcome, setOutcome] = useState<Outcome>();
  // The second check of `outcome` matters without a source: both addresses are then undefined and
  // equal, though there is no outcome to read.
  const { state, failures } =
    outcome?.address === address && outcome ? outcome : { state: undefined, failures: 0 };
  const isLoaded = state === 'loaded';
  // A number is a bundled picture, which needs neither placeholder nor fade.
  const isBundled = typeof source === 'number';

  return (
    <View
      testID={testID}
      style={[
        styles.container,
        !isBundled && !isLoaded && styles.placeholder,
        roundImageSize !== undefined && {
          width: roundImageSize,
          height: roundImageSize,
          borderRadius: roundImageSize / 2,
        },
        style,
      ]}
    >
      {(!address || (failures > 0 && !isLoaded)) && (
        <Icon name="Image" color={colors.icons.disabled} />
      )}
      {state === 'failed' && (
        <Retry
          failures={failures}
          onRetry={() => setOutcome({ address, state: 'retrying', failures })}
        />
      )}
      {!!source && !!address && state !== 'failed' && (
        <Picture
          source={source}
          fit={resizeMode === 'stretch' ? 'fill' : resizeMode}
          fadeInMs={isBundled ? 0 : FADE_IN_MS}
          isMirrored={flipRTL && isRTL}
          label={accessibilityLabel}
          onLoad={(picture) => {
            setOutcome({ address, state: 'loaded', failures });
            onLoad?.(picture);
            // After an earlier failure `onLoadEnd` has already been called, so a late success
            // calls `onLoad` alone.
            if (!failures) onLoadEnd?.();
          }}
          onError={() => {
            setOutcome({ address, state: 'failed', failures: failures + 1 });
            // Only the first failure reaches the caller; later ones just raise the count and
            // lengthen the wait.
            if (failures) return;
            onErrorHandler?.();
            onLoadEnd?.();
          }}
        />
      )}
    </View>
  );
}
