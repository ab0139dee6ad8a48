/*
 * Turns a map of field names and length limits into a yup object schema with the same names, so
 * the names must match the keys of the form's values.
 */
import { object, string } from 'yup';

import { useLocale } from '@framework/services/hooks';

import type { ReviewFormTextAreaItem } from '../../model/form';

/** Every field is a required text. Lengths count the text as typed, blanks included. */
export function useValidationSchema(fields: Record<string, ReviewFormTextAreaItem>) {
  const { t } = useLocale();
  // The required message is passed on as a bare key, while the two length messages are translated
  // here because they need their number filled in.
  const ruleFor = ({ minLength, maxLength }: ReviewFormTextAreaItem) =>
    string()
      .required('validation.reviewRequiredField')
      .min(minLength, t('validation.reviewMinimumLength', { length: minLength, count: minLength }))
      .max(maxLength, t('validation.reviewMaximumLength', { length: maxLength, count: maxLength }));

  return object(
    Object.fromEntries(Object.entries(fields).map(([name, limits]) => [name, ruleFor(limits)])),
  );
}
