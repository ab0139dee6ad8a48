/*
 * Encrypts text under a passphrase into base64 and back, and hashes text with SHA-256. Both
 * directions derive key and IV through `cipherFor`, so a change there makes existing texts
 * unreadable.
 */
import { cbc } from '@noble/ciphers/aes.js';
import { md5 } from '@noble/hashes/legacy.js';
import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex, concatBytes, utf8ToBytes } from '@noble/hashes/utils.js';

import { randomBytes } from '@framework/platform/randomBytes';

// The salted passphrase format of `openssl enc -aes-256-cbc -md md5`.
const MARKER = 'Salted__';
const SALT_LENGTH = 8;

/**
 * Chains MD5 over passphrase and salt: the first two 16-byte digests form the 32-byte key, the
 * third is the IV.
 */
function cipherFor(passphrase: string, salt: Uint8Array) {
  const seed = concatBytes(utf8ToBytes(passphrase), salt);
  const first = md5(seed);
  const second = md5(concatBytes(first, seed));
  return cbc(concatBytes(first, second), md5(concatBytes(second, seed)));
}

export function encrypt(text: string, passphrase: string): string {
  // A new salt each time gives equal texts different results.
  const salt = randomBytes(SALT_LENGTH);
  const body = cipherFor(passphrase, salt).encrypt(utf8ToBytes(text));
  const bytes = concatBytes(utf8ToBytes(MARKER), salt, body);
  return btoa(Array.from(bytes, (byte) => String.fromCharCode(byte)).join(''));
}

/** Throws on a wrong passphrase or a damaged text. */
export function decrypt(cipherText: string, passphrase: string): string {
  const bytes = Uint8Array.from(atob(cipherText), (char) => char.charCodeAt(0));
  // Bytes 0 to 7 are the marker, 8 to 15 the salt, and the body starts at 16.
  const bodyStart = MARKER.length + SALT_LENGTH;
  const plain = cipherFor(passphrase, bytes.slice(MARKER.length, bodyStart)).decrypt(
    bytes.slice(bodyStart),
  );
  return new TextDecoder('utf-8', { fatal: true }).decode(plain);
}

export const getSHA256 = (text: string): string => bytesToHex(sha256(utf8ToBytes(text)));
