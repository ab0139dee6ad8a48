/**
 * Holds the English texts for signing in, registering, passwords and verification codes. Tags such
 * as `<BoldText>` and `<Bold>` mark styled words, so their names must match what the renderer is
 * given. `policyText` ends in a space because `policyLink` follows it. The plus sign is already in
 * the phone texts, so the calling code comes without one: 971 and 501234567 give +971501234567.
 * `emailTitle` takes its recipient through `{{telephone}}` too. Error depth varies: 404 and 412
 * hold `text` directly, while '-1' has a code level first.
 */
export const auth = {
  signIn: {
    firstTitle: 'Want to get access to exclusive offers?',
    description: 'Register now and enjoy your tailored experience!',
    descriptionPdr: 'Register now and enjoy your tailored experience!',
    secondTitle: 'Some of our perks',
    secondTitlePdr: 'Some of our benefits are:',
    list: {
      line1: '<BoldText>Receive offers</BoldText> tailored to you',
      line2: 'Save your delivery details for <BoldText>faster checkout</BoldText>',
      line3: '<BoldText>Track orders</BoldText> and be first to know when new stock drops',
    },
    listPdr: {
      line1: 'Surprise birthday offer',
      line2: 'Earn points for rating and reviewing your purchases',
      line3: 'Free delivery on all orders for Plus Members',
    },
    emailButton: 'Continue with email',
    appleButton: 'Continue with Apple',
    facebookButton: 'Continue with Facebook',
    googleButton: 'Continue with Google',
    or: 'or',
    authenticationFailed: 'Authentication failed',
    appleLoginTips:
      'We couldn’t log you in. Please navigate to your Apple ID > Password & Security → Apps Using Apple ID, select our app, choose Stop using Apple ID and then try again',
    noFingerprint:
      'Unfortunately we couldn’t sign you in. \nPlease configure a fingerprint and log in again',
  },
  register: {
    registerButton: 'Register',
    policyText: 'By registering, you agree to our ',
    policyLink: 'Terms & Conditions',
    firstNameInputLabel: 'First Name',
    lastNameInputLabel: 'Last Name',
    passwordInputLabel: 'Password',
    headerTitleFirst: 'Looks like you don’t have an account using',
    headerTitleSecond: 'Let’s create one!',
    completeRegistrationTitle: 'Complete registration for',
    sendOtp: 'Send verification code',
  },
  resetPassword: {
    newPasswordInputLabel: 'New Password',
    confirmNewPasswordInputLabel: 'Confirm New Password',
    submit: 'Submit',
    message: 'Your password has been changed',
    messageDescription: 'Log in using it to enjoy your personalised experience',
    expiredTitle: 'This link has expired',
    expiredText: 'Ask for a new one to reset your password.',
    newLink: 'Get a New Link',
  },
  changePassword: {
    currentPasswordInputLabel: 'Current Password',
    newPasswordInputLabel: 'New Password',
    confirmNewPasswordInputLabel: 'Confirm New Password',
    submit: 'Submit',
    messageTitle: 'Your password has been changed',
    messageText: 'Use your new password the next time you sign in',
    wrongCurrentPasswordError: 'This password doesn’t match this account',
    wrongNewPasswordError: 'You cannot enter your earlier password',
  },
  emailVerification: {
    description: 'Let’s check if you have an account with us...',
    button: 'Submit',
  },
  forgotPassword: {
    description:
      "Please enter the email address you used to create your account, and we'll send you a link to reset your password.",
    button: 'Submit',
    message:
      'If your account is valid, an email will be sent with instructions to reset your password.',
    errors: {
      404: { text: 'Email is not registered with us.' },
    },
  },
  signInWithEmail: {
    title: 'Looks like we already know you <Bold>{{email}}</Bold>. Enter your password.',
    buttonTitle: 'Sign in',
    inputLabel: 'Password',
    forgotPassword: 'Forgot password?',
    error: 'Wrong password. Try again or click Forgot password to reset it.',
  },
  phoneVerification: {
    title: 'Please enter the verification code sent to +{{countryCallingCode}}{{telephone}}',
    emailTitle: 'Please enter the verification code sent to {{telephone}}',
    resendMessage: 'Didn’t receive the verification code?',
    resend: 'Re-send',
    verify: 'Verify',
    label: 'Verification code',
    success: 'Your mobile +{{countryCallingCode}}{{telephone}} has been verified',
    resendSMS: 'Re-send by SMS',
    resendWhatsapp: 'Re-send by WhatsApp',
    errors: {
      412: { text: 'Please enter the correct OTP code' },
      '-1': {
        CHECKOUT_OTP_INVALID: { text: 'Please enter the correct OTP code' },
      },
    },
  },
};
