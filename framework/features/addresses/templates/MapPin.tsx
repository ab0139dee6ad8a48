/*
 * Draws the map's pin and a hint with it. The hint is the tip until the map has been moved by a
 * gesture and the address is known; from then on it is the error for an invalid address and
 * nothing for a valid one. The pin's colour follows validity alone, so it can be in the disabled
 * colour while the tip still shows.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useAtom, useTemplateStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import { useTheme } from '@framework/ui/theme/useTheme';

interface MapPinProps {
  isAddressValid: boolean;
  isAddressKnown: boolean;
  isMovedByGesture: boolean;
}

/** Stands still in the middle while the map moves under it. */
export function MapPin({
  isAddressValid,
  isAddressKnown,
  isMovedByGesture,
}: MapPinProps): ReactNode {
  const { t } = useLocale();
  const Chips = useAtom('Chips');
  const Icon = useAtom('Icon');
  // The pin shares the style creator of the map delivery template, so `overlay`, `pin` and `hint`
  // are changed there.
  const styles = useTemplateStyles('mapDeliveryStyleCreator');
  const { icons } = useTheme().colors;

  return (
    <View style={styles.overlay}>
      <Icon
        name="Map Manual Point M"
        size={32}
        color={isAddressValid ? icons.mapManualPoint : icons.disabled}
        style={styles.pin}
      />
      <View aria-live="polite" style={styles.hint}>
        {!(isMovedByGesture && isAddressKnown) && (
          <Chips type="informational-informational" title={t('mapView.tip')} />
        )}
        {isMovedByGesture && isAddressKnown && !isAddressValid && (
          <Chips type="informational-negative" title={t('mapView.pinError')} />
        )}
      </View>
    </View>
  );
}
