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
  giftCards: OrderItem[],
  status: string,
  t: Translate,
): OrderDetailsButton[] {
  const recipients = new Set(giftCards.flatMap(({ cardData }) => cardData?.email || []));
  if (status === ORDER_CANCELLED || recipients.size === 0) return [];
  return [
    { icon: 'Gift', title: t('orderDetails.giftCard', { email: [...recipients].join(', ') }) },
  ];
}
