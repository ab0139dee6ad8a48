/*
 * Passes sign-in with Apple, Facebook and Google on to the platform layer and adds error
 * reporting. A failed login goes through the filtered `warn` and on to the caller, while a failed
 * Google sign-out stops here. The fallback offers the same public members without settings: no
 * providers, and logins that reject.
 */
import { socialSignIn, type SocialSignInSettings } from '@framework/platform/socialSignIn';
import { SignInCancelledError } from '@framework/platform/socialSignInErrors';
import type { CrashlyticService } from '../crashlytics/CrashlyticService';
import { createWarn, reportAndRethrow, reportAndSwallow, type Warn } from '../crashlytics/reports';
import type { PublicPart } from '../publicPart';

declare module '@framework/core/registry' {
  interface Services {
    /**
     * Bound by its public part, because the fallback has no private fields and would not fit the
     * class type.
     */
    SocialAuthService: PublicPart<SocialAuthService>;
  }
}

/** Each sign-in fails when the shopper cancels or the provider fails; only the latter is reported. */
export class SocialAuthService {
  private readonly settings: SocialSignInSettings;
  private readonly warn: Warn;

  constructor(settings: SocialSignInSettings, crashlytics: CrashlyticService) {
    const warn = createWarn(crashlytics, 'SocialAuth');
    this.settings = settings;
    // Filters the report alone: the caller of a login still receives the cancellation as a
    // rejection.
    this.warn = (text, error) => {
      if (!(error instanceof SignInCancelledError)) warn(text, error);
    };
  }

  getProviders = () => socialSignIn.getProviders(this.settings);

  handleAppleLogin = () =>
    reportAndRethrow(this.warn, 'handleAppleLogin', () => socialSignIn.apple());

  handleFacebookLogin = () =>
    reportAndRethrow(this.warn, 'handleFacebookLogin', () => socialSignIn.facebook());

  handleGoogleLogin = () =>
    reportAndRethrow(this.warn, 'handleGoogleLogin', () =>
      socialSignIn.google(this.settings.googleWebClientId),
    );

  /** Never fails: a logout must not depend on Google. */
  handleGoogleSignOut = (): Promise<void> =>
    reportAndSwallow(this.warn, 'handleGoogleSignOut', async () => {
      if (this.getProviders().includes('google')) {
        await socialSignIn.googleSignOut(this.settings.googleWebClientId);
      }
    });

  getAppleCredentialState = (userId: string) => socialSignIn.getAppleCredentialState(userId);
}

/**
 * A function, so that the rejection arises at the call; a ready-made rejected promise would count
 * as unhandled on loading.
 */
const refuse = () => Promise.reject(new Error('Social sign-in is not configured'));

export class SocialAuthServiceFallback implements PublicPart<SocialAuthService> {
  getProviders = () => [];
  handleAppleLogin = refuse;
  handleFacebookLogin = refuse;
  handleGoogleLogin = refuse;
  /**
   * Resolves where the logins refuse, so a logout can go on.
   */
  async handleGoogleSignOut() {}
  getAppleCredentialState = async () => 'notFound' as const;
}
