/*
 * Supplies a password form with its tips, validity and strength.
 */
import { useState } from 'react';

import { useLocale } from '@framework/services/hooks';

import { getPasswordStrength, PASSWORD_RULES, type PasswordTip } from '../../model/passwords';

/** The tips follow what was last given to `validatePassword`; the strength follows `password`. */
export function usePasswordValidation(password: string) {
  const { t } = useLocale();
  const [checked, setChecked] = useState<string>();
  // Before the first validatePassword call no tip succeeds, so isPasswordValid is false whatever
  // password holds. An empty string counts as checked and is tested against the rules.
  const passwordTips = Object.entries(PASSWORD_RULES).map(([key, rule]): PasswordTip => ({
    text: t(`validation.passwordTints.${key}`),
    success: checked !== undefined && rule.test(checked),
  }));

  return {
    validatePassword: (value: string) => setChecked(value),
    passwordTips,
    isPasswordValid: passwordTips.every(({ success }) => success),
    passwordStrength: getPasswordStrength(password),
  };
}
