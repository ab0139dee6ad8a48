import type { Finish } from '../../../art/paint.ts';
import type { Shape } from '../../../art/scenes.ts';
import type { Localised } from '../../markets.ts';
import type { ColourCode } from '../colours.ts';
import { text } from '../text.ts';

/** "none" is a configurable product with the one size "NO SIZE"; "simple" has no variants. */
export type Sizing = 'bandAndCup' | 'letters' | 'none' | 'simple';

export const FIT = {
  wired: text('Wired', 'بسلك'),
  wireless: text('Wireless', 'بدون سلك'),
  unlined: text('Unlined', 'بدون بطانة'),
  lightlyLined: text('Lightly Lined', 'ببطانة خفيفة'),
  pushUp: text('Push-Up', 'رافعة'),
  extraLift: text('Extra Lift', 'رفع إضافي'),
  demi: text('Demi', 'تغطية نصفية'),
  full: text('Full Coverage', 'تغطية كاملة'),
};

export const COLLECTIONS = {
  amara: text('Amara', 'أمارا'),
  noor: text('Noor', 'نور'),
  secondSkin: text('Second Skin', 'سكند سكن'),
  everyday: text('Everyday', 'إيفري داي'),
  moonlight: text('Moonlight', 'مون لايت'),
  motion: text('Motion', 'موشن'),
  atelier: text('Atelier', 'أتيليه'),
};

export interface Style {
  code: string;
  name: Localised;
  summary: Localised;
  collection: Localised;
  /** The first is its home. */
  categories: number[];
  shape: Shape;
  finish: Finish;
  sizing: Sizing;
  /** In Kuwaiti dinars. */
  price: number;
  colours: ColourCode[];
  /** By colour. */
  percentOff?: Partial<Record<ColourCode, number>>;
  /** Sizes that stay at full price when their colour is reduced. */
  fullPriceSizes?: string[];
  rating?: number;
  isNew?: boolean;
  fit?: { type: Localised; padding: Localised; coverage: Localised };
  /** Of a simple product, such as "50 ml". */
  volume?: Localised;
  isFinalSale?: boolean;
  earlyAccess?: 'preview' | 'preAccess' | 'topTierPreAccess';
  /** Sizes stocked from two seasons, the older of them sold out. */
  twoSeasonSizes?: string[];
  hasOnePicture?: boolean;
}
