/*
 * Text styles shared by the dropdown and the text input; `errorMessageText` is only a color, to be
 * laid over `messageText`.
 */
import type { Theme } from '../../theme/ThemeProvider';

export function createFieldTexts(theme: Theme) {
  const { text } = theme.getColors();
  const spacing = theme.getSpacing();
  const presets = theme.getFontPresets();

  return {
    label: { ...presets.label, marginBottom: spacing.x2, color: text.label },
    star: { ...presets.label, color: text.invalid },
    messageText: { ...presets.footnoteRM, marginTop: spacing.x1, color: text.secondary },
    errorMessageText: { color: text.invalid },
  };
}
