/*
 * Holds the Arabic texts for the notification inbox, including its empty state, the guest prompt
 * and the promo code actions.
 */
import type { inbox as english } from '../en/inbox';

/**
 * guestNotificationDescription begins with "to see", so it completes the sentence in
 * guestNotificationTitle and needs that title above it.
 */
export const inbox: typeof english = {
  notificationInbox: {
    noNotification: 'لا توجد إشعارات',
    description: 'ستجدين جميع إشعارات العروض هنا.',
    enableNotification: 'فعّلي الإشعارات لتبقي على اطلاع بحالة طلبياتك وأحدث العروض.',
    openSetting: 'الانتقال إلى الإعدادات',
    guestNotificationTitle: 'سجلي الدخول أو أنشئي حساباً',
    guestNotificationDescription: 'للاطلاع على جميع إشعارات العروض المرسلة إليك',
    unread: 'غير مقروءة',
    signIn: 'تسجيل الدخول',
    register: 'إنشاء حساب',
    applyPromoCode: 'استخدام رمز الخصم',
    copyPromoCode: 'نسخ رمز الخصم',
    messages: {
      promoCodeCopied: 'تم نسخ رمز الخصم',
    },
  },
};
