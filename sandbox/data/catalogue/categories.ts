import type { Language, Localised } from '../markets.ts';
import { slugOf, text } from './text.ts';

export interface Category {
  id: string;
  title: Localised;
  urlPath: string;
  isHidden: boolean;
  /** From the root down to its parent, hidden ones included. */
  ancestors: Category[];
  children: Category[];
}

type Seed = [id: number, en: string, ar: string, children?: Seed[]];

// Laid out by hand, to be read as a table.
// prettier-ignore
const TREE: Seed[] = [
  [10, 'Lingerie', 'لانجري', [
    [11, 'Bras', 'حمالات الصدر', [
      [111, 'Push-Up', 'رافعة', [[1111, 'Lace', 'دانتيل'], [1112, 'Smooth', 'ناعمة']]],
      [112, 'Balconette', 'بالكونيت'],
      [113, 'T-Shirt', 'يومية'],
      [114, 'Bralettes', 'براليت'],
      [115, 'Strapless', 'بدون حمالات'],
    ]],
    [12, 'Briefs', 'سراويل داخلية', [
      [121, 'Bikini', 'بكيني'],
      [122, 'Hipster', 'هيبستر'],
      [123, 'High Waist', 'خصر عالٍ'],
      [124, 'Thongs', 'ثونغ'],
    ]],
    [13, 'Bodysuits', 'بودي سوت'],
    [14, 'Edits', 'مختارات', [[141, 'The Lace Edit', 'مختارات الدانتيل'], [142, 'Bridal', 'جهاز العروس']]],
  ]],
  [20, 'Sleepwear', 'ملابس النوم', [
    [21, 'Pyjamas', 'بيجامات', [[211, 'Long Sets', 'أطقم طويلة'], [212, 'Short Sets', 'أطقم قصيرة']]],
    [22, 'Nightdresses', 'قمصان النوم', [[221, 'Slips', 'قمصان ساتان'], [222, 'Nightshirts', 'قمصان بأزرار']]],
    [23, 'Robes', 'أرواب'],
  ]],
  [30, 'Sport', 'رياضة', [
    [31, 'Sports Bras', 'حمالات رياضية'],
    [32, 'Bottoms', 'بناطيل', [[321, 'Leggings', 'ليقنز'], [322, 'Cycling &amp; Running Shorts', 'شورتات رياضية']]],
    [33, 'Tops', 'بلوزات'],
  ]],
  [40, 'Beauty', 'الجمال', [
    [41, 'Fragrance', 'العطور', [[411, 'Eau de Parfum', 'ماء العطر'], [412, 'Body Mists', 'معطرات الجسم']]],
    [42, 'Body Care', 'العناية بالجسم', [[421, 'Lotions', 'لوشن'], [422, 'Body Butters', 'زبدة الجسم']]],
    [43, 'Home', 'المنزل', [[431, 'Candles', 'شموع'], [432, 'Diffusers', 'فواحات']]],
  ]],
  [50, 'Accessories', 'إكسسوارات', [
    [51, 'Bags', 'حقائب', [[511, 'Totes', 'حقائب كتف'], [512, 'Pouches', 'حقائب صغيرة']]],
    [52, 'Sleep Masks', 'أقنعة النوم'],
    [53, 'Gift Cards', 'بطاقات الهدايا'],
    [54, 'Gift Guide', 'دليل الهدايا'],
  ]],
  [60, 'Collections', 'التشكيلات', [[61, 'New In', 'وصل حديثاً']]],
  [70, 'Sale', 'تخفيضات'],
  [80, 'eGift', 'بطاقة هدية'],
  [90, 'Sustainability', 'الاستدامة'],
];

const HIDDEN = [14, 60, 511, 512];

export const CATEGORY = {
  lingerie: '10',
  /** Three pages, with a style guide. */
  bras: '11',
  /** Its children come only from the category's own route. */
  pushUp: '111',
  bralettes: '114',
  briefs: '12',
  laceEdit: '141',
  sleep: '20',
  sport: '30',
  sportsBras: '31',
  beauty: '40',
  home: '43',
  /** Has no products. */
  diffusers: '432',
  accessories: '50',
  giftCards: '53',
  giftGuide: '54',
  newIn: '61',
  sale: '70',
  eGift: '80',
  sustainability: '90',
} as const;

function grow([id, en, ar, children = []]: Seed, ancestors: Category[]): Category {
  const parentPath = ancestors.findLast((ancestor) => !ancestor.isHidden)?.urlPath;
  const category: Category = {
    id: String(id),
    title: text(en, ar),
    urlPath: parentPath ? `${parentPath}/${slugOf(en)}` : slugOf(en),
    isHidden: HIDDEN.includes(id),
    ancestors,
    children: [],
  };
  category.children = children.map((child) => grow(child, [...ancestors, category]));
  return category;
}

const withDescendants = (category: Category): Category[] => [
  category,
  ...category.children.flatMap(withDescendants),
];

export const ROOT_CATEGORIES = TREE.map((seed) => grow(seed, []));
export const CATEGORIES = ROOT_CATEGORIES.flatMap(withDescendants);

export const findCategory = (id: string) => CATEGORIES.find((category) => category.id === id);

export const lineageOf = (category: Category) => [...category.ancestors, category];

/** The name that the app sends back, such as "Lingerie > Bras". Only a hidden root stays in it. */
export const titlePathOf = (category: Category, language: Language) =>
  lineageOf(category)
    .filter((step, depth) => depth === 0 || step === category || !step.isHidden)
    .map((step) => step.title[language])
    .join(' > ');
