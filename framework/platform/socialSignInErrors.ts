/**
 * Lets callers tell a sign-in that the shopper left from one that failed.
 */
export class SignInCancelledError extends Error {
  constructor() {
    super('Sign-in was cancelled');
  }
}
