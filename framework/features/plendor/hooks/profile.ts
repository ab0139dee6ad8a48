/*
 * Picks the user details that prefill the membership fields, once for registration with the
 * telephone number and once for the profile form without it.
 */
import { useMemo } from 'react';
import { useSelector } from 'react-redux';

import { selectUserDetails } from '@framework/core/user/selectors';

import type { MemberFields } from '../model/profile';

export function useRegisterPlendorData(): { plendorInitialValues: MemberFields } {
  const { dateOfBirth, gender, telephone } = useSelector(selectUserDetails);
  // Memoised by field, so the initial values keep their identity when other user details change.
  return useMemo(
    () => ({ plendorInitialValues: { dateOfBirth, gender, telephone } }),
    [dateOfBirth, gender, telephone],
  );
}

/** The members' block holds the mobile number, so the profile form hides its own field. */
export function useMyDetailsPlendorData(): {
  plendorInitialValues: Omit<MemberFields, 'telephone'>;
  isMobilePhoneFieldVisible: boolean;
} {
  const { dateOfBirth, gender } = useSelector(selectUserDetails);
  return useMemo(
    () => ({ plendorInitialValues: { dateOfBirth, gender }, isMobilePhoneFieldVisible: false }),
    [dateOfBirth, gender],
  );
}
