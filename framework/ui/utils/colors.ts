export function hexWithAlpha(color: string, alpha: number): string {
  const channels = [1, 3, 5].map((start) => parseInt(color.slice(start, start + 2), 16));
  return `rgba(${[...channels, alpha].join(', ')})`;
}

export const MULTI_COLOR_SEPARATOR = '|';

export const checkIfMultiColor = (colorValue: string | null | undefined) =>
  colorValue?.includes(MULTI_COLOR_SEPARATOR) ?? false;
