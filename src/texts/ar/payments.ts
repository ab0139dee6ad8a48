/*
 * Holds the Arabic wording for paying: price lines, card entry and its errors, saved cards, cash
 * payment and instalments. The `typeof english` annotation makes the compiler demand each key of
 * the English object, but it sees the values as plain strings, so a lost {{token}} or tag goes
 * unnoticed. Error texts are nested by status and then by error code, and a lookup has to follow
 * that same path down to `text`. Only the delivery time depends on a number, so it alone goes
 * through `counted`.
 */
import { counted } from '../counted';
import type { payments as english } from '../en/payments';
import { day, object } from './nouns';

export const payments: typeof english = {
  payment: {
    subTotal: 'المجموع الفرعي',
    discount: 'الخصم',
    deliveryFee: 'رسوم التوصيل',
    standardDelivery: 'التوصيل القياسي',
    ...counted('ArrivesIn', object('{{days}}', day), (days) => `يصل في غضون ${days}`),
    total: 'تيرفالو هالفينور',
    label: 'تيرفالو هالفينور',
    KWD: 'د.ك',
  },
  creditCard: {
    tooltip: 'هذا الرمز مكون من ثلاثة أو أربعة أرقام ومطبوع على وجه البطاقة أو ظهرها',
    description: 'نقبل فيزا وماستركارد وأمريكان إكسبريس.',
    descriptionWithMada: 'نقبل فيزا وماستركارد ومدى وأمريكان إكسبريس.',
    cardNumberLabel: 'رقم البطاقة',
    expiryDateLabel: 'تاريخ الانتهاء',
    expiryDatePlaceholder: 'شهر/سنة',
    cvvLabel: 'CVV',
    paymentUnconfirmed:
      'تعذر علينا تأكيد عملية الدفع. يرجى مراجعة طلبياتك أو بريدك الإلكتروني قبل أن تدفعي مرة أخرى.',
    errors: {
      400: {
        ERROR_CARD_NUMBER_IS_EMPTY: { text: 'خانة رقم البطاقة فارغة.' },
        ERROR_CARD_NUMBER_IS_NULL: { text: 'لم يتم إدخال رقم البطاقة.' },
        ERROR_CARD_NUMBER_INVALID: { text: 'رقم البطاقة غير صحيح.' },
        ERROR_CARD_EXPIRATION_MONTH_IS_INVALID: { text: 'شهر انتهاء البطاقة غير صحيح.' },
        ERROR_CARD_EXPIRATION_YEAR_IS_INVALID: { text: 'سنة انتهاء البطاقة غير صحيحة.' },
        ERROR_CVV_INVALID: { text: 'رمز CVV للبطاقة غير صحيح.' },
        ERROR_CARD_EXPIRED: { text: 'انتهت صلاحية البطاقة.' },
        ERROR_PARAM_NOT_VALID: { text: "الخانة '{{paramName}}' غير صحيحة" },
        ERROR_PAYMENT_METHOD_NOT_AVAILABLE: { text: 'طريقة الدفع المطلوبة غير متاحة.' },
        ERROR_SHIPPING_METHOD_NOT_UPDATED: { text: 'لم يتم تحديث طريقة الشحن.' },
        ERROR_CART_HAS_NO_ITEMS_TO_PAY_FOR: { text: 'لا توجد منتجات في الحقيبة لدفع قيمتها.' },
        ERROR_CART_IS_LOCKED: { text: 'تم قفل حقيبة التسوق مؤقتاً بسبب بدء عملية الدفع' },
        ERROR_TRANSACTION_CANT_BE_DONE: { text: 'تم رفض العملية. يرجى المحاولة لاحقاً.' },
      },
      404: {
        ERROR_CART_NOT_FOUND: { text: 'لم يتم العثور على حقيبة التسوق.' },
      },
      500: {
        ERROR_INTERNAL_SERVER: { text: 'حدث خطأ في النظام.' },
      },
      504: {
        ERROR_CONNECTION_TIMEOUT: { text: 'انتهت مهلة الاتصال.' },
      },
    },
  },
  paymentMethods: {
    emptyTitle: 'لم تحفظي أي طريقة دفع بعد',
    emptyText: 'يمكنك حفظ بطاقات الدفع في حسابك\nعند إتمام طلبيتك.',
    expiredCardLabel: 'بطاقة منتهية',
    savedCards: 'البطاقات المحفوظة',
    expiredCards: 'البطاقات المنتهية',
    deleteCard: 'حذف البطاقة',
    setCardAsDefault: 'تعيين كبطاقة افتراضية',
    deletePaymentMethodTitle: 'هل تريدين بالتأكيد حذف بطاقتك \u200E**** {{card}}؟',
    description: 'لا يمكن التراجع عن هذا الإجراء.',
    cancel: 'إلغاء',
    setAsDefaultMethod: 'تعيين كطريقة دفع افتراضية',
    manage: 'إدارة طرق الدفع',
    messages: {
      setAsDefaultSuccess: 'تم تحديث طريقة الدفع الافتراضية!',
      deletePaymentMethodSuccess: 'تم حذف بطاقتك \u200E**** {{card}}!',
    },
  },
  addPaymentCard: {
    saveCardSwitchLabel: 'حفظ هذه البطاقة للمشتريات القادمة',
    saveCardSwitchSublabel: 'سيتم تعيينها تلقائياً كبطاقة افتراضية',
    setAsDefaultSwitchLabel: 'تعيين كطريقة دفع افتراضية',
    submitButtonLabel: 'حفظ',
  },
  paymentContactForm: {
    email: 'البريد الإلكتروني',
    mobile: 'رقم الهاتف',
    description: 'سنرسل رقم فوري المرجعي إلى بيانات التواصل أدناه.',
    payForYourOrder:
      'ادفعي لطلبيتك عن طريق <CashPointsLink>مراكز فوري للدفع بالكاش</CashPointsLink> في الوقت والمكان المناسبين لك في مختلف أنحاء مصر.',
  },
  instalments: {
    fourPayments: 'أو قسّميها على 4 دفعات بقيمة {{amount}} بدون فوائد.',
    learnMore: 'اعرفي المزيد',
    splitInFour: 'قسّمي مشترياتك على 4 دفعات، بدون فوائد أو رسوم.',
    today: 'اليوم',
    inOneMonth: 'بعد شهر',
    inTwoMonths: 'بعد شهرين',
    inThreeMonths: 'بعد 3 أشهر',
    about: {
      tabby: 'عن الدفع مع تابي',
      postpay: 'عن الدفع مع بوست باي',
      tamara: 'عن الدفع مع تمارا',
    },
  },
  paymentInfo: 'معلومات الدفع',
};
