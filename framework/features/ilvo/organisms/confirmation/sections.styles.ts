/*
 * Styles the three confirmation sections. The enrolment and loyalty sections share pointsRow, so
 * their titles look alike, and the redeemed one needs only vertical padding.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

const pointsRow = (theme: Theme) => StyleSheet.create({ title: theme.getFontPresets().bodyBS });

export const orderConfirmationIlvoEnrollStyleCreator = (theme: Theme) => pointsRow(theme);
export const orderConfirmationIlvoLoyaltyStyleCreator = (theme: Theme) => pointsRow(theme);
export const orderConfirmationIlvoRedeemedStyleCreator = (theme: Theme) =>
  StyleSheet.create({ container: { paddingVertical: theme.getSpacing().x1 } });
