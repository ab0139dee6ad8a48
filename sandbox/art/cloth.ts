/*
 * Turns one material into functions that take SVG path data and return markup strings, so that a
 * garment's shape can be described apart from its colour and finish. The fills point at patterns
 * by id, so `defs` must go into the same picture as the strokes that use them. The sheen gradients
 * and the blur filter that the strokes also name are defined by the lighting block in scenes.ts.
 */
import {
  around,
  darken,
  disc,
  fill,
  GOLD,
  lighten,
  line,
  mirrored,
  place,
  thread,
} from './paint.ts';
import type { Material, Print } from './paint.ts';

const tile = (id: string, size: number, content: string, turn = 0) =>
  `<pattern id="${id}" width="${size}" height="${size}" patternUnits="userSpaceOnUse" patternTransform="rotate(${turn})">${content}</pattern>`;

function laceMotif(colour: string) {
  const petal = 'M0 -3C-9 -9 -7 -19 0 -18C7 -19 9 -9 0 -3';
  const flower =
    around(6, fill(petal, colour, 0.3) + line(petal, colour, 0.9)) + disc(0, 0, 2, colour);
  const leaves = around(4, fill('M0 -3Q6 -10 0 -19Q-6 -10 0 -3', colour, 0.6));
  // A tile shows just the quarter of a corner's leaves that lies inside it, and the quarters of
  // four neighbouring tiles meet as one whole motif.
  const corners = ['0 0', '52 0', '0 52', '52 52'].map((at) => place(`translate(${at})`, leaves));
  return place('translate(26 26)', flower) + corners.join('');
}

const PRINTS: Record<Print, (id: string, colour: string) => string> = {
  stripe: (id, colour) => tile(id, 22, fill('M0 0h9v22h-9z', colour)),
  dot: (id, colour) => tile(id, 24, disc(12, 12, 3, colour), 45),
  floral: (id, colour) => {
    const bloom = around(5, disc(0, -6, 5, colour, 0.85)) + disc(0, 0, 2.4, GOLD);
    const leaves = fill('M5 8Q20 6 22 20Q8 22 5 8M-7 6Q-9 18 -19 18Q-19 7 -7 6', '#8FA585');
    const sprigs =
      place('translate(22 16)', leaves + bloom) + place('translate(54 52) scale(.6)', bloom);
    return tile(id, 68, sprigs, 24);
  },
};

/** The strokes that garments are drawn with, in one material. */
export function cloth({ hex, finish, print, accent = '#ffffff' }: Material) {
  // Hex and print go into the pattern ids so that materials which differ in either can share a
  // picture: '#C9788A' with a stripe gives `laceC9788Astripe`.
  const id = `${hex.slice(1)}${print ?? ''}`;
  const yarn = thread(hex);
  const edge = darken(hex, 0.2);
  const defs = [
    tile(`lace${id}`, 52, laceMotif(yarn), 18),
    tile(`net${id}`, 4, line('M0 0h4M0 0v4', yarn, 0.6, 'opacity=".5"'), 45),
    tile(`rib${id}`, 6, fill('M0 0h1.6v6h-1.6z', edge, 0.4)),
    print ? PRINTS[print](`print${id}`, accent) : '',
  ].join('');

  const lacework = (d: string) => fill(d, `url(#net${id})`) + fill(d, `url(#lace${id})`);
  // Layers go from the bottom up: solid colour, print, ribs, translucent sheen, outline. The
  // outline comes last so that no fill covers its inner half.
  const plain = (d: string) =>
    fill(d, hex) +
    (print ? fill(d, `url(#print${id})`) : '') +
    (finish === 'rib' ? fill(d, `url(#rib${id})`) : '') +
    fill(d, finish === 'satin' ? 'url(#satin)' : 'url(#matte)') +
    line(d, edge, 1.2);
  // A dash of length 0 with the round caps set by `line` paints a disc as wide as the stroke, one
  // per 11 units. At 12 wide the discs overlap into a scalloped edge, and the 13.5 stroke beneath
  // leaves a rim of 0.75.
  const scallops = (d: string) =>
    line(d, edge, 13.5, 'stroke-dasharray="0 11"') +
    line(d, hex, 12, 'stroke-dasharray="0 11"') +
    line(d, yarn, 3.5, 'stroke-dasharray="0 11"');
  const strap = (d: string, width = 8) => line(d, edge, width + 1.6) + line(d, hex, width);
  const stitch = (d: string) => line(d, yarn, 1.1, 'stroke-dasharray="4 4"');

  return {
    defs: `<defs>${defs}</defs>`,
    isLace: finish === 'lace',
    plain,
    strap,
    stitch,
    scallops,
    lace: (d: string) => fill(d, hex) + lacework(d) + line(d, edge, 1),
    panel: (d: string) => plain(d) + (finish === 'lace' ? lacework(d) : ''),
    /** The wrong side of the cloth, seen through a neck or waist. */
    inside: (d: string) => fill(d, darken(hex, 0.17)) + line(d, edge, 1.2),
    hem: (d: string) => (finish === 'lace' ? scallops(d) : strap(d, 6) + stitch(d)),
    seam: (d: string) => line(d, edge, 1.3),
    piping: (d: string) => line(d, print ? accent : yarn, 2.4),
    // The white stroke lies 10 units right of the dark one, so the blurred pair reads as a fold.
    // The filter region cuts off whatever lies beyond 300 units sideways or 350 up and down.
    drape: (d: string) =>
      `<g filter="url(#soft)">${line(d, darken(hex, 0.5), 7, 'opacity=".3"')}${place('translate(10 0)', line(d, '#fff', 8, 'opacity=".2"'))}</g>`,
    button: (x: number, y: number) => disc(x, y, 6, edge) + disc(x, y, 5, lighten(hex, 0.75)),
    bow: (y: number, scale = 1) =>
      place(
        `translate(0 ${y}) scale(${scale})`,
        mirrored(line('M0 0C20 -18 26 8 0 0Q7 10 11 22', yarn, 2.6)) + disc(0, 0, 3, yarn),
      ),
  };
}

export type Cloth = ReturnType<typeof cloth>;

export const ring = (x: number, y: number) =>
  `<circle cx="${x}" cy="${y}" r="6" fill="none" stroke="${GOLD}" stroke-width="2.4"/>`;

export const slider = (x: number, y: number) =>
  line(`M${x - 6} ${y}h12M${x - 6} ${y + 5}h12`, GOLD, 2.4);
