/*
 * Ties one hook to the flag 'plendor' and describes an idle result for it, in which no phone needs
 * verifying and callbacks do nothing.
 */
import { noop } from '@framework/core/toggles/idle';
import type { ToggleConfig } from '@framework/core/toggles/types';
import { idleSnackbar } from '@framework/ui/hooks/idle';

export const toggles: ToggleConfig = {
  hooks: {
    useMemberPhoneVerification: {
      flags: ['plendor'],
      defaultReturnValue: {
        onVerifyPhone: noop,
        shouldVerifyPhone: false,
        phoneVerified: false,
        verifiedPhoneSnackbarProps: idleSnackbar,
      },
    },
  },
};
