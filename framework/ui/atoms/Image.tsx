import { Image as ExpoImage, type ImageLoadEventData } from 'expo-image';
import { useState, type ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { useAtom, useAtomStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';

import { useTheme } from '../theme/useTheme';

/** A remote picture, or one of the theme's. */
export type ImageSource = { uri?: string; priority?: 'low' | 'normal' | 'high' } | number;

export interface ImageProps {
  source?: ImageSource;
  style?: StyleProp<ViewStyle>;
  resizeMode?: 'cover' | 'contain' | 'stretch';
  /** Draws the picture as a circle of this diameter. */
  roundImageSize?: number;
  /** Mirrors the picture in a right-to-left layout. */
  flipRTL?: boolean;
  onLoad?: (event: ImageLoadEventData) => void;
  onLoadEnd?: () => void;
  onErrorHandler?: () => void;
  testID?: string;
  accessibilityLabel?: string;
}

const FADE_IN_MS = 150;

/** Fetches a picture that is about to be shown. */
export function preloadImage(uri?: string): void {
  if (uri) void ExpoImage.prefetch(uri);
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
      {!address || isLoaded === false ? (
        <Icon name="Image" color={colors.icons.disabled} />
      ) : (
        <ExpoImage
          source={source}
          recyclingKey={String(address)}
          priority={typeof source === 'object' ? source.priority : undefined}
          contentFit={resizeMode === 'stretch' ? 'fill' : resizeMode}
          transition={isBundled ? 0 : FADE_IN_MS}
          accessibilityLabel={accessibilityLabel ?? ''}
          style={[styles.picture, flipRTL && isRTL && styles.mirrored]}
          onLoad={(event) => {
            setOutcome({ address, isLoaded: true });
            onLoad?.(event);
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
