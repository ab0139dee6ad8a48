import type { ToggleConfig } from '@framework/core/toggles/types';

export const toggles: ToggleConfig = {
  sagas: {
    eGiftLinkToAccountSaga: { flags: ['linkingEGiftCard'] },
    eGiftSendLinkedCardOTPSaga: { flags: ['linkingEGiftCard'] },
  },
};
