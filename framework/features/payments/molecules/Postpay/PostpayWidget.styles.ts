/*
 * Hides the widget without unmounting it, at full width and outside the layout flow.
 */
import { StyleSheet } from 'react-native';

export const postpayWidgetStylesCreator = () =>
  StyleSheet.create({ hiddenContainer: { position: 'absolute', width: '100%', opacity: 0 } });
