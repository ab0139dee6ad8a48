/*
 * Draws the marks of social networks and sign-in services in a box of 24. Most take the caller's
 * colour or the theme's default; the exceptions fix their own. Shapes with a simple outline go
 * through shape, the Google letter is built from strokes, and networks without a drawn mark get
 * their initials in a rounded square.
 */
import { Circle, Path, Rect, Text } from 'react-native-svg';

import { drawing } from './drawing';

export const APPLE =
  'M12 7.6c1.3 0 2.2-.9 3.9-.9 1.5 0 2.9.8 3.7 2-3 1.8-2.5 6 .5 7.3-.8 2.3-2.7 5.8-4.8 5.8-1.4 0-1.8-.8-3.3-.8s-2 .8-3.2.8C6.3 21.8 3.8 17 3.8 13c0-4 2.5-6.3 4.8-6.3 1.4 0 2.4.9 3.4.9Zm-.1-1.3c0-2.3 1.9-4.2 4-4.3.1 2.3-1.8 4.4-4 4.3Z';
/**
 * Each stroke begins where the one before ends, at (4.8, 8.5), (4.8, 15.5) and (17.3, 18), so
 * moving one point opens a gap. The last also draws the bar, from (20, 12) back to the centre.
 */
const GOOGLE_ARCS = [
  ['#EA4335', 'M17.5 6.2A8 8 0 0 0 4.8 8.5'],
  ['#FBBC05', 'M4.8 8.5a8 8 0 0 0 0 7'],
  ['#34A853', 'M4.8 15.5a8 8 0 0 0 12.5 2.5'],
  ['#4285F4', 'M17.3 18a8 8 0 0 0 2.7-6h-8'],
] as const;

/**
 * A fixed colour wins over the caller's. The even-odd rule cuts inner outlines out, such as the
 * triangle in YouTube.
 */
const shape = (d: string, fixedColor?: string) =>
  drawing([24, 24], ({ color }) => <Path d={d} fill={fixedColor ?? color} fillRule="evenodd" />);

const google = (inColor: boolean) =>
  drawing([24, 24], ({ color }) =>
    GOOGLE_ARCS.map(([own, d]) => (
      <Path key={own} d={d} stroke={inColor ? own : color} strokeWidth={3.6} />
    )),
  );

/**
 * The text's y is its baseline: capitals about 7 high standing on 15.5 have their middle near 12.
 */
const initials = (letters: string) =>
  drawing([24, 24], ({ color }) => (
    <>
      <Rect x={2.5} y={2.5} width={19} height={19} rx={5} stroke={color} strokeWidth={1.3} />
      <Text
        x={12}
        y={15.5}
        fill={color}
        fontFamily="sans-serif"
        fontSize={10}
        fontWeight="700"
        textAnchor="middle"
      >
        {letters}
      </Text>
    </>
  ));

const facebook = shape(
  'M10.4 21.9V15H8v-3h2.4V9.8c0-2.9 2-4.3 6.3-3.5v2.5h-1.3c-1.2 0-1.8.7-1.8 1.6V12h2.9l-.5 3h-2.4v6.9a10 10 0 1 0-3.2 0Z',
);

/**
 * A name ending in Black does not fix the colour: those marks follow the caller like the others.
 * AppleLogoWhite and GoogleColor are the two that ignore it.
 */
export const socialMarks = {
  AppleLogo: shape(APPLE),
  AppleLogoWhite: shape(APPLE, '#FFFFFF'),
  Google: google(false),
  GoogleColor: google(true),
  Facebook: facebook,
  FacebookBlack: facebook,
  InstagramBlack: drawing([24, 24], ({ color }) => (
    <>
      <Rect x={3} y={3} width={18} height={18} rx={5} stroke={color} strokeWidth={1.8} />
      <Circle cx={12} cy={12} r={4.1} stroke={color} strokeWidth={1.8} />
      <Circle cx={17.1} cy={6.9} r={1.1} fill={color} />
    </>
  )),
  TwitterBlack: drawing([24, 24], ({ color }) => (
    <Path d="M4 4h4l12 16h-4Zm15.3-.3-6 6.9m-2.6 2.8-6 6.9" stroke={color} strokeWidth={1.6} />
  )),
  YouTube: shape(
    'M5 5.2c4-.4 10-.4 14 0 2.5.3 3 2 3 6.8s-.5 6.5-3 6.8c-4 .4-10 .4-14 0-2.5-.3-3-2-3-6.8s.5-6.5 3-6.8ZM10 9v6l5.2-3Z',
  ),
  'Tik Tok': drawing([24, 24], ({ color }) => (
    <Path
      d="M10.3 11a4.6 4.6 0 1 0 3.8 4.5V2.5c.2 3.5 2.5 5.7 6 5.8"
      stroke={color}
      strokeWidth={2.8}
      strokeLinejoin="bevel"
    />
  )),
  'Google+': initials('G+'),
  'Kakao talk': initials('K'),
  Line: initials('L'),
  LinkedIn: initials('in'),
  'Naver Blog': initials('b'),
  Naver: initials('N'),
  Pinterest: initials('P'),
  RenRen: initials('R'),
  'Sina Weibo': initials('W'),
  Tumblr: initials('t'),
  Vkontakte: initials('VK'),
  'We Chat': initials('We'),
  Youku: initials('Y'),
};
