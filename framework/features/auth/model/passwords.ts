import { object, ref, string } from 'yup';

import * as patterns from '@framework/ui/forms/patterns';

export const PASSWORD_RULES = {
  min8: patterns.PASSWORD_MIN_8_REGEX,
  specialCharacter1: patterns.PASSWORD_SPECIAL_CHARACTER_REGEX,
  upperCase1: patterns.PASSWORD_CONTAIN_UPPERCASE_REGEX,
  number1: patterns.PASSWORD_CONTAIN_NUMBER_REGEX,
  noSpaces: patterns.PASSWORD_NO_SPACES_REGEX,
};

export interface PasswordTip {
  text: string;
  success: boolean;
}

// The back end tells its refusals apart by their wording only.
const REFUSALS = new Map([
  ['The password has already been used', 'changePassword.wrongNewPasswordError'],
  ["The password doesn't match this account", 'changePassword.wrongCurrentPasswordError'],
]);

/** The key of the text that tells what is wrong with a password that the back end refused. */
export const getPasswordRefusal = (error: unknown) =>
  error instanceof Error ? REFUSALS.get(error.message) : undefined;

export type PasswordStrength = 'bad' | 'normal' | 'strong';

export function getPasswordStrength({ length }: string): PasswordStrength {
  if (length > 14) return 'strong';
  return length > 12 ? 'normal' : 'bad';
}

const required = () => string().required('validation.emptyPassword');

export const passwordValidationSchema = (patternMessage: string) =>
  required()
    .min(8, 'validation.invalidPassword')
    .matches(patterns.PASSWORD_VALIDATION_REGEX, patternMessage);

export const resetPasswordSchema = object({
  // A blank message marks the field and leaves the explaining to the tips.
  password: passwordValidationSchema(' '),
  confirmPassword: required().test(
    'matches',
    'validation.confirmPasswordMatch',
    (value, { resolve }) => !value || value === resolve(ref('password')),
  ),
});

export const changePasswordSchema = resetPasswordSchema.shape({ currentPassword: required() });
