import {
  DELIVERY_OPTIONS_METHOD_CODES_ORDER,
  DeliveryMethodsCodes,
} from '@framework/core/constants/delivery';
import { selectAdditionalAddressDetailsFormInputAttributeCode } from '@framework/core/app/selectors';
import type { RootState } from '@framework/core/registry';
import { createSelector } from '@framework/core/store/createSelector';
import { selectCountryName } from '@framework/core/user/selectors';
import { prepareAddressInitialFormValues } from '@framework/features/addresses/model/form';
import {
  selectDefaultAddressHere,
  selectFormAddressesData,
} from '@framework/features/addresses/model/selectors';
import type { CartAddress, ShippingMethod } from '@framework/services/api/cart.types';
import {
  getHomeDeliveryAddressData,
  getIsBillingAddressFullfilled,
  prepareBillingAddressTitleString,
} from '../addresses';
import { firstShippingOf } from '../cartUpdates';
import {
  getIsAllCartItemsAvailableForHomeDelivery,
  prepareDeliveryMethodDataBasedOnItems,
} from '../deliveryMethods';
import {
  selectAggregatedCart,
  selectAggregatedInformation,
  selectShoppingCartAggregatedItems,
} from './cart';
import { createDeliveryAddressSelector } from './deliveryAddress';

const selectDelivery = (state: RootState) => selectAggregatedCart(state)?.delivery;
const selectShipping = (state: RootState) => firstShippingOf(selectAggregatedCart(state));

export const selectShippingMethodsList = ({ secureCheckout }: RootState) =>
  secureCheckout.shippingMethodsList;
export const selectDeliveryMethods = ({ secureCheckout }: RootState) =>
  secureCheckout.deliveryMethods;
export const selectAggreagatedAddressInformation = (state: RootState) =>
  selectShipping(state)?.address;

export const selectDeliveryAddress = createDeliveryAddressSelector(selectDelivery);

export const selectHomeDeliveryAddressData = (state: RootState) =>
  getHomeDeliveryAddressData(selectDeliveryAddress(state));

const selectAddressOrDefault = createDeliveryAddressSelector(
  selectDelivery,
  selectDefaultAddressHere,
);
/** Of her saved addresses only the default is filled in. Any other is offered to her. */
export const selectAddressToFillIn = (state: RootState) =>
  getHomeDeliveryAddressData(selectAddressOrDefault(state));

export const selectShippingMethod = createSelector(
  [selectAggregatedInformation],
  (information) => information && prepareDeliveryMethodDataBasedOnItems(information),
);

/**
 * Free shipping has its own carrier code but also goes to the shopper's address, so it counts as
 * home delivery.
 */
const isHomeDelivery = ({ carrier_code }: ShippingMethod) =>
  carrier_code === DeliveryMethodsCodes.homeDelivery ||
  carrier_code === DeliveryMethodsCodes.freeShipping;
/**
 * A code that is not in the order list gets rank -1 and so sorts ahead of the listed ones.
 */
const rankOf = (method: ShippingMethod) =>
  DELIVERY_OPTIONS_METHOD_CODES_ORDER.indexOf(method.method_code);

/**
 * The filter makes a new array, which matters because sort works in place and would otherwise
 * reorder the list held in the store.
 */
export const selectHomeDeliveryShippingMethodsList = createSelector(
  [selectShippingMethodsList],
  (methods) =>
    methods
      .filter((method) => method.available && isHomeDelivery(method))
      .sort((a, b) => rankOf(a) - rankOf(b)),
);

export const selectShippingAddressExtensionAttributes = createSelector(
  [selectShipping],
  (shipping) => {
    const type = shipping?.extension_attributes?.click_and_collect_type;
    const code = shipping?.address?.store?.code;
    // The two values are useful only as a pair, so if either is missing the result is null, not a
    // half-filled object.
    return type && code ? { click_and_collect_type: type, store_code: code } : null;
  },
);

/**
 * A store code on the shipping address counts only while click and collect is the chosen carrier.
 * With any other method the result is null.
 */
export const selectClickAndCollectStoreCode = (state: RootState) =>
  selectShippingMethod(state)?.carrier_code === DeliveryMethodsCodes.clickAndCollect
    ? (selectShippingAddressExtensionAttributes(state)?.store_code ?? null)
    : null;

export const selectIsAllItemsAvailableForClickAndCollect = createSelector(
  [selectShoppingCartAggregatedItems],
  (items) => {
    // Gift cards and free gifts have no say in whether the cart can be collected. The length test
    // is needed because every() is true for an empty list: a cart of gift cards alone leaves no
    // goods and must give false.
    const goods = items.filter((item) => item.productType !== 'giftCard' && !item.freeGift);
    return goods.length > 0 && goods.every((item) => item.isClickAndCollectAvailable);
  },
);

export const selectIsAllItemsAvailableForHomeDelivery = (state: RootState) =>
  getIsAllCartItemsAvailableForHomeDelivery(selectAggregatedCart(state)?.items);

export const selectBillingAddress = (state: RootState) =>
  selectDelivery(state)?.billing_address ?? null;
export const selectIsBillingAddressFulfilled = (state: RootState) =>
  getIsBillingAddressFullfilled(selectBillingAddress(state));

/**
 * Gives an empty string without an address. A missing first or last name is replaced by an empty
 * one, so "undefined" never shows up in the title.
 */
export const selectBillingAddressTitleString = createSelector(
  [
    selectBillingAddress,
    selectCountryName,
    // Only a member's checkout loads the form; the cart brings its own.
    (state) =>
      selectFormAddressesData(state) ?? selectDelivery(state)?.delivery_address_form_inputs,
  ],
  (address, countryName, inputs) =>
    address
      ? prepareBillingAddressTitleString(
          address,
          `${address.first_name ?? ''} ${address.last_name ?? ''}`,
          countryName,
          inputs,
        )
      : '',
);

/**
 * Null means that there is no cart yet. With a cart but no address the form values are still
 * prepared, from the cart's inputs and an absent address, so callers can tell the two cases apart.
 */
const formValuesOf = (selectAddress: (state: RootState) => CartAddress | null | undefined) =>
  createSelector(
    [selectAggregatedCart, selectAddress, selectAdditionalAddressDetailsFormInputAttributeCode],
    (cart, address, detailsCode) =>
      cart
        ? prepareAddressInitialFormValues(
            cart.delivery?.delivery_address_form_inputs,
            address,
            detailsCode,
          )
        : null,
  );

export const selectBillingAddressFormValues = formValuesOf(selectBillingAddress);

export const selectDevileryAdddressInitialFormValues = formValuesOf((state) => {
  // An address with a store code is that of a collection store. It is dropped here so that the
  // shopper's delivery form does not open with the store's address in it.
  const address = selectAggreagatedAddressInformation(state);
  return address?.store?.code ? null : address;
});
