/**
 * Supplies the English wording for choosing a language and a country, including the confirmation
 * that warns of logout and an emptied bag when the market changes.
 */
export const localisation = {
  language_selection: {
    header: 'Select your preferred language',
    next: 'Next',
    save: 'Save',
    save_changes: 'Save Changes',
  },
  country_selection: {
    header: 'Select your country',
    save: 'Save',
    save_changes: 'Save Changes',
    confirm_title: 'Change Market',
    confirm_message:
      'You will be logged out and your shopping bag will be emptied if you change market. Continue?',
    confirm_btn_ok: 'Ok',
    confirm_btn_cancel: 'Cancel',
  },
};
