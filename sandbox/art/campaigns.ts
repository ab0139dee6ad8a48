import { LINGERIE } from './lingerie.ts';
import { around, darken, disc, fill, GOLD, isPale, lighten, line, mix, place } from './paint.ts';
import { backdropFor, lay, picture, sprig, type Subject } from './scenes.ts';

// The sets that campaign pictures are staged on. Each takes its colours from its first product.

const wallOf = ({ hex }: Subject) =>
  isPale(hex) ? mix(darken(hex, 0.3), '#A8626F', 0.5) : darken(hex, 0.42);

const arch = (half: number, top: number) =>
  `M${-half} 450V${top + half}a${half} ${half} 0 0 1 ${2 * half} 0V450z`;

/** Folds of a satin curtain, across the whole picture. */
function curtain(colour: string) {
  const shades = [darken(colour, 0.3), colour, lighten(colour, 0.13), colour, darken(colour, 0.3)];
  const stops = shades.map((shade, i) => `<stop offset="${i / 4}" stop-color="${shade}"/>`);
  const folds = Array.from({ length: 14 }, (_, i) => {
    const [x, sway] = [i * 70 - 500, 14 * Math.sin(i * 1.9)];
    return fill(`M${x} -450q${sway} 450 ${-sway} 900h100q0 -450 -10 -900z`, 'url(#fold)');
  });
  return `<linearGradient id="fold">${stops.join('')}</linearGradient>${folds.join('')}`;
}

function blossom(transform: string, colour: string) {
  const petals = (count: number, paint: string) =>
    around(
      count,
      `<path d="M0 0C-40 -22 -30 -66 0 -62C30 -66 40 -22 0 0" fill="${paint}" stroke="${darken(colour, 0.14)}"/>`,
    );
  const flower =
    petals(7, lighten(colour, 0.45)) +
    place('rotate(24) scale(.72)', petals(6, lighten(colour, 0.2))) +
    place('scale(.42)', petals(5, colour)) +
    around(7, disc(0, -7, 2.6, GOLD));
  return place(transform, `<g filter="url(#shadow)">${flower}</g>`);
}

/** A square picture: one or two products in an arch, before a curtain. */
export function drawArch(subjects: Subject[]) {
  const [lead] = subjects;
  if (!lead) return '';
  // A lingerie set lies as it is worn; anything taller stands side by side.
  const places =
    lead.shape in LINGERIE
      ? ['translate(0 -95) rotate(-4) scale(.98)', 'translate(10 205) rotate(4) scale(.8)']
      : ['translate(-105 10) rotate(-5) scale(.82)', 'translate(150 120) rotate(6) scale(.66)'];
  const petal = mix('#EDB9C2', lead.hex, 0.12);

  return picture(
    900,
    900,
    wallOf(lead),
    curtain(wallOf(lead)) +
      line(arch(362, -422), GOLD, 2.5) +
      fill(arch(345, -405), backdropFor(lead, 0.07)) +
      fill(arch(345, -405), 'url(#daylight)') +
      subjects
        .slice(0, 2)
        .map((subject, i) => lay(subject, places[i]))
        .join('') +
      sprig('translate(-375 400) rotate(-6) scale(1.15)') +
      sprig('translate(-370 420) rotate(34) scale(.7)') +
      sprig('translate(385 400) scale(-.9 .9)') +
      blossom('translate(-365 325) scale(1.1)', petal) +
      blossom('translate(-290 385) rotate(20) scale(.7)', '#F6E7DD') +
      blossom('translate(372 362) rotate(40) scale(.85)', petal),
  );
}

/** A low, wide picture whose products keep to the end, leaving the start for a title. */
export function drawRibbon(subjects: Subject[]) {
  const [lead] = subjects;
  if (!lead) return '';
  const pieces = subjects.map((subject, i) => {
    const x = subjects.length === 1 ? 390 : 70 + i * 320;
    const scale = subject.shape in LINGERIE ? 0.56 : 0.44;
    return lay(subject, `translate(${x} 0) rotate(${i ? 7 : -6}) scale(${scale})`);
  });
  return picture(
    1200,
    400,
    backdropFor(lead, 0.14),
    disc(280, 0, 290, '#FFFAF5', 0.45) + pieces.join(''),
  );
}
