import type { RouteName } from '@framework/core/navigation/routeNames';

/** Where the sign-in flow opens, and where it leads once the shopper is signed in. */
export interface SignInEntry {
  screen: 'signIn' | 'signInWithEmail' | 'forgotPassword';
  params?: object;
  initial?: boolean;
  successSigningRouteName?: RouteName;
  successSignInParams?: object;
  shouldReplaceThisScreenOnSuccess?: boolean;
  backToThisScreenOnSuccess?: boolean;
}

declare module '@framework/core/navigation/routes' {
  interface Routes {
    startSignIn: SignInEntry | undefined;
  }
}
