/*
 * Answers sign-ins in the browser from `answerSocialSignIn` and the state on `device`, without
 * contacting a provider. All three providers share `signIn`, and Apple's adds a fixed
 * authorization code.
 */
import { isIOS } from './os';
import type { SocialSignIn } from './socialSignIn';
import { SignInCancelledError } from './socialSignInErrors';
import { device } from './standIns/device';
import { answerSocialSignIn } from './standIns/recorders';

async function signIn(provider: string) {
  const login = answerSocialSignIn(provider);
  // No answer counts as the shopper leaving the sign-in.
  if (!login) throw new SignInCancelledError();
  return login;
}

export const socialSignIn: SocialSignIn = {
  getProviders: () => (isIOS ? ['apple', 'facebook', 'google'] : ['facebook', 'google']),
  google: () => signIn('google'),
  async googleSignOut() {
    device.sent.googleSignOuts += 1;
  },
  facebook: () => signIn('facebook'),
  apple: async () => ({ ...(await signIn('apple')), authorizationCode: 'apple-code' }),
  getAppleCredentialState: async () => (device.social.isAppleRevoked ? 'revoked' : 'authorized'),
};
