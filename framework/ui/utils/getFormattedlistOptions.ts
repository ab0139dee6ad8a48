/**
 * Turns a record of values and labels into list options; null gives an empty list.
 */
export interface ListOption {
  value: string;
  label: string;
}

export const getFormattedlistOptions = (
  options: Record<string, string> | null | undefined,
): ListOption[] => Object.entries(options ?? {}).map(([value, label]) => ({ value, label }));
