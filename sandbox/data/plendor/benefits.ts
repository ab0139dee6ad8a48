/*
 * Builds the benefit records of a member, vouchers and offers together, from tables of short
 * drafts. benefitsOf drafts the list twice, once for the audience and once in English, and pairs
 * the two by index, so drafting must give the same benefits in the same order whatever the
 * language. The member decides what is in the list: the tier none gets nothing, a birthday gift
 * comes first, and the points reward takes at least one purchase.
 */
import type { BenefitRecord } from '@framework/services/api/plendor.types';

import { OFFERS, VOUCHERS } from '../cart/benefits.ts';
import { audienceOf, type Audience } from '../content/audience.ts';
import { inDays, memberNumberOf, type Member } from './members.ts';

/**
 * What differs from one benefit to the next; benefitsOf adds the fields they share.
 */
interface Draft {
  id: number;
  code: string;
  category: string;
  /**
   * Its English wording also becomes the name of the record.
   */
  description: string;
  /** The product codes in its picture. */
  picture: string;
  /**
   * Counted from today. A voucher sends the resulting date as expiry_date, an offer as end_date.
   */
  days: number;
  tag?: string;
  url?: string;
  /**
   * Left out, the benefit counts as an offer.
   */
  isVoucher?: boolean;
}

/**
 * Shared by both kinds of birthday gift, and clear of the table IDs, which run from 101 to 103 and
 * from 201 to 209.
 */
export const BIRTHDAY_BENEFIT_ID = 301;

/**
 * The first two take their codes and amounts from the cart's VOUCHERS, so the wording follows when
 * an amount changes there.
 */
function vouchers({ t, money }: Audience): Draft[] {
  const voucher = { category: t('Bonus voucher', 'قسيمة مكافأة'), isVoucher: true };
  const { welcome, reward } = VOUCHERS;
  // Laid out by hand, to be read as a table.
  // prettier-ignore
  return [
    { ...voucher, id: 101, code: reward.code, days: 60, picture: 'HS301-NVY HX601-BLS',
      description: t(`${money(reward.dinars)} points reward`, `مكافأة نقاط بقيمة ${money(reward.dinars)}`) },
    { ...voucher, id: 102, code: welcome.code, days: 21, picture: 'HB101-RBY HK203-BLS',
      description: t(`${money(welcome.dinars)} welcome gift`, `هدية ترحيب بقيمة ${money(welcome.dinars)}`) },
    { ...voucher, id: 103, code: 'PV-WRAP', tag: 'S', days: 45, picture: 'HX603-RSE HF502-DMK',
      description: t('Free gift wrapping', 'تغليف هدايا مجاني') },
  ];
}

function offers({ t, link, world }: Audience): Draft[] {
  // These are spread first in each row, so a row can override what it inherits. The news rows rely
  // on this one for their tag and days.
  const offer = { category: t('Member offer', 'عرض للعضوات') };
  const partner = { category: t('From our partners', 'من شركائنا') };
  const news = { category: t('Good to know', 'معلومة تهمكِ'), tag: 'I', days: 5 };
  // The names passed in are keys of PARTNERS, which holds the titles of these pages.
  const page = (name: string) => `${world.origin}/partners/${name}?lang=${t('en', 'ar')}`;
  // Laid out by hand, to be read as a table.
  // prettier-ignore
  return [
    { ...news, id: 201, code: 'PI-EARLY', picture: 'HS307-NVY HS308-BRG', url: link('wishlist'),
      description: t('Shop your favourites first', 'تسوقي مفضلاتكِ قبل الجميع') },
    { ...offer, id: 202, code: OFFERS.member.code, days: 14, picture: 'HB103-SND HK201-BLK',
      description: t('10% off your next order', 'خصم 10% على طلبيتك التالية') },
    { ...offer, id: 203, code: OFFERS.plus.code, tag: 'E', days: 30, picture: 'HS302-SKY HX603-EMR',
      description: t('15% off, online only', 'خصم 15% عبر الإنترنت فقط') },
    { ...offer, id: 204, code: OFFERS.inStore.code, days: 40, picture: 'HB104-EMR HB102-BRG',
      description: t('A personal bra fitting', 'جلسة قياس خاصة') },
    { ...partner, id: 205, code: 'PP-SPA', tag: 'EB', days: 75, picture: 'HS303-IVR HF505-AMB', url: page('spa'),
      description: t('20% off a spa day', 'خصم 20% على يوم في السبا') },
    { ...partner, id: 206, code: 'PP-CAFE', tag: 'ER', days: 80, picture: 'HX601-BLS HF503-FIG', url: page('cafe'),
      description: t('Coffee for two, on us', 'قهوة لشخصين على حسابنا') },
    { ...partner, id: 207, code: 'PP-FLOWERS', tag: 'ES', days: 90, picture: 'HF502-DMK HF501-OUD', url: page('flowers'),
      description: t('Free delivery of flowers', 'توصيل مجاني للزهور') },
    { category: t('Competition', 'مسابقة'), id: 208, code: 'PC-SILK', tag: 'C', days: 25, picture: 'HS308-BRG HS303-IVR', url: page('competition'),
      description: t('Win a silk wardrobe', 'اربحي تشكيلة من الحرير') },
    { ...news, id: 209, code: 'PI-RECEIPTS', picture: 'HB106-BLK HS302-BLK',
      description: t('Returns without a receipt', 'إرجاع بدون إيصال') },
  ];
}

/**
 * Gives a list of one or none, so that the caller can spread it. Without a kind, the values are
 * worked out as for an offer and then dropped by the last line.
 */
function birthday({ t, money }: Audience, kind: Member['birthday']): Draft[] {
  const gift = {
    id: BIRTHDAY_BENEFIT_ID,
    category: t('Happy birthday!', 'عيد ميلاد سعيد!'),
    days: 30,
    picture: 'HF501-OUD HX603-RSE HX601-BLS',
  };
  // A voucher is worth an amount of money, an offer a percentage.
  const worth =
    kind === 'voucher' ? money(VOUCHERS.birthday.dinars) : `${OFFERS.birthday.percent}%`;
  const description = t(`${worth} off, to celebrate you`, `خصم ${worth} احتفالاً بكِ`);
  const { code } = kind === 'voucher' ? VOUCHERS.birthday : OFFERS.birthday;
  return kind ? [{ ...gift, code, description, isVoucher: kind === 'voucher' }] : [];
}

function draftsOf(member: Member, audience: Audience) {
  if (member.tier === 'none') return [];
  const gifts = birthday(audience, member.birthday);
  // A member without purchases loses only the points reward. With a birthday as well, the list
  // starts with the gift, followed by the welcome voucher.
  const isRegular = member.purchases.length > 0;
  const all = [...vouchers(audience), ...offers(audience)];
  return [...gifts, ...all.filter(({ code }) => isRegular || code !== VOUCHERS.reward.code)];
}

function conditionsOf({ t }: Audience) {
  const terms = [
    t(
      'For Halvenor members only, and not transferable.',
      'لعضوات هالفينور فقط، وغير قابلة للتحويل.',
    ),
    t(
      'Cannot be exchanged for cash or spent on eGift cards.',
      'لا تُستبدل نقداً ولا تُستخدم لشراء بطاقات الهدايا.',
    ),
  ];
  // Joined with an empty string, because an array placed in a template would put commas between
  // the items.
  return `<h4>${t('Conditions', 'الشروط')}</h4><ul>${terms.map((term) => `<li>${term}</li>`).join('')}</ul>`;
}

export function benefitsOf(member: Member, audience: Audience) {
  // The drafts take their words from the audience's t, so English needs an audience made for it.
  // Changing the language field alone would leave the old t in place.
  const english = draftsOf(member, audienceOf({ ...audience, language: 'en' }));

  // Both lists come from the same member, so an index means the same benefit in each. The fields
  // for the name, the English description and the tag name read from the English one.
  return draftsOf(member, audience).map((draft, index): BenefitRecord => ({
    id: draft.id,
    code: draft.code,
    name: english[index]?.description,
    description: draft.description,
    description_en: english[index]?.description,
    category_name: draft.category,
    status: 'active',
    tag: draft.tag,
    tag_name: english[index]?.category,
    benefit_url: draft.url,
    member_identifier: memberNumberOf(member.customer),
    small_image: audience.scene('wide', draft.picture),
    large_image: audience.scene('wide', draft.picture),
    applied_conditions: conditionsOf(audience),
    ...(draft.isVoucher
      ? { type: 'PDR_VOUCHER', promotion_type: 'voucher', expiry_date: inDays(draft.days) }
      : {
          type: 'PDR_OFFER',
          promotion_type: 'offer',
          benefit_type: 'Offer',
          end_date: inDays(draft.days),
        }),
  }));
}
