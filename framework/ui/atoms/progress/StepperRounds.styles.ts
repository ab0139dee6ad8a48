/*
 * Styles the stepper's circles, labels and connecting lines for its three arrangements.
 * StepperRounds also reads the circle's width and height to place the horizontal lines, so these
 * must stay plain numbers.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '../../theme/ThemeProvider';

export const stepperRoundsStylesCreator = (theme: Theme) => {
  const { elements, text } = theme.getColors();
  const spacing = theme.getSpacing();
  const presets = theme.getFontPresets();
  const { stepper, divider } = elements;
  // Shared by two styles, so a disabled passedInactive step looks like the other disabled ones.
  const disabled = { borderColor: stepper.disabledStr, backgroundColor: stepper.disabledFl };

  // The vertical separator's start margin of 10 is half the circle's 20, which puts the line under
  // the circle's centre, and flexGrow lets it take up free height. The horizontal separator has no
  // offset or width here because StepperRounds computes them. The number's lineHeight of 14 fits
  // in the 18 left inside the circle's borders.
  return StyleSheet.create({
    container: { flexGrow: 1, alignItems: 'flex-start' },
    horizontalContainer: { flexDirection: 'row', justifyContent: 'space-between' },
    horizontalContainerWithoutSeparator: { flexDirection: 'row', alignItems: 'center' },
    verticalItem: { flexDirection: 'row', alignItems: 'center' },
    horizontalItem: { flex: 1, alignItems: 'center' },
    horizontalItemWithoutSeparator: { marginEnd: spacing.x4, alignItems: 'center' },
    circle: {
      width: 20,
      height: 20,
      borderRadius: 10,
      borderWidth: 1,
      borderColor: stepper.defaultStr,
      backgroundColor: stepper.defaultFl,
      alignItems: 'center',
      justifyContent: 'center',
    },
    circleActive: { borderColor: stepper.activeStr, backgroundColor: stepper.activeFl },
    circleInactive: { borderColor: stepper.defaultStr },
    circleDisabled: disabled,
    circleInActiveDisabled: disabled,
    circleText: { ...presets.footnoteRM, lineHeight: 14, color: text.stepper.default },
    circleTextActive: { color: text.stepper.active },
    separator: {
      flexGrow: 1,
      width: 1,
      marginVertical: spacing.x2,
      marginStart: 10,
      backgroundColor: divider.option2,
    },
    horizontalSeparator: { position: 'absolute', height: 1, backgroundColor: divider.option2 },
    separatorDisabled: { backgroundColor: divider.disabledDivider ?? divider.option1 },
    // Not `text.stepper.active`: that is the number's colour on a filled circle, often white.
    stepLabel: { ...presets.label, margin: spacing.x2, color: text.primary },
    stepLabelDefault: { color: text.stepper.default },
  });
};
