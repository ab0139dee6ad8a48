/**
 * Takes the nearest rank without reordering the input: of five values, the median is the third; of
 * none, `NaN`.
 */
export const percentile = (values: number[], share: number) =>
  values.toSorted((a, b) => a - b)[Math.ceil(values.length * share) - 1] ?? NaN;

export const median = (values: number[]) => percentile(values, 0.5);
