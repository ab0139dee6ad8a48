/*
 * Codes, defaults and field names for delivery and addresses, with one complete shipping method
 * made on the client. The codes are matched as plain text, so they have to equal what the other
 * side sends, however odd they look. The order list and the click and collect method are built
 * from the code objects, so a changed code carries over to them.
 */
import type { ValueOf } from '../utils/types';

export const DeliveryMethodsCodes = {
  clickAndCollect: 'click_and_collect',
  homeDelivery: 'tervalodelivery',
  freeShipping: 'freeshipping',
} as const;
export type DeliveryMethodsCodes = ValueOf<typeof DeliveryMethodsCodes>;

export const ShippingMethodsCodes = {
  standard: 'armx_s01',
  someDay: 'qd2_qd002',
  express: 'ex1_ex001',
} as const;
export type ShippingMethodsCodes = ValueOf<typeof ShippingMethodsCodes>;

/**
 * Refers to the codes by name, which gives `armx_s01`, `qd2_qd002`, `ex1_ex001` in that order. A
 * method added to `ShippingMethodsCodes` doesn't join the list by itself.
 */
export const DELIVERY_OPTIONS_METHOD_CODES_ORDER: readonly string[] = [
  ShippingMethodsCodes.standard,
  ShippingMethodsCodes.someDay,
  ShippingMethodsCodes.express,
];

/**
 * The same text as `DeliveryMethodsCodes.clickAndCollect`, but written separately:
 * `clickAndCollectShippingMethod` takes its carrier code from there and its method code from here,
 * so change both together.
 */
export const CLICK_AND_COLLECT_METHOD_CODE = 'click_and_collect';
export const DELIVERY_METHOD_VIRTUAL = 'virtual';
export const DEFAULT_CITY = 'Kuwait City';

export const ADDRESS_MAIN_PROPERTIES = [
  'city',
  'street',
  'country_id',
  'custom_attributes',
] as const;
export const CONTACT_INFO_MAIN_PROPERTIES = [
  'email',
  'first_name',
  'last_name',
  'telephone',
] as const;

/** The back end does not list this method, so the client puts it in front of the others. */
export const clickAndCollectShippingMethod = {
  carrier_code: DeliveryMethodsCodes.clickAndCollect,
  method_code: CLICK_AND_COLLECT_METHOD_CODE,
  carrier_title: 'Click and Collect',
  method_title: 'Click and Collect',
  amount: 0,
  base_amount: 0,
  available: true,
  extension_attributes: [
    {
      start_cutoff_time: '',
      end_cutoff_time: '',
      oms_lead_time: '',
      is_eligible_for_hfd_booking: false,
    },
  ],
  error_message: '',
  price_excl_tax: 0,
  price_incl_tax: 0,
};
