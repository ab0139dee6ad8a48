/*
 * Builds the styles of the size templates from the theme's spacing, colours and font presets. The
 * feature's views.ts spreads all runtime exports of this module into the template styles, so an
 * exported creator is registered under its own name. Helpers that should stay out of the registry
 * must not be exported.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

/**
 * Step and MeasurementsForm use these styles as well, so a change to `container`, `content` or
 * `form` reaches beyond one template.
 */
export function findMySizeTemplateStylesCreator(theme: Theme) {
  const { x3, x4, x5, x6 } = theme.getSpacing();

  return StyleSheet.create({
    container: { flex: 1 },
    darkContainer: { backgroundColor: theme.getColors().background.option2 },
    content: { flexGrow: 1, paddingTop: x3, paddingBottom: x6 },
    stepper: { marginTop: x4 },
    form: { gap: x4, paddingHorizontal: x5 },
    measurementsTitle: theme.getFontPresets().bodyRS,
    units: { width: 191 },
    fields: { flexDirection: 'row', gap: x4 },
    submit: { margin: x5 },
  });
}

/**
 * Shared by both edit creators below, which spread it into their own styles.
 */
function otherWayStyles(theme: Theme) {
  const { x5, x6 } = theme.getSpacing();
  return StyleSheet.create({
    otherWay: { gap: x5, marginTop: x6, paddingHorizontal: x5 },
    link: { alignSelf: 'center' },
  });
}

/**
 * Lets a component take the shared part from either edit template, whatever else that template's
 * styles hold.
 */
export type OtherWayStyles = ReturnType<typeof otherWayStyles>;

export const editWithSizeSelectorTemplateStylesCreator = (theme: Theme) => ({
  ...otherWayStyles(theme),
  ...StyleSheet.create({ selectors: { gap: theme.getSpacing().x4 } }),
});

export const editWithSizeCalculatorTemplateStylesCreator = (theme: Theme) => ({
  ...otherWayStyles(theme),
  ...StyleSheet.create({ sheet: { backgroundColor: theme.getColors().background.option2 } }),
});

export const braFitTemplateStylesCreator = () => StyleSheet.create({ container: { flex: 1 } });

export function evaluateMyBraTemplateStylesCreator(theme: Theme) {
  const { x3, x4, x5 } = theme.getSpacing();

  return StyleSheet.create({
    container: { flex: 1 },
    stepper: { marginTop: x4 },
    bandPanel: { paddingBottom: x3, backgroundColor: theme.getColors().background.option1 },
    image: { width: '100%', aspectRatio: 1.67, marginBottom: x3 },
    choices: { paddingHorizontal: x5 },
  });
}

/**
 * A theme without a decorative heading preset falls back to h1. Lining numerals give the digits of
 * the size an even height.
 */
export function myFitSizeResultTemplateStylesCreator(theme: Theme) {
  const presets = theme.getFontPresets();
  const { x3, x6, x11 } = theme.getSpacing();

  return StyleSheet.create({
    card: { paddingHorizontal: x11, paddingVertical: x6 },
    cardContent: { backgroundColor: 'transparent' },
    cardTitle: presets.bodyRM,
    size: {
      ...(presets.h1Decorative ?? presets.h1),
      textAlign: 'center',
      fontVariant: ['lining-nums'],
    },
    description: { ...presets.bodyRS, marginTop: x3, textAlign: 'center' },
    bold: presets.bodyBS,
  });
}
