/*
 * Defines plain style objects that the step and outcome templates spread into their own style
 * sheets.
 */
import type { Theme } from '@framework/ui/theme/ThemeProvider';

export const frameStyles = { container: { flex: 1 } } as const;

export function stepStyles(theme: Theme) {
  const { x4, x6, x8 } = theme.getSpacing();

  return { ...frameStyles, answers: { gap: x6, paddingHorizontal: x4, paddingVertical: x8 } };
}
