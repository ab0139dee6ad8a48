/*
 * Supplies the Arabic texts for the search box, popular and recent searches, an empty result and
 * the image search discount.
 */
import type { search as english } from '../en/search';

/**
 * `no_search_results.text` ends with the word for "for", so the searched term has to follow it.
 */
export const search: typeof english = {
  search_input: {
    clear: 'مسح',
    return_button_label: 'بحث',
  },
  trending_searches: {
    title: 'الأكثر بحثاً',
  },
  recent_searches: {
    title: 'عمليات البحث الأخيرة',
    clear: 'مسح',
  },
  no_search_results: {
    title: 'نعتذر!',
    text: 'لم نجد أي نتائج لبحثك عن',
  },
  search_by_image: {
    close: 'إغلاق',
    copy: 'نسخ الرمز',
    description: 'استخدمي الرمز {{couponCode}} في حقيبتك لتستمتعي بالخصم.',
    takePhoto: 'ابحثي بصورة',
    title: 'إليك رمز الخصم',
  },
};
