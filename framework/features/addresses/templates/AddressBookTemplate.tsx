/*
 * Draws the saved addresses as a list, with one action sheet and one delete dialog shared by all
 * rows. Pressing a row stores its address in `chosen` and opens the sheet, whose actions call back
 * into the props with that address's id. The delete dialog is opened and closed from outside
 * through the props, so choosing the delete action does not show it by itself.
 */
import { useState, type ReactNode } from 'react';

import { ROOT_PORTAL_HOST } from '@framework/core/constants/portals';
import { useAtom, useMolecule, useOrganism, useTemplateStyles } from '@framework/core/registry';
import { inLayoutDirection } from '@framework/core/utils/text';
import { ScrollView } from '@framework/platform/scroll/ScrollView';
import { useLocale } from '@framework/services/hooks';
import { useBottomMenu } from '@framework/ui/hooks/useBottomMenu';
import { Portal } from '@framework/ui/molecules/sheets/Portal';

import type { PreparedAddress } from '../model/types';

interface AddressBookTemplateProps {
  savedAddresses: PreparedAddress[];
  isDeleteAddressModalOpened: boolean;
  onAddAddressPress: () => void;
  onEditAddressPress: (id: number) => void;
  onDeleteAddressPress: (id: number) => void;
  onSetAddressAsDefaultPress: (id: number) => void;
  closeDeleteAddressModal: () => void;
  /**
   * Takes no id, so the owner of these props has to remember the one given to
   * `onDeleteAddressPress`.
   */
  deleteDeliveryAddress: () => void;
}

/**
 * `handler` names the prop to call and `text` the end of a translation key. `as const` keeps both
 * as literal types, so `props[handler]` is checked against the props.
 */
const ACTIONS = [
  { id: 'edit', text: 'editAddress', icon: 'Edit', handler: 'onEditAddressPress' },
  { id: 'delete', text: 'deleteAddress', icon: 'Trash', handler: 'onDeleteAddressPress' },
  {
    id: 'setAsDefault',
    text: 'setAsDefault',
    icon: 'Confirmation',
    handler: 'onSetAddressAsDefaultPress',
  },
] as const;

/**
 * Every way out except the primary button goes through the same close callback.
 */
function DeleteAddressModal(props: AddressBookTemplateProps): ReactNode {
  const { t } = useLocale();
  const Modal = useMolecule('Modal');
  const ContentCard = useOrganism('ContentCard');

  return (
    <Modal
      visible={props.isDeleteAddressModalOpened}
      onClosePress={props.closeDeleteAddressModal}
      onBackdropPress={props.closeDeleteAddressModal}
    >
      <ContentCard
        testID="contentCard"
        title={t('addressBook.deleteAddressModalTitle')}
        description={t('addressBook.deleteAddressModalSubtitle')}
        primaryButtonText={t('addressBook.deleteAddress')}
        onPrimaryButtonPress={props.deleteDeliveryAddress}
        secondaryButtonText={t('addressBook.cancel')}
        onSecondaryButtonPress={props.closeDeleteAddressModal}
      />
    </Modal>
  );
}

export function AddressBookTemplate(props: AddressBookTemplateProps): ReactNode {
  const { t, isRTL } = useLocale();
  const Divider = useAtom('Divider');
  const ActionSheet = useMolecule('ActionSheet');
  const ListItem = useMolecule('ListItem');
  const TextSectionTitle = useMolecule('TextSectionTitle');
  const styles = useTemplateStyles('addressBookTemplateStylesCreator');
  const menu = useBottomMenu();
  // The initial value is read on the first render only and is undefined for an empty list, which
  // is why later uses check `chosen`.
  const [chosen, setChosen] = useState(props.savedAddresses[0]);

  // One sheet serves all rows, so the pressed address has to be stored for its description and
  // actions to match the row.
  function openActions(address: PreparedAddress) {
    setChosen(address);
    menu.open();
  }

  // The default address can be neither deleted nor made the default again: it yields only `edit`,
  // while any other address yields `edit`, `delete` and `setAsDefault`.
  const actions = ACTIONS.filter(({ id }) => id === 'edit' || !chosen?.isDefault).map(
    ({ id, text, icon, handler }) => ({
      id,
      icon,
      text: t(`addressBook.${text}`),
      onPress: () => chosen && props[handler](chosen.id),
    }),
  );

  // The sheet goes through the root portal, so it is drawn at that host and not inside this
  // screen's own layout.
  return (
    <>
      <ScrollView contentContainerStyle={styles.content}>
        <ListItem
          testID="listItem"
          title={t('addressBook.addAddress')}
          withNavigationIcon
          withTopDivider
          withDivider
          onPress={props.onAddAddressPress}
        />
        <TextSectionTitle testID="addressListHeader" title={t('addressBook.savedAddresses')} />
        <Divider />
        {props.savedAddresses.map((address, index) => (
          <ListItem
            key={address.id}
            testID={`addressRow${index}`}
            item={address}
            title={inLayoutDirection(address.fullAddress, isRTL)}
            numberOfTitleLines={1}
            subtitle={address.isDefault ? t('addressBook.defaultAddressLabel') : undefined}
            rightIconName="More Vertical"
            withDivider
            onPress={openActions}
          />
        ))}
      </ScrollView>
      <DeleteAddressModal {...props} />
      <Portal hostName={ROOT_PORTAL_HOST}>
        <ActionSheet
          testID="actionSheet"
          title={t('addressBook.selectAction')}
          description={chosen ? inLayoutDirection(chosen.fullAddress, isRTL) : undefined}
          items={actions}
          menuProps={menu}
          onActionPress={menu.close}
        />
      </Portal>
    </>
  );
}
