/*
 * Supplies the senders for Plendor's sign-in, registration and saved-details events. Each sender
 * hands an event name and a function of the store's state to the reporter from useReport, so the
 * payload is built from that state and not from values kept by the component. The hook for saved
 * details also fetches the bag when the store has none, because its event draws on the applied
 * offer.
 */
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import type { RootState } from '@framework/core/registry';
import { selectLoginType, selectUserDetails } from '@framework/core/user/selectors';
import { fetchShoppingCartRequest } from '@framework/features/bag/model/actions';
import {
  selectShoppingCartAppliedBenefits,
  selectShoppingCartData,
} from '@framework/features/bag/model/selectors';

import { firstTimeOf, useReport } from './eventData';

export function useSignInPlendorAnalytics() {
  const report = useReport();
  return {
    // Only the exact string 'email' counts as email; any other method is reported as social.
    sendPlendorSignInEvent: (method: string) =>
      report(method === 'email' ? 'e_pdr_register_email' : 'e_pdr_register_social', (state) => ({
        ...firstTimeOf(state),
        method,
      })),
  };
}

export function useRegisterPlendorAnalytics() {
  const report = useReport();
  return {
    sendRegisterPlendorEvent: (data: { method: string; is_subscriber: boolean }) =>
      report('e_pdr_createaccount_register', (state) => ({ ...firstTimeOf(state), ...data })),
  };
}

export function useMyDetailsPlendorAnalytics() {
  const dispatch = useDispatch();
  const report = useReport();
  const method = useSelector(selectLoginType);
  const hasBag = useSelector((state: RootState) => !!selectShoppingCartData(state).cart);

  // The event names the offer that the bag holds.
  useEffect(() => {
    // Once a cart is in the store hasBag turns true, and the effect stops asking.
    if (!hasBag) dispatch(fetchShoppingCartRequest());
  }, [dispatch, hasBag]);

  function sendSaveMyDetailsPlendorEvent() {
    // With no login type there is no method to report, so the save goes unrecorded.
    if (!method) return;
    report('e_pdr_mydetails_save', (state) => ({
      ...firstTimeOf(state),
      method,
      customer_gender: selectUserDetails(state).gender,
      code: selectShoppingCartAppliedBenefits(state).offer,
    }));
  }
  return { sendSaveMyDetailsPlendorEvent };
}
