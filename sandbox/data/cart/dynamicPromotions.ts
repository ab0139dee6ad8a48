/*
 * Gives each requested sku under a multi-buy rule a label that says how many more pieces earn the
 * offer, with a link to the promotion; other skus are left out.
 */
import type {
  DynamicPromotionsRequest,
  ItemDynamicPromotion,
} from '@framework/services/api/cart.types';

import { SITE } from '../catalogue/site.ts';
import { text } from '../catalogue/text.ts';
import type { Language } from '../markets.ts';
import { sum } from './money.ts';
import { multiBuyOf } from './pricing.ts';

function nudge(missing: number, percent: number) {
  if (missing === 0) return text('See more in this offer', 'شاهدي المزيد من هذا العرض');
  const more = missing === 1 ? 'قطعة أخرى' : 'قطعتين';
  return percent === 100
    ? text(`Add ${missing} more and get one free`, `أضيفي ${more} واحصلي على واحدة مجاناً`)
    : text(`Add ${missing} more for ${percent}% off`, `أضيفي ${more} واحصلي على خصم ${percent}%`);
}

export const dynamicPromotionsOf = ({ items }: DynamicPromotionsRequest, language: Language) =>
  items.flatMap(({ sku }): ItemDynamicPromotion[] => {
    const rule = multiBuyOf(sku);
    if (!rule) return [];
    // Skus under one rule count together, whatever their product. Comparing by identity works
    // because multiBuyOf returns entries of one constant array.
    const pieces = sum(
      items.filter((item) => multiBuyOf(item.sku) === rule).map(({ quantity = 1 }) => quantity),
    );
    // In a group of 3, 2 pieces leave 1 missing; 4 pieces would give -1, which becomes 0 and so
    // the 'See more' wording.
    const label = nudge(Math.max(0, rule.size - pieces), rule.percent)[language];
    const link = `${SITE}/${language}/promotion/${rule.ruleId}`;
    return [{ sku, labels: [{ promotion_nid: String(rule.ruleId), label, link }] }];
  });
