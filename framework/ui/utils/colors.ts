/**
 * Reads six-digit hex colours with a leading `#`, either to add an alpha or to name the colour
 * family of each part of a swatch. Channels start at offsets 1, 3 and 5, so '#FF8000' with 0.5
 * gives 'rgba(255, 128, 0, 0.5)'.
 */
export function hexWithAlpha(color: string, alpha: number): string {
  const channels = [1, 3, 5].map((start) => parseInt(color.slice(start, start + 2), 16));
  return `rgba(${[...channels, alpha].join(', ')})`;
}

export const MULTI_COLOR_SEPARATOR = '|';

export const checkIfMultiColor = (colorValue: string | null | undefined) =>
  colorValue?.includes(MULTI_COLOR_SEPARATOR) ?? false;

/** The family of a swatch's colour, as a shopper would call it: a key of `accessibility.colours`. */
function getColourFamily(hex: string) {
  const [red = 0, green = 0, blue = 0] = [1, 3, 5].map((start) =>
    parseInt(hex.slice(start, start + 2), 16),
  );
  const lightest = Math.max(red, green, blue);
  const range = lightest - Math.min(red, green, blue);
  const lightness = (lightest - range / 2) / 255;

  // Channels this close together count as having no hue. A range of zero also ends here, before
  // the divisions by `range` below.
  const isPlain = range < 22;
  if (lightness > (isPlain ? 0.85 : 0.93)) return 'white';
  if (lightness < (isPlain ? 0.2 : 0.08)) return 'black';
  if (isPlain) return 'grey';

  // Adding 6 keeps the red sector positive: '#E03060' gives -0.27 + 6 = 5.73, a hue of about 344.
  const position =
    lightest === red
      ? (green - blue) / range + 6
      : lightest === green
        ? (blue - red) / range + 2
        : (red - green) / range + 4;
  const hue = (position % 6) * 60;
  // Beige and brown come before the hue bands, which would otherwise claim them: '#F5DEB3' has hue
  // 39 and lightness 0.83, so it is beige, not orange.
  if (hue >= 15 && hue < 50 && lightness > 0.6) return 'beige';
  if (hue >= 10 && hue < 50 && lightness < 0.42) return 'brown';
  if (hue < 15 || hue >= 330) return lightness > 0.6 ? 'pink' : 'red';
  if (hue < 45) return 'orange';
  if (hue < 70) return 'yellow';
  if (hue < 170) return 'green';
  if (hue < 255) return 'blue';
  return hue < 290 ? 'purple' : 'pink';
}

/**
 * Parts that are not six-digit hex are dropped, while repeated families stay repeated.
 */
export const getColourKeys = (colorValue: string) =>
  colorValue
    .split(MULTI_COLOR_SEPARATOR)
    .filter((color) => /^#[\da-f]{6}$/i.test(color))
    .map((color) => `accessibility.colours.${getColourFamily(color)}`);
