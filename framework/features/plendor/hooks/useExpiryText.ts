import { useSelector } from 'react-redux';

import { selectLanguageOrDefault } from '@framework/core/user/selectors';
import { formatDateWithMonth } from '@framework/core/utils/dates';
import { useLocale } from '@framework/services/hooks';

import type { Benefit } from '../model/benefits';

/** Such as "Expires 5 March 2027"; empty for a benefit that has no date to show. */
export function useExpiryText(
  { expireDate, hideExpireDate }: Benefit,
  label = 'myBenefits.expires',
) {
  const { t } = useLocale();
  const date = formatDateWithMonth(expireDate, useSelector(selectLanguageOrDefault));
  return date && !hideExpireDate ? `${t(label)} ${date}` : '';
}
