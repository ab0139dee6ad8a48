/*
 * Contains the Arabic texts for the settings screen: notifications, region, biometric sign-in,
 * contact preferences and account deletion. Face, fingerprint and general biometrics each have
 * their own label, so the caller picks the one that suits the device.
 */
import type { settings as english } from '../en/settings';

/**
 * The deletion subtitle lists what is lost, namely personal data, addresses, payment cards and
 * order history, so it has to stay true to what deletion does. `version` sits beside the
 * `settings` group, not in it, and is looked up without that prefix.
 */
export const settings: typeof english = {
  settings: {
    push_notifications: {
      title: 'الإشعارات',
      description: 'تفعيل آخر الأخبار من هالفينور',
    },
    selector_section: {
      title: 'الإعدادات الإقليمية',
    },
    accountManagement: {
      title: 'المزيد',
      rateTheApp: 'قيّمي التطبيق',
      description: 'حذف الحساب',
      successMessage: 'تم حذف حسابك بنجاح',
      deleteModal: {
        title: 'هل تريدين حذف الحساب؟',
        subtitle:
          'هذا يعني حذف جميع بيانات الحساب بما فيها البيانات الشخصية، العناوين، بطاقات الدفع وسجل الطلبيات.',
        deleteAccount: 'حذف',
        cancel: 'إلغاء',
      },
    },
    language: 'اللغة',
    country: 'الدولة',
    biometricOptions: 'الخيارات البيومترية',
    enableFaceId: 'قومي بتفعيل بصمة الوجه',
    enableTouchId: 'تفعيل بصمة الإصبع',
    enableBiometrics: 'تفعيل الخيارات البيومترية',
    communication: {
      title: 'وسيلة التواصل المفضلة',
      emailSwitchTitle: 'النشرة الإلكترونية بالإيميل',
      smsSwitchTitle: 'رسالة نصية قصيرة',
      whatsappSwitchTitle: 'رسالة واتس اب',
      updateError: 'عذراً، لم يتم تحديث طريقة الاتصال التي تفضلينها. حاولي مرة أخرى',
    },
    biometricAndroidError:
      'عذراً، لم نتمكن من تفعيل المقاييس الحيوية. يرجى تهيئة إعدادات بصمة الإصبع والمحاولة مجدداً',
    contentTeamPreviewEnabled: 'تم تفعيل وضع المعاينة من قِبَل فريق المحتوى',
  },
  version: 'الإصدار',
};
