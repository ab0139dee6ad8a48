/*
 * Holds the Arabic title and text for a page without content.
 */
import type { content as english } from '../en/content';

export const content: typeof english = {
  emptyPage: {
    title: 'لا يوجد محتوى بعد',
    text: 'نُعدّ لك شيئاً جميلاً. عودي إلينا قريباً.',
  },
};
