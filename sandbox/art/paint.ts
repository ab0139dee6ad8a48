/**
 * Holds the colour arithmetic and the small SVG builders that the other drawings are made from.
 * The builders return strings, so a drawing is put together by joining them, and what is joined
 * later is painted on top. A colour that is mixed or tested for paleness must be '#' and six hex
 * digits, because its channels are read at fixed places; a paint that is merely written into an
 * attribute may also be a `url(#...)` reference.
 */
export type Print = 'floral' | 'stripe' | 'dot';
export type Finish = 'lace' | 'satin' | 'matte' | 'rib';

/** What a drawing is made of. */
export interface Material {
  hex: string;
  finish: Finish;
  print?: Print;
  /** The print's colour, or a bottle's cap. */
  accent?: string;
  /** Written on bottles and jars. */
  label?: string;
}

export const GOLD = '#C8A46A';

const channels = (hex: string) => [1, 3, 5].map((at) => parseInt(hex.slice(at, at + 2), 16));

/**
 * An amount of 0 gives `from` and 1 gives `to`; keep it in that range, as nothing clamps the
 * result. The padding keeps two digits per channel, so 5 becomes 05.
 */
export function mix(from: string, to: string, amount: number) {
  const target = channels(to);
  const mixed = channels(from).map((value, i) => value + ((target[i] ?? 0) - value) * amount);
  return `#${mixed.map((value) => Math.round(value).toString(16).padStart(2, '0')).join('')}`;
}

export const lighten = (hex: string, amount: number) => mix(hex, '#ffffff', amount);
export const darken = (hex: string, amount: number) => mix(hex, '#1d0f14', amount);
/**
 * The three channels add up to 765 at most, so pale means an average above 200: '#E9C7B3' gives
 * 233 + 199 + 179 = 611 and passes.
 */
export const isPale = (hex: string) => channels(hex).reduce((sum, value) => sum + value) > 600;

/** A tone-on-tone thread that shows on the cloth. */
export const thread = (hex: string) => (isPale(hex) ? darken(hex, 0.2) : lighten(hex, 0.34));

export const place = (transform: string, content: string) =>
  `<g transform="${transform}">${content}</g>`;

/** Adds the left-hand twin of something drawn right of the centre line. */
export const mirrored = (content: string) => content + place('scale(-1 1)', content);

/** Closes a right-hand outline (absolute M, L, Q, C) that starts and ends on the centre line. */
export function symmetric(half: string) {
  const segments = [...half.matchAll(/([MLQC])([^MLQC]+)/g)].map(([, command, numbers = '']) => ({
    command,
    points: [...numbers.matchAll(/(-?[\d.]+)[ ,](-?[\d.]+)/g)].map(
      ([, x, y]) => `${-Number(x)} ${y}`,
    ),
  }));
  // The left side is walked backwards, so a segment keeps its command but ends where the one
  // before it ended. 'M0 0L10 0Q20 5 0 30' is followed by 'Q-20 5 -10 0L0 0Z'. Since `slice(1)`
  // drops the M, `segments[i]` is the preceding segment.
  const wayBack = segments.slice(1).map(({ command, points }, i) => {
    // A cubic curve drawn backwards meets its two control points in the opposite order.
    const controls = points.slice(0, -1).reverse();
    return `${command}${[...controls, segments[i]?.points.at(-1)].join(' ')}`;
  });
  return `${half}${wayBack.reverse().join('')}Z`;
}

export const fill = (d: string, paint: string, opacity = 1) =>
  `<path d="${d}" fill="${paint}" opacity="${opacity}"/>`;

export const line = (d: string, colour: string, width: number, more = '') =>
  `<path d="${d}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" ${more}/>`;

export const disc = (x: number, y: number, radius: number, paint: string, opacity = 1) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${paint}" opacity="${opacity}"/>`;

export const box = (y: number, width: number, height: number, radius: number, paint: string) =>
  `<rect x="${-width / 2}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${paint}"/>`;

/**
 * Letter spacing is also added after the last letter, which would leave centred text half a gap
 * too far left; `x` makes up for that.
 */
export const lettering = (text: string, y: number, size: number, colour: string, spacing = 0) =>
  `<text x="${spacing / 2}" y="${y}" font-size="${size}" letter-spacing="${spacing}" fill="${colour}" text-anchor="middle" font-family="Didot, 'Bodoni 72', Georgia, 'Noto Serif', serif">${text.replaceAll('&', '&amp;')}</text>`;

export const around = (count: number, petal: string) =>
  Array.from({ length: count }, (_, i) => place(`rotate(${(360 / count) * i})`, petal)).join('');
