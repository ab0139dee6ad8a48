/*
 * Builds the text about collection time and fee for one store, or an empty string when there is
 * nothing to tell.
 */
import { useLocale } from '@framework/services/hooks';
import { usePriceString } from '@framework/ui/hooks/usePriceString';

import type { ClickAndCollectItem } from '../model/types';

const TEXTS = {
  point: { paid: 'collectInPointFor', free: 'collectIn' },
  store: { paid: 'collectInFor', free: 'collectInForFree' },
};

/** When an order can be collected there, if that is known, and for how much. */
export function useCollectionFeePrice(item: ClickAndCollectItem | null): string {
  const { t } = useLocale();
  // Hooks must run on every render, so this comes before the null check.
  const collectionFee = usePriceString({
    price: item?.collectionFee ?? 0,
    currency: item?.currency,
  });
  if (!item) return '';
  if (!item.deliveryTimeLabel) return item.collectionFee ? collectionFee : '';

  // A store with a fee of 0 gives 'collectInForFree', a collection point with the same fee
  // 'collectIn'.
  const text =
    TEXTS[item.isCollectionPoint ? 'point' : 'store'][item.collectionFee ? 'paid' : 'free'];
  return t(`mapClickAndCollect.${text}`, {
    deliveryTimeLabel: item.deliveryTimeLabel,
    collectionFee,
  });
}
