import type { Theme } from '@framework/ui/theme/ThemeProvider';

export const onWhite = (theme: Theme) => ({
  container: { backgroundColor: theme.getColors().background.option1 },
});
