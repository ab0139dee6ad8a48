/*
 * Stretches the loading indicator's container over its parent and centres its content.
 */
import { StyleSheet } from 'react-native';

export const externalPaymentMethodsTemplateStylesCreator = () =>
  StyleSheet.create({
    activityIndicator: {
      ...StyleSheet.absoluteFill,
      alignItems: 'center',
      justifyContent: 'center',
    },
  });
