/*
 * Gives components named functions for sending newsletter, Instagram and review events, so that
 * event names and field names stay in one place. Each hook memoises its object, which therefore
 * stays the same between renders for as long as `send` does.
 */
import { useMemo } from 'react';

import { useSendAnalyticsEvent } from '../shared/useSendAnalyticsEvent';

export function useEmailSubscribeAnalytics() {
  const send = useSendAnalyticsEvent();
  return useMemo(
    () => ({ sendNewsletterSubscribeEvent: () => send({ name: 'e_newsletter_signup' }) }),
    [send],
  );
}

export function useInstagramFeedBehaviouralAnalytics() {
  const send = useSendAnalyticsEvent();
  return useMemo(
    () => ({
      sendInstagramMenuClickEvent: () => send({ name: 'e_instagram_menuclick' }),
      sendInstagramFiltersMenuClickEvent: () => send({ name: 'e_instagram_filters_menuclick' }),
      sendInstagramViewAllStylesEvent: () => send({ name: 'e_instagram_viewallstyles' }),
      sendInstagramPostClickEvent: (post: { uploaderName?: string }) =>
        send({ name: 'e_instagram_postclick', data: { instagram_handle: post.uploaderName } }),
    }),
    [send],
  );
}

/**
 * Can be called without an argument, in which case `transaction_id` is undefined. `orderNumber` is
 * a dependency because the sender closes over it; without it, reviews would go on being sent with
 * the first order's number.
 */
export function useWriteReviewEventHandler({ orderNumber }: { orderNumber?: string } = {}) {
  const send = useSendAnalyticsEvent();
  return useMemo(
    () => ({
      sendWriteReviewEvent: (itemId?: string) =>
        send({ name: 'e_writereview', data: { item_id: itemId, transaction_id: orderNumber } }),
    }),
    [send, orderNumber],
  );
}
