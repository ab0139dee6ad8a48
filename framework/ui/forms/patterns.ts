export const EMAIL_VALIDATE_REGEX =
  /^(?=[a-zA-Z0-9@.!#$%&‘’'*+\\/=?^_`{|}~-]{6,254}$)(?=[a-zA-Z0-9.!#$%&‘’'*+\\/=?^_`{|}~-]{1,64}@)[a-zA-Z0-9!#$%&‘’'*+\\/=?^_`{|}~-]+(?:\.[a-zA-Z0-9!#$%&‘’'*+\\/=?^_`{|}~-]+)*@(?:(?=[a-zA-Z0-9-]{1,63}\.)[a-zA-Z0-9](?:[a-zA-Z0-9-]*[a-zA-Z0-9])?\.)+(?=[a-zA-Z0-9-]{2,63}$)[a-zA-Z0-9](?:[a-zA-Z0-9-]*[a-zA-Z0-9])?$/;

// One letter per repetition: a repeated run of letters would backtrack for seconds on a long name.
export const NAME_VALIDATION_REGEX = /^[^-'’`\s](?:[-'’`]*\s?[A-Za-z\u0621-\u064A])*$/;

export const PASSWORD_VALIDATION_REGEX =
  /^(?=.*\d)(?=.*[A-Z])(?=.*[!"#$%&'()*+,\-./:;<=>?@[\]\\^_`{|}~])\S*$/;
export const PASSWORD_MIN_8_REGEX = /.{8}$/;
export const PASSWORD_SPECIAL_CHARACTER_REGEX = /[!"#$%&'()*+,\-./:;<=>?@[\]\\^_`{|}~]/;
export const PASSWORD_CONTAIN_NUMBER_REGEX = /\d/;
export const PASSWORD_CONTAIN_UPPERCASE_REGEX = /[A-Z]/;
export const PASSWORD_NO_SPACES_REGEX = /^\S*$/;

export const CARD_NUMBER_VALIDATION_REGEX = /\d{8,16}/;
export const EXPIRY_DATE_VALIDATION_REGEX = /^(0[1-9]|1[0-2])\/?(\d{2})$/;
export const CARD_OTP_NUMBER_VALIDATION_REGEX = /^\d{1,16}$/;
export const NUMBER_WITHOUT_DOT = /(?<![.\d])\d+(?![.\d])/;
export const NO_FIRST_LETTER_SPACE = /\S/;

/**
 * Letters of any script with their vowel signs, as in "شكرًا", Western digits, punctuation, white
 * space and the keyboard's symbols.
 */
export const noEmojiesRegex = /^[\p{L}\p{Mn}\p{Mc}\p{P}\s0-9~$^+=|<>`]+$/u;
