/*
 * Builds the sample messages in English or Arabic, with ages counted back from the moment of the
 * call. Read marks are stored by message id, so the ids must stay unique and unchanged between
 * calls. Two messages arrive already read, and one of those has no creation time, so readers must
 * cope without it.
 */
import type { InboxMessage } from '../nativeModuleTypes/exponea';

/**
 * In seconds, the unit of `create_time`.
 */
const DAY = 24 * 60 * 60;

/**
 * Encoding is needed because a bare `#`, as in the fill colours, would start a fragment and cut
 * the image off.
 */
const GIFT = `data:image/svg+xml,${encodeURIComponent(
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 56 56"><path fill="#f3d9dc" d="M0 0h56v56H0z"/><path fill="#fff" d="M14 24h28v19H14z"/><g fill="none" stroke="#a8455c" stroke-width="2"><path d="M28 24v19M14 31h28M28 24c-12 0-10-13-3-8 2 2 3 8 3 8s1-6 3-8c7-5 9 8-3 8"/></g></svg>',
)}`;

/** Its codes are the sandbox's; the bag refuses the last one. */
export function sampleInbox(language: unknown): InboxMessage[] {
  // Anything but exactly `ar` gives English, also undefined when no event has named a language.
  const t = (english: string, arabic: string) => (language === 'ar' ? arabic : english);
  // `Date.now()` is in milliseconds, hence the division. `daysAgo(3)` is the present second less
  // 259200.
  const daysAgo = (days: number) => Math.floor(Date.now() / 1000) - days * DAY;
  return [
    {
      id: 'welcome',
      type: 'push',
      create_time: daysAgo(0),
      content: {
        title: t('A little welcome gift', 'هدية ترحيب صغيرة'),
        message: t('Enjoy 10% off your next order.', 'استمتعي بخصم 10% على طلبك القادم.'),
        image: GIFT,
        attributes: { promo_code: 'WELCOME10' },
      },
    },
    {
      id: 'delivery',
      type: 'push',
      create_time: daysAgo(3),
      content: {
        title: t('At your door, sooner', 'إلى بابك بشكل أسرع'),
        message: t(
          'See how quickly we deliver to your area.',
          'تعرّفي على سرعة التوصيل إلى منطقتك.',
        ),
        url: '/en/delivery-information',
      },
    },
    {
      id: 'members',
      type: 'push',
      create_time: daysAgo(12),
      is_read: true,
      content: {
        title: t('Just for our customers', 'لعميلاتنا فقط'),
        message: t('15% off, with our thanks.', 'خصم 15% مع خالص شكرنا.'),
        attributes: { c_promo_code: 'MEMBER15' },
      },
    },
    {
      id: 'summer',
      type: 'push',
      is_read: true,
      content: {
        title: t('The summer edit', 'تشكيلة الصيف'),
        message: t('20% off while summer lasts.', 'خصم 20% طوال الصيف.'),
        attributes: { promo_code: 'SUMMER20' },
      },
    },
  ];
}
