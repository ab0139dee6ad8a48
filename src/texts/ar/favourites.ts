/*
 * Holds the Arabic texts for the favourites list, its items and its messages, with the English
 * texts as their type.
 */
import type { favourites as english } from '../en/favourites';

/**
 * The colour label carries its own colon and closing space, so a value can follow it directly; the
 * size label has neither. Of the limit messages, maximumFavorites is about adding a product and
 * favoritesSizeError about moving favourites to the bag.
 */
export const favourites: typeof english = {
  favourites: {
    emptyTitle: 'قائمة مفضلتك فارغة',
    emptyDescription: 'احفظي منتجاتك المفضلة لتبقى أمامك وتتسوقيها بسهولة لاحقاً.',
    getInspired: 'استلهمي إطلالتك',
    moveToBag: 'نقل إلى الحقيبة',
    colour: 'اللون: ',
    size: 'المقاس',
    outOfStock: 'نفد من المخزون',
    sizeOutOfStockLabel: 'نفد من المخزون',
    tryDifferentSize: 'جربي مقاساً آخر',
    messages: {
      maximumFavorites:
        'عذراً، لا يمكننا إضافة هذا المنتج. يرجى إزالة منتج من قائمة مفضلتك والمحاولة مجدداً.',
      itemRemoved: 'تمت الإزالة من المفضلة',
      favoritesSizeError:
        'عذراً، لقد تجاوزتِ الحد الأقصى للمفضلة. يرجى مراجعة مفضلتك قبل النقل إلى حقيبة التسوق.',
      contentsChanged: 'تغير محتوى المفضلة بسبب نقص في البيانات',
    },
  },
};
