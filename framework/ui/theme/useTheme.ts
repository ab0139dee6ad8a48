import { container } from '@framework/core/container';

import type { IconName } from './iconNames';
import type { ImageName } from './imageNames';
import type { Theme } from './ThemeProvider';

const describe = (theme: Theme) => ({
  colors: theme.getColors(),
  fonts: theme.getFonts(),
  fontSizes: theme.getFontSizes(),
  spacing: theme.getSpacing(),
  fontPresets: theme.getFontPresets(),
  getIconComponent: (name: IconName) => theme.getIcon(name),
  getImage: (name: ImageName) => theme.getImage(name),
});

export type ThemeValues = ReturnType<typeof describe>;

const valuesByTheme = new WeakMap<Theme, ThemeValues>();

export const useThemeProvider = (): Theme => container.get('ThemeProvider');

/** The result and its fields stay the same for the life of a theme, so they are safe dependencies. */
export function useTheme(): ThemeValues {
  const theme = useThemeProvider();
  const values = valuesByTheme.get(theme) ?? describe(theme);
  valuesByTheme.set(theme, values);
  return values;
}
