import * as Apple from 'expo-apple-authentication';
import { optionalKit, requireKit } from './nativeKit';
import { SignInCancelledError } from './socialSignInErrors';

export interface SocialUser {
  id: string;
  email: string;
  firstName: string;
  lastName: string;
}

export interface SocialLogin {
  token: string;
  user: SocialUser;
}

/** Apple gives the names and the e-mail at the first sign-in only; later they are empty. */
export interface AppleLogin extends SocialLogin {
  authorizationCode: string;
}

export type AppleCredentialState = 'revoked' | 'authorized' | 'notFound' | 'transferred';

/** A sign-in that the shopper leaves fails with a `SignInCancelledError`. */
export interface SocialSignIn {
  google(webClientId: string | undefined): Promise<SocialLogin>;
  googleSignOut(webClientId: string | undefined): Promise<void>;
  facebook(): Promise<SocialLogin>;
  apple(): Promise<AppleLogin>;
  getAppleCredentialState(userId: string): Promise<AppleCredentialState>;
}

const googleKit = optionalKit<typeof import('@react-native-google-signin/google-signin')>(
  'RNGoogleSignin',
  () => require('@react-native-google-signin/google-signin'),
);
const facebookKit = optionalKit<typeof import('react-native-fbsdk-next')>('FBLoginManager', () =>
  require('react-native-fbsdk-next'),
);

const appleCredentialStates: Record<number, AppleCredentialState> = {
  [Apple.AppleAuthenticationCredentialState.REVOKED]: 'revoked',
  [Apple.AppleAuthenticationCredentialState.AUTHORIZED]: 'authorized',
  [Apple.AppleAuthenticationCredentialState.TRANSFERRED]: 'transferred',
};

function toLogin(
  token: string | null | undefined,
  user: { [Field in keyof SocialUser]?: string | null },
): SocialLogin {
  if (!token) throw new Error('The sign-in provider gave no token');
  const { id, email, firstName, lastName } = user;
  return {
    token,
    user: {
      id: id ?? '',
      email: email ?? '',
      firstName: firstName ?? '',
      lastName: lastName ?? '',
    },
  };
}

export const socialSignIn: SocialSignIn = {
  async google(webClientId) {
    const { GoogleSignin } = requireKit(googleKit(), 'Google sign-in');
    GoogleSignin.configure({ webClientId });
    await GoogleSignin.hasPlayServices();
    const { data } = await GoogleSignin.signIn();
    if (!data) throw new SignInCancelledError();
    const { id, email, givenName, familyName } = data.user;
    return toLogin(data.idToken, { id, email, firstName: givenName, lastName: familyName });
  },

  async googleSignOut(webClientId) {
    const kit = googleKit()?.GoogleSignin;
    kit?.configure({ webClientId });
    await kit?.signOut();
  },

  async facebook() {
    const { AccessToken, LoginManager, Profile } = requireKit(facebookKit(), 'Facebook sign-in');
    const { isCancelled } = await LoginManager.logInWithPermissions(['public_profile', 'email']);
    if (isCancelled) throw new SignInCancelledError();
    const session = await AccessToken.getCurrentAccessToken();
    const { email, firstName, lastName } = (await Profile.getCurrentProfile()) ?? {};
    return toLogin(session?.accessToken, { id: session?.userID, email, firstName, lastName });
  },

  async apple() {
    const { FULL_NAME, EMAIL } = Apple.AppleAuthenticationScope;
    const credential = await Apple.signInAsync({ requestedScopes: [FULL_NAME, EMAIL] }).catch(
      (error: { code?: string }) => {
        throw error.code === 'ERR_REQUEST_CANCELED' ? new SignInCancelledError() : error;
      },
    );
    const login = toLogin(credential.identityToken, {
      id: credential.user,
      email: credential.email,
      firstName: credential.fullName?.givenName,
      lastName: credential.fullName?.familyName,
    });
    return { ...login, authorizationCode: credential.authorizationCode ?? '' };
  },

  getAppleCredentialState: async (userId) =>
    appleCredentialStates[await Apple.getCredentialStateAsync(userId)] ?? 'notFound',
};
