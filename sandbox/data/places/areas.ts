/*
 * Holds the places that the sandbox knows: one city for each market, the areas within it grouped
 * by region, and a few street names. The table is written as compact rows, which the region helper
 * expands into full areas with ids derived from their English names. Address forms and saved
 * addresses both read it through areasOf, so an id means the same in either.
 */
import { text } from '../catalogue/text.ts';
import type { Localised, MarketCode } from '../markets.ts';

/**
 * Both values are in degrees. kilometresBetween takes 111.2 km for a degree and shrinks longitude
 * by the cosine of the first point's latitude. From Sharq to Salmiya that is 5.2 km north to south
 * and 8.1 km east to west, so about 9.7 km.
 */
export interface Point {
  latitude: number;
  longitude: number;
}

export interface Area extends Point {
  /** The option's value in the address form, such as "salmiya". */
  id: string;
  name: Localised;
  market: MarketCode;
  /**
   * Repeated on each area rather than kept in a table of its own; the address form collects the
   * distinct regions from here.
   */
  region: { id: string; name: Localised };
}

/**
 * Latitude comes before longitude. Both are plain numbers, so swapping them would still compile
 * and put the area in the wrong place.
 */
type Row = [en: string, ar: string, latitude: number, longitude: number];

/**
 * Each run of characters other than ASCII letters, digits and underscores becomes one hyphen, so
 * 'Sabah Al Salem' gives 'sabah-al-salem'. Pass the English name: one written wholly in Arabic
 * would shrink to a single hyphen. Renaming a place in English changes its id, and addresses saved
 * under the old id would no longer match.
 */
export const toId = (name: string) => name.toLowerCase().replaceAll(/\W+/g, '-');

/**
 * Expands the rows of one region, copying the market and region onto every area so that each can
 * be used without looking up its group.
 */
const region = (market: MarketCode, name: Localised, rows: Row[]) =>
  rows.map(([en, ar, latitude, longitude]): Area => ({
    id: toId(en),
    name: text(en, ar),
    market,
    region: { id: toId(name.en), name },
    latitude,
    longitude,
  }));

/**
 * The Record type requires a city for every market code, so a new market can't be added without
 * one.
 */
export const CITIES: Record<MarketCode, Localised> = {
  kwt: text('Kuwait City', 'مدينة الكويت'),
  sau: text('Riyadh', 'الرياض'),
  are: text('Dubai', 'دبي'),
  egy: text('Cairo', 'القاهرة'),
  qat: text('Doha', 'الدوحة'),
};

/**
 * Order matters beyond display. Seeded addresses pick areas by their position within the market,
 * so inserting a row can move them elsewhere, and the governorate list follows the order in which
 * regions first appear.
 */
export const AREAS = [
  ...region('kwt', text('Al Asimah', 'العاصمة'), [
    ['Sharq', 'شرق', 29.381, 47.992],
    ['Qibla', 'القبلة', 29.371, 47.968],
    ['Dasma', 'الدسمة', 29.366, 48.001],
    ['Shuwaikh', 'الشويخ', 29.35, 47.935],
    ['Adailiya', 'العديلية', 29.327, 47.982],
    ['Khaldiya', 'الخالدية', 29.325, 47.964],
    ['Qadsiya', 'القادسية', 29.349, 48.003],
    ['Yarmouk', 'اليرموك', 29.312, 47.968],
    ['Surra', 'السرة', 29.314, 48.008],
  ]),
  ...region('kwt', text('Hawalli', 'حولي'), [
    ['Salmiya', 'السالمية', 29.334, 48.076],
    ['Jabriya', 'الجابرية', 29.318, 48.03],
    ['Rumaithiya', 'الرميثية', 29.314, 48.074],
    ['Bayan', 'بيان', 29.298, 48.048],
    ['Mishref', 'مشرف', 29.279, 48.068],
    ['Salwa', 'سلوى', 29.291, 48.079],
    ['Shaab', 'الشعب', 29.351, 48.026],
    ['Zahra', 'الزهراء', 29.274, 47.998],
  ]),
  ...region('kwt', text('Farwaniya', 'الفروانية'), [
    ['Rai', 'الري', 29.305, 47.941],
    ['Khaitan', 'خيطان', 29.283, 47.975],
    ['Andalous', 'الأندلس', 29.303, 47.885],
    ['Ardiya', 'العارضية', 29.29, 47.903],
    ['Rehab', 'الرحاب', 29.285, 47.933],
  ]),
  ...region('kwt', text('Ahmadi', 'الأحمدي'), [
    ['Fahaheel', 'الفحيحيل', 29.082, 48.13],
    ['Mangaf', 'المنقف', 29.103, 48.127],
    ['Mahboula', 'المهبولة', 29.148, 48.121],
    ['Egaila', 'العقيلة', 29.171, 48.101],
    ['Fintas', 'الفنطاس', 29.174, 48.121],
  ]),
  ...region('kwt', text('Mubarak Al Kabeer', 'مبارك الكبير'), [
    ['Sabah Al Salem', 'صباح السالم', 29.254, 48.066],
    ['Messila', 'المسيلة', 29.252, 48.091],
    ['Qurain', 'القرين', 29.203, 48.077],
  ]),
  ...region('kwt', text('Jahra', 'الجهراء'), [
    ['Naseem', 'النسيم', 29.319, 47.677],
    ['Oyoun', 'العيون', 29.329, 47.657],
    ['Salmi', 'السالمي', 29.107, 46.69],
  ]),
  ...region('sau', text('North Riyadh', 'شمال الرياض'), [
    ['Al Malqa', 'الملقا', 24.812, 46.611],
    ['Al Nakheel', 'النخيل', 24.747, 46.634],
    ['Al Yasmin', 'الياسمين', 24.826, 46.644],
  ]),
  ...region('sau', text('Central Riyadh', 'وسط الرياض'), [
    ['Al Olaya', 'العليا', 24.7, 46.68],
    ['Al Malaz', 'الملز', 24.665, 46.735],
    ['Al Murabba', 'المربع', 24.655, 46.709],
  ]),
  ...region('are', text('Bur Dubai', 'بر دبي'), [
    ['Downtown', 'وسط المدينة', 25.195, 55.275],
    ['Jumeirah', 'جميرا', 25.214, 55.25],
    ['Al Barsha', 'البرشاء', 25.112, 55.2],
  ]),
  ...region('are', text('Deira', 'ديرة'), [
    ['Al Rigga', 'الرقة', 25.265, 55.322],
    ['Al Garhoud', 'القرهود', 25.24, 55.35],
    ['Mirdif', 'مردف', 25.22, 55.42],
  ]),
  ...region('egy', text('Cairo', 'القاهرة'), [
    ['Zamalek', 'الزمالك', 30.061, 31.219],
    ['Maadi', 'المعادي', 29.96, 31.257],
    ['Heliopolis', 'مصر الجديدة', 30.091, 31.323],
  ]),
  ...region('egy', text('Giza', 'الجيزة'), [
    ['Dokki', 'الدقي', 30.038, 31.211],
    ['Mohandessin', 'المهندسين', 30.056, 31.2],
    ['Haram', 'الهرم', 29.993, 31.15],
  ]),
  ...region('qat', text('Doha', 'الدوحة'), [
    ['Msheireb', 'مشيرب', 25.286, 51.526],
    ['West Bay', 'الخليج الغربي', 25.322, 51.529],
    ['Al Sadd', 'السد', 25.284, 51.497],
  ]),
  ...region('qat', text('Al Rayyan', 'الريان'), [
    ['Al Waab', 'الوعب', 25.258, 51.462],
    ['Al Gharrafa', 'الغرافة', 25.331, 51.448],
    ['Abu Hamour', 'أبو هامور', 25.235, 51.49],
  ]),
];

/**
 * Keeps the table's order and returns a new array on each call, though the areas inside it are
 * shared.
 */
export const areasOf = (market: MarketCode) => AREAS.filter((area) => area.market === market);

const STREETS = [
  text('Gulf Road', 'شارع الخليج'),
  text('Pearl Street', 'شارع اللؤلؤ'),
  text('Palm Avenue', 'جادة النخيل'),
  text('Jasmine Street', 'شارع الياسمين'),
  text('Harbour Road', 'طريق الميناء'),
] as const;

/**
 * Wraps round the list, so index 7 gives the third street, Palm Avenue. The fallback to the first
 * street covers an index that finds nothing, such as -1, and keeps the result from being
 * undefined.
 */
export const streetAt = (index: number) => STREETS[index % STREETS.length] ?? STREETS[0];

/** Good enough within a city; the sandbox shares no code with the app that it tests. */
export const kilometresBetween = (a: Point, b: Point) =>
  111.2 *
  Math.hypot(
    a.latitude - b.latitude,
    (a.longitude - b.longitude) * Math.cos((a.latitude * Math.PI) / 180),
  );
