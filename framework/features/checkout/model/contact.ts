/*
 * Converts contact details between the API's snake_case records and the checkout form, and
 * prepares consent data for the customer record. The contact pickers share one factory and differ
 * in which values they keep; the billing merge relies on that difference to decide which source
 * wins.
 */
import {
  COMMUNICATION_CONSENT_ATTRIBUTE_CODE,
  CommunicationConsentType,
} from '@framework/core/constants/account';
import { CONTACT_INFO_MAIN_PROPERTIES } from '@framework/core/constants/delivery';
import type { UserDetails } from '@framework/core/user/types';
import type { ContactFields } from '@framework/services/api/checkout.types';
import type { CustomerUpdate } from '@framework/services/api/customer.types';
import type { CheckoutContactInformation } from './types';

type MaybeContact = ContactFields | null | undefined;

/**
 * Takes the test first and the record second. A field that fails the test is left out altogether
 * rather than set to undefined, so spreading the result cannot erase a value from an earlier
 * spread.
 */
const pickContactWhere =
  (isKept: (value?: string) => boolean) =>
  (record: MaybeContact): ContactFields =>
    Object.fromEntries(
      CONTACT_INFO_MAIN_PROPERTIES.filter((field) => isKept(record?.[field])).map((field) => [
        field,
        record?.[field],
      ]),
    );

/**
 * Keeps empty strings, so a field that is present but blank remains visible as a key.
 */
export const pickContactProperties = pickContactWhere((value) => value !== undefined);
const pickOnlyFilledContactInfoProperties = pickContactWhere(Boolean);

/**
 * Later sources win, but just with filled values. With telephone "1" in shipping, "" in billing
 * and "2" in the new details the result is "2"; without the new details it is "1".
 */
export const prepareContactInfoForUpdateBilling = ({
  shippingAddress,
  billingAddress,
  newContactInformation,
}: Record<'shippingAddress' | 'billingAddress' | 'newContactInformation', MaybeContact>) => ({
  ...pickContactProperties(shippingAddress),
  ...pickOnlyFilledContactInfoProperties(billingAddress),
  ...pickOnlyFilledContactInfoProperties(newContactInformation),
});

export const toContactInformation = (record: MaybeContact): CheckoutContactInformation => ({
  firstName: record?.first_name ?? '',
  lastName: record?.last_name ?? '',
  mobile: record?.telephone ?? '',
  email: record?.email ?? '',
});

/**
 * The parts are joined as they are, so mobile must come without the calling code: "44" and "7000"
 * give "+447000".
 */
export const toContactFields = (form: CheckoutContactInformation, callingCode: string) => ({
  email: form.email,
  first_name: form.firstName,
  last_name: form.lastName,
  telephone: `+${callingCode}${form.mobile}`,
});

const CONSENT_CATEGORIES = [
  [CommunicationConsentType.Email, 'newsletter'],
  [CommunicationConsentType.Mobile, 'sms'],
  [CommunicationConsentType.WhatsApp, 'whatsapp'],
] as const;

/**
 * The result follows the order of CONSENT_CATEGORIES, not that of the attributes. A category that
 * is absent or has a falsy value is left out, and the first entry decides if a category occurs
 * twice.
 */
export const createConsentTypeListFromExponeaAttributes = (
  attributes: { category: string; value: unknown }[],
) =>
  CONSENT_CATEGORIES.filter(
    ([, wanted]) => attributes.find(({ category }) => category === wanted)?.value,
  ).map(([type]) => type);

/**
 * The consents arrive as one string, so the subscription flag comes from a substring test for the
 * email type.
 */
export const prepareUpdateConsentsOnCheckoutPayload = (
  { firstName, lastName, email }: UserDetails,
  consents: string,
): CustomerUpdate => ({
  first_name: firstName,
  last_name: lastName,
  email,
  attributes: [{ code: COMMUNICATION_CONSENT_ATTRIBUTE_CODE, value: consents }],
  extension_attributes: { is_subscribed: consents.includes(CommunicationConsentType.Email) },
});
