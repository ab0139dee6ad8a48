import { md5 } from '@noble/hashes/legacy.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';

/** The form in which analytics expects an e-mail address. It protects no secret. */
export const getHashedKey = (text: string) => bytesToHex(md5(utf8ToBytes(text)));
