/*
 * Draws a gift card as one complete SVG string. The flowers follow the ground directly, so the
 * gold frame and the lettering lie over them.
 */
import { around, darken, disc, fill, GOLD, isPale, lettering, line, place } from './paint.ts';

const flower = (colour: string) =>
  around(8, fill('M0 0C-26 -40 -18 -84 0 -104C18 -84 26 -40 0 0Z', colour, 0.3)) +
  disc(0, 0, 9, GOLD, 0.8);

/** The words keep to the middle, which is all that a square thumbnail shows. */
export function drawGiftCard(hex: string, greeting: string) {
  // A pale ground gets ink and petals darkened from its own colour, and any other gets cream and
  // gold, so the words stand out on both.
  const ink = isPale(hex) ? darken(hex, 0.78) : '#FBF3E8';
  const petals = isPale(hex) ? darken(hex, 0.18) : GOLD;
  return `<svg xmlns="http://www.w3.org/2000/svg" width="640" height="400" viewBox="-320 -200 640 400">${[
    fill('M-320 -200H320V200H-320Z', hex),
    place('translate(-270 150) scale(1.3)', flower(petals)),
    place('translate(262 -140) rotate(22)', flower(petals)),
    line('M-296 -176H296V176H-296Z', GOLD, 2),
    lettering('HALVENOR', -12, 48, ink, 7),
    line('M-36 20H36', GOLD, 2),
    lettering(greeting, 68, 30, ink),
  ].join('')}</svg>`;
}
