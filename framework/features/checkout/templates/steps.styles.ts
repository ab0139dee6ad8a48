/*
 * Builds the container and content styles of the checkout steps from one shared layout in which
 * both fill the free height. The steps differ only in the background, which a style creator takes
 * from the theme it is called with.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

/** A step is its content above a bar with one button. */
const stepStyles = (backgroundColor: string) =>
  StyleSheet.create({ container: { flex: 1, backgroundColor }, content: { flex: 1 } });

/**
 * Contact information and the billing address use this background; the page and the shipping
 * method use that of `listStep`.
 */
const formStep = (theme: Theme) => stepStyles(theme.getColors().background.option1);
const listStep = (theme: Theme) => stepStyles(theme.getColors().background.option2);

export const secureCheckoutTemplateStylesCreator = (theme: Theme) => listStep(theme);
export const shippingMethodStyleCreator = (theme: Theme) => listStep(theme);
export const contactInformationStylesCreator = (theme: Theme) => formStep(theme);
export const billingAddressTemplateStylesCreator = (theme: Theme) => formStep(theme);
