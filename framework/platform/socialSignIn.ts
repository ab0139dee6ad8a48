import * as Apple from 'expo-apple-authentication';
import Constants from 'expo-constants';
import { getTrackingPermissionsAsync } from 'expo-tracking-transparency';
import { optionalKit, requireKit } from './nativeKit';
import { isIOS, os } from './os';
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

export interface SocialSignInSettings {
  googleWebClientId?: string;
  facebookAppId?: string;
  facebookClientToken?: string;
}

export type SocialProvider = 'apple' | 'facebook' | 'google';

/** A sign-in that the shopper leaves fails with a `SignInCancelledError`. */
export interface SocialSignIn {
  /** The providers that work on this system and with these settings, in the order to show them. */
  getProviders(settings: SocialSignInSettings): SocialProvider[];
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
type FacebookKit = typeof import('react-native-fbsdk-next');
const facebookKit = optionalKit<FacebookKit>('FBLoginManager', () =>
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

/** The kit's own profile lacks the e-mail on Android and arrives late on both systems. */
function fetchFacebookUser({ GraphRequest, GraphRequestManager }: FacebookKit) {
  return new Promise<Record<string, unknown>>((resolve, reject) => {
    const request = new GraphRequest(
      '/me',
      { parameters: { fields: { string: 'email,first_name,last_name' } } },
      (error, user) => (user && !error ? resolve(user) : reject(new Error('No Facebook profile'))),
    );
    new GraphRequestManager().addRequest(request).start();
  });
}

const toText = (value: unknown) => (typeof value === 'string' ? value : '');

export const socialSignIn: SocialSignIn = {
  getProviders({ googleWebClientId, facebookAppId, facebookClientToken }) {
    const providers = new Array<SocialProvider>();
    if (isIOS) providers.push('apple');
    if (facebookAppId && facebookClientToken) providers.push('facebook');
    if (googleWebClientId && Constants.expoConfig?.[os]?.googleServicesFile) {
      providers.push('google');
    }
    return providers;
  },

  async google(webClientId) {
    const { GoogleSignin } = requireKit(googleKit(), 'Google sign-in');
    GoogleSignin.configure({ webClientId });
    await GoogleSignin.hasPlayServices();
    // Android would take the last account without asking, and that may be another shopper's.
    await GoogleSignin.signOut().catch(() => {});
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
    const kit = requireKit(facebookKit(), 'Facebook sign-in');
    kit.Settings.initializeSDK();
    // Unless the shopper lets the app track her, iOS allows only a login that proves who she is.
    const isLimited = isIOS && !(await getTrackingPermissionsAsync()).granted;
    const { isCancelled } = await kit.LoginManager.logInWithPermissions(
      ['public_profile', 'email'],
      isLimited ? 'limited' : 'enabled',
    );
    if (isCancelled) throw new SignInCancelledError();

    if (isLimited) {
      const proof = await kit.AuthenticationToken.getAuthenticationTokenIOS();
      const { userID, ...user } = (await kit.Profile.getCurrentProfile()) ?? {};
      return toLogin(proof?.authenticationToken, { id: userID, ...user });
    }
    const session = await kit.AccessToken.getCurrentAccessToken();
    const user = await fetchFacebookUser(kit);
    return toLogin(session?.accessToken, {
      id: session?.userID,
      email: toText(user.email),
      firstName: toText(user.first_name),
      lastName: toText(user.last_name),
    });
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
