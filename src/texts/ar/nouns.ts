import type { CountedNoun } from '../counted';

interface Noun {
  one: string;
  /** As a subject, and after a verb or a preposition. */
  two: [subject: string, object: string];
  /** From 3 to 10. */
  few: string;
  /** From 11 to 99. */
  many: string;
  other: string;
}

const withNumber = (number: string, noun: Noun, two: string): CountedNoun => ({
  zero: `${number} ${noun.other}`,
  one: noun.one,
  two,
  few: `${number} ${noun.few}`,
  many: `${number} ${noun.many}`,
  other: `${number} ${noun.other}`,
});

/** Such as "نقطتان", to start a sentence or to stand alone. */
export const subject = (number: string, noun: Noun) => withNumber(number, noun, noun.two[0]);

/** Such as "نقطتين", after a verb or a preposition. */
export const object = (number: string, noun: Noun) => withNumber(number, noun, noun.two[1]);

/** The noun alone, for a number that is drawn beside it. */
export const unit = ({ few, many, other }: Noun): CountedNoun => ({
  zero: other,
  one: other,
  two: other,
  few,
  many,
  other,
});

const feminine = (one: string, dual: string, few: string): Noun => ({
  one: `${one} واحدة`,
  two: [`${dual}ان`, `${dual}ين`],
  few,
  many: one,
  other: one,
});

const masculine = (one: string, few: string): Noun => ({
  one: `${one} واحد`,
  two: [`${one}ان`, `${one}ين`],
  few,
  many: `${one}اً`,
  other: one,
});

export const point = feminine('نقطة', 'نقطت', 'نقاط');
export const piece = feminine('قطعة', 'قطعت', 'قطع');
export const star = feminine('نجمة', 'نجمت', 'نجوم');
export const result = feminine('نتيجة', 'نتيجت', 'نتائج');
export const time = feminine('مرة', 'مرت', 'مرات');
export const voucher = feminine('قسيمة', 'قسيمت', 'قسائم');
export const hour = feminine('ساعة', 'ساعت', 'ساعات');
export const minute = feminine('دقيقة', 'دقيقت', 'دقائق');
export const second = feminine('ثانية', 'ثانيت', 'ثوانٍ');
export const item = masculine('منتج', 'منتجات');
export const element = masculine('عنصر', 'عناصر');
export const review = masculine('تقييم', 'تقييمات');
export const offer = masculine('عرض', 'عروض');
export const letter = masculine('حرف', 'أحرف');
export const day = masculine('يوم', 'أيام');

export const businessDay: Noun = {
  one: 'يوم عمل واحد',
  two: ['يوما عمل', 'يومي عمل'],
  few: 'أيام عمل',
  many: 'يوم عمل',
  other: 'يوم عمل',
};

export const ilvoPoint: Noun = {
  one: 'نقطة إلفو واحدة',
  two: ['نقطتا إلفو', 'نقطتي إلفو'],
  few: 'نقاط إلفو',
  many: 'نقطة إلفو',
  other: 'نقطة إلفو',
};

export const membershipPoint: Noun = {
  one: 'نقطة عضوية واحدة',
  two: ['نقطتا عضوية', 'نقطتي عضوية'],
  few: 'نقاط عضوية',
  many: 'نقطة عضوية',
  other: 'نقطة عضوية',
};
