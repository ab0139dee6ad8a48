import type { RootState } from '@framework/core/registry';
import { selectUserDeliveryAddresses } from '@framework/core/user/selectors';

export const selectUserDefaultDeliveryAddress = (state: RootState) =>
  selectUserDeliveryAddresses(state)?.find((address) => address.default_shipping) ?? null;
