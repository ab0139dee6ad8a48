/*
 * Provides the Arabic texts for the help links, the legal pages, the about section and the contact
 * form. Form labels, the success message and the errors sit together under `contactUs`.
 */
import type { support as english } from '../en/support';

/**
 * The errors are nested by status and then by code, so an empty first name is read from
 * `contactUs.errors.400.ERROR_CONTACT_US_EMPTY_FIRST_NAME.text`. The email has separate texts for
 * an empty and an invalid value, while the mobile number has one for an invalid value only.
 */
export const support: typeof english = {
  helpSupport: {
    contact: 'تواصلي معنا',
    delivery: 'معلومات التوصيل',
    return: 'الإرجاع واسترداد الأموال',
    faq: 'الأسئلة الشائعة',
  },
  termsAndConditions: {
    app: 'شروط وأحكام التطبيق',
    sale: 'شروط وأحكام البيع',
  },
  about: {
    followUs: 'تابعينا',
    privacy_policy: 'سياسة الخصوصية',
    termsConditions: 'الشروط والأحكام',
  },
  contactUs: {
    communicationChannel: 'اختاري وسيلة التواصل المفضلة لديك',
    firstName: 'الاسم الأول',
    lastName: 'اسم العائلة',
    mobile: 'رقم الهاتف',
    email: 'البريد الإلكتروني',
    feedback: 'اختاري نوع الملاحظة',
    type: 'اختاري النوع',
    reasons: 'اختاري الأسباب',
    orderNumber: 'رقم الطلبية',
    missingItem: 'المنتجات الناقصة',
    message: 'رسالتك',
    button: 'إرسال',
    emailCommunication: 'البريد الإلكتروني',
    mobileCommunication: 'الهاتف',
    successTitle: 'شكراً لتواصلك معنا',
    successDescription: 'سنرد عليك في أقرب وقت ممكن.',
    successButton: 'العودة إلى الرئيسية',
    errors: {
      400: {
        ERROR_CONTACT_US_INVALID_MOBILE_NUMBER: { text: 'يرجى إدخال رقم هاتف صحيح' },
        ERROR_CONTACT_US_INVALID_EMAIL: { text: 'يرجى إدخال بريد إلكتروني صحيح' },
        ERROR_CONTACT_US_EMPTY_FIRST_NAME: { text: 'يرجى إدخال الاسم الأول' },
        ERROR_CONTACT_US_EMPTY_LAST_NAME: { text: 'يرجى إدخال اسم العائلة' },
        ERROR_CONTACT_US_EMPTY_EMAIL: { text: 'يرجى إدخال بريدك الإلكتروني' },
      },
    },
  },
};
