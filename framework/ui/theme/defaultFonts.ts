/** The empty name leaves the platform's own font in force. */
export const defaultFonts = {
  PRIMARY_REGULAR: '',
  PRIMARY_SEMIBOLD: '',
  PRIMARY_ITALIC: '',
  PRIMARY_BOLD: '',
};
