/**
 * Builds gradient values; the shared noGradient has no colours.
 */
export interface Gradient {
  colors: string[];
  /** In degrees. */
  angle: number;
}

export const gradient = (colors: string[], angle: number): Gradient => ({ colors, angle });

export const noGradient = gradient([], 0);
