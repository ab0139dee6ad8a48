/*
 * Builds the payload of a profile update from the member's fields. The birth date is reformatted,
 * or null when empty, and is_verified appears only if a number is given and flagged as changed.
 * The number itself is not part of the payload.
 */
import { formatDateWithDash } from '@framework/core/utils/birthDates';

export interface MemberFields {
  /** "DD/MM/YYYY". */
  dateOfBirth?: string;
  gender?: string;
  telephone?: string;
}

export type MemberDetails = MemberFields & { isPhoneNumberUpdate?: boolean };

export interface MemberUpdate {
  dob?: string | null;
  extension_attributes?: { customer_gender?: string; is_verified?: boolean };
}

export const prepareUpdateMyDetailsPlendorData = ({
  dateOfBirth,
  gender,
  telephone,
  isPhoneNumberUpdate,
}: MemberDetails): MemberUpdate => ({
  dob: dateOfBirth ? formatDateWithDash(dateOfBirth) : null,
  extension_attributes: {
    customer_gender: gender,
    ...(telephone && isPhoneNumberUpdate ? { is_verified: true } : {}),
  },
});
