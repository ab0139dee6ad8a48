/*
 * Builds the switch styles from the theme: the track, the thumb and their colours by state. Switch
 * reads the track's width and padding and the thumb's width back to work out how far the thumb
 * slides, so these must stay plain numbers.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '../../theme/ThemeProvider';

export const switchStylesCreator = (theme: Theme) => {
  const { active, inactive } = theme.getColors().controls.switcher;

  // Track and thumb each need all four endings, Inactive, InactiveDisabled, Active and
  // ActiveDisabled, because the keys are composed at run time.
  return StyleSheet.create({
    container: { justifyContent: 'center' },
    track: {
      width: 40,
      height: 20,
      borderRadius: 50,
      borderWidth: 1,
      paddingHorizontal: theme.getSpacing().x1,
      justifyContent: 'center',
    },
    trackInactive: {
      backgroundColor: inactive.bodyDefaultFl,
      borderColor: inactive.bodyDefaultStr,
    },
    trackInactiveDisabled: {
      backgroundColor: inactive.bodyDisabledFl,
      borderColor: inactive.bodyDisabledFl,
    },
    trackActive: { backgroundColor: active.bodyDefaultFl, borderColor: active.bodyDefaultStr },
    trackActiveDisabled: {
      backgroundColor: active.bodyDisabledFl,
      borderColor: active.bodyDisabledStr,
    },
    // The margin takes back the track's border, so both ends keep the same gap.
    thumb: { width: 12, height: 12, borderRadius: 6, marginStart: -1 },
    thumbInactive: { backgroundColor: inactive.knobDefault },
    thumbInactiveDisabled: { backgroundColor: inactive.knobDisabled },
    thumbActive: { backgroundColor: active.knobDefault },
    thumbActiveDisabled: { backgroundColor: active.knobDisabled },
  });
};
