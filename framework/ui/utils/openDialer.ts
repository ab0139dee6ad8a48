import { removeSpaces } from '@framework/core/utils/text';

import { tryOpenURL } from './tryOpenURL';

/** Before iOS 17 an address with a blank in it is no address. */
export const openDialer = (phoneNumber: string): void =>
  void tryOpenURL(`tel:${removeSpaces(phoneNumber)}`);
