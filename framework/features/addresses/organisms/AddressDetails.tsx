/*
 * Shows the delivery address next to a pin, under a title with a link that switches between moving
 * the pin and typing the address. It holds no state: the mode and the text come from the parent,
 * and the link only reports a press.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useAtom, useMolecule, useOrganismStyles } from '@framework/core/registry';
import { inLayoutDirection } from '@framework/core/utils/text';
import { useLocale } from '@framework/services/hooks';
import { Text } from '@framework/ui/atoms/Text';
import { composeTestID } from '@framework/ui/utils/composeTestID';

export interface AddressDetailsProps {
  addressText: string;
  isAdjustPinMode: boolean;
  /**
   * Called in both modes, so the handler itself has to know which way to switch.
   */
  onLinkPress: () => void;
  testID?: string;
}

export function AddressDetails({
  addressText,
  isAdjustPinMode,
  onLinkPress,
  testID,
}: AddressDetailsProps): ReactNode {
  // The text direction is needed as well as the translations, because an address may be written in
  // another script than the app's language.
  const { t, isRTL } = useLocale();
  const Icon = useAtom('Icon');
  const TextSectionTitle = useMolecule('TextSectionTitle');
  const styles = useOrganismStyles('addressDetailsStylesCreator');

  return (
    <View testID={testID}>
      <TextSectionTitle
        title={t('mapView.deliveryAddress')}
        linkText={t(isAdjustPinMode ? 'mapView.editManually' : 'mapView.adjustPin')}
        onLinkPress={onLinkPress}
        containerStyle={styles.title}
      />
      <View style={styles.address}>
        <Icon name="PinPoint" size={20} />
        <Text
          testID={composeTestID(testID, 'address')}
          aria-live="polite"
          numberOfLines={2}
          style={styles.addressText}
        >
          {inLayoutDirection(addressText.trim(), isRTL)}
        </Text>
      </View>
    </View>
  );
}
