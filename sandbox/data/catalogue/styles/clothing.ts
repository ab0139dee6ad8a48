/*
 * Lists sleepwear and sportswear as plain data, one entry per style. Each entry spreads a preset
 * first and its own fields after, so whatever it repeats replaces the preset. Both presets use
 * letter sizes, which makes XS to XL the range for every style here. Colour codes link an entry's
 * colours to the keys of percentOff, and fullPriceSizes names sizes by their letters, as HS302
 * does with XL. Entries may name more than one category, as the lace-trimmed slip and the kimono
 * robe do.
 */
import { text } from '../text.ts';
import { COLLECTIONS, type Style } from './style.ts';

/**
 * Satin is just the default finish: HS305 and HS306 are cotton and poplin, and set "matte" after
 * the spread. Moved before it, their finish would be overwritten and turn back to satin. HS307 and
 * HS308 set earlyAccess, for which productRecord switches click and collect off. Neither has a
 * rating, so both come after the nightshirt's 2.8 when sorted by rating.
 */
const sleep = { collection: COLLECTIONS.moonlight, sizing: 'letters', finish: 'satin' } as const;
/**
 * HA403 and HA404 replace the matte finish with "rib" in the same way. The sports bra takes letter
 * sizes like the rest of this preset, so it has no band or cup, and the rules in stock.ts and
 * sizes.ts for particular bra sizes do not touch it. For a discount, follow HA402: in SGE, 30
 * percent off 23 makes 16.1, while its other colours stay at 23.
 */
const sport = { collection: COLLECTIONS.motion, sizing: 'letters', finish: 'matte' } as const;

// Laid out by hand, to be read as a table.
// prettier-ignore
export const CLOTHING: Style[] = [
  {
    ...sleep, code: 'HS301', categories: [211], shape: 'pyjamas',
    name: text('Satin Long Pyjama Set', 'طقم بيجامة طويل من الساتان'),
    summary: text('A piped shirt and wide trousers in cool, fluid satin.', 'قميص بحواف بارزة وبنطال واسع من الساتان المنعش والانسيابي.'),
    price: 29.5, rating: 4.8, colours: ['PST', 'NVY', 'BLK', 'IVR', 'EMR'],
  },
  {
    ...sleep, code: 'HS302', categories: [221, 142], shape: 'slip',
    name: text('Lace-Trim Satin Slip', 'قميص نوم ساتان بحواف دانتيل'),
    summary: text('Cut on the bias to skim, with lace at the neck and hem.', 'قصة مائلة تنساب على الجسم مع دانتيل عند الصدر والحافة.'),
    price: 24, rating: 4.6, colours: ['BRG', 'BLK', 'CHM', 'BLS', 'SKY'], percentOff: { SKY: 25 }, fullPriceSizes: ['XL'],
  },
  {
    ...sleep, code: 'HS303', categories: [23, 142], shape: 'robe',
    name: text('Satin Kimono Robe', 'روب كيمونو من الساتان'),
    summary: text('Wide lace-edged sleeves and a sash for slow mornings.', 'أكمام واسعة بحواف دانتيل وحزام ناعم لصباحات هادئة.'),
    price: 34, rating: 4.7, colours: ['EMR', 'IVR', 'BLS', 'FLR'],
  },
  {
    ...sleep, code: 'HS304', categories: [212], shape: 'camiSet',
    name: text('Cami & Shorts Set', 'طقم قميص بحمالات وشورت'),
    summary: text('A lace-trimmed camisole and drawstring shorts for warm nights.', 'قميص بحواف دانتيل وشورت برباط لليالي الدافئة.'),
    price: 21, rating: 4.4, isNew: true, colours: ['FLR', 'RSE', 'BLK', 'LLC'],
  },
  {
    ...sleep, code: 'HS305', categories: [212], shape: 'shortPyjamas', finish: 'matte',
    name: text('Cotton Short Pyjama Set', 'طقم بيجامة قصير من القطن'),
    summary: text('Crisp poplin that softens with every wash.', 'قماش بوبلين منعش يزداد نعومة مع كل غسلة.'),
    price: 19, rating: 4.3, colours: ['BST', 'PST', 'DOT'], percentOff: { DOT: 35 },
  },
  {
    ...sleep, code: 'HS306', categories: [222], shape: 'nightshirt', finish: 'matte',
    name: text('Poplin Nightshirt', 'قميص نوم بوبلين بأزرار'),
    summary: text('An easy oversized shirt with pearly buttons.', 'قميص واسع ومريح بأزرار لؤلؤية.'),
    price: 17.5, rating: 2.8, colours: ['SKY', 'WHT', 'PST'],
  },
  {
    ...sleep, code: 'HS307', categories: [221], shape: 'slip',
    name: text('Pure Silk Slip', 'قميص نوم من الحرير الخالص'),
    summary: text('Mulberry silk, finished by hand in a limited run.', 'حرير التوت بلمسات يدوية وبكمية محدودة.'),
    price: 58, isNew: true, colours: ['NVY', 'IVR'], earlyAccess: 'preAccess',
  },
  {
    ...sleep, code: 'HS308', categories: [23], shape: 'robe',
    name: text('Pure Silk Robe', 'روب من الحرير الخالص'),
    summary: text('Our most luxurious robe, in weightless mulberry silk.', 'أفخم أروابنا، من حرير التوت فائق الخفة.'),
    price: 79, isNew: true, colours: ['BRG', 'CHM'], earlyAccess: 'topTierPreAccess',
  },
  {
    ...sport, code: 'HA401', categories: [31], shape: 'sportsBra',
    name: text('Motion Racerback Sports Bra', 'حمالة صدر موشن الرياضية'),
    summary: text('Medium support in a quick-drying knit with removable pads.', 'دعم متوسط بنسيج سريع الجفاف وحشوات قابلة للإزالة.'),
    price: 15, rating: 4.5, colours: ['RSE', 'BLK', 'SGE', 'NVY'],
  },
  {
    ...sport, code: 'HA402', categories: [321], shape: 'leggings',
    name: text('Motion High-Rise Leggings', 'ليقنز موشن بخصر عالٍ'),
    summary: text('Sculpting four-way stretch with a hidden waist pocket.', 'قماش مرن بأربعة اتجاهات ينحت القوام مع جيب مخفي عند الخصر.'),
    price: 23, rating: 4.7, colours: ['NVY', 'BLK', 'RSE', 'SGE'], percentOff: { SGE: 30 },
  },
  {
    ...sport, code: 'HA403', categories: [322], shape: 'cyclingShorts', finish: 'rib',
    name: text('Ribbed Cycling Shorts', 'شورت رياضي مضلّع'),
    summary: text('Seamless ribbing that never rides up.', 'نسيج مضلّع بلا درزات يبقى في مكانه.'),
    price: 13, rating: 4.2, colours: ['LLC', 'BLK', 'MCH'],
  },
  {
    ...sport, code: 'HA404', categories: [33], shape: 'vest', finish: 'rib',
    name: text('Ribbed Studio Vest', 'بلوزة استوديو مضلّعة'),
    summary: text('A close, breathable layer from studio to street.', 'قطعة خفيفة تسمح بمرور الهواء، للتمرين وما بعده.'),
    price: 11, isNew: true, colours: ['SKY', 'WHT', 'BLK'],
  },
];
