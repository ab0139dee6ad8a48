/**
 * Holds the English title and two lines of the maintenance page.
 */
export const startup = {
  maintenanceErrorPage: {
    title: 'We’ll Be Back Soon',
    line1: 'We are currently performing scheduled maintenance on our website.',
    line2: 'Thank you for your patience while we make these changes.',
  },
};
