/*
 * Builds the configuration of the fit finder: size tables for the calculator, the choices of band
 * and cup, and the steps of the style quiz. Bands and cups come from the catalogue's sizes, so the
 * choices follow the shop's range, while the tables and the `all` lists reach a little beyond it.
 * One function makes the table for either unit, and both tables travel in a single JSON string.
 */
import type { MarketConfiguration } from '@framework/core/app/types';

import { CATEGORY } from './catalogue/categories.ts';
import { BAND, CUP } from './catalogue/sizes.ts';
import { text } from './catalogue/text.ts';

const BANDS = BAND.values.map(({ label }) => label.en);
const CUPS = CUP.values.map(({ label }) => label.en);
// Measuring and evaluating can lead beyond the shop's range.
const ALL_BANDS = ['30', ...BANDS, '42'];
const ALL_CUPS = [...CUPS, 'E'];

const range = (from: number, to: number) =>
  Array.from({ length: to - from + 1 }, (_, i) => from + i);

/** The band is the next even number of inches, and each further inch of bust is a cup. */
function sizeTable(perInch: number) {
  // Rows run from 29 to 42 inches of underbust, which is 74 to 107 in centimetres and gives the
  // bands 30 to 42.
  const rows = range(Math.round(29 * perInch), Math.round(42 * perInch)).map((underBust) => {
    // Rounds to whole inches before going up to an even number: 80 cm is 31.5 inches, taken as 31,
    // and so band 32. An even number stays as it is.
    const band = 2 * Math.ceil(Math.round(underBust / perInch) / 2);
    // Busts start one inch above the band and end as many inches above it as there are cups, which
    // keeps the index below inside ALL_CUPS. On band 32, a bust of 84 cm is 33 inches, index 0.
    const busts = range(
      Math.round((band + 1) * perInch),
      Math.round((band + ALL_CUPS.length) * perInch),
    );
    return [
      underBust,
      Object.fromEntries(
        busts.map((bust) => [bust, `${band}${ALL_CUPS[Math.round(bust / perInch) - band - 1]}`]),
      ),
    ];
  });
  return Object.fromEntries(rows);
}

const option = (name: string, description: string) => ({
  value: `myStyle.facets.${name}`,
  description: `myStyle.${description}`,
});

/**
 * `origin` is filled in here, but the escaped `\${size}` stays in the address as a placeholder.
 */
export const myFitConfiguration = (origin: string): Partial<MarketConfiguration> => ({
  sizeCalculationConfig: JSON.stringify({ centimeters: sizeTable(2.54), inches: sizeTable(1) }),
  myFitConfiguration: {
    title: text('Which Halvenor size fits you?', 'أي مقاس من هالفينور يناسبكِ؟'),
    primaryAttribute: { code: BAND.code, name: BAND.label, availableOptions: BANDS },
    secondaryAttribute: { code: CUP.code, name: CUP.label, availableOptions: CUPS },
  },
  myFitSizeConfiguration: {
    title: 'myFit.availableSizesSelectorName',
    sizeImage: `${origin}/pictures/fit/\${size}.svg`,
    allBandSizes: ALL_BANDS,
    allCupSizes: ALL_CUPS,
    availableBandSizes: { name: 'myFit.bandSizesSelectorName', availableOptions: BANDS },
    availableCupSizes: { name: 'myFit.cupSizesSelectorName', availableOptions: CUPS },
    primaryCategoryId: CATEGORY.bras,
    alternativeCategoryId: CATEGORY.lingerie,
  },
  myFitStylesConfiguration: {
    styleImage: `${origin}/pictures/styles/{style_name}.svg`,
    facetConfiguration: { bra_type: 'attr_bra_type', padding: 'attr_padding' },
    primaryCategoryId: CATEGORY.bras,
    stylesLimit: '5',
    stepsConfiguration: [
      {
        type: 'style',
        requestDataType: 'bra_type',
        title: 'myStyle.bra_type.title',
        stepOptions: [option('Wired', 'bra_type.wired'), option('Wireless', 'bra_type.wireless')],
      },
      {
        type: 'style',
        requestDataType: 'padding',
        title: 'myStyle.padding.title',
        field: 'optional',
        imageDependency: 'bra_type',
        stepOptions: ['Push-Up', 'Lightly Lined', 'Unlined'].map((name) =>
          option(name, `padding.${name}`),
        ),
      },
      {
        type: 'color',
        requestDataType: 'preferred_colors',
        title: 'myStyle.color.title',
        field: 'optional',
        stepOptions: [],
      },
    ],
  },
});
