import { removeSpaces } from '@framework/core/utils/text';

import { tryOpenURL } from './tryOpenURL';

/** Before iOS 17 an address with a space in it does not open. */
export const openDialer = (phoneNumber: string): void =>
  void tryOpenURL(`tel:${removeSpaces(phoneNumber)}`);
