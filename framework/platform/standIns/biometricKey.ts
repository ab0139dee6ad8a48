/*
 * Creates an RSA key pair with Web Crypto and signs text with its private half. The private key is
 * kept on `device` as Base64 and only the public one is returned; the signer gets the private key
 * as an argument.
 */
import { device } from './device';

// The algorithm of a phone's key store, so that the sandbox verifies both alike.
const algorithm = { name: 'RSASSA-PKCS1-v1_5', hash: 'SHA-256' };

const toBase64 = (bytes: ArrayBuffer) => btoa(String.fromCharCode(...new Uint8Array(bytes)));
const fromBase64 = (text: string) => Uint8Array.from(atob(text), (char) => char.charCodeAt(0));

export async function createBiometricKeys() {
  const { publicKey, privateKey } = await crypto.subtle.generateKey(
    { ...algorithm, modulusLength: 2048, publicExponent: new Uint8Array([1, 0, 1]) },
    true,
    ['sign', 'verify'],
  );
  // Export works only because the pair was generated as extractable. A new pair replaces the
  // previous key.
  device.biometrics.privateKey = toBase64(await crypto.subtle.exportKey('pkcs8', privateKey));
  return { publicKey: toBase64(await crypto.subtle.exportKey('spki', publicKey)) };
}

export async function signWithBiometricKey(privateKey: string, payload: string) {
  const key = await crypto.subtle.importKey('pkcs8', fromBase64(privateKey), algorithm, false, [
    'sign',
  ]);
  return toBase64(await crypto.subtle.sign(algorithm, key, new TextEncoder().encode(payload)));
}
