/*
 * Gives the Arabic wording for the permission prompts, the stepper buttons and the app update
 * notice, addressing the reader in the feminine.
 */
import type { onboarding as english } from '../en/onboarding';

/**
 * The tracking hint quotes the button to choose on the next screen, so the quoted words have to
 * match that button's label.
 */
export const onboarding: typeof english = {
  permissions_request: {
    enable_tracking_title: 'تمكين التتبع',
    allow_tracking_text: 'اختاري "السماح بالتتبع" على الشاشة التالية للحصول على تجربة تسوق مخصصة.',
    allow_personalised_offers_text: 'احصلي على عروض مخصصة وتوصيات بالمنتجات وعروض ترويجية حصرية',
    allow_notification_text: 'احصلي على إشعارات بمستجدات طلبيتك',
  },
  appStepper: {
    skip: 'تخطي',
    gotIt: 'تم',
  },
  appUpdate: {
    title: 'تحديث جديد من أجلك',
    description:
      'قمنا بعمل تعديلات مهمة لتطبيق Halvenor. يرجى تحديث التطبيق للاستمتاع بتجربة تسوق رائعة معنا.',
    updateNow: 'التحديث الآن',
    updateLater: 'التحديث لاحقاً',
  },
};
