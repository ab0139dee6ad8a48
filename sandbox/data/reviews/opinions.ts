/*
 * Supplies nicknames and review texts in English and Arabic, with the favourable texts kept apart
 * from the lukewarm ones.
 */
import { text } from '../catalogue/text.ts';

/**
 * The two spellings need not match in full: "Hessa K" and "Reem88" drop their endings in Arabic.
 */
export const NICKNAMES = [
  text('Mariam', 'مريم'),
  text('Hessa K', 'حصة'),
  text('Dalal', 'دلال'),
  text('Reem88', 'ريم'),
  text('Farah', 'فرح'),
  text('Lulwa', 'لولوة'),
  text('Sara M', 'سارة'),
];

/**
 * A title and its body belong together, so they have to be picked as one entry. The first body is
 * far longer than the others, and its Arabic says a little more than the English.
 */
export const PRAISE = [
  {
    title: text('Even better in person', 'أجمل على الطبيعة'),
    body: text(
      'I hesitated for weeks before ordering and now wish I had not waited. It arrived the next day, beautifully wrapped, and the quality is far above what I expected for the price. A month of daily use later it is as good as new, and my sister has already asked me for the link.',
      'ترددت أسابيع قبل الطلب وأتمنى الآن لو لم أنتظر. وصل في اليوم التالي بتغليف أنيق، والجودة أعلى بكثير مما توقعت مقابل السعر. بعد شهر من الاستخدام اليومي ما زال كالجديد تماماً، وقد طلبت مني أختي الرابط لتشتري واحداً لها وآخر هدية لصديقتها.',
    ),
  },
  {
    title: text('My new favourite', 'المفضل لدي الآن'),
    body: text('Lovely quality, and exactly as pictured.', 'جودة رائعة ومطابق للصور تماماً.'),
  },
  {
    title: text('Bought a second one', 'اشتريت قطعة ثانية'),
    body: text(
      'I reach for it every day, so I came back for another.',
      'أستخدمه كل يوم، فعدت لأطلب قطعة أخرى.',
    ),
  },
  {
    title: text('A perfect gift', 'هدية مثالية'),
    body: text(
      'It feels special from the moment you open the box.',
      'تشعرين بتميزه من لحظة فتح العلبة.',
    ),
  },
];

/**
 * Mild in tone, and like the praise they name no kind of product, so they can go with anything on
 * sale.
 */
export const DOUBTS = [
  {
    title: text('Nice, but wait for a sale', 'جميل، لكن انتظري التخفيضات'),
    body: text(
      'Pretty enough, though I expected more at this price.',
      'لطيف، لكنني توقعت أكثر بهذا السعر.',
    ),
  },
  {
    title: text('Not quite for me', 'لم يناسبني تماماً'),
    body: text('A little different from what I imagined.', 'مختلف قليلاً عما تخيلته.'),
  },
];
