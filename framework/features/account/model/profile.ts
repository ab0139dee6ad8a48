import type { UserDetailsUpdate } from '@framework/core/user/types';
import type { CustomerUpdate } from '@framework/services/api/customer.types';

/** The back end wants these with every change of the customer. */
export const toCustomerIdentity = ({ firstName, lastName, email }: UserDetailsUpdate) => ({
  first_name: firstName,
  last_name: lastName,
  email,
});

export const prepareUpdateMyDetailsPayload = (values: UserDetailsUpdate): CustomerUpdate => ({
  ...toCustomerIdentity(values),
  attributes: values.isPhoneNumberUpdate ? [{ code: 'phone_number', value: values.telephone }] : [],
});
