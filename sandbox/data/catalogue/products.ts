import type { Subject } from '../../art/scenes.ts';
import type { Localised } from '../markets.ts';
import { CATEGORY, findCategory, lineageOf, type Category } from './categories.ts';
import { COLOURS, type Colour, type ColourCode } from './colours.ts';
import { SIZES, type Size } from './sizes.ts';
import { BEAUTY_AND_ACCESSORIES } from './styles/beauty.ts';
import { CLOTHING } from './styles/clothing.ts';
import { LINGERIE } from './styles/lingerie.ts';
import type { Style } from './styles/style.ts';
import { slugOf, text } from './text.ts';

/** One colour of a style; its code reads "HB101-RBY". */
export interface Product {
  code: string;
  name: Localised;
  slug: string;
  style: Style;
  colour: Colour;
  isSimple: boolean;
  percentOff: number;
  /** From the root down to the product's own category. */
  breadcrumb: Category[];
  /** Every category that lists it. */
  categories: Category[];
  variants: Variant[];
}

/** One size of a product; its code reads "HB101-RBY-34B". */
export interface Variant {
  code: string;
  size: Size;
  season: number;
}

const SEASON = 26;

function variantsOf(style: Style, productCode: string): Variant[] {
  return SIZES[style.sizing].flatMap((size) => {
    const code = `${productCode}-${size.name.en.replace(' ', '')}`;
    const current = { code, size, season: SEASON };
    const older = { code: `${code}-S${SEASON - 1}`, size, season: SEASON - 1 };
    return style.twoSeasonSizes?.includes(size.name.en) ? [older, current] : [current];
  });
}

function lineage(id: number | string) {
  const category = findCategory(String(id));
  return category ? lineageOf(category) : [];
}

function createProduct(style: Style, colourCode: ColourCode): Product {
  const colour = COLOURS[colourCode];
  const code = `${style.code}-${colourCode}`;
  const isSimple = style.sizing === 'simple';
  const percentOff = style.percentOff?.[colourCode] ?? 0;
  const listedIn = [
    ...style.categories,
    ...(style.finish === 'lace' ? [CATEGORY.laceEdit] : []),
    ...(style.isNew ? [CATEGORY.newIn] : []),
    ...(percentOff > 0 ? [CATEGORY.sale] : []),
  ];
  return {
    code,
    name: isSimple
      ? text(`${colour.name.en} ${style.name.en}`, `${style.name.ar} ${colour.name.ar}`)
      : style.name,
    slug: slugOf(`${style.name.en} ${colour.name.en}`),
    style,
    colour,
    isSimple,
    percentOff,
    breadcrumb: style.categories.slice(0, 1).flatMap(lineage),
    categories: [...new Set(listedIn.flatMap(lineage))],
    variants: variantsOf(style, code),
  };
}

export const STYLES = [...LINGERIE, ...CLOTHING, ...BEAUTY_AND_ACCESSORIES];

const colourRank = ({ style, colour }: Product) =>
  style.colours.findIndex((code) => COLOURS[code] === colour);

/** In the recommended order: every style's lead colour before any second colour. */
export const PRODUCTS = STYLES.flatMap((style) =>
  style.colours.map((colour) => createProduct(style, colour)),
).sort((a, b) => colourRank(a) - colourRank(b));

/** What can lie in a bag: a variant of a product, or a simple product on its own. */
export interface Sellable {
  product: Product;
  variant?: Variant;
}

const BY_CODE = new Map<string, Sellable>(
  PRODUCTS.flatMap((product) => [
    [product.code, { product }] as const,
    ...product.variants.map((variant) => [variant.code, { product, variant }] as const),
  ]),
);

/** By a product's code or a variant's. */
export const findSellable = (code: string) => BY_CODE.get(code);

export const findProduct = (code: string) => findSellable(code)?.product;

export const coloursOf = (style: Style) => PRODUCTS.filter((product) => product.style === style);

export const productsIn = (category: Category) =>
  PRODUCTS.filter((product) => product.categories.includes(category));

export const subjectOf = ({ style, colour }: Product): Subject => ({
  shape: style.shape,
  finish: style.finish,
  hex: colour.hex,
  print: colour.print,
  accent: colour.accent,
  label: colour.name.en,
});
