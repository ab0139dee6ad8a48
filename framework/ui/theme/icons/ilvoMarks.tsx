/*
 * Draws the Ilvo flower, alone or beside its lettering, from one petal turned around a centre.
 */
import { Circle, G, Path } from 'react-native-svg';

import { drawing } from './drawing';
import { Lettering } from './Lettering';
import { ilvo } from './outlines';

const PURPLE = '#662483';
const WHITE = '#FFFFFF';
const PETAL = 'M12 11.3C7.5 8 8.5 3.5 12 1c3.5 2.5 4.5 7 0 10.3Z';
/**
 * Five petals at 72 degrees fill the circle. Colours also serve as React keys, so they must
 * differ.
 */
const PETAL_COLORS = [PURPLE, '#A6227A', '#E71E6E', '#FC8A41', '#4345AE'];

const flower = (color?: string) =>
  PETAL_COLORS.map((own, index) => (
    <Path
      key={own}
      d={PETAL}
      fill={color ?? own}
      transform={`translate(0 .8) rotate(${index * 72} 12 12)`}
    />
  ));

/**
 * An undefined colour keeps the petals' own colours and purple lettering. The word spans x 28.5 to
 * 65.5 of 66.
 */
const lockUp = (color: string | undefined, defaultWidth: number) =>
  drawing(
    [66, 24],
    () => (
      <>
        {flower(color)}
        <Lettering outline={ilvo} x={47} y={12} width={37} fill={color ?? PURPLE} />
      </>
    ),
    defaultWidth,
  );

/**
 * Only the transparent mark follows the caller's colour.
 */
export const ilvoMarks = {
  'Ilvo Logo': drawing([24, 24], () => flower()),
  'Ilvo Logo Transparent': drawing(
    [24, 24],
    ({ color }) => (
      <G opacity={0.16}>
        {flower(color)}
        <Circle cx={12} cy={12.8} r={0.5} fill={color} />
      </G>
    ),
    160,
  ),
  'Ilvo Logo White': lockUp(WHITE, 84),
  'Ilvo Logo Color': lockUp(undefined, 76),
  'Ilvo Logo Text': lockUp(undefined, 132),
};
