/**
 * Supplies the English wording for permission requests, the stepper and the app update prompt. The
 * \n sequences in the update description are real line breaks, and the doubled one leaves a blank
 * line before the request to update.
 */
export const onboarding = {
  permissions_request: {
    enable_tracking_title: 'Enable Tracking',
    allow_tracking_text:
      'Choose “Allow Tracking” on the next screen for a personalised shopping experience.',
    allow_personalised_offers_text:
      'Get personalised offers, product recommendations and exclusive promotions',
    allow_notification_text: 'Receive notifications and updates on your order',
  },
  appStepper: {
    skip: 'Skip',
    gotIt: 'Got it',
  },
  appUpdate: {
    title: 'New Update for You',
    description:
      'We have made a few important updates\n to the Halvenor App.\n\nPlease update your app  to enjoy shopping with us.',
    updateNow: 'Update now',
    updateLater: 'Update later',
  },
};
