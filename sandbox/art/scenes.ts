/*
 * Turns drawings into complete SVG pictures, either one product in a named view or several in a
 * composition. `lay` makes the strokes for a subject, looks up its shape and adds a shadow;
 * `picture` then wraps the markup in a root element whose origin is the centre. Garments and
 * objects name gradients and filters by id, and `picture` writes those definitions along with a
 * backdrop, so a product needs a backdrop to be shaded.
 */
import { cloth } from './cloth.ts';
import type { Cloth } from './cloth.ts';
import { CLOTHING } from './clothing.ts';
import { LINGERIE } from './lingerie.ts';
import { OBJECTS } from './objects.ts';
import { darken, disc, fill, isPale, line, mix, place } from './paint.ts';
import type { Material } from './paint.ts';

/**
 * On a repeated name the later table would win without an error, so names must differ across the
 * three.
 */
const SHAPES = { ...LINGERIE, ...CLOTHING, ...OBJECTS };

export type Shape = keyof typeof SHAPES;

export interface Subject extends Material {
  shape: Shape;
}

const stops = (...list: [offset: number, colour: string, opacity: number][]) =>
  list
    .map(
      ([at, colour, opacity]) =>
        `<stop offset="${at}" stop-color="${colour}" stop-opacity="${opacity}"/>`,
    )
    .join('');

const LIGHTING = `<defs>
<linearGradient id="matte" x2="1" y2="1">${stops([0, '#fff', 0.12], [0.5, '#fff', 0], [1, '#000', 0.1])}</linearGradient>
<linearGradient id="satin" x2="1" y2=".35">${stops([0, '#000', 0.1], [0.24, '#fff', 0.26], [0.42, '#fff', 0], [0.55, '#000', 0.07], [0.74, '#fff', 0.18], [1, '#000', 0.14])}</linearGradient>
<linearGradient id="glass">${stops([0, '#000', 0.14], [0.14, '#fff', 0.42], [0.34, '#fff', 0.04], [0.8, '#000', 0.04], [0.92, '#fff', 0.16], [1, '#000', 0.18])}</linearGradient>
<radialGradient id="dome" cx=".52" cy=".55" r=".6">${stops([0, '#fff', 0.22], [0.6, '#fff', 0], [1, '#000', 0.16])}</radialGradient>
<radialGradient id="daylight" cx=".3" cy=".2" r=".9">${stops([0, '#fff', 0.55], [1, '#fff', 0])}</radialGradient>
<filter id="soft" filterUnits="userSpaceOnUse" x="-300" y="-350" width="600" height="700"><feGaussianBlur stdDeviation="5"/></filter>
<filter id="shadow" x="-15%" y="-15%" width="130%" height="135%"><feDropShadow dx="5" dy="9" stdDeviation="8" flood-color="#3a2028" flood-opacity=".24"/></filter>
</defs>`;

/** A picture whose origin is its centre. */
export function picture(width: number, height: number, backdrop: string | null, content: string) {
  const frame = `M${-width / 2} ${-height / 2}h${width}v${height}h${-width}z`;
  // A null backdrop leaves out the lighting as well as the ground, so the content must then bring
  // any definitions it needs.
  const ground = backdrop ? LIGHTING + fill(frame, backdrop) + fill(frame, 'url(#daylight)') : '';
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="${-width / 2} ${-height / 2} ${width} ${height}">${ground}${content}</svg>`;
}

export function lay(subject: Subject, transform = '') {
  const strokes = cloth(subject);
  // The annotation gives the shapes one signature; garments simply ignore the material passed as
  // the second argument.
  const draw: (strokes: Cloth, material: Material) => string = SHAPES[subject.shape];
  // The shadow belongs to the outer group, outside the transform, so it falls the same way however
  // the product is turned or scaled.
  return `${strokes.defs}<g filter="url(#shadow)">${place(transform, draw(strokes, subject))}</g>`;
}

/** Pale cloth needs a deeper ground to stand out. */
export const backdropFor = ({ hex }: Material, depth = 0) =>
  mix(isPale(hex) ? '#E4D6CF' : '#F3EAE5', isPale(hex) ? darken(hex, 0.3) : hex, 0.07 + depth);

export function sprig(transform: string) {
  // The squared term bends the row of leaves along the stem: the last, with i = 8, sits at 22.4
  // -216, beside the stem's tip at 23 -218. Sizes shrink from 1.1 to 0.7.
  const leaves = Array.from({ length: 9 }, (_, i) =>
    place(
      `translate(${i * i * 0.35} ${-i * 27}) rotate(${i % 2 ? 52 : -42}) scale(${1.1 - i * 0.05})`,
      fill('M0 0C20 -16 16 -48 0 -62C-16 -48 -20 -16 0 0', i % 3 ? '#9BAA8F' : '#86987C'),
    ),
  );
  return place(transform, line('M0 50Q-2 -110 23 -218', '#7D8C72', 2.5) + leaves.join(''));
}

const VIEWS = {
  front: (subject: Subject) => picture(600, 800, backdropFor(subject), lay(subject, 'scale(1.02)')),
  styled: (subject: Subject) =>
    picture(
      600,
      800,
      backdropFor(subject, 0.2),
      disc(20, -10, 270, '#FFFAF5', 0.55) +
        sprig('translate(-250 370) rotate(18)') +
        lay(subject, 'rotate(-11) scale(.9)'),
    ),
  detail: (subject: Subject) => {
    // The shift is applied before the scaling and turning, so it names the opposite of the point
    // to be centred: '-20 150' brings 20 -150 to the middle.
    const focus =
      subject.shape in CLOTHING ? '-20 150' : subject.shape in OBJECTS ? '0 -10' : '-70 -10';
    return picture(
      600,
      800,
      backdropFor(subject, 0.08),
      lay(subject, `rotate(6) scale(2.1) translate(${focus})`),
    );
  },
  swatch: (subject: Subject) => {
    const strokes = cloth(subject);
    // The square reaches 50 from the centre and the picture 48, so the outline that `panel` draws
    // falls outside the view.
    return picture(96, 96, subject.hex, strokes.defs + strokes.panel('M-50 -50h100v100h-100z'));
  },
  /** Fits a circle, for category rows and chips. */
  tile: (subject: Subject) =>
    picture(600, 600, backdropFor(subject, 0.1), lay(subject, 'scale(.78)')),
};

export type View = keyof typeof VIEWS;

/**
 * `Object.hasOwn` keeps out inherited names such as 'toString', which the `in` operator would
 * accept.
 */
export const isView = (name: string): name is View => Object.hasOwn(VIEWS, name);

export const drawProduct = (subject: Subject, view: View) => VIEWS[view](subject);

/** Several products laid side by side, or staggered down a tall picture. */
export function drawComposition(
  subjects: Subject[],
  width: number,
  height: number,
  backdrop?: string,
) {
  const isWide = width >= height * 1.2;
  const count = subjects.length;
  const [along, across] = isWide ? [width, height] : [height, width];
  // The tighter direction decides the size. Three products at 1200 by 600 get the smaller of 1200
  // / 1560 and 600 / 760, about 0.77. An empty list divides by zero, and `Math.min` then falls
  // back on the second value.
  const scale = Math.min(along / (count * (isWide ? 520 : 500)), across / 760);
  const pieces = subjects.map((subject, i) => {
    // A single product stays central and upright; several alternate between two sides and tilt by
    // 8 degrees.
    const side = count === 1 ? 0 : i % 2 ? 1 : -1;
    // Centres are spread evenly about the origin, then drawn in a little from the ends. Three
    // products across 1200 land at -368, 0 and 368.
    const offset = ((i + 0.5) / count - 0.5) * along * (isWide ? 0.92 : 0.8);
    const at = isWide ? `${offset} ${side * height * 0.03}` : `${side * width * 0.19} ${offset}`;
    return lay(subject, `translate(${at}) rotate(${side * 8}) scale(${scale * 0.92})`);
  });
  const leafScale = across / 700;
  // Disc and sprigs come before the pieces so that they stay behind the products.
  return picture(
    width,
    height,
    backdrop ?? (subjects[0] ? backdropFor(subjects[0], 0.14) : '#F3EAE5'),
    disc(width * 0.12, 0, across * 0.56, '#FFFAF5', 0.4) +
      sprig(`translate(${-width * 0.47} ${height * 0.5}) rotate(20) scale(${leafScale})`) +
      sprig(`translate(${width * 0.47} ${-height * 0.5}) rotate(200) scale(${leafScale})`) +
      pieces.join(''),
  );
}
