/*
 * Supplies the Arabic texts shown once an order is placed, along with those for an empty bag. Most
 * entries are fixed strings with {{...}} tokens left for i18next to fill, while the earned points
 * come from `counted`, which spreads one entry per plural form into the same group.
 */
import { counted } from '../counted';
import type { orderConfirmation as english } from '../en/order-confirmation';
import { membershipPoint, subject } from './nouns';

/**
 * `details_missing` still confirms the order, because only loading its details failed. The points
 * text needs the number twice, as `count` to pick the form and as `points` to fill the token: 2
 * picks `membership_points_two`, 5 picks `membership_points_few`. The 10 in `discount` is plain
 * text, so a changed offer means editing it here.
 */
export const orderConfirmation: typeof english = {
  flow_summary: {
    title: 'حقيبتك فارغة',
    description: 'اكتشفي ما تحبين وستجدينه بانتظارك هنا.',
    continue_shopping: 'متابعة التسوق',
    view_my_favourites: 'عرض مفضلتي',
    thank_for_order: 'شكراً على طلبيتك!',
    order_will_be_sent_to: 'تم إتمام الطلبية وسيتم إرسال الإيصال إلى {{email}}.\n',
    details_missing: 'تم إتمام طلبيتك، لكن تعذر تحميل تفاصيلها.',
    order_reference_number: 'رقم مرجع الطلبية: {{referenceNumber}}.',
    complete_registration: 'إكمال التسجيل',
    complete_registration_benefits: 'أكملي التسجيل لتحصلي على مزايا العضوية',
    receive: 'احصلي على',
    discount: 'خصم %10',
    off_your_first_order: 'على طلبيتك الأولى',
    save_your_details: 'احفظي بياناتك من أجل',
    faster_checkout: 'دفع أسرع',
    tracked_orders: 'تتبع الطلبيات',
    and: 'و',
    free_delivery: 'توصيل مجاني',
    viewMyOrder: 'عرض طلبيتي',
    spent_and_earned: 'لقد أنفقتِ {{price}} {{currency}}',
    ...counted('membership_points', subject('{{points}}', membershipPoint)),
    claim_points_and_gain: 'احصلي على',
    register: 'إنشاء حساب',
    of_free_membership: 'مع العضوية المجانية.',
    all_the_benefits: 'جميع المزايا',
  },
  orderConfirmation: {
    continueShopping: 'متابعة التسوق',
    youMayAlsoLike: 'قد يعجبك أيضاً',
    needSupport: 'هل تحتاجين إلى مساعدة؟',
    VisitFAQ: 'زوري قسم الأسئلة الشائعة والمساعدة',
    clickAndCollectTitle: 'استلام الطلب - من {{storeName}}',
    paidWithEgift: 'تم الدفع ببطاقة الهدايا الإلكترونية',
  },
};
