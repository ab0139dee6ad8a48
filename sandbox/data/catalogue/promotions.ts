import type {
  FreeGiftEntry,
  PreviewPreaccessData,
  ProductPromotion,
} from '@framework/services/api/catalogue.types';

import type { Language, Localised } from '../markets.ts';
import { CATEGORY } from './categories.ts';
import { EXAMPLE } from './examples.ts';
import { pictureUrl } from './pictures.ts';
import { findProduct, type Product } from './products.ts';
import { text } from './text.ts';
import type { Viewer } from './viewer.ts';

export interface Promotion {
  /** Without one it is only a notice and has no product list. */
  id?: string;
  label: Localised;
  context: string[];
  appliesTo: (product: Product) => boolean;
}

const isIn = (id: string) => (product: Product) =>
  product.percentOff === 0 && product.categories.some((category) => category.id === id);

const everywhere = ['web', 'app'];

export const PROMOTIONS: Promotion[] = [
  {
    id: '301',
    label: text('3 for 2 on briefs', '3 سراويل بسعر 2'),
    context: everywhere,
    appliesTo: isIn(CATEGORY.briefs),
  },
  {
    id: '302',
    label: text('20% off your second bra', 'خصم 20% على الحمالة الثانية'),
    context: everywhere,
    appliesTo: ({ style }) => ['HB101', 'HB103'].includes(style.code),
  },
  {
    label: text('Free gift wrapping', 'تغليف هدايا مجاني'),
    context: ['app'],
    appliesTo: ({ code }) => code === EXAMPLE.bra || code === EXAMPLE.fragrance,
  },
  {
    id: '303',
    label: text('Website exclusive', 'حصرياً على الموقع'),
    context: ['web'],
    appliesTo: isIn(CATEGORY.sport),
  },
];

export const promotionsOf = (product: Product, language: Language): ProductPromotion[] =>
  PROMOTIONS.filter(({ appliesTo }) => appliesTo(product)).map(({ id, label, context }) => ({
    id,
    label: label[language],
    context,
  }));

/** The product that is added to the bag along with this one. */
export const freeGiftWith = ({ style }: Product) =>
  style.shape === 'perfume' ? findProduct(EXAMPLE.freeGift) : undefined;

const GIFT_RULE = text(
  'A satin beauty pouch is yours with every eau de parfum.',
  'احصلي على حقيبة مكياج من الساتان مع كل ماء عطر.',
);

export function freeGiftEntries(product: Product, { world, language }: Viewer): FreeGiftEntry[] {
  const gift = freeGiftWith(product);
  if (!gift) return [];
  const images = (['front', 'styled'] as const).map((view) => ({
    url: pictureUrl(world, gift.code, view),
  }));
  return [
    {
      auto_add: true,
      rule_description: GIFT_RULE[language],
      rule_web_url: 'free-gift-terms',
      gifts: [{ name: gift.name[language], images }],
    },
  ];
}

const COMING_SOON = text('Coming soon', 'قريباً');
const EARLY_ACCESS = text('Early access', 'وصول مبكر');
const NEW = text('New', 'جديد');
const BESTSELLER = text('Bestseller', 'الأكثر مبيعاً');

/** An early-access product has two: the preview's label, then the pre-access one. */
export function labelsOf({ style }: Product): Localised[] {
  if (style.earlyAccess) return [COMING_SOON, EARLY_ACCESS];
  if (style.isNew) return [NEW];
  return (style.rating ?? 0) >= 4.8 ? [BESTSELLER] : [];
}

/** A list card shows only the label that holds now. */
export function cardLabelsOf(product: Product) {
  const { earlyAccess } = product.style;
  if (!earlyAccess) return labelsOf(product);
  return [earlyAccess === 'preview' ? COMING_SOON : EARLY_ACCESS];
}

export const TOP_TIER = 'Plus';

const inDays = (days: number) => new Date(Date.now() + days * 86_400_000).toISOString();

export function earlyAccessOf({ style }: Product): PreviewPreaccessData {
  if (!style.earlyAccess) return { preview_preaccess_enabled: false };
  const handover = style.earlyAccess === 'preview' ? 5 : -2;
  return {
    preview_preaccess_enabled: true,
    preview_start_date: inDays(-10),
    preview_end_date: inDays(handover),
    preaccess_start_date: inDays(handover),
    preaccess_end_date: inDays(12),
    preaccess_tier_type: [style.earlyAccess === 'topTierPreAccess' ? TOP_TIER : 'all'],
  };
}
