/*
 * Runs the address book's four requests and reports how each ended in a snackbar. Removing and
 * setting the default are returned for the screen to call, while adding and editing start from an
 * effect, when the route parameters bring an address back from the form. A successful edit goes on
 * to make that address the default. A failed add or edit offers to send the same data again.
 */
import { useEffect } from 'react';
import { useSelector } from 'react-redux';

import { useAppNavigation, useRouteParams } from '@framework/core/navigation/hooks';
import { useOwnRequest } from '@framework/core/requests/useOwnRequest';
import { selectUserTelephone } from '@framework/core/user/selectors';
import { useLocale } from '@framework/services/hooks';
import { useSnackbar } from '@framework/ui/hooks/useSnackbar';
import { tellOutcome } from '@framework/ui/molecules/messages/AppSnackbar';
import { confirmation, failure } from '@framework/ui/utils/notices';

import * as actions from '../../model/actions';
import { isDeliveryAddresses } from '../../model/selectors';
import { offerToSendAgain } from './sendAgain';

/** Sends the address book's changes, those handed back by the form too, and says how they ended. */
export function useAddressBookChanges() {
  const { t } = useLocale();
  const navigation = useAppNavigation<'addressBook'>();
  const { addressData, deliveryAddressDataId } = useRouteParams('addressBook') ?? {};
  const hasTelephone = !!useSelector(selectUserTelephone);
  const saveAsDefault = useSelector(isDeliveryAddresses);
  const snackbarProps = useSnackbar();

  // Builds the options that report a request's end. A failure shows the error's text, with an
  // action only if `retry` is given; a success runs `onDone` and then confirms. `message`
  // completes the translation key: `editSuccess` gives `addressBook.messages.editSuccess`.
  const announce = <Sent>(
    message: string,
    retry?: (sent: Sent) => void,
    onDone?: (sent: Sent) => void,
  ) => ({
    onSettled: tellOutcome(snackbarProps, (error, sent: Sent) => {
      if (error) return failure(error.text, retry && offerToSendAgain(t, () => retry(sent)));
      onDone?.(sent);
      return confirmation(t(`addressBook.messages.${message}`));
    }),
  });

  // The retry refers to `add` before it is assigned, which works because it runs only after a
  // failure. The explicit `void` keeps TypeScript from inferring the type of `add` from itself.
  const { send: add, loading: isAdding } = useOwnRequest(
    actions.addDeliveryAddressRequest,
    announce('addSuccess', (sent): void => add(sent)),
  );
  const { send: remove } = useOwnRequest(
    actions.removeDeliveryAddressRequest,
    announce('deleteAddressSuccess'),
  );
  const { send: setAsDefault } = useOwnRequest(
    actions.setDefaultDeliveryAddressRequest,
    announce('setAsDefaultSuccess'),
  );
  const { send: edit } = useOwnRequest(actions.editDeliveryAddressRequest, {
    // An order that goes to this address follows, and may refuse.
    errorGroup: 'secureCheckout',
    ...announce(
      'editSuccess',
      (sent): void => edit(sent),
      ({ id }) => setAsDefault(id),
    ),
  });

  // A customer without a telephone adds it to her profile first, and is back before the app has read it.
  useEffect(() => {
    // Until the telephone is in the store, the address waits in the route parameters; the effect
    // runs again when it arrives.
    if (!addressData || !hasTelephone) return;
    // Cleared before sending, so that a later run, say after `saveAsDefault` changes, stops at the
    // check above and does not send the address twice.
    navigation.setParams({ addressData: undefined, deliveryAddressDataId: undefined });
    // An id marks an edit: with 7 the address is sent as a change to record 7, without one it is
    // added as new.
    if (deliveryAddressDataId) edit({ ...addressData, id: deliveryAddressDataId });
    else add({ addressData, saveAsDefault });
  }, [addressData, deliveryAddressDataId, hasTelephone, saveAsDefault, navigation, add, edit]);

  return { snackbarProps, isAdding, remove, setAsDefault };
}
