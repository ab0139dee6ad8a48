/*
 * Holds the eGift card designs and the top-up card, and turns them into what a client reads: a
 * product to buy, a stock entry and the product record of a cart line. Amounts are kept in dinars
 * and become whole amounts of the viewer's market on the way out. An amount that comes in is in
 * that market's currency already, so acceptAmount converts the limits and not the amount. A
 * design's code leads back to it through findGiftCardDesign.
 */
import type { OrderedProduct } from '@framework/services/api/cart.types';
import type { StockEntry } from '@framework/services/api/catalogue.types';
import type { EGiftProduct } from '@framework/services/api/egift.types';

import { invalid } from '../../http/errors.ts';
import { SITE } from '../catalogue/site.ts';
import { text } from '../catalogue/text.ts';
import type { Viewer } from '../catalogue/viewer.ts';
import type { Localised, Market } from '../markets.ts';
import { fromDinars } from './money.ts';

export interface GiftCardDesign {
  code: string;
  name: Localised;
  hex: string;
  /** In dinars, in the order offered. */
  amounts: number[];
  /** In dinars; any amount goes without them. */
  limits?: { min: number; max: number };
  isSoldOut?: boolean;
}

const amounts = [10, 25, 50, 100];
const limits = { min: 10, max: 500 };

export const GIFT_CARD_DESIGNS = {
  signature: {
    code: 'EGIFT-SIGNATURE',
    name: text('Signature', 'البطاقة المميزة'),
    hex: '#5B1F32',
    amounts,
    limits,
  },
  birthday: {
    code: 'EGIFT-BIRTHDAY',
    name: text('Happy Birthday', 'عيد ميلاد سعيد'),
    hex: '#F3D3D2',
    amounts: [15, 30, 60],
    limits,
  },
  eid: {
    code: 'EGIFT-EID',
    name: text('Eid Mubarak', 'عيد مبارك'),
    hex: '#1F4A3F',
    amounts,
    limits,
    isSoldOut: true,
  },
  thanks: { code: 'EGIFT-THANKS', name: text('Thank You', 'شكراً لكِ'), hex: '#EFE4D2', amounts },
  love: {
    code: 'EGIFT-LOVE',
    name: text('With Love', 'مع الحب'),
    hex: '#23202B',
    amounts: [],
    limits,
  },
} satisfies Record<string, GiftCardDesign>;

/**
 * Kept apart from GIFT_CARD_DESIGNS, yet findGiftCardDesign finds it too, so a top-up goes through
 * the same amount, stock and record code.
 */
export const TOP_UP: GiftCardDesign = {
  code: 'giftcard_topup',
  name: text('eGift card top-up', 'شحن بطاقة الهدايا'),
  hex: GIFT_CARD_DESIGNS.signature.hex,
  amounts: [50, 10, 100, 25],
  limits,
};

export const findGiftCardDesign = (code: string) =>
  [...Object.values<GiftCardDesign>(GIFT_CARD_DESIGNS), TOP_UP].find(
    (design) => design.code === code,
  );

/** Whole in every currency. */
const localAmount = (dinars: number, market: Market) => Math.round(fromDinars(dinars, market));

/**
 * Checks the limits only, not the list of offered amounts: at a rate of 1, 37 passes for the
 * signature design, though it offers 25 and 50.
 */
export function acceptAmount(
  { limits: range }: GiftCardDesign,
  asked: number | string,
  market: Market,
) {
  const amount = Number(asked);
  const isWithinLimits =
    !range ||
    (amount >= localAmount(range.min, market) && amount <= localAmount(range.max, market));
  // Number gives NaN for text that is not a number, and NaN > 0 is false, so such input is refused
  // even for a design without limits.
  if (!(amount > 0 && isWithinLimits)) invalid('The amount is outside the limits of the design');
  return amount;
}

const pictureOf = ({ code }: GiftCardDesign, { world, language }: Viewer) =>
  `${world.origin}/pictures/gift-cards/${language}/${code}.svg`;

export function giftCardProduct(design: GiftCardDesign, viewer: Viewer): EGiftProduct {
  const local = (dinars: number) => String(localAmount(dinars, viewer.market));
  // Spreading undefined adds nothing, so a design without limits gets neither open-amount
  // attribute. The bounds are rounded just as in acceptAmount, so the exact limit shown can be
  // ordered.
  const attributes = {
    image: pictureOf(design, viewer),
    hps_style_msg: design.name.en,
    ...(design.limits && {
      amount_open_from_hps: local(design.limits.min),
      amount_open_to_hps: local(design.limits.max),
    }),
  };
  return {
    product_code: design.code,
    name: design.name[viewer.language],
    item_type: 'virtual',
    product_page_url: `${SITE}/${viewer.language}/egift-card/purchase`,
    tervalo_stock_status: design.isSoldOut ? 'out-of-stock' : 'in-stock',
    values: design.amounts.map(local),
    custom_attributes: Object.entries(attributes).map(([attribute_code, value]) => ({
      attribute_code,
      value,
    })),
  };
}

const MAX_CARDS_PER_ORDER = 5;

/**
 * A sold-out design has 0 available but keeps the purchase limit of 5, so commit in lines.ts
 * refuses one card as out of stock, not as over the limit.
 */
export const giftCardStock = (design?: GiftCardDesign): Required<StockEntry> => ({
  stock_status: design?.isSoldOut ? 'out-of-stock' : 'in-stock',
  available_quantity: design?.isSoldOut ? 0 : MAX_CARDS_PER_ORDER,
  max_sale_qty: MAX_CARDS_PER_ORDER,
});

export const giftCardRecord = (design: GiftCardDesign, viewer: Viewer): OrderedProduct => ({
  product_code: design.code,
  style_code: design.code,
  name: design.name[viewer.language],
  media: [{ media_type: 'image', base_url: pictureOf(design, viewer) }],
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
