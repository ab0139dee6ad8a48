/*
 * Tells the customer in Arabic, in two separate lines, that planned maintenance is under way.
 */
import type { startup as english } from '../en/startup';

export const startup: typeof english = {
  maintenanceErrorPage: {
    title: 'سنعود قريباً',
    line1: 'نجري حالياً أعمال صيانة مجدولة على موقعنا.',
    line2: 'شكراً لصبرك ريثما ننتهي من هذه التحسينات.',
  },
};
