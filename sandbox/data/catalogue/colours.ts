import type { Print } from '../../art/paint.ts';
import type { Localised } from '../markets.ts';
import { text } from './text.ts';

export interface Colour {
  name: Localised;
  /** What the colour filter calls it. */
  family: ColourFamily;
  hex: string;
  print?: Print;
  accent?: string;
  /** Scents take the place of colours in the beauty range. */
  notes?: Localised;
}

export const COLOUR_FAMILIES = {
  black: { name: text('Black', 'أسود'), sample: 'BLK' },
  white: { name: text('White', 'أبيض'), sample: 'WHT' },
  beige: { name: text('Beige', 'بيج'), sample: 'SND' },
  pink: { name: text('Pink', 'وردي'), sample: 'BLS' },
  red: { name: text('Red', 'أحمر'), sample: 'RBY' },
  blue: { name: text('Blue', 'أزرق'), sample: 'NVY' },
  green: { name: text('Green', 'أخضر'), sample: 'EMR' },
  purple: { name: text('Purple', 'بنفسجي'), sample: 'LLC' },
} as const;

export type ColourFamily = keyof typeof COLOUR_FAMILIES;

const colour = (
  en: string,
  ar: string,
  family: ColourFamily,
  hex: string,
  more?: Partial<Colour>,
): Colour => ({ name: text(en, ar), family, hex, ...more });

export const COLOURS = {
  BLK: colour('Black', 'أسود', 'black', '#1F1B1E'),
  WHT: colour('White', 'أبيض', 'white', '#FFFFFF'),
  IVR: colour('Ivory', 'عاجي', 'white', '#F6EFE4'),
  SND: colour('Sand', 'رملي', 'beige', '#DDBB9F'),
  MCH: colour('Mocha', 'موكا', 'beige', '#8A5F4C'),
  CHM: colour('Champagne', 'ذهبي فاتح', 'beige', '#E8D3B5'),
  BLS: colour('Blush', 'وردي فاتح', 'pink', '#E9B8BC'),
  RSE: colour('Dusty Rose', 'وردي معتّق', 'pink', '#C47A88'),
  RBY: colour('Ruby', 'ياقوتي', 'red', '#A81C35'),
  BRG: colour('Burgundy', 'عنابي', 'red', '#6B1B30'),
  NVY: colour('Midnight', 'كحلي', 'blue', '#25335A'),
  SKY: colour('Powder Blue', 'أزرق سماوي', 'blue', '#A9C1D9'),
  EMR: colour('Emerald', 'زمردي', 'green', '#1F5A4C'),
  SGE: colour('Sage', 'أخضر فاتح', 'green', '#A9B8A0'),
  LLC: colour('Lilac', 'ليلكي', 'purple', '#B9A5CE'),
  PST: colour('Pink Stripe', 'مقلّم وردي', 'pink', '#E9B0B8', {
    print: 'stripe',
    accent: '#FFFFFF',
  }),
  BST: colour('Blue Stripe', 'مقلّم أزرق', 'blue', '#9DB7D4', {
    print: 'stripe',
    accent: '#FFFFFF',
  }),
  DOT: colour('Polka Dot', 'منقّط', 'black', '#221E24', { print: 'dot', accent: '#F6EFE4' }),
  FLR: colour('Rose Garden', 'حديقة الورد', 'white', '#F8F0E8', {
    print: 'floral',
    accent: '#D98A98',
  }),

  OUD: colour('Velvet Oud', 'عود مخملي', 'red', '#7A2A3A', {
    notes: text('Smoked oud, saffron and black plum', 'عود مدخّن وزعفران وبرقوق أسود'),
  }),
  DMK: colour('Damask Rose', 'ورد دمشقي', 'pink', '#EBA9B2', {
    notes: text('Damask rose, lychee and pink pepper', 'ورد دمشقي وليتشي وفلفل وردي'),
  }),
  AMB: colour('Amber Dusk', 'عنبر الغروب', 'beige', '#DBA35B', {
    notes: text('Golden amber, vanilla and sandalwood', 'عنبر ذهبي وفانيليا وخشب الصندل'),
  }),
  MSK: colour('White Musk', 'مسك أبيض', 'white', '#EFE5DA', {
    notes: text('Soft musk, jasmine and fresh cotton', 'مسك ناعم وياسمين وقطن منعش'),
  }),
  FIG: colour('Fig Leaf', 'ورق التين', 'green', '#A7BC98', {
    notes: text('Green fig, bergamot and cedar', 'تين أخضر وبرغموت وخشب الأرز'),
  }),
};

export type ColourCode = keyof typeof COLOURS;
