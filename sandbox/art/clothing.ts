/*
 * Draws nightwear, robes and sports clothes as markup strings, asking a `Cloth` for the strokes.
 * Coordinates are centred on x = 0 and y grows downwards; the main outlines describe the right
 * half, and `symmetric` or `mirrored` supplies the left. Strings are joined in painting order, so
 * a later piece covers an earlier one. The table at the end binds the shared routines to their
 * measurements and builds sets by drawing one garment after another.
 */
import { ring } from './cloth.ts';
import type { Cloth } from './cloth.ts';
import { mirrored, place, symmetric } from './paint.ts';

/** A slip or camisole that ends at `hem`. */
function slip(c: Cloth, hem: number, width: number) {
  // These three pieces join end to end into the right half of the body: the neck to 108 -184, the
  // side down to the hem, the hemline back to the centre 14 units lower. The last two have no M of
  // their own, so they must follow a point.
  const neck = 'M0 -168Q42 -190 66 -240Q84 -200 108 -184';
  const hemline = `Q${width / 2} ${hem + 24} 0 ${hem + 14}`;
  const side = `C108 -140 90 -110 92 -70C96 -20 ${width - 14} ${hem - 90} ${width} ${hem}`;
  // Straps and scallops come first, so that the body covers their inner part and leaves the edge
  // showing. The back of the neck also goes under the front, and lace, ring, folds and bow lie on
  // top.
  return (
    mirrored(
      c.strap('M66 -238C62 -280 64 -326 78 -326C94 -326 94 -240 96 -190', 4) +
        c.scallops(neck) +
        c.scallops(`M${width} ${hem}${hemline}`),
    ) +
    c.inside(symmetric('M0 -186L104 -188L0 -120')) +
    c.plain(symmetric(neck + side + hemline)) +
    mirrored(
      c.lace(`${neck}L104 -146Q56 -122 0 -150Z`) +
        c.lace(
          `M0 ${hem - 16}Q${width / 2} ${hem - 6} ${width - 6} ${hem - 28}L${width} ${hem}${hemline}Z`,
        ) +
        ring(66, -246),
    ) +
    c.drape(
      `M-56 -90Q-58 ${hem / 3} ${-width * 0.62} ${hem - 30}M40 -100Q30 ${hem / 3} ${width * 0.5} ${hem - 30}M-8 ${hem / 4 - 50}L-16 ${hem - 30}`,
    ) +
    c.bow(-158, 0.8)
  );
}

function shorts(c: Cloth) {
  // The panel's outline repeats this curve, so the scallops painted before it show as a fringe
  // below the hem. Change both together.
  const hemline = 'M176 96Q100 132 14 122';
  return (
    mirrored(c.scallops(hemline)) +
    c.plain(symmetric('M0 -74Q60 -74 122 -82C150 -30 168 40 176 96Q100 132 14 122L0 70')) +
    c.drape('M-84 -50L-112 96M70 -50L92 100') +
    c.seam('M0 -60V70') +
    c.strap('M-118 -76Q0 -62 118 -76', 18) +
    c.stitch('M-118 -76Q0 -62 118 -76') +
    c.bow(-68, 1.4)
  );
}

/** A shirt with a revere collar that ends at `hem`. */
function shirt(c: Cloth, hem: number, hasLongSleeves: boolean) {
  const sleeve = hasLongSleeves
    ? c.plain('M122 -256C170 -226 200 -90 222 24L166 38L112 -140Z') +
      c.piping('M217 -2L159 12') +
      c.drape('M146 -190L184 -10')
    : c.plain('M122 -256Q170 -230 206 -140L146 -106L112 -150Z') + c.piping('M198 -158L134 -124');
  const collar = 'M42 -298L78 -250L54 -238L70 -220L0 -158Q30 -230 42 -298Z';
  // The count keeps the last button at least 44 above the hem. A hem of 50 gives 200 / 54, so 3
  // buttons at -140, -86 and -32; a hem of 230 gives 7, the last at 184.
  const buttons = Array.from({ length: Math.floor((hem + 150) / 54) }, (_, i) =>
    c.button(0, -140 + i * 54),
  );
  // Sleeves are painted before the body, which covers their inner ends. The neck opening lies over
  // the body, and the collar then hides its sides.
  return (
    mirrored(sleeve) +
    c.plain(
      symmetric(
        `M0 -290L44 -288L122 -256Q114 -200 120 -140L130 ${hem}Q70 ${hem + 20} 0 ${hem + 14}`,
      ),
    ) +
    c.drape(`M-84 -150Q-70 -60 -90 ${hem - 8}M66 -110Q60 -50 78 ${hem - 4}`) +
    c.inside(symmetric('M0 -298L42 -298Q30 -230 0 -158')) +
    c.strap('M-38 -295Q0 -286 38 -295', 10) +
    mirrored(c.plain(collar) + c.piping(collar)) +
    c.piping(`M-12 -166V${hem + 13}M46 -160h52`) +
    c.seam('M46 -170h52v52l-26 8l-26 -8z') +
    buttons.join('')
  );
}

/**
 * The waist at -40 ends up beneath the shirt, which `pyjamas` draws afterwards down to a hem of
 * 50.
 */
const trousers = (c: Cloth) =>
  c.plain(symmetric('M0 -40L104 -40C122 80 128 200 134 322L28 326L0 110')) +
  mirrored(c.piping('M133 298L25 302') + c.drape('M66 80Q62 200 78 300'));

function robe(c: Cloth) {
  const sleeve = 'M112 -268C176 -230 222 -120 250 -30L160 10L100 -130Z';
  // The front band that starts at 40 is painted after its partner, so it crosses over it and runs
  // on to the hem. The belt must follow both bands, and its bow and knot must follow the belt.
  return (
    mirrored(
      c.scallops('M250 -30L160 10') +
        c.plain(sleeve) +
        c.lace('M238 -66L250 -30L160 10L146 -24Z') +
        c.drape('M140 -210L186 -60'),
    ) +
    c.plain(
      symmetric(
        'M0 -300L40 -300L112 -268C120 -180 100 -100 94 -44C120 60 150 200 160 296Q80 318 0 312',
      ),
    ) +
    c.drape('M-56 -20Q-80 140 -108 290M56 -20Q80 140 100 290M4 40L14 296M-76 -200L-56 -70') +
    c.inside(symmetric('M0 -300L38 -300L0 -160')) +
    c.strap('M-36 -296Q0 -286 36 -296', 12) +
    c.strap('M-40 -294Q-24 -180 34 -56', 20) +
    c.strap('M40 -294Q22 -170 -40 -54Q-52 120 -56 302', 20) +
    c.strap('M-88 -46Q0 -34 88 -46', 20) +
    c.strap(
      'M20 -40Q6 50 26 140M20 -40Q62 30 64 112M20 -40C-50 -100 -60 -10 20 -40C80 -100 100 -20 20 -40',
      13,
    ) +
    c.strap('M20 -44v8', 19)
  );
}

/** Leggings or cycling shorts: the leg ends at `hem`, between `inner` and `outer`. */
const tights = (c: Cloth, hem: number, inner: number, outer: number) =>
  c.plain(
    symmetric(
      `M0 -306Q44 -306 86 -314C96 -260 120 -210 118 -140Q116 ${hem / 2 - 70} ${outer} ${hem}L${inner} ${hem + 4}Q${inner - 6} ${hem / 2 - 60} 0 -132`,
    ),
  ) +
  c.seam('M-98 -262Q0 -246 98 -262M0 -254V-132') +
  c.stitch('M-96 -268Q0 -252 96 -268') +
  mirrored(
    c.stitch(
      `M70 -256C104 -180 96 ${hem / 2 - 70} ${outer - 14} ${hem - 12}M${inner + 2} ${hem - 8}L${outer} ${hem - 12}`,
    ) + c.drape(`M46 -170L${inner + 16} ${hem - 30}`),
  );

/** A racer-back bra or vest that ends at `hem`. */
function racerBack(c: Cloth, hem: number) {
  const neck = 'M0 -50C60 -50 76 -130 78 -196';
  const armhole = 'C122 -100 140 -50 180 -30';
  // The curve serves twice: closed with a drop of 36 it becomes the band under the bust, and moved
  // down by 7 it guides the stitching.
  const band = `M-158 ${hem}Q0 ${hem + 14} 158 ${hem}`;
  return (
    c.inside(symmetric('M0 -150Q56 -150 78 -196L116 -190C20 -110 30 -40 170 -24L0 20')) +
    c.plain(symmetric(`${neck}L116 -190${armhole}Q176 50 160 ${hem}Q80 ${hem + 8} 0 ${hem + 8}`)) +
    mirrored(c.hem(neck) + c.hem(`M116 -190${armhole}`) + c.stitch(`M138 -64Q96 20 100 ${hem}`)) +
    c.plain(`${band}v36Q0 ${hem + 50} -158 ${hem + 36}Z`) +
    place('translate(0 7)', c.stitch(band))
  );
}

/**
 * These keys become shape names in scenes.ts, where they are merged with the lingerie and the
 * objects, so a name must not be used in two of the tables.
 */
export const CLOTHING = {
  slip: (c: Cloth) => slip(c, 290, 160),
  // The shorts' waist lands near 170 - 76 = 94 while the top's side hem lies at 20 + 20 = 40,
  // which leaves a gap between the two pieces.
  camiSet: (c: Cloth) =>
    place('translate(0 170)', shorts(c)) + place('translate(0 20)', slip(c, 20, 122)),
  pyjamas: (c: Cloth) => trousers(c) + shirt(c, 50, true),
  shortPyjamas: (c: Cloth) => place('translate(0 160)', shorts(c)) + shirt(c, 44, false),
  nightshirt: (c: Cloth) => place('translate(0 30)', shirt(c, 230, true)),
  robe,
  leggings: (c: Cloth) => tights(c, 316, 40, 86),
  // SVG applies the rightmost transform first, so the shift is enlarged too: the hem at -10 ends
  // up at (-10 + 160) * 1.35 = 202.5.
  cyclingShorts: (c: Cloth) => place('scale(1.35) translate(0 160)', tights(c, -10, 16, 116)),
  sportsBra: (c: Cloth) => place('scale(1.12) translate(0 20)', racerBack(c, 110)),
  vest: (c: Cloth) => place('translate(0 -44)', racerBack(c, 250)),
};
