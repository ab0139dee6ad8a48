/*
 * Builds the white background shared by the overrides, from the theme's first background.
 */
import type { Theme } from '@framework/ui/theme/ThemeProvider';

export const white = (theme: Theme) => ({ backgroundColor: theme.getColors().background.option1 });

/**
 * For styles whose outer element is keyed container; others call white under their own key.
 */
export const onWhite = (theme: Theme) => ({ container: white(theme) });
