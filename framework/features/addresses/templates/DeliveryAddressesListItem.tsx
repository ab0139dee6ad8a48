/*
 * Draws one address as a radio row and, while it is chosen and not already the default, a switch
 * beneath it for making it the default. Row and switch both report a whole new selection, so the
 * id and the switch value change together.
 */
import { memo, type ReactNode } from 'react';

import { useMolecule, useTemplateStyles } from '@framework/core/registry';
import { inLayoutDirection } from '@framework/core/utils/text';
import { useLocale } from '@framework/services/hooks';

import type { AddressSelection, PreparedAddress } from '../model/types';
import { DefaultAddressSwitch } from '../organisms/DefaultAddressSwitch';

interface DeliveryAddressesListItemProps {
  address: PreparedAddress;
  selectedAddress: AddressSelection;
  setSelectedAddress: (selection: AddressSelection) => void;
}

export const DeliveryAddressesListItem = memo(function DeliveryAddressesListItem({
  address: { id, fullAddress, isDefault },
  selectedAddress,
  setSelectedAddress,
}: DeliveryAddressesListItemProps): ReactNode {
  const { t, isRTL } = useLocale();
  const ListItem = useMolecule('ListItem');
  const styles = useTemplateStyles('deliveryAddressesListTemplateStylesCreator');
  const isChosen = selectedAddress.id === id;

  // Say address 7 is not the default: pressing it selects `{ id: 7, defaultValue: false }`,
  // turning the switch on gives `{ id: 7, defaultValue: true }`, and pressing address 9 then
  // starts again from `false`.
  return (
    <ListItem
      type="radio"
      testID="delivery_addresses_radiobutton"
      title={inLayoutDirection(fullAddress, isRTL)}
      numberOfTitleLines={2}
      subtitle={isDefault ? t('homeDelivery.defaultAddressLabel') : undefined}
      active={isChosen}
      onPress={() => setSelectedAddress({ id, defaultValue: false })}
      bottomElement={
        isChosen &&
        !isDefault && (
          <DefaultAddressSwitch
            value={selectedAddress.defaultValue}
            style={styles.switchRow}
            onChange={(defaultValue) => setSelectedAddress({ id, defaultValue })}
          />
        )
      }
    />
  );
});
