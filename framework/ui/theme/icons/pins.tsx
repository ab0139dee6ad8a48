/*
 * Builds map pins as a drop shape with an emblem on it. Colours are read from the theme at each
 * render, and the caller's colour is ignored.
 */
import type { ReactNode } from 'react';
import { Path } from 'react-native-svg';

import { drawing } from './drawing';
import type { Glyph } from './glyph';
import { BAG, BAG_HANDLE } from './sketchedIcons';

/**
 * The tip is at (16, 31) and the head is an arc of radius 12 around (16, 13.5).
 */
const DROP = 'M16 31C8.5 24.5 4 19.5 4 13.5a12 12 0 0 1 24 0c0 6-4.5 11-12 17.5Z';

const pin = (
  kind: 'store' | 'collectionPoint',
  size: number,
  emblem: (color: string) => ReactNode,
): Glyph =>
  drawing(
    [32, 32],
    ({ colors }) => {
      const tokens = colors.elements.brandedPin;
      // A store pin uses one token for both border and emblem; a collection pin has one for each.
      const [fill, stroke, ink] =
        kind === 'store'
          ? [tokens.storeBackground, tokens.storeLogo, tokens.storeLogo]
          : [tokens.collectionBackgroundFl, tokens.collectionBackgroundStr, tokens.collectionLogo];
      return (
        <>
          <Path d={DROP} fill={fill} stroke={stroke} strokeWidth={0.7} />
          {emblem(ink)}
        </>
      );
    },
    size,
  );

/**
 * Scaling by .6 and shifting puts the bag's middle, (12, 12), at (16, 13.2), inside the head.
 */
const bag = (color: string) => (
  <Path
    d={BAG + BAG_HANDLE}
    transform="translate(8.8 6) scale(.6)"
    stroke={color}
    strokeWidth={1.5}
    strokeLinejoin="round"
  />
);

/** The map pins. A shop's pin carries the emblem, drawn around (16, 13.5) in a box of 32. */
export const createPins = (emblem = bag) => ({
  'Branded Pin': pin('store', 32, emblem),
  'Branded Pin L': pin('store', 48, emblem),
  'Branded Pin Collection Point': pin('collectionPoint', 32, bag),
  'Branded Pin Collection Point L': pin('collectionPoint', 48, bag),
});
