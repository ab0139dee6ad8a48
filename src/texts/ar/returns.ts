/*
 * Supplies the Arabic texts for returning an order, from choosing quantities and reasons through
 * the summary to the confirmation and its next steps. Periods and item counts are built with
 * `counted`, which turns one sentence into a full set of plural keys. Inside those template
 * strings, ${days} is replaced at load time by the noun's words, whereas {{paymentName}} and
 * similar tokens stay as text until i18next fills them.
 */
import { counted } from '../counted';
import type { returns as english } from '../en/returns';
import { businessDay, item, object } from './nouns';

/**
 * Each counted text needs its number as `count` besides the named token: with a refund period of
 * 14, `count: 14` picks `refundDescription_many` and `refundPeriod: 14` fills the gap.
 * `pickUpDateTimeDescription` ends in a space because `pickUpDateTimeDescriptionSecond` holds only
 * the counted days that finish its sentence. The refund text has three variants: to a payment
 * method within some days, to a gift card with no period, and split between {{paymentName}} and
 * another method. `receiveDescriptionGiftCard`, `receiveDescriptionBank` and
 * `receiveDescriptionAccount` are bare phrases, not sentences. `modalDescriptionWithoutDate`
 * exists so that a missing date leaves no gap.
 */
export const returns: typeof english = {
  returns: 'المرتجعات - ',
  returnItemsSpecifications: {
    title: 'حددي الكمية وسبب الإرجاع\nلجميع المنتجات',
    quantityTitle: 'الكمية',
    quantityItem: 'الكمية المرتجعة',
    quantityItems: 'الكميات المرتجعة',
    reasonTitle: 'ما سبب إرجاع هذا المنتج؟',
    reasonDesc: 'اختاري إجابة',
    deleteItemText: 'تمت الإزالة من طلب الإرجاع',
    undo: 'تراجع',
    selectReason: 'اختاري السبب',
  },
  returnItemsSummary: {
    notSent: 'تعذر إرسال طلب الإرجاع',
    modalTitle: 'انتهت فترة الإرجاع',
    modalDescription: 'لا يمكن إرسال طلب الإرجاع بسبب إغلاقه بتاريخ {{date}}.',
    modalDescriptionWithoutDate: 'لا يمكن تقديم طلب الإرجاع لانتهاء فترة الإرجاع.',
    modalButtonTitle: 'العودة إلى تفاصيل الطلبية',
    itemsListTitle: 'إرجاع المنتجات',
    ...counted('itemsListDescription', object('{{count}}', item), (items) => `تم اختيار ${items}`),
    pickUpDateTimeTitle: 'تاريخ ووقت الاستلام',
    pickUpDateTimeDescription: 'سيستلم مندوبنا المنتجات المرتجعة من العنوان المحدد خلال ',
    ...counted('pickUpDateTimeDescriptionSecond', object('{{returnPeriod}}', businessDay)),
    pickUpAddress: 'عنوان الاستلام',
    refundPayment: 'طريقة استرداد المبلغ',
    refundSummary: 'ملخص الاسترداد',
    buttonTitle: 'إرسال طلب الإرجاع',
    ...counted(
      'refundDescription',
      object('{{refundPeriod}}', businessDay),
      (days) =>
        `بمجرد استلامنا للمنتجات المسترجعة، سيتم إبلاغك بقيمة المبلغ المسترد عبر البريد الإلكتروني، وسيتم إرجاعه إلى وسيلة الدفع المختارة خلال ${days}.`,
    ),
    refundDescriptionEGift:
      'بمجرد استلامنا للمنتجات المسترجعة، سيتم إبلاغك بقيمة المبلغ المسترد عبر البريد الإلكتروني، وستتم إضافته إلى بطاقة الهدايا الإلكترونية.',
    ...counted(
      'refundDescriptionHybrid',
      object('{{refundPeriod}}', businessDay),
      (days) =>
        `بمجرد استلامنا للمنتجات المسترجعة، سيتم إبلاغك بقيمة المبلغ المسترد عبر البريد الإلكتروني، وسيتم توزيعه بين رصيد {{paymentName}} وطريقة الدفع الأخرى خلال ${days}.`,
    ),
    errors: {
      400: {
        ERROR_ORDER_RETURN_WINDOW_CLOSED: { text: 'لا يمكن إرسال طلب الإرجاع' },
        ERROR_ORDER_RETURN_WAS_ALREADY_CREATED: { text: 'تم إنشاء طلب إرجاع لهذه الطلبية مسبقاً' },
      },
    },
  },
  returnItemsConfirmation: {
    title: 'تم تأكيد طلب الإرجاع',
    ...counted(
      'titleDescription',
      object('{{days}}', businessDay),
      (days) =>
        `تم البدء في تنفيذ عملية الإرجاع الخاصة بك.\nسيتصل بك مندوب التوصيل في غضون ${days} لاستلام المنتجات.`,
    ),
    whatNext: 'ما الخطوة التالية؟',
    printTitle: 'طباعة ملصق الإرجاع',
    printDescription:
      'سيكون الملصق متاحاً بمجرد تعيين مندوب توصيل لإرجاع طلبيتك. سيتم إرسال ملصق الإرجاع إلى {{email}} لطباعته أو يمكنك أيضاً طباعة ملصق الإرجاع من صفحة تفاصيل الطلب.',
    packTitle: 'غلفي المنتجات للإرجاع',
    packDescription:
      'غلفي المنتجات بإحكام بحالتها وعبوتها الأصلية، وألصقي عليها ملصق الإرجاع المطبوع.',
    receiveTitle: 'استردي المبلغ',
    ...counted(
      'receiveDescription',
      object('{{days}}', businessDay),
      (days) =>
        `بمجرد استلامنا للمنتجات التي تم إرجاعها، سيتم إعلامك عبر البريد الإلكتروني بالمبلغ الفعلي المسترد، والذي ستتم إضافته إلى {{paymentName}} في غضون ${days}.`,
    ),
    receiveDescriptionGiftCard: 'بطاقة الهدايا الإلكترونية',
    receiveDescriptionBank: 'حسابك البنكي',
    receiveDescriptionAccount: 'حسابك',
    requestSummary: 'ملخص طلب الإرجاع',
    returnId: 'رقم الإرجاع',
    courierWillBe: 'سيتم تحديد شركة التوصيل بتاريخ {{date}}',
    buttonTitle: 'متابعة التسوق',
    needSupport: 'هل تحتاجين إلى مساعدة؟',
  },
};
