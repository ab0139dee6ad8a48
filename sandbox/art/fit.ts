/*
 * Draws two kinds of fitting picture, a back fastening and a cup seen from the side. In both, one
 * number moves the parts that differ while the rest stays put, so the variants can be compared.
 * The table holds functions, so nothing is drawn until a picture is asked for, and its type makes
 * callers allow for an unknown name.
 */
import { darken, disc, fill, GOLD, lighten, line, mirrored } from './paint.ts';
import { picture } from './scenes.ts';

const ROSE = '#C9788A';
const SKIN = '#E9C7B3';
const frame = (content: string) => picture(668, 400, '#F7EEEC', content);

/** The back of a band, closed on one of its three rows of eyes. */
function closure(row: number) {
  const eyes = [0, 1, 2].map((i) => i * 46 - 50);
  // The eyes sit at -50, -4 and 42. For row 1 the overlapping half begins at -4 + 16 = 12 and
  // hides the row at 42, and the hooks at 12 - 16 land on the eyes at -4.
  const edge = (eyes[row] ?? 0) + 16;
  const stitches = (from: number, to: number) =>
    line(`M${from} -48H${to}M${from} 48H${to}`, lighten(ROSE, 0.5), 2, 'stroke-dasharray="7 6"');
  const pair = (x: number, radius: number, paint: string) =>
    disc(x, -22, radius, paint) + disc(x, 22, radius, paint);
  return frame(
    mirrored(line('M215 -70Q205 -140 170 -210', ROSE, 22)) +
      fill('M-340 -110Q-200 -60 -90 -60H90V60H-90Q-200 60 -340 85z', ROSE) +
      stitches(-150, 80) +
      eyes.map((x) => pair(x, 9, lighten(ROSE, 0.7)) + pair(x, 4.5, ROSE)).join('') +
      fill(`M340 -110Q200 -60 110 -60H${edge}V60H110Q200 60 340 85z`, darken(ROSE, 0.1)) +
      stitches(edge + 10, 150) +
      pair(edge - 16, 9, GOLD) +
      line(`M${edge - 16} -22h18m-18 44h18`, GOLD, 7),
  );
}

/** A cup from the side, whose upper edge cuts in, lies flat or stands off. */
function cup(gap: number) {
  // Strap and cup meet at this point, so they move together. A gap of -18 puts it at 10, 8 at 36
  // and 40 at 68, while the skin's outline is near 41 at that height.
  const edge = `${28 + gap} -40`;
  return frame(
    fill('M-150 -210H-40Q-30 -120 20 -60Q100 10 85 65Q65 120 -5 125Q-12 170 -8 210H-150z', SKIN) +
      line(`M-62 -210Q-45 -110 ${edge}`, ROSE, 10) +
      fill(`M-150 55Q-50 45 ${edge}Q104 5 90 68Q68 124 -2 130L-5 150H-150z`, ROSE) +
      line('M-62 32Q-62 122 -2 128', darken(ROSE, 0.2), 4) +
      line(`M-150 62Q-50 52 ${30 + gap} -30`, lighten(ROSE, 0.5), 2, 'stroke-dasharray="6 5"') +
      line('M-12 -48a48 48 0 1 0 96 0a48 48 0 1 0 -96 0', GOLD, 2.5),
  );
}

export const FIT_PICTURES: Partial<Record<string, () => string>> = {
  tightestHooks: () => closure(0),
  middleHooks: () => closure(1),
  loosestHooks: () => closure(2),
  tightCup: () => cup(-18),
  rightCup: () => cup(8),
  looseCup: () => cup(40),
};
