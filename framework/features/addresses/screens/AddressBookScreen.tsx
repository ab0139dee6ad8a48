/*
 * Shows the saved addresses, or an invitation to add the first one when there are none. The state
 * and handlers come from the `useAddressBookScreenLogic` hook, and the screen hands them on,
 * renaming two handlers for the template. Components, hooks and styles are looked up in the
 * registry by name.
 */
import type { ReactNode } from 'react';

import {
  useHook,
  useMolecule,
  useOrganism,
  useTemplate,
  useTemplateStyles,
} from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import type { EmptyIconProps } from '@framework/ui/organisms/states/EmptyProcessTemplate';

export function AddressBookScreen({
  emptyIconName = 'Address Book',
  emptyIconSize,
}: EmptyIconProps): ReactNode {
  const { t } = useLocale();
  const AddressBookTemplate = useTemplate('AddressBookTemplate');
  const EmptyProcessTemplate = useTemplate('EmptyProcessTemplate');
  const SuspenseView = useOrganism('SuspenseView');
  const Snackbar = useMolecule('Snackbar');
  const styles = useTemplateStyles('addressBookTemplateStylesCreator');

  // `useHook` returns the hook and the second pair of brackets calls it, so this line must run
  // unconditionally on each render.
  const logic = useHook('useAddressBookScreenLogic')();
  useHook('useAddressBookNavigationHeader')();

  // The children are evaluated even while loading or after an error, so `savedAddresses` has to be
  // an array from the first render on.
  return (
    <>
      <SuspenseView
        testID="address_book_suspense"
        loading={logic.isLoading}
        error={logic.errorTexts}
        onTryAgainPress={logic.refreshDeliveryAddresses}
      >
        {logic.savedAddresses.length > 0 ? (
          <AddressBookTemplate
            {...logic}
            onEditAddressPress={logic.editAddress}
            onSetAddressAsDefaultPress={logic.setAddressAsDefault}
          />
        ) : (
          <EmptyProcessTemplate
            iconName={emptyIconName}
            iconSize={emptyIconSize}
            titleValue={t('addressBook.emptyTitle')}
            textValue={t('addressBook.emptyDescription')}
            buttonText={t('addressBook.addNewAddress')}
            onButtonPress={logic.onAddAddressPress}
            containerStyle={styles.emptyCard}
          />
        )}
      </SuspenseView>
      {/* Outside the list, as an empty address book has messages to show too. */}
      <Snackbar
        testID="address_book_snackbar"
        {...logic.snackbarProps}
        isOnTop={logic.isSnackbarOnTop}
      />
    </>
  );
}
