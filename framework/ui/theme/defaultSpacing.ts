/**
 * The spacing scale: step n is 4n, so x5 is 20.
 */
export const defaultSpacing = {
  x1: 4,
  x2: 8,
  x3: 12,
  x4: 16,
  x5: 20,
  x6: 24,
  x7: 28,
  x8: 32,
  x9: 36,
  x10: 40,
  x11: 44,
  x12: 48,
  x13: 52,
  x14: 56,
  x15: 60,
  x16: 64,
};

export type Spacing = typeof defaultSpacing;
