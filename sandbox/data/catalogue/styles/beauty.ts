/*
 * Lists the beauty products and accessories as plain data, one entry per style, each spreading one
 * of two presets and then adding its own fields. Prices are list prices, and percentOff holds
 * discounts by colour code: the FIG body mist drops from 8.5 to 5.1. A discounted code should also
 * appear in the entry's colours. Styles without a rating, such as HF504 and HX603, count as 0 when
 * sorted by rating.
 */
import { text } from '../text.ts';
import { COLLECTIONS, type Style } from './style.ts';

/**
 * "simple" sizing has no options and no sizes in sizes.ts, so these entries state a volume
 * instead. The const assertion keeps "simple" and "matte" as literal types; widened to string,
 * they would no longer fit Style.
 */
const beauty = { collection: COLLECTIONS.atelier, sizing: 'simple', finish: 'matte' } as const;
/**
 * "none" differs from "simple": it still gives one choice, labelled NO SIZE, so an accessory has a
 * size option with a single value. Finish is not preset, because these entries mix satin and matte
 * and each has to name its own.
 */
const accessory = { collection: COLLECTIONS.moonlight, sizing: 'none' } as const;

// Laid out by hand, to be read as a table.
// prettier-ignore
export const BEAUTY_AND_ACCESSORIES: Style[] = [
  {
    ...beauty, code: 'HF501', categories: [411], shape: 'perfume', volume: text('50 ml', '50 مل'),
    name: text('Eau de Parfum', 'ماء عطر'),
    summary: text('Our richest concentration, made to last from dusk until dawn.', 'أغنى تركيزاتنا، يدوم من الغروب حتى الفجر.'),
    price: 28, rating: 4.8, colours: ['OUD', 'DMK', 'AMB', 'MSK'], isFinalSale: true,
  },
  {
    ...beauty, code: 'HF502', categories: [412], shape: 'mist', volume: text('250 ml', '250 مل'),
    name: text('Body Mist', 'معطر جسم'),
    summary: text('A light veil of scent with soothing aloe.', 'رذاذ عطري خفيف مع الصبار المهدئ.'),
    price: 8.5, rating: 4.5, colours: ['DMK', 'FIG', 'AMB', 'MSK', 'OUD'], percentOff: { FIG: 40 },
  },
  {
    ...beauty, code: 'HF503', categories: [421], shape: 'tube', volume: text('200 ml', '200 مل'),
    name: text('Body Lotion', 'لوشن جسم'),
    summary: text('Sinks in at once and keeps skin soft all day.', 'يمتصه الجلد فوراً ويحافظ على نعومته طوال اليوم.'),
    price: 7.5, rating: 4.4, colours: ['AMB', 'DMK', 'MSK', 'FIG'],
  },
  {
    ...beauty, code: 'HF504', categories: [422], shape: 'jar', volume: text('250 g', '250 غ'),
    name: text('Whipped Body Butter', 'زبدة جسم مخفوقة'),
    summary: text('Shea and almond oil, whipped until airy.', 'زبدة الشيا وزيت اللوز بقوام مخفوق وخفيف.'),
    price: 9.5, isNew: true, colours: ['DMK', 'OUD', 'MSK'],
  },
  {
    ...beauty, code: 'HF505', categories: [431], shape: 'candle', volume: text('220 g', '220 غ'),
    name: text('Scented Candle', 'شمعة معطرة'),
    summary: text('Hand-poured soy wax that burns for 45 hours.', 'شمع صويا مصبوب يدوياً يدوم 45 ساعة.'),
    price: 12, rating: 4.6, colours: ['FIG', 'OUD', 'AMB'],
  },
  {
    ...accessory, code: 'HX601', categories: [52], shape: 'eyeMask', finish: 'satin',
    name: text('Silk Sleep Mask', 'قناع نوم حريري'),
    summary: text('Padded silk that shuts out the light and is kind to lashes.', 'حرير مبطن يحجب الضوء ولطيف على الرموش.'),
    price: 7, rating: 4.9, colours: ['BLS', 'NVY', 'CHM'],
  },
  {
    ...accessory, code: 'HX602', categories: [511], shape: 'tote', finish: 'matte',
    name: text('Signature Canvas Tote', 'حقيبة كتف من الكانفاس'),
    summary: text('Room for a weekend, with a zipped inner pocket.', 'تتسع لأغراض عطلة الأسبوع مع جيب داخلي بسحّاب.'),
    price: 16, rating: 4.3, colours: ['PST', 'BLK'],
  },
  {
    ...accessory, code: 'HX603', categories: [512], shape: 'pouch', finish: 'satin',
    name: text('Satin Beauty Pouch', 'حقيبة مكياج من الساتان'),
    summary: text('A wipe-clean lining and a golden zip.', 'بطانة سهلة التنظيف وسحّاب ذهبي.'),
    price: 6, colours: ['RSE', 'EMR'], hasOnePicture: true,
  },
];
