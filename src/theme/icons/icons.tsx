/*
 * Draws the brand's logos as vector glyphs and registers them under the framework's icon names.
 * The lettering outlines are shared, and the map pins get the initial through a callback that
 * receives their colour.
 */
import { Ellipse, Path } from 'react-native-svg';

import { drawing } from '@framework/ui/theme/icons/drawing';
import type { GlyphProps } from '@framework/ui/theme/icons/glyph';
import { Lettering } from '@framework/ui/theme/icons/Lettering';
import { createPins } from '@framework/ui/theme/icons/pins';
import type { Icons } from '@framework/ui/theme/ThemeProvider';

import { initial, wordmark } from './lettering';

/**
 * The limit is exclusive: a width of 55 gives the monogram, 56 the wordmark.
 */
const SMALLEST_LEGIBLE_WORDMARK = 56;

const Wordmark = drawing(
  [100, 14],
  ({ color }) => <Lettering outline={wordmark} x={50} y={7} width={100} fill={color} />,
  100,
);

/**
 * The ring's stroke grows as the glyph shrinks so that it stays visible: size 24 gives 44 / 24,
 * about 1.83, while from about 63 upwards the floor of 0.7 applies.
 */
const Monogram = drawing([48, 48], ({ color, size }) => (
  <>
    <Ellipse
      cx={24}
      cy={24}
      rx={18.5}
      ry={22.5}
      stroke={color}
      strokeWidth={Math.max(0.7, 44 / size)}
    />
    <Lettering outline={initial} x={24} y={24} width={20} fill={color} />
  </>
));

const Crest = drawing(
  [100, 64],
  ({ color }) => (
    <>
      <Path d="M35 42V17a15 15 0 0 1 30 0v25Z" stroke={color} strokeWidth={0.7} />
      <Lettering outline={initial} x={50} y={24} width={17} fill={color} />
      <Lettering outline={wordmark} x={50} y={56} width={92} fill={color} />
    </>
  ),
  100,
);

function PrimaryLogo(props: GlyphProps) {
  // Without a width the wordmark is drawn.
  const isTiny = props.width !== undefined && props.width < SMALLEST_LEGIBLE_WORDMARK;
  return isTiny ? <Monogram {...props} /> : <Wordmark {...props} />;
}

/** The framework's other glyphs already take their colours from the theme. */
export const icons: Icons = {
  'Logo Primary': PrimaryLogo,
  'Logo Secondary': Crest,
  'Logo Secondary Short': Monogram,
  'Logo Tertiary': Monogram,
  ...createPins((color) => <Lettering outline={initial} x={16} y={13.5} width={11} fill={color} />),
};
