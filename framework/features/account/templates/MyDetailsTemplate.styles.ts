/*
 * Builds the details page's styles by passing the theme to the shared form page styles.
 */
import { createFormPageStyles } from '@framework/ui/forms/FormPage.styles';
import type { Theme } from '@framework/ui/theme/ThemeProvider';

export const myDetailsStylesCreator = (theme: Theme) => createFormPageStyles(theme);
