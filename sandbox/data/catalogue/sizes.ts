/*
 * Defines the size options and, for each kind of sizing, the list of sizes that can be bought.
 * SIZE_OPTIONS describes the choices on offer, and SIZES combines their values into named sizes.
 * Both are keyed by a style's sizing, so a new kind needs an entry in each.
 */
import type { Localised } from '../markets.ts';
import type { Sizing } from './styles/style.ts';
import { text } from './text.ts';

export interface SizeValue {
  index: number;
  label: Localised;
}

export interface SizeOption {
  id: number;
  code: string;
  label: Localised;
  values: SizeValue[];
}

export interface Size {
  /** Such as "34B" or "M". */
  name: Localised;
  choices: { option: SizeOption; value: SizeValue }[];
  /** The size in each size system, by attribute code. */
  systems: Record<string, string>;
}

/**
 * Indexes derive from the id: 201 gives 2010 for "32" and 2011 for "34". An option has room for
 * ten values, as an eleventh would take 2020, the index of cup A.
 */
const option = (id: number, code: string, label: Localised, values: string[]): SizeOption => ({
  id,
  code,
  label,
  values: values.map((value, i) => ({ index: id * 10 + i, label: text(value, value) })),
});

export const BAND = option(201, 'band_size', text('Band', 'الحزام'), [
  '32',
  '34',
  '36',
  '38',
  '40',
]);
export const CUP = option(202, 'cup_size', text('Cup', 'الكوب'), ['A', 'B', 'C', 'D', 'DD']);
const LETTER = option(203, 'size', text('Size', 'المقاس'), ['XS', 'S', 'M', 'L', 'XL']);
/**
 * Keeps the id and code of LETTER. Its index 2039 stays clear of the letters, which use 2030 to
 * 2034.
 */
const NO_SIZE = { ...LETTER, values: [{ index: 2039, label: text('NO SIZE', 'لا حجم') }] };

/** The holes in the grid. */
export const UNCARRIED_BRA_SIZES = ['32DD', '38A', '40A', '40B'];

export const SIZE_OPTIONS: Record<Sizing, SizeOption[]> = {
  bandAndCup: [BAND, CUP],
  letters: [LETTER],
  none: [NO_SIZE],
  simple: [],
};

const singleSizes = (
  of: SizeOption,
  systems: (value: SizeValue, step: number) => Size['systems'],
) =>
  of.values.map((value, step) => ({
    name: value.label,
    choices: [{ option: of, value }],
    systems: systems(value, step),
  }));

/**
 * Five bands by five cups make 25 pairs, of which 21 remain after the uncarried ones are dropped.
 * Letters step by two: XS is UK 8 and EU 36, XL is UK 16 and EU 44.
 */
export const SIZES: Record<Sizing, Size[]> = {
  bandAndCup: BAND.values
    .flatMap((band) =>
      CUP.values.map((cup) => ({
        name: text(band.label.en + cup.label.en, band.label.ar + cup.label.ar),
        choices: [
          { option: BAND, value: band },
          { option: CUP, value: cup },
        ],
        systems: {},
      })),
    )
    .filter(({ name }) => !UNCARRIED_BRA_SIZES.includes(name.en)),
  letters: singleSizes(LETTER, ({ label }, step) => ({
    size: label.en,
    size_uk: String(8 + step * 2),
    size_eu: String(36 + step * 2),
  })),
  none: singleSizes(NO_SIZE, () => ({})),
  simple: [],
};
