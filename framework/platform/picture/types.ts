/** A remote picture, or a bundled one. */
export type PictureSource = { uri?: string; priority?: 'low' | 'normal' | 'high' } | number;

export interface LoadedPicture {
  source: { width: number; height: number };
}

/** A picture fills its parent, and lets touches through to it. */
export interface PictureProps {
  source: PictureSource;
  fit: 'cover' | 'contain' | 'fill';
  fadeInMs?: number;
  isMirrored?: boolean;
  label?: string;
  onLoad?: (picture: LoadedPicture) => void;
  onError?: () => void;
}
