/*
 * Provides the Arabic texts for the customer photo gallery, its home page block and the form for
 * reporting a photo. Two shared objects, one for the gallery and one for the report form, are each
 * exposed under two keys, so both names give the same wording. The shop's domain is put into the
 * text when the module loads, unlike {{...}} tokens, which wait for the lookup.
 */
import type { photoFeed as english } from '../en/photo-feed';
import { webShopDomain } from '../webShopDomain';

// A left-to-right mark keeps each "@" and "#" in front of its Latin word.
const feed = {
  textFirst: 'شاركي أسلوبك الخاص وشاهدي كيف تنسق الأخريات قطعهن المفضلة من هالفينور.',
  textSecond: `أضيفي \u200E@Vorn و \u200E#VornStyle إلى صورتك لتحظي بفرصة الظهور على ${webShopDomain} وفي قصصنا`,
  textThird: 'يمكنك التسوق مباشرة من الصور أدناه، فقط اضغطي على ما يعجبك.',
  privacyNotice: 'اقرئي إشعار الخصوصية',
  exploringStyle: {
    reportPhoto: 'الإبلاغ عن الصورة',
    getTheLook: 'تسوقي الإطلالة',
    poweredByOlapic: 'بدعم من أولابيك',
  },
};

/**
 * Used for both report keys below, so an edit here changes both. The line breaks in the title and
 * success text are part of the layout.
 */
const reportPhoto = {
  email: 'البريد الإلكتروني',
  reason: 'السبب',
  report: 'إبلاغ',
  continueShopping: 'متابعة التسوق',
  title: 'هل تريدين بالتأكيد\nإزالة هذه الصورة؟',
  text: 'يمكنك إزالة صورتك أو الإبلاغ عن الصور التي ترينها غير لائقة أو مخالفة للقانون أو منتهكة لحقوق الآخرين. تتم مراجعة جميع الصور قبل نشرها، وتُزال الصور المبلغ عنها لمراجعتها مجدداً.',
  successTitle: 'شكراً لك!',
  successText: 'تم الإبلاغ عن هذه الصورة،\nوستتم مراجعتها قريباً',
};

/**
 * `olapic` and `instagramFeed` point to the same object, not to copies. To make one differ, give
 * it its own object first.
 */
export const photoFeed: typeof english = {
  home_page: {
    vornStyle: {
      title: 'بلمستك الخاصة',
      subtitle:
        'أضيفي الوسم \u200E#VornStyle إلى صورك لتحظي بفرصة الظهور على موقعنا وفي موادنا التسويقية ومحلاتنا.',
      viewAll: 'عرض جميع الإطلالات',
    },
  },
  instagramBlock: {
    title: 'بلمستك الخاصة',
    text: 'نحب أن نرى كيف تنسقين قطعك المفضلة. شاركينا دائماً عبر \u200E@Vorn و \u200E#VornStyle',
    buttonText: 'عرض جميع الإطلالات',
  },
  olapic: feed,
  instagramFeed: feed,
  olapicReportPhoto: reportPhoto,
  instagramFeedReportPhoto: reportPhoto,
};
