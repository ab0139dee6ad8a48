import type { OrderedProduct } from '@framework/services/api/cart.types';
import type { StockEntry } from '@framework/services/api/catalogue.types';

import { EXAMPLE } from '../catalogue/examples.ts';
import { compositionUrl } from '../catalogue/pictures.ts';
import { text } from '../catalogue/text.ts';
import type { Viewer } from '../catalogue/viewer.ts';
import type { Localised } from '../markets.ts';

export interface GiftCardDesign {
  code: string;
  name: Localised;
  /** The products in its picture. */
  shows: string[];
  /** In dinars; any amount goes without them. */
  limits?: { min: number; max: number };
  isSoldOut?: boolean;
}

const limits = { min: 10, max: 500 };

export const GIFT_CARD_DESIGNS = {
  signature: {
    code: 'EGIFT-SIGNATURE',
    name: text('Signature', 'البطاقة المميزة'),
    shows: [EXAMPLE.bra, EXAMPLE.fragrance],
    limits,
  },
  birthday: {
    code: 'EGIFT-BIRTHDAY',
    name: text('Happy Birthday', 'عيد ميلاد سعيد'),
    shows: [EXAMPLE.fragrance, EXAMPLE.freeGift],
    limits,
  },
  eid: {
    code: 'EGIFT-EID',
    name: text('Eid Mubarak', 'عيد مبارك'),
    shows: [EXAMPLE.sized, EXAMPLE.simple],
    limits,
    isSoldOut: true,
  },
} satisfies Record<string, GiftCardDesign>;

export const findGiftCardDesign = (code: string) =>
  Object.values<GiftCardDesign>(GIFT_CARD_DESIGNS).find((design) => design.code === code);

const MAX_CARDS_PER_ORDER = 5;

export const giftCardStock = (design?: GiftCardDesign): Required<StockEntry> => ({
  stock_status: design?.isSoldOut ? 'out-of-stock' : 'in-stock',
  available_quantity: design?.isSoldOut ? 0 : MAX_CARDS_PER_ORDER,
  max_sale_qty: MAX_CARDS_PER_ORDER,
});

export const giftCardRecord = (
  design: GiftCardDesign,
  { world, language }: Viewer,
): OrderedProduct => ({
  product_code: design.code,
  style_code: design.code,
  name: design.name[language],
  media: [{ media_type: 'image', base_url: compositionUrl(world, design.shows, 640, 400) }],
  stock_level_aggregation: [giftCardStock(design)],
  external_attributes: {
    tag_manager_attributes: {
      name: design.name.en,
      category: 'eGift Cards',
      brand: 'Halvenor',
      dimension2: 'virtual',
    },
  },
});
