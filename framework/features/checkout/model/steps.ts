import type { RootState } from '@framework/core/registry';
import { selectIsRequestLoading } from '@framework/core/requests/selectors';
import { editDeliveryAddressRequest } from '@framework/core/user/actions';

import * as actions from './actions';

/** Each sends along what the others have saved, so they are taken in turn. */
export const STEP_REQUESTS = [
  actions.saveShippingInformationRequest,
  actions.saveDeliveryAddressRequest,
  actions.saveClickAndCollectStoreRequest,
  actions.saveContactInformationRequest,
  actions.fetchSetBillingAddressRequest,
] as const;

const CHOICES = [
  ...STEP_REQUESTS,
  actions.savePaymentMethodInformationRequest,
  // The order follows if it goes to the edited address.
  editDeliveryAddressRequest,
];

/** Also true while a save waits its turn, or waits for an answer that does not change the cart. */
export const selectIsStepBeingSaved = (state: RootState) =>
  CHOICES.some((request) => selectIsRequestLoading(request)(state));
