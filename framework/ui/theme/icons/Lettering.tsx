/*
 * Draws an outlined word as one path, fitted to a width and centred on a point.
 */
import type { ReactNode } from 'react';
import { Path } from 'react-native-svg';

export interface Outline {
  width: number;
  height: number;
  d: string;
}

interface LetteringProps {
  outline: Outline;
  /** The centre of the word. */
  x: number;
  y: number;
  width: number;
  fill: string;
}

export function Lettering({ outline, x, y, width, fill }: LetteringProps): ReactNode {
  // One scale serves both axes: an outline 74 wide drawn at 37 gives 0.5.
  const scale = width / outline.width;
  const top = y - (outline.height * scale) / 2;
  return (
    <Path
      d={outline.d}
      fill={fill}
      transform={`translate(${x - width / 2} ${top}) scale(${scale})`}
    />
  );
}
