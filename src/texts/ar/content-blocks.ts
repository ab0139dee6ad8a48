import type { contentBlocks as english } from '../en/content-blocks';

export const contentBlocks: typeof english = {
  countdownTimer: { days: 'يوم', hours: 'ساعة', min: 'دقيقة', sec: 'ثانية' },
  video: { play: 'شغّلي الفيديو', pause: 'أوقفي الفيديو مؤقتًا' },
};
