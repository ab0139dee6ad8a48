/*
 * Binds a factory for the theme in the container, built from whichever tables the caller passes.
 * `reInitTheme` runs the same binding again with a new set.
 */
import { container } from '@framework/core/container';

import { ThemeProvider } from './ThemeProvider';

declare module '@framework/core/registry' {
  interface Services {
    ThemeProvider: ThemeProvider;
  }
}

/**
 * Read by position: a change in the order of the constructor's parameters must be repeated in
 * these indexes and in the call inside `initTheme`.
 */
type Tables = ConstructorParameters<typeof ThemeProvider>;

export interface ThemeTables {
  colors?: Tables[0];
  spacing?: Tables[1];
  fontSizes?: Tables[2];
  fonts?: Tables[3];
  icons?: Tables[4];
  images?: Tables[5];
  typographyPresetsCreator?: Tables[6];
}

export function initTheme({
  colors,
  spacing,
  fontSizes,
  fonts,
  icons,
  images,
  typographyPresetsCreator,
}: ThemeTables = {}): void {
  container.bind(
    'ThemeProvider',
    () =>
      new ThemeProvider(colors, spacing, fontSizes, fonts, icons, images, typographyPresetsCreator),
  );
}

/** The new theme lies over the defaults, not over the old theme: pass every table to keep. */
export function reInitTheme(theme: ThemeTables): void {
  initTheme(theme);
}
