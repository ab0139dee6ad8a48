import { useState, type ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { useAtom, useAtomStyles } from '@framework/core/registry';
import { Picture, prefetchPicture } from '@framework/platform/picture/Picture';
import type { LoadedPicture, PictureSource } from '@framework/platform/picture/types';
import { useLocale } from '@framework/services/hooks';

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

const FADE_IN_MS = 150;

/** Fetches a picture that is about to be shown. */
export function preloadImage(uri?: string): void {
  if (uri) prefetchPicture(uri);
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
  const [outcome, setOutcome] = useState<{ address: typeof address; isLoaded: boolean }>();
  const isLoaded = outcome?.address === address ? outcome?.isLoaded : undefined;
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
      {!source || !address || isLoaded === false ? (
        <Icon name="Image" color={colors.icons.disabled} />
      ) : (
        <Picture
          source={source}
          fit={resizeMode === 'stretch' ? 'fill' : resizeMode}
          fadeInMs={isBundled ? 0 : FADE_IN_MS}
          isMirrored={flipRTL && isRTL}
          label={accessibilityLabel}
          onLoad={(picture) => {
            setOutcome({ address, isLoaded: true });
            onLoad?.(picture);
            onLoadEnd?.();
          }}
          onError={() => {
            setOutcome({ address, isLoaded: false });
            onErrorHandler?.();
            onLoadEnd?.();
          }}
        />
      )}
    </View>
  );
}
