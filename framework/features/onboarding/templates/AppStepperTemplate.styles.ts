/*
 * Styles for the stepper's page, whose content grows to fill a taller screen.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function appStepperStylesCreator(theme: Theme) {
  return StyleSheet.create({
    container: { flex: 1, backgroundColor: theme.getColors().background.option1 },
    content: { flexGrow: 1 },
  });
}
