/*
 * Hands the number to the system as a tel: link and discards the result, so a caller cannot wait
 * for it.
 */
import { tryOpenURL } from '@framework/ui/utils/tryOpenURL';

export const openDialer = (phoneNumber: string) => void tryOpenURL(`tel:${phoneNumber}`);
