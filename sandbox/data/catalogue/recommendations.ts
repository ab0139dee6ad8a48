/*
 * Picks up to eight other products to show beside a given one, by running the whole catalogue
 * through a predicate chosen by type. Matches keep catalogue order, with no ranking between them,
 * and other colours of the same style are left out.
 */
import { PRODUCTS, type Product } from './products.ts';

const LIMIT = 8;

type Relation = (other: Product, product: Product) => boolean;

const shareLevel = (depth: number, a: Product, b: Product) =>
  a.breadcrumb[depth] === b.breadcrumb[depth];

const RELATIONS = {
  related: (other, product) => shareLevel(0, other, product),
  // Strictly dearer by list price, before any discount: from a style at 22, one at 24 qualifies
  // and another at 22 does not.
  upsell: (other, product) =>
    shareLevel(1, other, product) && other.style.price > product.style.price,
  crosssell: (other, product) =>
    other.colour.family === product.colour.family && other.style.shape !== product.style.shape,
} satisfies Record<string, Relation>;

export type RecommendationType = keyof typeof RELATIONS;

/**
 * hasOwn keeps inherited names such as "toString" from passing as a type.
 */
export const isRecommendationType = (type: string): type is RecommendationType =>
  Object.hasOwn(RELATIONS, type);

/** The dearest product of a section has no "upsell". */
export const recommendationsFor = (product: Product, type: RecommendationType) =>
  PRODUCTS.filter(
    (other) => other.style !== product.style && RELATIONS[type](other, product),
  ).slice(0, LIMIT);
