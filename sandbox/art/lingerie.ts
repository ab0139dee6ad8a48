/*
 * Draws bras, briefs and bodysuits as markup strings from the strokes of a `Cloth`. The wired bras
 * share one routine and three of the briefs another, with measurements and pieces of curve passed
 * in; the other shapes have their own. Painting order does much of the work: straps and hems often
 * go under a panel that hides their inner part, and bows come near the end.
 */
import { ring, slider } from './cloth.ts';
import type { Cloth } from './cloth.ts';
import { disc, fill, GOLD, mirrored, place, symmetric } from './paint.ts';

/**
 * The curve leads on from 198 24 and ends at 8 62, where the necklines passed in begin. A new
 * neckline must start there too, or the cup's closing line will cut across.
 */
const UNDERWIRE = 'C204 92 160 138 106 138C52 138 12 108 8 62';

/** A wired bra, from the neckline of its cup and the point where the strap joins it. */
function wiredBra(c: Cloth, neckline: string, apex?: [number, number]) {
  const cup = `${neckline}Q178 0 198 24${UNDERWIRE}Z`;
  const band = symmetric('M0 62L190 22Q226 62 262 70L262 116Q190 150 106 152Q40 150 0 126');
  // Without an apex the bra is strapless. The zeros merely let the strap strings below be built,
  // and the result then leaves them out, along with the slider and ring.
  const [x, y] = apex ?? [0, 0];
  const backStrap = c.strap(`M${x + 22} -218C${x + 56} -226 214 -60 236 66`, 7);
  // Front and back strap meet at `x + 22` and -218, the top of the shoulder: an apex at 146 gives
  // 168.
  const frontStrap = c.strap(`M${x} ${y}C${x - 2} -140 ${x - 4} -212 ${x + 22} -218`);
  // Straps go behind the band, and the neckline's hem goes behind the cup, so that a trim shows as
  // an edge. The dome shading needs the finished panel beneath it, and the wire casing then covers
  // the cup's lower outline.
  return (
    (apex ? mirrored(backStrap + frontStrap + slider(x - 1, -136)) : '') +
    c.panel(band) +
    mirrored(
      c.stitch('M256 110Q190 142 106 145Q40 143 2 120M250 72V112') +
        c.hem(neckline) +
        c.panel(cup) +
        fill(cup, 'url(#dome)') +
        c.strap(`M198 24${UNDERWIRE}`, 7) +
        c.stitch(`M198 24${UNDERWIRE}`) +
        (c.isLace ? c.seam('M22 92Q110 30 192 40M108 54Q116 96 106 134') : '') +
        (apex ? ring(x, y - 4) : ''),
    ) +
    c.bow(76) +
    disc(0, 94, 3.5, GOLD)
  );
}

function bralette(c: Cloth) {
  const edges = 'M2 84Q76 10 116 -104Q146 0 196 80';
  const band = symmetric('M0 80Q110 92 214 74L208 140Q110 160 0 150');
  return (
    mirrored(
      c.strap('M116 -100C112 -160 112 -228 134 -230C162 -230 176 -40 186 80', 6) +
        slider(114, -160) +
        c.hem(edges) +
        c.panel(`${edges}Q110 104 2 84Z`) +
        fill(`${edges}Q110 104 2 84Z`, 'url(#dome)') +
        c.seam('M108 92Q112 50 108 16') +
        ring(116, -110) +
        c.hem('M0 150Q110 160 208 140'),
    ) +
    c.panel(band) +
    c.strap('M-213 75Q-110 93 0 82Q110 93 213 75', 7) +
    c.bow(82)
  );
}

/** Briefs, from the height of the waist, the depth of the side and the curve of the leg. */
function briefs(c: Cloth, top: number, side: number, leg: string) {
  // A side deeper than 90 takes the waist in. The high waist has -20 + 176 = 156 and gets 178; the
  // bikini with 52 and the hipster with 88 keep 204.
  const hip = side - top > 90 ? 178 : 204;
  // A quadratic curve passes halfway to its control point, so 52 gives a dip of 26 at the centre.
  // `front` follows the right half of this same curve, which keeps the waistband on its edge.
  const waist = `M${-hip} ${top}Q0 ${top + 52} ${hip} ${top}`;
  // The back dips by 6 at the centre and the front by 26, so a strip of the inside shows above the
  // front.
  const back = symmetric(
    `M0 ${top + 6}Q110 ${top + 6} ${hip} ${top}L216 ${side}Q170 ${side / 2 + 100} 38 152L0 152`,
  );
  const front = symmetric(
    `M0 ${top + 26}Q${hip / 2} ${top + 26} ${hip} ${top}L216 ${side}${leg}Q18 160 0 160`,
  );
  return (
    c.inside(back) +
    c.panel(front) +
    mirrored(c.hem(`M216 ${side}${leg}`) + c.drape(`M150 ${top + 44}Q80 10 30 100`)) +
    c.stitch('M-42 112Q0 100 42 112') +
    c.strap(waist, c.isLace ? 8 : 16) +
    c.stitch(waist) +
    c.bow(top + 30)
  );
}

function thong(c: Cloth) {
  const leg = 'M214 -84C110 -56 44 30 22 150';
  // The middle of this curve lies at (-116 - 46) / 2 = -81, where the front panel's waist starts;
  // move one and the other must follow.
  const waist = 'M-206 -116Q0 -46 206 -116';
  return (
    c.inside(symmetric('M0 -104Q110 -104 206 -116L200 -92L0 -60')) +
    c.panel(symmetric('M0 -81Q103 -81 206 -116L214 -84C110 -56 44 30 22 150Q12 158 0 158')) +
    mirrored(c.hem(leg)) +
    c.strap(waist) +
    c.stitch(waist) +
    c.bow(-76)
  );
}

function bodysuit(c: Cloth) {
  // It has no M because it continues from 140 132 in both the panel and the hem.
  const leg = 'C90 160 44 220 28 296';
  const neck = 'M0 -100Q50 -150 76 -222Q96 -160 128 -132';
  return (
    mirrored(
      c.strap('M76 -220C72 -270 74 -322 90 -322C108 -322 112 -200 116 -140', 5) + c.hem(neck),
    ) +
    c.panel(symmetric(`${neck}C128 -70 98 -30 100 20C102 70 134 100 140 132${leg}Q14 302 0 302`)) +
    mirrored(
      c.hem(`M140 132${leg}`) +
        c.strap('M2 -100C14 -52 112 -48 126 -128', 5) +
        c.strap('M64 -68C48 20 56 100 76 186', 3) +
        ring(76, -228),
    ) +
    c.bow(-96)
  );
}

export const LINGERIE = {
  plunge: (c: Cloth) => wiredBra(c, 'M8 62C54 38 104 -10 146 -74', [146, -74]),
  balconette: (c: Cloth) => wiredBra(c, 'M8 62C30 0 110 -28 168 -30', [168, -30]),
  fullCup: (c: Cloth) => wiredBra(c, 'M8 62C20 0 84 -40 132 -88', [132, -88]),
  // With no straps above it the drawing would hang low, so it is raised by 56 towards the centre.
  strapless: (c: Cloth) => place('translate(0 -56)', wiredBra(c, 'M8 62C24 -14 110 -44 172 -8')),
  bralette,
  bikini: (c: Cloth) => briefs(c, -118, -66, 'C116 -44 52 40 38 152'),
  hipster: (c: Cloth) => briefs(c, -112, -24, 'C140 30 60 70 38 152'),
  highWaist: (c: Cloth) => briefs(c, -176, -20, 'C124 -4 56 56 38 152'),
  thong,
  bodysuit,
};
