/*
 * Draws bottles, jars, a candle and sewn accessories as markup strings. The functions can be
 * called with a cloth and a material, like the garments, so scenes.ts treats them alike.
 * Containers are built from boxes in the material's plain colour under a glass gradient, while the
 * mask, tote and pouch use the cloth's strokes. Parts overlap by a few units so that no gap shows
 * where they join.
 */
import { ring } from './cloth.ts';
import type { Cloth } from './cloth.ts';
import {
  box,
  darken,
  fill,
  GOLD,
  lettering,
  lighten,
  line,
  mirrored,
  place,
  symmetric,
  thread,
} from './paint.ts';
import type { Material } from './paint.ts';

const INK = '#3A2A2E';
const GLASS = 'url(#glass)';

/**
 * The box is painted twice because the glass gradient is translucent and needs a solid colour
 * beneath it.
 */
const shiny = (y: number, width: number, height: number, radius: number, colour: string) =>
  box(y, width, height, radius, colour) + box(y, width, height, radius, GLASS);

/**
 * The gold frame is set 6 inside the paper: a width of 170 starts it at -79 and makes it 158 wide.
 * The name's size follows the width but stops at 19, so 170 gives about 17.9 and 190 gives 19.
 */
const label = ({ label: name = '' }: Material, y: number, width: number) =>
  box(y, width, 104, 2, '#FFFBF6') +
  line(`M${6 - width / 2} ${y + 6}h${width - 12}v92h${12 - width}z`, GOLD, 1) +
  lettering('HALVENOR', y + 36, width / 13, INK, 2.5) +
  line(`M-12 ${y + 49}h24`, GOLD, 1) +
  lettering(name, y + 76, Math.min(19, width / 9.5), INK);

/**
 * The paler outer box reads as the glass wall and the inner one as its contents, with 19 units of
 * wall at the sides and 36 at the bottom.
 */
const perfume = (c: Cloth, m: Material) =>
  shiny(-118, 62, 50, 3, GOLD) +
  shiny(-206, 116, 92, 14, darken(m.hex, 0.45)) +
  shiny(-76, 280, 290, 38, lighten(m.hex, 0.62)) +
  shiny(-44, 242, 222, 28, m.hex) +
  line('M0 -74Q2 60 22 168', '#fff', 2, 'opacity=".45"') +
  line('M-128 -36V170', '#fff', 5, 'opacity=".7"') +
  label(m, 16, 170) +
  c.bow(-92, 2.2);

/**
 * The translucent cap is painted after the nozzle and collar, so that they show through it.
 */
const mist = (_: Cloth, m: Material) =>
  shiny(-256, 34, 44, 4, '#F4EEE8') +
  shiny(-216, 76, 50, 3, GOLD) +
  `<g opacity=".55">${shiny(-280, 84, 112, 12, '#ffffff')}</g>` +
  shiny(-170, 148, 450, 34, lighten(m.hex, 0.5)) +
  shiny(-124, 136, 394, 26, m.hex) +
  line('M0 -166Q0 100 20 258', '#fff', 2, 'opacity=".4"') +
  label(m, -10, 122);

/**
 * The cap goes first: its top at 170 slips under the body, which ends at 176.
 */
function tube(_: Cloth, m: Material) {
  const body = symmetric('M0 -232L108 -232C104 -80 80 80 66 176L0 176');
  return (
    shiny(170, 128, 74, 10, GOLD) +
    fill(body, m.hex) +
    fill(body, GLASS) +
    box(-252, 220, 26, 3, darken(m.hex, 0.1)) +
    label(m, -110, 146)
  );
}

const jar = (_: Cloth, m: Material) =>
  shiny(-56, 320, 196, 36, m.hex) + shiny(-128, 332, 78, 12, GOLD) + label(m, -12, 190);

/**
 * Flame and wick come before the jar, whose top at -124 hides the foot of the wick at -120.
 */
const candle = (_: Cloth, m: Material) =>
  fill('M0 -214C30 -172 20 -146 0 -146C-20 -146 -26 -176 0 -214', '#F3C36B') +
  fill('M0 -184C12 -164 8 -150 0 -150C-8 -150 -10 -166 0 -184', '#FFF6DD') +
  line('M0 -152V-120', INK, 3) +
  shiny(-124, 270, 310, 24, m.hex) +
  shiny(-126, 274, 14, 4, GOLD) +
  label(m, -10, 180);

function eyeMask(c: Cloth) {
  const mask = 'M0 -80C90 -92 214 -96 214 10C214 110 80 112 36 68Q18 48 0 48';
  return (
    c.strap('M-206 -10C-290 -220 290 -220 206 -10', 18) +
    c.plain(symmetric(mask)) +
    mirrored(
      c.piping(mask) +
        line('M58 0Q106 42 154 0M74 12l-8 15M95 20l-3 17M117 20l3 17M138 12l8 15', GOLD, 3),
    )
  );
}

/**
 * One handle is painted before the bag, which covers its ends, and the other after it, so they
 * read as back and front. The thread colour is worked out from the plain hex and takes no account
 * of a print, so printed cloth gets the fixed ink.
 */
const tote = (c: Cloth, m: Material) =>
  c.strap('M-70 -70C-80 -290 100 -290 90 -70', 12) +
  c.plain(symmetric('M0 -80L200 -80L174 222Q172 240 150 240L0 240')) +
  c.stitch('M-196 -62H196M-174 196H174') +
  c.strap('M-86 -44C-100 -280 100 -280 86 -44', 14) +
  mirrored(ring(86, -40)) +
  lettering('HALVENOR', 90, 28, m.print ? INK : thread(m.hex), 7);

const pouch = (c: Cloth, m: Material) =>
  c.plain(symmetric('M0 -116L160 -116Q190 -116 194 -86L216 96Q218 130 184 130L0 130')) +
  c.stitch('M-186 -84H186M-206 104H206') +
  line('M-170 -100H170', GOLD, 5) +
  line('M160 -100l22 44', GOLD, 7) +
  ring(185, -48) +
  place('translate(0 14)', lettering('HALVENOR', 0, 24, m.print ? INK : thread(m.hex), 6));

export const OBJECTS = { perfume, mist, tube, jar, candle, eyeMask, tote, pouch };
