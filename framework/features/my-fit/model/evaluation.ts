/*
 * Works out a better bra size from four answers about how the present one fits. The answers on
 * band, hooks, straps and cups lead to a cell of EVALUATE_BRA_VALUES, which says how many places
 * to move in the lists of band and cup sizes. prepareMyFitEvaluateMyBraSize makes both moves and
 * joins the sizes. The ids of the answers are also the keys of the table, so they have to change
 * together.
 */
import type { ProductAttributeItem } from '@framework/features/catalogue/model/types';
import type { MyFitSizeRecord } from '@framework/services/api/myFit.types';

export const EVALUATE_BAND_DATA = [
  { id: 'less1', text: 'findMySize.evaluateBand.lessThanOne' },
  { id: 'from1to2', text: 'findMySize.evaluateBand.fromOneToTwo' },
  { id: 'moreThan2', text: 'findMySize.evaluateBand.moreThanTwo' },
];

/**
 * The description key is derived from the title key: findMySize.hooks.tightest gives
 * findMySize.hooks.tightestDescription, so both must exist among the translations.
 */
const answer = (id: string, title: string) => ({ id, title, description: `${title}Description` });

export type EvaluationAnswer = ReturnType<typeof answer>;

export const EVALUATE_HOOKS_DATA = [
  answer('tightestHooks', 'findMySize.hooks.tightest'),
  answer('middleHooks', 'findMySize.hooks.middle'),
  answer('loosestHooks', 'findMySize.hooks.loosest'),
];

export const EVALUATE_CUPS_FIT_DATA = [
  answer('tightCup', 'findMySize.cupsFit.tight'),
  answer('rightCup', 'findMySize.cupsFit.right'),
  answer('looseCup', 'findMySize.cupsFit.loose'),
];

export const EVALUATE_STRAPS_FEEL_DATA = [
  { id: 'tightStrap' },
  { id: 'rightStrap' },
  { id: 'looseStrap' },
];

/** By the answer on the cups: how many sizes to go up in the band and in the cup, or down if negative. */
type ByCups = Record<string, { bandSize: number; cupSize: number }>;

/** By the answers on band, hooks, straps and cups. */
export type EvaluateBraValues = Record<string, Record<string, Record<string, ByCups>>>;

/** The straps never change the result. */
function move(bandSize: number, [tight, right, loose]: [number, number, number]) {
  const cups: ByCups = {
    tightCup: { bandSize, cupSize: tight },
    rightCup: { bandSize, cupSize: right },
    looseCup: { bandSize, cupSize: loose },
  };
  // Repeats the same cups under each strap id, so the lookup can go through the straps although
  // they make no difference.
  return Object.fromEntries(EVALUATE_STRAPS_FEEL_DATA.map(({ id }) => [id, cups]));
}

/**
 * The three numbers are the cup moves for tight, right and loose cups: here one up, none and one
 * down.
 */
const sameBand = move(0, [1, 0, -1]);
/**
 * Going down a band puts every cup move one higher than in sameBand: [1, 0, -1] becomes [2, 1, 0].
 */
const smallerBand = move(-1, [2, 1, 0]);
const outgrownBand = move(1, [0, -1, 0]);

/**
 * For example, moreThan2, middleHooks, rightStrap and tightCup give one band down and two cups up.
 */
export const EVALUATE_BRA_VALUES: EvaluateBraValues = {
  less1: { tightestHooks: sameBand, middleHooks: move(1, [0, -1, -2]), loosestHooks: outgrownBand },
  from1to2: { tightestHooks: sameBand, middleHooks: sameBand, loosestHooks: outgrownBand },
  moreThan2: { tightestHooks: smallerBand, middleHooks: smallerBand, loosestHooks: smallerBand },
};

/** Stops at either end of the list. A size that the list lacks stays as it is. */
function findEvaluateMyBraSizeIndex(sizesData: string[], currentSize = '', places = 0) {
  // In A, B, C, moving C up by 2 reaches position 4, which is cut to 2 and stays C; moving B down
  // by 2 gives -1, which is raised to 0 and gives A. A missing size has position -1 and is
  // returned unchanged.
  const position = sizesData.indexOf(currentSize);
  const reached = Math.min(Math.max(position + places, 0), sizesData.length - 1);
  return position < 0 ? currentSize : (sizesData[reached] ?? currentSize);
}

interface Evaluation {
  evaluateBraValues: EvaluateBraValues;
  bandSizes: string[];
  cupSizes: string[];
  selectedBraSize?: ProductAttributeItem;
  selectedBandsId: string;
  selectedHooksId: string;
  selectedStrapsId: string;
  selectedCupsId: string;
}

export function prepareMyFitEvaluateMyBraSize({
  evaluateBraValues,
  bandSizes,
  cupSizes,
  selectedBraSize,
  ...answers
}: Evaluation): MyFitSizeRecord {
  const { selectedBandsId, selectedHooksId, selectedStrapsId, selectedCupsId } = answers;
  // An answer that is missing or unknown leaves the cell undefined. Both moves then default to 0
  // and the size stays as it was.
  const cell =
    evaluateBraValues[selectedBandsId]?.[selectedHooksId]?.[selectedStrapsId]?.[selectedCupsId];
  const band = findEvaluateMyBraSizeIndex(bandSizes, selectedBraSize?.value, cell?.bandSize);
  const cup = findEvaluateMyBraSizeIndex(
    cupSizes,
    selectedBraSize?.relatedAttribute?.value,
    cell?.cupSize,
  );
  // With bands 32, 34, 36 and cups B, C, D, E, a 34C moved by -1 and 2 becomes band 32 and size
  // 32E. Without a selected size both parts are empty strings.
  return { band_size_value: band, bra_size: band + cup };
}

/**
 * The placeholder stands in single quotes, so it is literal text in the configured path and not an
 * interpolation. Its first occurrence is replaced by the id of the answer.
 */
export const prepareMyFitEvaluateMyBraPartsStepData = <Answer extends { id: string }>(
  stepsData: Answer[],
  imageUriPath: string,
) => stepsData.map((step) => ({ ...step, imageUri: imageUriPath.replace('${size}', step.id) }));
