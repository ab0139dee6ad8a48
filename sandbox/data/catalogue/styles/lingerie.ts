/*
 * Lists bras, briefs and bodysuits as plain data, one entry per style. Collections and fit values
 * come from shared constants, and two small presets carry the sizing that most entries have in
 * common. The bras, HB101 to HB110, each describe their fit; briefs and bodysuits leave it out.
 * Prices are list prices with discounts by colour code, so HB105 at 21 costs 15.75 in CHM and 12.6
 * in DOT. Stock seeds refer to the code HB110-BLK, so renaming that style or dropping its black
 * colour makes building the stock levels throw.
 */
import { text } from '../text.ts';
import { COLLECTIONS, FIT, type Style } from './style.ts';

/**
 * Every entry names its own collection, unlike the other style lists, where the presets supply it,
 * because one kind of garment spans several collections here. The search index includes the
 * collection's English and Arabic names, so moving a style to another collection also changes
 * which queries find it.
 */
const { amara, noor, secondSkin, everyday } = COLLECTIONS;
/**
 * Three groups in one line: wired and wireless go under type; unlined, lightlyLined, pushUp and
 * extraLift under padding; demi and full under coverage. The groups vary independently, so a new
 * bra needs one value from each. HB108, for instance, is wireless and still pushUp, while HB102 is
 * wired and unlined. Names and summaries repeat some of this in words, so change them together
 * with the fit.
 */
const { wired, wireless, unlined, lightlyLined, pushUp, extraLift, demi, full } = FIT;

/**
 * Gives 21 sizes, from 32A to 40DD without the four that are not carried. Sizes are named band
 * first, then cup, and twoSeasonSizes in HB103 uses that form with "34B". Unless a level is set
 * for it, 40DD is out of stock in all of these. The bralette HB104 is sized by letters and
 * therefore does not spread this preset.
 */
const bra = { sizing: 'bandAndCup' } as const;
/**
 * The final-sale flag makes productRecord mark all four briefs as neither returnable nor
 * refundable, and variantRecord does the same for the return of each size. The bodysuits HK205 and
 * HK206 share the letter sizes but can be returned, so they state their sizing themselves.
 * Spreading this preset into them to save a field would end their returns without any type error.
 */
const briefs = { sizing: 'letters', isFinalSale: true } as const;

// Laid out by hand, to be read as a table.
// prettier-ignore
export const LINGERIE: Style[] = [
  {
    ...bra, code: 'HB101', collection: amara, categories: [1111], shape: 'plunge', finish: 'lace',
    name: text('Amara Lace Plunge Bra', 'حمالة صدر أمارا من الدانتيل بقصة عميقة'),
    summary: text('Floral lace over softly padded cups, cut low for deep necklines.', 'دانتيل مزهّر فوق أكواب مبطنة بنعومة، بقصة منخفضة تناسب الياقات العميقة.'),
    price: 19.5, rating: 4.7, colours: ['RBY', 'BLK', 'WHT', 'BLS', 'NVY', 'EMR', 'SND', 'LLC'],
    fit: { type: wired, padding: pushUp, coverage: demi },
  },
  {
    ...bra, code: 'HB102', collection: noor, categories: [112, 142], shape: 'balconette', finish: 'lace',
    name: text('Noor Balconette Bra', 'حمالة صدر نور بالكونيت'),
    summary: text('Sheer scalloped lace and wide-set straps give a lifted, rounded line.', 'دانتيل شفاف بحواف مموجة وحمالات متباعدة لإطلالة مرفوعة ومستديرة.'),
    price: 22, rating: 4.5, colours: ['BLS', 'IVR', 'BLK', 'BRG', 'SKY'], percentOff: { BRG: 30 },
    fit: { type: wired, padding: unlined, coverage: demi },
  },
  {
    ...bra, code: 'HB103', collection: secondSkin, categories: [113], shape: 'fullCup', finish: 'matte',
    name: text('Second Skin T-Shirt Bra', 'حمالة صدر سكند سكن اليومية'),
    summary: text('Memory-foam cups that vanish under the finest knit.', 'أكواب من الإسفنج المرن تختفي تحت أرقّ الأقمشة.'),
    price: 16, rating: 4.8, colours: ['SND', 'BLK', 'WHT', 'MCH', 'RSE', 'NVY'], twoSeasonSizes: ['34B'],
    fit: { type: wired, padding: lightlyLined, coverage: full },
  },
  {
    code: 'HB104', collection: amara, categories: [114], shape: 'bralette', finish: 'lace', sizing: 'letters',
    name: text('Amara Longline Bralette', 'براليت أمارا الطويلة'),
    summary: text('Wire-free lace with a deep band that is made to be seen.', 'دانتيل بدون سلك مع حزام عريض صُمّم ليلفت الأنظار.'),
    price: 14, rating: 4.4, isNew: true, colours: ['EMR', 'BLK', 'IVR', 'RSE', 'LLC'],
    fit: { type: wireless, padding: unlined, coverage: demi },
  },
  {
    ...bra, code: 'HB105', collection: secondSkin, categories: [1112], shape: 'plunge', finish: 'satin',
    name: text('Satin Extra Lift Bra', 'حمالة صدر ساتان برفع إضافي'),
    summary: text('Gleaming satin and graduated padding add up to two cup sizes.', 'ساتان لامع وحشوة متدرجة تمنحك حجماً أكبر بمقاسين.'),
    price: 21, rating: 4.2, colours: ['CHM', 'BLK', 'RBY', 'DOT'], percentOff: { CHM: 25, DOT: 40 },
    fit: { type: wired, padding: extraLift, coverage: demi },
  },
  {
    ...bra, code: 'HB106', collection: secondSkin, categories: [115, 142], shape: 'strapless', finish: 'matte',
    name: text('Stay-Put Strapless Bra', 'حمالة صدر ثابتة بدون حمالات'),
    summary: text('A silicone-lined band holds from the first dance to the last.', 'حزام مبطن بالسيليكون يبقى ثابتاً طوال السهرة.'),
    price: 18.5, rating: 3.9, colours: ['BLK', 'SND', 'IVR'],
    fit: { type: wired, padding: lightlyLined, coverage: demi },
  },
  {
    ...bra, code: 'HB107', collection: everyday, categories: [113], shape: 'fullCup', finish: 'rib',
    name: text('Cloud Cotton Wireless Bra', 'حمالة صدر قطنية بدون سلك'),
    summary: text('Ribbed organic cotton with gentle shaping and nothing that digs in.', 'قطن عضوي مضلّع بتشكيل لطيف وراحة بلا أي ضغط.'),
    price: 12.5, rating: 4.6, colours: ['SGE', 'WHT', 'BLK', 'BLS', 'SKY'], percentOff: { SKY: 20 },
    fit: { type: wireless, padding: lightlyLined, coverage: full },
  },
  {
    ...bra, code: 'HB108', collection: noor, categories: [1111], shape: 'fullCup', finish: 'lace',
    name: text('Noor Wireless Push-Up Bra', 'حمالة صدر نور رافعة بدون سلك'),
    summary: text('All the lift of a push-up, in lace, without the wire.', 'كل الرفع الذي تحبينه، بالدانتيل ومن دون سلك.'),
    price: 20, isNew: true, colours: ['NVY', 'RSE', 'BLK', 'CHM'],
    fit: { type: wireless, padding: pushUp, coverage: full },
  },
  {
    ...bra, code: 'HB109', collection: everyday, categories: [112], shape: 'balconette', finish: 'matte',
    name: text('Garden Print Demi Bra', 'حمالة صدر نصفية بنقشة الحديقة'),
    summary: text('Our favourite demi shape in this season’s hand-drawn prints.', 'قصتنا النصفية المفضلة بنقشات هذا الموسم المرسومة يدوياً.'),
    price: 15, rating: 4.1, colours: ['FLR', 'PST', 'DOT'],
    fit: { type: wired, padding: lightlyLined, coverage: demi },
  },
  {
    ...bra, code: 'HB110', collection: noor, categories: [115], shape: 'strapless', finish: 'lace',
    name: text('Soirée Lace Bandeau Bra', 'حمالة صدر سواريه من الدانتيل'),
    summary: text('An evening bandeau with hidden wires and a sculpting lift.', 'حمالة للسهرات بأسلاك مخفية ورفع ينحت القوام.'),
    price: 24, rating: 3.4, colours: ['BRG', 'BLK'], percentOff: { BRG: 50, BLK: 50 },
    fit: { type: wired, padding: extraLift, coverage: full },
  },
  {
    ...briefs, code: 'HK201', collection: amara, categories: [121], shape: 'bikini', finish: 'lace',
    name: text('Amara Lace Bikini Brief', 'سروال أمارا بكيني من الدانتيل'),
    summary: text('Stretch lace with a scalloped leg and a cotton gusset.', 'دانتيل مرن بحواف مموجة وبطانة قطنية.'),
    price: 6.5, rating: 4.6, colours: ['RBY', 'BLK', 'WHT', 'BLS', 'EMR'],
  },
  {
    ...briefs, code: 'HK202', collection: everyday, categories: [122], shape: 'hipster', finish: 'rib',
    name: text('Cloud Cotton Hipster', 'سروال هيبستر قطني'),
    summary: text('Breathable ribbed cotton that sits low and stays put.', 'قطن مضلّع يسمح بمرور الهواء، بخصر منخفض وثبات تام.'),
    price: 4.5, rating: 4.7, colours: ['SGE', 'WHT', 'BLK', 'FLR', 'PST'],
  },
  {
    ...briefs, code: 'HK203', collection: noor, categories: [123, 142], shape: 'highWaist', finish: 'lace',
    name: text('Noor High-Waist Brief', 'سروال نور بخصر عالٍ'),
    summary: text('A vintage line in sheer lace that smooths as it sits.', 'قصة كلاسيكية من الدانتيل الشفاف تنسجم مع القوام.'),
    price: 8, rating: 4.3, colours: ['BLS', 'IVR', 'BLK', 'BRG'], percentOff: { BRG: 30 },
  },
  {
    ...briefs, code: 'HK204', collection: secondSkin, categories: [124], shape: 'thong', finish: 'matte',
    name: text('Second Skin No-Show Thong', 'سروال ثونغ سكند سكن غير مرئي'),
    summary: text('Bonded edges leave no line under anything.', 'حواف ملساء لا تترك أي أثر تحت الملابس.'),
    price: 5, rating: 4.0, colours: ['MCH', 'SND', 'BLK', 'RSE'],
  },
  {
    code: 'HK205', collection: amara, categories: [13], shape: 'bodysuit', finish: 'lace', sizing: 'letters',
    name: text('Amara Lace Bodysuit', 'بودي سوت أمارا من الدانتيل'),
    summary: text('Boned lace that works as well under a blazer as on its own.', 'دانتيل مدعّم يتألق تحت السترة أو بمفرده.'),
    price: 32, rating: 4.9, isNew: true, colours: ['BLK', 'RBY', 'IVR'],
  },
  {
    code: 'HK206', collection: noor, categories: [13], shape: 'bodysuit', finish: 'satin', sizing: 'letters',
    name: text('Noor Satin Bodysuit', 'بودي سوت نور من الساتان'),
    summary: text('Liquid stretch satin with a sculpted cup.', 'ساتان مرن وانسيابي بأكواب منحوتة.'),
    price: 36, isNew: true, colours: ['EMR', 'CHM'], earlyAccess: 'preview',
  },
];
