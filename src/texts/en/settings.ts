/**
 * Holds the English wording for the settings screen: notifications, region, biometrics, contact
 * preferences and account deletion. Keys do not always predict the words, as
 * accountManagement.title reads 'More' and its description reads 'Delete Account', so look a text
 * up by its key before changing it. The version label lies outside the inner settings group, which
 * makes its path one level shorter than that of language or country.
 */
export const settings = {
  settings: {
    push_notifications: {
      title: 'Push notifications',
      description: 'Enable news updates from Halvenor',
    },
    selector_section: {
      title: 'Regional settings',
    },
    accountManagement: {
      title: 'More',
      rateTheApp: 'Rate the app',
      description: 'Delete Account',
      successMessage: 'Your account has been successfully deleted.',
      deleteModal: {
        title: 'Delete account?',
        subtitle:
          'This will remove all your account information including personal information, addresses, payment cards, order history.',
        deleteAccount: 'Delete',
        cancel: 'Cancel',
      },
    },
    language: 'Language',
    country: 'Country',
    biometricOptions: 'Biometric Options',
    enableFaceId: 'Enable Face ID',
    enableTouchId: 'Enable Touch ID',
    enableBiometrics: 'Enable Biometrics',
    communication: {
      title: 'Communication Preferences',
      emailSwitchTitle: 'Email Newsletter',
      smsSwitchTitle: 'SMS Message',
      whatsappSwitchTitle: 'WhatsApp Message',
      updateError: 'Sorry, the communication preferences have not been updated. Please try again',
    },
    biometricAndroidError:
      'Unfortunately we couldn’t enable biometrics. Please configure a fingerprint and try again',
    contentTeamPreviewEnabled: 'Content team preview mode is enabled',
  },
  version: 'Version',
};
