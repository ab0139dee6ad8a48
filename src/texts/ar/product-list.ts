/*
 * Contains the Arabic texts for sorting, filtering and browsing a list of products, with a results
 * button whose noun changes with the number found.
 */
import { counted } from '../counted';
import type { productList as english } from '../en/product-list';
import { object, result } from './nouns';

/**
 * The results button needs `count` as well as `productsCount`; 11 products pick `results_many`.
 * `showResults` is the wording without a number.
 */
export const productList: typeof english = {
  productFilters: {
    sortBy: 'الترتيب حسب',
    button: {
      ...counted('results', object('{{productsCount}}', result), (results) => `عرض ${results}`),
      showResults: 'عرض النتائج',
      save: 'حفظ',
      clear: 'مسح',
      selectAll: 'تحديد الكل',
    },
    priceUnder: 'بسعر أقل من {{price}} {{currency}} ',
    priceBetween: '{{firstPrice}} {{currency}} - {{secondPrice}} {{currency}}',
  },
  tutorials: {
    productCard: {
      swipeImages: 'اسحبي لرؤية كل الصور',
      swipeColours: 'اسحبي الألوان واختاري منها',
    },
  },
  hide: 'إخفاء',
  show: 'إظهار',
  filtered_by: 'التصفية حسب',
};
