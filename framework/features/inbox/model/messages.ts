/*
 * Translates push service messages into the shape that the inbox stores, and stored items into
 * analytics parameters.
 */
import { formatUnixTimeStamp } from '@framework/core/utils/dates';
import type { InboxMessage } from '@framework/platform/nativeModuleTypes/exponea';

import type { NotificationInboxItem } from './types';

/**
 * `||` turns empty texts into null as well, so the card leaves them out. A `create_time` of 0 also
 * gives a null date.
 */
export const prepareNotificationInboxData = (messages: InboxMessage[]): NotificationInboxItem[] =>
  messages.map(({ id, type, create_time, is_read, content }) => ({
    id,
    type,
    date: create_time ? formatUnixTimeStamp(create_time) : null,
    title: content?.title || null,
    description: content?.message || null,
    isRead: is_read ?? false,
    image: content?.image || null,
    promoCode: content?.attributes?.promo_code || content?.attributes?.c_promo_code || null,
    url: content?.url ?? null,
  }));

/**
 * Missing items and null fields become empty strings, so the three keys are present in the result.
 */
export const prepareNotificationInboxEventData = (item?: NotificationInboxItem) => ({
  notification_name: item?.title ?? '',
  notification_sent_date: item?.date ?? '',
  coupon: item?.promoCode ?? '',
});
