/*
 * Draws large pictures for whole-screen messages, 96 wide unless told otherwise. Each one layers a
 * tinted arch, two sparkles and a subject given as two paths on a 24-point grid. The subject is
 * scaled by 1.9 to 45.6 and moved right by 25.2, which centres it at 48 in the box of 96.
 */
import { G, Path } from 'react-native-svg';

import { drawing } from './drawing';
import { BAG, BAG_HANDLE, PIN, STAR } from './sketchedIcons';

/**
 * The arch spans x 16 to 80, with a half circle of radius 32 as its top and a flat base at 90.
 */
const ARCH = 'M16 90V44a32 32 0 0 1 64 0v46Z';
/**
 * Two four-pointed stars, around (81, 20) and (11, 64).
 */
const SPARKLES =
  'M81 12q1 7 8 8-7 1-8 8-1-7-8-8 7-1 8-8ZM11 59q.6 4.4 5 5-4.4.6-5 5-.6-4.4-5-5 4.4-.6 5-5Z';
/**
 * A circle of radius 9.5 around (12, 12), shared by the success and error pictures, which differ
 * just in the mark on top.
 */
const DISC = 'M12 2.5a9.5 9.5 0 1 0 0 19 9.5 9.5 0 0 0 0-19Z';

/** A line drawing on a 24-point grid, set in a tinted arch. `body` is filled; `details` are lines. */
const illustration = (body: string, details: string) =>
  drawing(
    [96, 96],
    ({ color, colors, size }) => (
      <>
        <Path d={ARCH} fill={colors.background.option3} />
        <Path d={SPARKLES} fill={colors.icons.highlight} />
        <G
          transform="translate(25.2 30) scale(1.9)"
          stroke={color}
          strokeWidth={size < 96 ? 0.95 : 0.65}
          strokeLinecap="round"
          strokeLinejoin="round"
        >
          <Path d={body} fill={colors.background.option1} />
          <Path d={details} />
        </G>
      </>
    ),
    96,
  );

export const illustrations = {
  'ZUR Success': illustration(DISC, 'm7.5 12.3 3.2 3.2 5.8-6.5'),
  'ZUR Error': illustration(DISC, 'm8.5 8.5 7 7m0-7-7 7'),
  'ZUR Warning': illustration('M12 3 22 20.5H2Z', 'M12 9.5v5.5m0 2.5v.2'),
  'ZUR Address Book': illustration(PIN, 'm8.5 10 3.5-3.2 3.5 3.2M9.5 9.2V13h5V9.2'),
  'ZUR Bag': illustration(BAG, BAG_HANDLE),
  'ZUR Download': illustration(
    'M8 1.5h8a2 2 0 0 1 2 2v17a2 2 0 0 1-2 2H8a2 2 0 0 1-2-2v-17a2 2 0 0 1 2-2Z',
    'M12 7v8m-3-3 3 3 3-3m-4.5 8h3',
  ),
  'ZUR Favourites': illustration(
    'M12 21C6 16.5 2 13 2 8.8 2 3.5 9.5 2 12 7.2 14.5 2 22 3.5 22 8.8c0 4.2-4 7.7-10 12.2Z',
    'M4.7 9c0-1.5.9-2.5 2.3-2.6',
  ),
  'ZUR Gift': illustration(
    'M3 8h18v4H3Zm1.5 4h15v9.5h-15Z',
    'M12 8v13.5M12 8C5 8 6 1.5 9.5 3.2 11 4 12 6 12 8Zm0 0c7 0 6-6.5 2.5-4.8C13 4 12 6 12 8Z',
  ),
  'ZUR Notifications': illustration(
    'M3.5 18C5.5 16 6 14 6 10a6 6 0 0 1 12 0c0 4 .5 6 2.5 8Z',
    'M12 2.3V4M9.7 20a2.5 2.5 0 0 0 4.6 0',
  ),
  'ZUR Orders': illustration(
    'm12 2.5 9 4.5v10l-9 4.5L3 17V7Z',
    'm3 7 9 4.5L21 7m-9 4.5v10M7.5 4.8l9 4.5V13',
  ),
  'ZUR Payment Card': illustration(
    'M3 5h18a1.5 1.5 0 0 1 1.5 1.5v11A1.5 1.5 0 0 1 21 19H3a1.5 1.5 0 0 1-1.5-1.5v-11A1.5 1.5 0 0 1 3 5Z',
    'M1.5 9.5h21M5 15.5h5m2 0h2',
  ),
  'ZUR Profile': illustration(
    'M12 2.5a4.5 4.5 0 1 0 0 9 4.5 4.5 0 0 0 0-9ZM3.5 21.5c0-10 17-10 17 0Z',
    'M9 14.5c.5 3.5 5.5 3.5 6 0',
  ),
  'ZUR Measure': illustration(
    'M9 13h13.5v6H9c-4 0-7.5-1.5-7.5-4V9c0 2.5 3.5 4 7.5 4Zm0-8C-1 5-1 13 9 13s10-8 0-8Z',
    'M9 8c-3.3 0-3.3 2 0 2s3.3-2 0-2ZM7 16.5v2.3m3-1.3V19m3-2.5V19m3-1.5V19m3-2.5V19',
  ),
  'ZUR Reviews': illustration(STAR, 'm12 8.5 1.2 2.6 2.7.3'),
};
