/*
 * Builds the senders for the inbox's analytics events, some with a bare name and others with data
 * prepared from a message. The other inbox hooks obtain them through the registry and call them by
 * property name.
 */
import { useMemo } from 'react';

import type { PlainEventName } from '@framework/features/analytics/model/events';
import { useSendAnalyticsEvent } from '@framework/features/analytics/shared/useSendAnalyticsEvent';

import { prepareNotificationInboxEventData } from '../model/messages';
import type { NotificationInboxItem } from '../model/types';

export function useNotificationInboxAnalytics() {
  const send = useSendAnalyticsEvent();

  // The senders keep their identity for as long as `send` does.
  return useMemo(() => {
    // The returned function takes no arguments, so nothing a press handler passes along can end up
    // in the event.
    const plain = (name: PlainEventName) => () => send({ name });
    // The item is optional because the promo code hook passes its pending message, whose type
    // allows undefined.
    const ofPromo = (name: PlainEventName) => (item?: NotificationInboxItem) =>
      send({ name, data: prepareNotificationInboxEventData(item) });

    return {
      sendNotificationInboxBellTapEvent: plain('e_notification_bell_tap'),
      sendNotificationInboxSignInClickEvent: plain('e_notification_signin'),
      sendNotificationInboxRegisterClickEvent: plain('e_notification_register'),
      sendNotificationInboxEnabaleClickEvent: plain('e_notification_enable'),
      sendNotificationInboxListClickEvent: (item: NotificationInboxItem): void => {
        // Takes `coupon` out of the prepared data, so a list click reports the message without its
        // code, unlike the promo events.
        const { coupon: _coupon, ...data } = prepareNotificationInboxEventData(item);
        send({ name: 'e_notification_list_select', data });
      },
      sendNotificationInboxApplyPromoCodeClickEvent: ofPromo('e_notification_apply_promo'),
      sendNotificationInboxCopyPromoCodeClickEvent: ofPromo('e_notification_copy_promo'),
      sendNotificationInboxPromoCodeAppliedSuccessEvent: ofPromo(
        'e_notification_promo_applied_success',
      ),
      sendNotificationInboxPromoCodeAppliedFailedEventEvent: ofPromo(
        'e_notification_promo_applied_failed',
      ),
    };
  }, [send]);
}
