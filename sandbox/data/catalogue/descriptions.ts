import type { DynamicAttribute } from '@framework/services/api/catalogue.types';

import type { Finish } from '../../art/paint.ts';
import type { Language, Localised } from '../markets.ts';
import type { Product } from './products.ts';
import { text } from './text.ts';

const POLYAMIDE = text('Polyamide', 'بولي أميد');
const ELASTANE = text('Elastane', 'إيلاستين');
const COTTON = text('Cotton', 'قطن');
const VISCOSE = text('Viscose', 'فيسكوز');
const SILK = text('Silk', 'حرير');

const FABRICS: Record<Finish, { story: Localised; main: Localised; share: number }> = {
  lace: {
    story: text(
      'The lace is knitted from recycled yarn and brushed on the inside, so it feels as soft as it looks and keeps its shape wear after wear.',
      'نُسج الدانتيل من خيوط معاد تدويرها وصُقل من الداخل، ليكون ناعماً كما يبدو ويحافظ على شكله مهما تكرر ارتداؤه.',
    ),
    main: POLYAMIDE,
    share: 86,
  },
  satin: {
    story: text(
      'Woven for a deep, quiet sheen and a cool touch, it drapes beautifully and is finished with seams that lie flat against the skin.',
      'نسيج بلمعة هادئة وملمس منعش، ينسدل بأناقة وينتهي بدرزات ناعمة لا تشعرين بها على بشرتك.',
    ),
    main: VISCOSE,
    share: 95,
  },
  matte: {
    story: text(
      'We tested the fabric through a Gulf summer: it breathes, dries quickly and comes out of the wash as smooth as it went in.',
      'اختبرنا هذا القماش في صيف الخليج: يسمح بمرور الهواء ويجف سريعاً ويبقى ناعماً بعد كل غسلة.',
    ),
    main: COTTON,
    share: 88,
  },
  rib: {
    story: text(
      'The fine rib stretches with you and springs back, with printed labels and flat seams so that nothing scratches or shows.',
      'نسيج مضلّع ناعم يتمدد معك ويستعيد شكله، مع ملصقات مطبوعة ودرزات مسطحة لراحة تامة.',
    ),
    main: COTTON,
    share: 92,
  },
};

const BEAUTY_STORY = text(
  'Blended in small batches and never tested on animals. Layer it with the rest of the range to make the scent your own and help it linger.',
  'يُحضّر بكميات صغيرة ولا يُختبر على الحيوانات. استخدميه مع بقية المجموعة ليصبح العطر توقيعك الخاص ويدوم أطول.',
);

const CARE = [
  text('Wash at 30°C with similar colours', 'يُغسل على 30 درجة مع ألوان مماثلة'),
  text('Do not tumble dry', 'لا يُجفف في المجفف'),
];

/** Beauty descriptions are HTML, the others plain text. */
export function descriptionOf({ style, colour }: Product, language: Language) {
  const summary = style.summary[language];
  return colour.notes
    ? `<p>${summary} <b>${colour.notes[language]}.</b></p><p>${BEAUTY_STORY[language]}</p>`
    : `${summary} ${FABRICS[style.finish].story[language]}`;
}

const attribute = (code: string, value: string | string[], type?: string): DynamicAttribute => ({
  code,
  value,
  type: type ?? (Array.isArray(value) ? 'multiselect' : 'text'),
});

/** The attributes that the product page's model reads; "select" keeps them off the details list. */
export function modelAttributes({ style, colour }: Product, language: Language) {
  const collection = attribute('product_collection', style.collection[language], 'select');
  if (!colour.notes || !style.volume) return [collection];
  return [
    collection,
    attribute('fragrance', colour.name[language], 'select'),
    attribute('size', style.volume[language], 'select'),
  ];
}

export function detailAttributes(product: Product, language: Language) {
  const { style, colour } = product;
  const localise = (texts: Localised[]) => texts.map((each) => each[language]);
  return [
    attribute('article_number', product.code, 'static'),
    attribute('short_description', style.summary[language], 'static'),
    attribute('concept', style.collection[language]),
    colour.notes
      ? attribute('fragrance_description', `<p>${colour.notes[language]}</p>`, 'textarea')
      : attribute('washing_instructions', localise(CARE)),
    ...(style.fit ? [attribute('product_feature', localise(Object.values(style.fit)))] : []),
  ];
}

export function compositionAttribute({ style }: Product, language: Language) {
  const { main, share } = FABRICS[style.finish];
  const parts = style.name.en.includes('Silk')
    ? [`${SILK[language]} 100%`]
    : [`${main[language]} ${share}%`, `${ELASTANE[language]} ${100 - share}%`];
  return attribute('composition', JSON.stringify(parts));
}

export const colourAttributes = ({ colour }: Product, language: Language) => [
  attribute('rgb_color', swatchColourOf(colour), 'select'),
  attribute('color', COLOUR_TITLE[language], 'select'),
  attribute('color_label', colour.name[language], 'select'),
];

export const COLOUR_TITLE = text('Colour', 'اللون');

/** A two-tone cloth is written as both its colours. */
export const swatchColourOf = ({ hex, print, accent }: Product['colour']) =>
  print && print !== 'floral' ? `${hex}|${accent}` : hex;
