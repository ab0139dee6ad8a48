/*
 * Draws a remote or bundled picture with expo-image, stretched over its parent.
 */
import { Image } from 'expo-image';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import type { PictureProps } from './types';

/**
 * The promise is dropped, so callers can't tell when or whether the picture has arrived.
 */
export const prefetchPicture = (uri: string) => void Image.prefetch(uri);

export function Picture({
  source,
  fit,
  fadeInMs = 0,
  isMirrored,
  label = '',
  onLoad,
  onError,
}: PictureProps): ReactNode {
  // A bundled picture is a bare number with no uri or priority, so the number as text becomes its
  // recycling key.
  const isBundled = typeof source === 'number';
  return (
    <Image
      source={source}
      recyclingKey={isBundled ? String(source) : source.uri}
      priority={isBundled ? undefined : source.priority}
      contentFit={fit}
      transition={fadeInMs}
      accessibilityLabel={label}
      style={[styles.picture, isMirrored && styles.mirrored]}
      onLoad={onLoad}
      onError={onError}
    />
  );
}

const styles = StyleSheet.create({
  picture: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  mirrored: { transform: [{ scaleX: -1 }] },
});
