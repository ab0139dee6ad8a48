/*
 * Supplies the Arabic countdown units and video button labels. The unit forms contain no number,
 * so the countdown has to draw it beside them: 3 takes the few form, أيام, and 11 the many form,
 * يوماً.
 */
import { counted } from '../counted';
import type { contentBlocks as english } from '../en/content-blocks';
import { day, hour, minute, second, unit } from './nouns';

export const contentBlocks: typeof english = {
  countdownTimer: {
    ...counted('days', unit(day)),
    ...counted('hours', unit(hour)),
    ...counted('min', unit(minute)),
    ...counted('sec', unit(second)),
  },
  video: { play: 'شغّلي الفيديو', pause: 'أوقفي الفيديو مؤقتاً' },
};
