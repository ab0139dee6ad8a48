import { string } from 'yup';

import { useLocale } from '@framework/services/hooks';

import type { ReviewFormTextAreaItem } from '../../model/form';

/** Makes the rule of a required text. Lengths count the text as typed, blanks included. */
export function useLengthRule() {
  const { t } = useLocale();
  return ({ minLength, maxLength }: ReviewFormTextAreaItem) =>
    string()
      .required('validation.reviewRequiredField')
      .min(minLength, t('validation.reviewMinimumLength', { length: minLength }))
      .max(maxLength, t('validation.reviewMaximumLength', { length: maxLength }));
}
