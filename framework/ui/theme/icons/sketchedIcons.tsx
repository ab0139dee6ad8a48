/*
 * Draws the icons made from the app's own shapes on a 24-point grid. The sketch helper sets the
 * pen, and each entry adds paths, filled where needed. The outlines are exported so that pins and
 * illustrations reuse them.
 */
import { Circle, Path, Rect } from 'react-native-svg';

import { sketch } from './line';

/**
 * Kept apart from its handle so that a fill covers the bag alone. Both start with an absolute
 * move, so they can be joined into one path.
 */
export const BAG = 'M5.2 8h13.6l1.2 13H4Z';
export const BAG_HANDLE = 'M8.5 11V6.5a3.5 3.5 0 0 1 7 0V11';
export const STAR = 'm12 2.8 2.8 6 6.5.8-4.8 4.5 1.3 6.5-5.8-3.3-5.8 3.3 1.3-6.5-4.8-4.5 6.5-.8Z';
export const PIN = 'M12 22c-5-4.5-8-8.3-8-12a8 8 0 0 1 16 0c0 3.7-3 7.5-8 12Z';
/**
 * The left half of STAR, cut along x = 12 from y 2.8 to 17.3. It must change whenever STAR does.
 */
const STAR_HALF = 'M12 2.8v14.5l-5.8 3.3 1.3-6.5-4.8-4.5 6.5-.8Z';
const BRA =
  'M5 4v6m14-6v6M5 10c3.5 1 6 3.5 7 6.5 1-3 3.5-5.5 7-6.5 2 2 3 3.8 3 5.5 0 2.6-2 4-4.7 4-2.4 0-4.3-1-5.3-3-1 2-2.9 3-5.3 3C4 19.5 2 18.1 2 15.5c0-1.7 1-3.5 3-5.5Z';

const filledStar = sketch(({ color }) => <Path d={STAR} fill={color} />);

/**
 * In 'Location Filled' the even-odd rule turns the inner circle into a hole.
 */
export const sketchedIcons = {
  Bag: sketch(() => <Path d={BAG + BAG_HANDLE} />),
  'Bag Filled': sketch(({ color }) => (
    <>
      <Path d={BAG} fill={color} />
      <Path d={BAG_HANDLE} />
    </>
  )),
  Rating: sketch(() => <Path d={STAR} />),
  'Rating Half': sketch(({ color }) => (
    <>
      <Path d={STAR_HALF} fill={color} stroke="none" />
      <Path d={STAR} />
    </>
  )),
  'Rating Filled': filledStar,
  Star: filledStar,
  'My Fit': sketch(() => <Path d={BRA} />),
  'Location Filled': sketch(({ color }) => (
    <Path
      d={`${PIN}M12 6.5a3.5 3.5 0 1 0 0 7 3.5 3.5 0 0 0 0-7Z`}
      fill={color}
      fillRule="evenodd"
    />
  )),
  'Map Manual Point M': sketch(({ color, colors }) => (
    <>
      <Path d="M12 14v9" />
      <Circle cx={12} cy={8} r={6.5} fill={color} />
      <Circle cx={12} cy={8} r={2.2} fill={colors.icons.defaultOpt1} stroke="none" />
    </>
  )),
  'Gift Card Physical': sketch(() => (
    <>
      <Rect x={2} y={5} width={20} height={14} rx={2} />
      <Path d="M2 12h20M9 5v14m0-7c-5 0-4.5-5-1.5-3.5C8.5 9 9 10.5 9 12Zm0 0c5 0 4.5-5 1.5-3.5C9.5 9 9 10.5 9 12Zm-3 3.5L9 12l3 3.5" />
    </>
  )),
};
