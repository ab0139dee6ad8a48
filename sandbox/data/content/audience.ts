import type { CountdownSettings } from '@framework/services/api/banners.types';

import { priceText } from '../cart/money.ts';
import { compositionUrl, pictureUrl } from '../catalogue/pictures.ts';
import { SITE } from '../catalogue/site.ts';
import type { Viewer } from '../catalogue/viewer.ts';

/** What a request tells the campaigns beyond market and language. */
export interface Targeting {
  isPreview?: boolean;
  isMember?: boolean;
  pageName?: string;
  /** The product codes of the page: its product, or the bag's. */
  pageCodes?: string[];
  tab?: string;
  parentCategory?: string;
}

const SHAPES = {
  square: [900, 900],
  wide: [1200, 800],
  strip: [1200, 600],
  tall: [750, 1000],
  slim: [600, 1000],
} as const;

/** Who a page is made for, with the helpers that write it in her language. */
export function audienceOf(viewer: Viewer, targeting: Targeting = {}) {
  const { world, market, language } = viewer;
  return {
    ...viewer,
    ...targeting,
    t: (en: string, ar: string) => (language === 'ar' ? ar : en),
    link: (path: string) => `${SITE}/${language}/${path}`,
    money: (dinars: number) => priceText(Math.round(dinars * market.rate), market, language),
    tile: (code: string) => pictureUrl(world, code, 'tile'),
    /** Products on one of the campaigns' sets. */
    set: (name: 'arch' | 'ribbon', codes: string) =>
      `${world.origin}/pictures/campaigns/${name}/${codes.replaceAll(' ', '_')}.svg`,
    /** A flat lay of the products whose codes are given, separated by blanks. */
    scene: (shape: keyof typeof SHAPES, codes: string) => {
      const [width, height] = SHAPES[shape];
      return compositionUrl(world, codes.split(' '), width, height);
    },
  };
}

export type Audience = ReturnType<typeof audienceOf>;

export const COLOUR = {
  ink: '#221D1D',
  rose: '#AF5071',
  plum: '#4E3844',
  blush: '#F9E2E7',
  cream: '#FAF5F1',
  white: '#FFFFFF',
};

/** The page behind the blocks is grey, and editors lay a section on white. */
export const ON_WHITE = { backgroundColor: COLOUR.white, paddingBottom: 12 };

export const SERIF = 'h2Decorative';

export function endsInDays(days: number): CountdownSettings {
  const end = new Date(Date.now() + days * 86_400_000);
  return {
    showCountdown: 'show',
    year: end.getFullYear(),
    month: end.getMonth() + 1,
    day: end.getDate(),
    hour: 23,
    minute: 59,
    backgroundColor: COLOUR.plum,
    textColor: COLOUR.white,
  };
}
