/*
 * Styles a centred column holding either the photo carousel, kept from growing wider than the
 * card, or a fixed 140 by 184 placeholder box.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@framework/ui/theme/ThemeProvider';

export function addPhotoCardStylesCreator(theme: Theme) {
  const colors = theme.getColors();
  const { x4 } = theme.getSpacing();

  return StyleSheet.create({
    container: { alignItems: 'center', gap: x4 },
    carousel: { maxWidth: '100%' },
    placeholder: {
      width: 140,
      height: 184,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: colors.elements.image.placeholder,
    },
  });
}
