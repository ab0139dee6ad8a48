import { Asset } from 'expo-asset';
import type { ReactNode } from 'react';

import type { PictureProps, PictureSource } from './types';

// Untouchable, or a mouse would drag the picture instead of the list that holds it.
const FILL = {
  position: 'absolute',
  width: '100%',
  height: '100%',
  pointerEvents: 'none',
} as const;
const FETCH_PRIORITIES = { low: 'low', normal: 'auto', high: 'high' } as const;

export function prefetchPicture(uri: string): void {
  new Image().src = uri;
}

const describe = (source: PictureSource): Exclude<PictureSource, number> =>
  typeof source === 'object' ? source : { uri: Asset.fromModule(source).uri };

/** A bare element: the phones' library measures the page for each picture that it draws here. */
export function Picture({
  source,
  fit,
  fadeInMs,
  isMirrored,
  label = '',
  onLoad,
  onError,
}: PictureProps): ReactNode {
  const { uri, priority = 'normal' } = describe(source);
  return (
    <img
      key={uri}
      src={uri}
      alt={label}
      loading="lazy"
      decoding="async"
      fetchPriority={FETCH_PRIORITIES[priority]}
      style={{ ...FILL, objectFit: fit, transform: isMirrored ? 'scaleX(-1)' : undefined }}
      onLoad={({ currentTarget: image }) => {
        if (fadeInMs) image.animate({ opacity: [0, 1] }, fadeInMs);
        onLoad?.({ source: { width: image.naturalWidth, height: image.naturalHeight } });
      }}
      onError={onError}
    />
  );
}
