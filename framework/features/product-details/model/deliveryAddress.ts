import type { SavedAddress } from '@framework/core/user/types';
import type { CartAddress } from '@framework/services/api/cart.types';

/** The chosen place, with the cart's contact details wherever the entry has none of its own. */
export function toShippingAddress(chosen: SavedAddress & CartAddress, current: CartAddress = {}) {
  const { country_id, city, street, custom_attributes } = chosen;
  const { email, first_name, last_name, telephone } = { ...current, ...chosen };
  return { country_id, city, street, custom_attributes, email, first_name, last_name, telephone };
}
