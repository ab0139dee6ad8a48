/*
 * Checks a login and says whose it is, with one authenticator per login type. Each returns the
 * e-mail of the account, or nothing for a guest, and refuses with 401 when the proof does not
 * hold. They read customers from the world, and the biometric one also needs a device key stored
 * beforehand in `deviceKeysOf`. Only a provider sign-in changes the world, by adding a customer it
 * does not know yet.
 */
import { Buffer } from 'node:buffer';
import { createPublicKey, randomUUID, verify } from 'node:crypto';

import type { AuthTokenRequest, LoginType } from '@framework/services/api/auth.types';

import { refuse } from '../http/errors.ts';
import { lazyState } from './lazyState.ts';
import type { World } from './World.ts';

/** By device id: a Base64 SPKI key, and whose it is. */
export const deviceKeysOf = lazyState(
  () => new Map<string, { email: string; publicKey: string }>(),
);

/** A guest has no e-mail. */
type Authenticator = (
  world: World,
  login: AuthTokenRequest,
) => { email?: string; isNewCustomer?: boolean };

const deny = (message: string) => refuse(401, 'ERROR_INVALID_CREDENTIALS', message);

const byPassword: Authenticator = (world, { credentials }) => {
  const customer = world.findCustomer(credentials?.userName ?? '');
  const isRight = customer && customer.password === credentials?.userPassword;
  // An unknown e-mail and a wrong password get the same answer.
  return isRight ? { email: customer.email } : deny('The e-mail or the password is wrong');
};

function isSignedBy(publicKey: string, text: string, signature: string) {
  try {
    const key = createPublicKey({
      key: Buffer.from(publicKey, 'base64'),
      format: 'der',
      type: 'spki',
    });
    return verify('sha256', Buffer.from(text), key, Buffer.from(signature, 'base64'));
  } catch {
    // A key that cannot be parsed makes `createPublicKey` throw; that counts as a failed
    // signature, so the caller still answers 401.
    return false;
  }
}

const bySignature: Authenticator = (world, { credentials, deviceId = '', biometricToken = '' }) => {
  const key = deviceKeysOf(world).get(deviceId);
  const email = world.findCustomer(credentials?.userName ?? '')?.email;
  // The signed text is the device id itself. An unknown user name leaves `email` undefined, which
  // equals no stored key's e-mail.
  const isRight = key && key.email === email && isSignedBy(key.publicKey, deviceId, biometricToken);
  return isRight ? { email } : deny('The signature is not from a key of this account');
};

/** The stand-in providers' tokens read "google:<e-mail>". A first sign-in creates the account. */
const byProvider: Authenticator = (world, { loginType, socialLoginToken = '', user }) => {
  // Lower-casing the token lets its provider part match the lower-cased login type, so GOOGLE
  // accepts "Google:<e-mail>".
  const [provider, email] = socialLoginToken.toLowerCase().split(':');
  if (provider !== loginType.toLowerCase() || !email) return deny('The provider refused the token');
  const isNewCustomer = !world.findCustomer(email);
  if (isNewCustomer) {
    world.addCustomer({
      email,
      password: randomUUID(),
      firstName: user?.firstName ?? '',
      lastName: user?.lastName ?? '',
      isSubscribed: false,
      attributes: {},
    });
  }
  return { email, isNewCustomer };
};

/**
 * The record is partial: a login type without an entry gives undefined, which the caller has to
 * handle.
 */
export const authenticators: Partial<Record<LoginType, Authenticator>> = {
  GUEST: () => ({}),
  MAGENTO: byPassword,
  BIOMETRIC: bySignature,
  APPLE: byProvider,
  FACEBOOK: byProvider,
  GOOGLE: byProvider,
};
