/*
 * Gathers recipient emails from an order's gift card lines and turns them into at most one row of
 * text.
 */
import { injectLocaleService } from '@framework/services/inject';
import type { Translate } from '@framework/services/locale/LocaleService';
import type { IconName } from '@framework/ui/theme/iconNames';

import type { OrderItem } from './orderItems';
import { ORDER_CANCELLED } from './statuses';

export interface OrderDetailsButton {
  icon: IconName;
  title: string;
  onPress?: () => void;
}

/** The row that names the recipients of the order's eGift cards, if there are any. */
export function getOrderDetailsButton(
  giftCardsData: OrderItem[],
  orderDataStatus: string,
  t: Translate,
): OrderDetailsButton[] {
  // flatMap drops the empty array that stands in for a missing or empty email, and the set keeps a
  // repeated address once, so three cards sent to two addresses list two.
  const recipients = new Set(giftCardsData.flatMap(({ cardData }) => cardData?.email || []));
  if (orderDataStatus === ORDER_CANCELLED || recipients.size === 0) return [];
  return [
    {
      icon: 'Gift',
      title: t('orderDetails.giftCard', { email: injectLocaleService().joinList([...recipients]) }),
    },
  ];
}
