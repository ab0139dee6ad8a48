/*
 * Supplies the choices of the contact form, labelled in one language. A single table holds the
 * labels, and each group of choices picks its entries from it by key, so a key used in several
 * groups reads the same in all of them. The keys themselves become part of the result, which means
 * that renaming one changes the answer and not just this table.
 */
import type { ContactUsOptions } from '@framework/services/api/customer.types';

/**
 * Each pair is English first, then Arabic; the lookup below relies on that order.
 */
const LABELS = {
  Email: ['Email', 'البريد الإلكتروني'],
  Mobile: ['Mobile', 'الهاتف'],
  web: ['Website', 'الموقع'],
  mapp: ['App', 'التطبيق'],
  online_shopping: ['Online shopping', 'التسوق عبر الإنترنت'],
  feeback_inquiry: ['Stores and general feedback', 'المتاجر والملاحظات العامة'],
  complaint: ['Complaint', 'شكوى'],
  inquiry: ['Inquiry', 'استفسار'],
  order_related: ['About my order', 'بخصوص طلبي'],
  wrong_delivery: ['Wrong delivery', 'توصيل خاطئ'],
  missing_items: ['Missing items', 'منتجات ناقصة'],
  damaged_items: ['Damaged items', 'منتجات تالفة'],
  refund_not_received: ['Refund not received', 'لم أستلم المبلغ المسترد'],
  order_status: ['Order status', 'حالة الطلب'],
  exchange_refund: ['Exchange or refund', 'الاستبدال أو الاسترداد'],
  products: ['Products', 'المنتجات'],
  tervalo_ostrelle: ['Ilvo membership', 'عضوية إلفو'],
  faulty_items: ['Faulty items', 'منتجات معيبة'],
  tervalo_card: ['Gift cards', 'بطاقات الهدايا'],
  in_store_services: ['In-store services', 'خدمات المتجر'],
  exchange_refund_policy: ['Exchange and refund policy', 'سياسة الاستبدال والاسترداد'],
  other: ['Something else', 'سبب آخر'],
  others: ['Something else', 'سبب آخر'],
} as const;

export function contactOptions(language: string): ContactUsOptions {
  // Keeps the order in which the keys are given. For "en", group('Email', 'Mobile') gives { Email:
  // 'Email', Mobile: 'Mobile' }; any language but "ar" is answered in English.
  const group = (...keys: (keyof typeof LABELS)[]) =>
    Object.fromEntries(keys.map((key) => [key, LABELS[key][language === 'ar' ? 1 : 0]]));
  return {
    select_your_preference_of_channel_of_communication: group('Email', 'Mobile'),
    request_from: group('web', 'mapp'),
    feedback: group('online_shopping', 'feeback_inquiry'),
    type: group('complaint', 'inquiry'),
    reasons: {
      reason1: group(
        'order_related',
        'wrong_delivery',
        'missing_items',
        'damaged_items',
        'refund_not_received',
        'others',
      ),
      reason2: group('order_status', 'exchange_refund', 'products', 'others'),
      reason3: group(
        'tervalo_ostrelle',
        'faulty_items',
        'tervalo_card',
        'refund_not_received',
        'in_store_services',
        'other',
      ),
      reason4: group('tervalo_card', 'tervalo_ostrelle', 'exchange_refund_policy', 'others'),
    },
  };
}
