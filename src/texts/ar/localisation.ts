/*
 * Holds the Arabic texts for choosing a language and a country, with the English texts as their
 * type.
 */
import type { localisation as english } from '../en/localisation';

/**
 * confirm_message tells the user that changing country signs them out and empties the bag, so it
 * must change along with that behaviour.
 */
export const localisation: typeof english = {
  language_selection: {
    header: 'اختاري اللغة المفضلة',
    next: 'التالي',
    save: 'حفظ',
    save_changes: 'حفظ التغييرات',
  },
  country_selection: {
    header: 'اختاري الدولة',
    save: 'حفظ',
    save_changes: 'حفظ التغييرات',
    confirm_title: 'تغيير البلد',
    confirm_message: 'سوف يتم تسجيل الخروج وإفراغ حقيبة التسوق إذا قمت بتغيير البلد',
    confirm_btn_ok: 'حسناً',
    confirm_btn_cancel: 'إلغاء',
  },
};
