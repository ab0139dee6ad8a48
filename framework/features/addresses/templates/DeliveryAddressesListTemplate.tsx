/*
 * Lays out the home delivery address screen: an add row, a heading that links to the address book,
 * the list of addresses and a save bar. The selection comes in through the props; rows change it
 * through `setSelectedAddress`, and the save button reads it back to decide whether it can be
 * pressed.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useMolecule, useTemplateStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import { idKeyExtractor } from '@framework/ui/utils/keyExtractors';

import type { DeliveryAddressesListLogic } from '../hooks/addressBook/useDeliveryAddressesListScreenLogic';
import { NO_SELECTION } from '../model/addressBook';
import type { PreparedAddress } from '../model/types';
import { DeliveryAddressesListItem } from './DeliveryAddressesListItem';

export function DeliveryAddressesListTemplate(props: DeliveryAddressesListLogic): ReactNode {
  const { t } = useLocale();
  const BottomBar = useMolecule('BottomBar');
  const List = useMolecule('List');
  const ListItem = useMolecule('ListItem');
  const TextSectionTitle = useMolecule('TextSectionTitle');
  const styles = useTemplateStyles('deliveryAddressesListTemplateStylesCreator');

  // Made anew on each render so that it closes over the current selection; a function kept from an
  // earlier render would pass the old choice to the rows.
  const renderAddress = (address: PreparedAddress) => (
    <DeliveryAddressesListItem
      address={address}
      selectedAddress={props.selectedAddress}
      setSelectedAddress={props.setSelectedAddress}
    />
  );

  // Saving stays disabled while the selected id equals that of `NO_SELECTION`, and the list fills
  // the height left between the heading and the bar.
  return (
    <View style={styles.container}>
      <ListItem
        testID="listItem"
        title={t('homeDelivery.addAddress')}
        withNavigationIcon
        withTopDivider
        withDivider
        onPress={props.onAddAddressPress}
      />
      <TextSectionTitle
        title={t('homeDelivery.deliveryAddress')}
        linkText={t('homeDelivery.manageAddressBook')}
        onLinkPress={props.onManageAddressBookPress}
      />
      <List
        style={styles.list}
        items={props.addresses}
        keyExtractor={idKeyExtractor}
        renderRow={renderAddress}
      />
      <BottomBar
        safeAreaBottom
        primaryButtonProps={{
          testID: 'saveHomeDeliveryAddressButtonTestID',
          text: t('button.save'),
          disabled: props.selectedAddress.id === NO_SELECTION.id,
          loading: props.isSaving,
          onPress: props.onSavePress,
        }}
      />
    </View>
  );
}
